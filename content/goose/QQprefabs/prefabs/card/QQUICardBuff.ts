import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { cardBuff } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { QQUICardBuff } from '@/worlds/goose/cards/QQUICardBuff';

export default prefab(() => dress(PICNIC, cardBuff('QQUICardBuff', QQUICardBuff)));
