import { prefab } from '@/engine';
import { UIOffLine } from '@/worlds/main/gifts/UIOffLine';
import { idleReward } from '../../parts/gifts/idle';

export default prefab(() => idleReward('UIOffLine', UIOffLine));
