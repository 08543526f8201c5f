import { prefab } from '@/engine';
import { UIMedicinalInfo } from '@/worlds/main/older/UIMedicinalInfo';
import { boosts } from '../../parts/older/boosts';

export default prefab(() => boosts('UIMedicinalInfo', UIMedicinalInfo));
