/*
 * Gives the shared gear board the rules and assets of the geese.
 */
import { GearBoard } from '@/gearboard';
import { gooseGears } from './gooseGears';

export class GooseBoard extends GearBoard {
  readonly world = gooseGears;
}
