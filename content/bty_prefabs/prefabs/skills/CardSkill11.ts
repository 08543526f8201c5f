import { prefab } from '@/engine';
import { skill } from '../../../shooters/parts/skill';

export default prefab(() => skill('bty_prefabs', 'skills/11'));
