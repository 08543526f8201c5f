import { ancient } from './ages/ancient';
import { clockwork } from './ages/clockwork';
import { crystal } from './ages/crystal';
import { dream } from './ages/dream';
import { gunpowder } from './ages/gunpowder';
import { legend } from './ages/legend';
import { middle } from './ages/middle';
import { modern } from './ages/modern';
import { sky } from './ages/sky';
import { space } from './ages/space';
import { stone } from './ages/stone';
import { undersea } from './ages/undersea';
import type { Scene } from './Scene';

/** Age 1 to 12. */
export const SCENES: readonly Scene[] = [
  stone,
  ancient,
  middle,
  gunpowder,
  modern,
  space,
  undersea,
  sky,
  clockwork,
  crystal,
  dream,
  legend,
];
