import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { reviveOffer } from '@content/main/prefabs/parts/reviveOffer';
import { prefab } from '@/engine';
import { QQUIVentrelRelive } from '@/worlds/goose/screens/QQUIVentrelRelive';

export default prefab(() => dress(PICNIC, reviveOffer('QQUIVentrelRelive', QQUIVentrelRelive)));
