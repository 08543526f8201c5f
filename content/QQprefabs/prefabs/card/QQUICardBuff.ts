import { prefab } from '@/engine';
import { QQUICardBuff } from '@/worlds/goose/cards/QQUICardBuff';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { cardBuff } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(PICNIC, cardBuff('QQUICardBuff', QQUICardBuff)));
