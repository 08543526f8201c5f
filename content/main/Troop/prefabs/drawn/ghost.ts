import { prefab } from '@/engine';
import { ghostUnit } from '../../unit';

export default prefab(ghostUnit);
