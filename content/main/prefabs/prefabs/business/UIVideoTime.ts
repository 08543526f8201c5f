import { prefab } from '@/engine';
import { UIVideoTime } from '@/worlds/main/gifts/UIVideoTime';
import { videoMilestones } from '../../parts/gifts/idle';

export default prefab(() => videoMilestones('UIVideoTime', UIVideoTime));
