import { prefab } from '@/engine';
import { skill } from '../../../shooters/parts/skill';

export default prefab(() => skill('shooters', 'team/2'));
