import { prefab } from '@/engine';
import { QQUIOffLine } from '@/worlds/goose/gifts/QQUIOffLine';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { idleReward } from '../../../prefabs/parts/gifts/idle';

export default prefab(() => dress(PICNIC, idleReward('QQUIOffLine', QQUIOffLine)));
