import { prefab } from '@/engine';
import { QQUIDrawCardInfo } from '@/worlds/goose/cards/QQUIDrawCardInfo';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { cardInfo } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(PICNIC, cardInfo('QQUIDrawCardInfo', QQUIDrawCardInfo)));
