import { type SideBase, WorldBattle } from '@/lane';
import { gooseLaneWorld } from './gooseLane';

/** A battle of the goose world; without a view it plays by itself. */
export class QQEvoluGameData extends WorldBattle {
  constructor(...bases: [] | [SideBase, SideBase]) {
    super(gooseLaneWorld, ...bases);
  }
}
