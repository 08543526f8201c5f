import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { cardInfo } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { QQUIDrawCardInfo } from '@/worlds/goose/cards/QQUIDrawCardInfo';

export default prefab(() => dress(PICNIC, cardInfo('QQUIDrawCardInfo', QQUIDrawCardInfo)));
