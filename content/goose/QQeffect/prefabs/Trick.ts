import { skill } from '@content/main/effect/effect';
import { prefab } from '@/engine';
import { LANE } from '@/lane/layout';

export default prefab(() => skill('Trick', LANE.figure));
