import { prefab } from '@/engine';
import { wall } from '../../parts/block';

export default prefab(() => wall(5));
