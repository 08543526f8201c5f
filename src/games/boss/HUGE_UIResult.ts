import type { Node } from '@/engine';
import { GameResult } from '../shared/GameResult';
import type { Reached } from '../shared/ReachedBar';
import { HUGE_App } from './HUGE_App';

/** Between two heroes in front of the king, and on his plate. */
const STEPS = { won: 94, lost: 52 };

/** The party has won, or lies on the king's plate. */
export class HUGE_UIResult extends GameResult {
  protected readonly app = HUGE_App.instance;

  /** `party`: names of the heroes' figures. */
  override init(isWin?: boolean, reached?: Reached, party: readonly string[] = []): void {
    super.init(isWin, reached);
    lineUp(this.winLabel2, party, STEPS.won);
    lineUp(this.loseLabel2, party, STEPS.lost);
  }
}

function lineUp(ending: Node, party: readonly string[], step: number): void {
  for (const hero of ending.getChildByName('scene')!.children) {
    const place = party.indexOf(hero.name);
    hero.active = place >= 0;
    hero.x = step * (place - (party.length - 1) / 2);
  }
}
