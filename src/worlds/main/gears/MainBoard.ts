/*
 * Gives the shared gear board the main world's tables, player and sounds.
 */
import { GearBoard } from '@/gearboard';
import { mainGears } from './mainGears';

export class MainBoard extends GearBoard {
  readonly world = mainGears;
}
