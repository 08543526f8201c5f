import type { Figure } from '../Figure';
import type { Team } from '../look';
import { brain } from './brain';
import { bulldog } from './bulldog';
import { clock } from './clock';
import { dragon } from './dragon';
import { goose } from './goose';
import { octopus } from './octopus';
import { ogre } from './ogre';
import { sphinx } from './sphinx';
import { toad } from './toad';
import { walrus } from './walrus';

/** In the order of their ids. */
export const BOSSES: readonly ((team: Team) => Figure)[] = [
  ogre,
  sphinx,
  toad,
  walrus,
  bulldog,
  brain,
  octopus,
  goose,
  clock,
  dragon,
];
