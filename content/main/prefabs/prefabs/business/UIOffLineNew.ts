import { prefab } from '@/engine';
import { UIOffLineNew } from '@/worlds/main/older/UIOffLineNew';
import { cappedIdle } from '../../parts/older/boosts';

export default prefab(() => cappedIdle('UIOffLineNew', UIOffLineNew));
