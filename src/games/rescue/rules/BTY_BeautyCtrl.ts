import { engine } from '@/engine';
import { Street } from './BTYGameEnumData';
import type { RescueBattle } from './RescueBattle';

/** Her lines in the table: chatter, the warning, the last words, and what is left of the chatter when the van is near. */
const CHATTER = 4;
const WARNING = 4;
const LAST = 5;
const SHOUTS = 6;

/** Amy talks while she waits, shouts when the van comes near, and has the last word. */
export class BTY_BeautyCtrl {
  state: 'idle' | 'dangerous' | 'die' = 'idle';
  private readonly showTime: number;
  private readonly gapTime: number;
  private nowGapTime: number;
  /** Seconds for which her words are still seen. */
  private left = 0;

  constructor(private readonly battle: RescueBattle) {
    this.showTime = battle.tables.getParam(Street.wordsTime);
    this.gapTime = battle.tables.getParam(Street.wordShow);
    this.nowGapTime = this.showTime;
  }

  /** She doesn't stop for a pause. */
  update(dt: number): void {
    if (this.left > 0) {
      this.left -= dt;
      if (this.left <= 0) this.battle.street.said(null);
    }
    if (this.state !== 'idle') return;
    this.nowGapTime -= dt;
    if (this.nowGapTime > 0) return;
    this.nowGapTime = this.gapTime;
    this.say((this.battle.enemies.vehicle.isNear ? SHOUTS : 0) + Math.floor(CHATTER * engine.random()));
  }

  doDangerous(): void {
    if (this.state === 'die') return;
    this.state = 'dangerous';
    this.say(WARNING);
  }

  beIdle(): void {
    if (this.state !== 'die') this.state = 'idle';
  }

  doDie(): void {
    this.state = 'die';
    this.say(LAST);
  }

  private say(line: number): void {
    this.left = this.showTime;
    this.battle.street.said(this.battle.tables.getWordCfg()[line]?.wordContent ?? '');
  }
}
