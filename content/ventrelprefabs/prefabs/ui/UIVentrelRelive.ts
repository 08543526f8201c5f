import { prefab } from '@/engine';
import { UIVentrelRelive } from '@/worlds/main/screens/UIVentrelRelive';
import { reviveOffer } from '../../../prefabs/parts/reviveOffer';

export default prefab(() => reviveOffer('UIVentrelRelive', UIVentrelRelive));
