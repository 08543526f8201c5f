import type { SideBase } from '@/lane';
import { LaneGame } from '../lanegame/rules/LaneGame';
import { diceGame } from './diceGame';

/** A battle of the dice game; without a view it plays by itself. */
export class DiceEvoluGameData extends LaneGame {
  constructor(...bases: [] | [SideBase, SideBase]) {
    super(diceGame, ...bases);
  }
}
