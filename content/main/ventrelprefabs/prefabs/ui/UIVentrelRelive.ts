import { reviveOffer } from '@content/main/prefabs/parts/reviveOffer';
import { prefab } from '@/engine';
import { UIVentrelRelive } from '@/worlds/main/screens/UIVentrelRelive';

export default prefab(() => reviveOffer('UIVentrelRelive', UIVentrelRelive));
