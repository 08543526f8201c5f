import { prefab } from '@/engine';
import { LANE } from '@/lane/layout';
import { skill } from '../effect';

export default prefab(() => skill('Trick', LANE.figure));
