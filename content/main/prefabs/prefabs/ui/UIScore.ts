import { prefab } from '@/engine';
import { UIScore } from '@/worlds/main/host/UIScore';
import { score } from '../../parts/gifts/host';

export default prefab(() => score('UIScore', UIScore));
