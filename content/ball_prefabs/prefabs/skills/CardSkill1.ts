import { prefab } from '@/engine';
import { skill } from '../../../shooters/parts/skill';

export default prefab(() => skill('ball_prefabs', 'skills/1'));
