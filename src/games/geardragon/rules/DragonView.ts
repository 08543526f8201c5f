import type { CardRow } from '../RuvuZerevu_DataMgr';
import type { ball_role } from './ball_role';

/** What there is to see of the gear dragon besides serpent and board; this one shows nothing. */
export class DragonView {
  sentOut(_soldier: ball_role): void {}
  /** He has found a box. */
  stopped(_soldier: ball_role): void {}
  swings(_soldier: ball_role): void {}
  struck(_soldier: ball_role): void {}
  left(_soldier: ball_role): void {}
  /** Everybody on the field runs and strikes harder. */
  morale(): void {}
  frozen(_isFrozen: boolean): void {}
  /** `strike` is to be called when the stones land. */
  meteors(strike: () => void): void {
    strike();
  }
  /** A bond was called; `seconds`: how long it lasts, 0 for a single blow. */
  bond(_age: number, _seconds: number): void {}
  levelUp(): void {}
  /** The gears have become quicker or slower. */
  paced(): void {}
  /** One of these gears, by their types, or none. */
  shop(_gears: readonly number[], done: () => void): void {
    done();
  }
  /** One of these cards: the battle's `take` gets it. */
  cards(_cards: readonly CardRow[], done: () => void): void {
    done();
  }
}
