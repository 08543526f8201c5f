import { prefab } from '@/engine';
import { QQUIVideoTime } from '@/worlds/goose/gifts/QQUIVideoTime';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { videoMilestones } from '../../../prefabs/parts/gifts/idle';

export default prefab(() => dress(PICNIC, videoMilestones('QQUIVideoTime', QQUIVideoTime)));
