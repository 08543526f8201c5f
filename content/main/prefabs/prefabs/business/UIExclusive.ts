import { prefab } from '@/engine';
import { UIExclusive } from '@/worlds/main/host/UIExclusive';
import { exclusive } from '../../parts/gifts/host';

export default prefab(() => exclusive('UIExclusive', UIExclusive));
