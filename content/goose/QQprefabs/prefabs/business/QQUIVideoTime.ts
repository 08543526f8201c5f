import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { videoMilestones } from '@content/main/prefabs/parts/gifts/idle';
import { prefab } from '@/engine';
import { QQUIVideoTime } from '@/worlds/goose/gifts/QQUIVideoTime';

export default prefab(() => dress(PICNIC, videoMilestones('QQUIVideoTime', QQUIVideoTime)));
