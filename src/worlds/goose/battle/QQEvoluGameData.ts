import { type SideBase, WorldBattle } from '@/lane';
import { gooseLaneWorld } from './gooseLane';

/** A battle of the goose world; without a view it plays by itself. */
export class QQEvoluGameData extends WorldBattle {
  protected override readonly cuts = 1;

  constructor(...bases: [] | [SideBase, SideBase]) {
    super(gooseLaneWorld, ...bases);
  }

  /** Geese bite the air. */
  override getHeir(): null {
    return null;
  }
}
