import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { idleReward } from '@content/main/prefabs/parts/gifts/idle';
import { prefab } from '@/engine';
import { QQUIOffLine } from '@/worlds/goose/gifts/QQUIOffLine';

export default prefab(() => dress(PICNIC, idleReward('QQUIOffLine', QQUIOffLine)));
