import { prefab } from '@/engine';
import { QQUIVentrelRelive } from '@/worlds/goose/screens/QQUIVentrelRelive';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { reviveOffer } from '../../../prefabs/parts/reviveOffer';

export default prefab(() => dress(PICNIC, reviveOffer('QQUIVentrelRelive', QQUIVentrelRelive)));
