import { type SideBase, WorldBattle } from '@/lane';
import { mainLaneWorld } from './mainLane';

/** A battle of the main world; without a view it plays by itself. */
export class EvoluGameData extends WorldBattle {
  constructor(...bases: [] | [SideBase, SideBase]) {
    super(mainLaneWorld, ...bases);
  }
}
