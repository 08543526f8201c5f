import type { Door, DoorSide } from './Door';
import type { Hero } from './Hero';
import type { Mate } from './Mates';
import type { Shot } from './Shot';

/** Seconds from the start of a skill to its blow, where nobody shows it. */
const BLOW = 0.4;

/**
 * What a battle tells whoever shows it, and what it leaves to them. This one shows nothing and answers soon, so that a
 * battle can be played without a picture.
 */
export class ShooterView {
  joined(_hero: Hero): void {}
  boosted(_hero: Hero): void {}
  /** One volley. */
  fired(_hero: Hero, _shots: readonly Shot[]): void {}
  shotGone(_shot: Shot): void {}
  /** A shot has found something. */
  hit(_x: number, _y: number): void {}
  /** `isForced`: the number shows however many there are. */
  hurt(_damage: number, _x: number, _y: number, _crit: boolean, _isForced: boolean): void {}

  /** Calls `strike` when the skill hits. */
  skill({ battle }: Hero, strike: () => void): void {
    battle.later(BLOW, strike);
  }

  /** A team is complete; `seconds` for its banner. */
  newMate(_mate: Mate, _seconds: number): void {}
  mateReady(_mate: Mate): void {}
  mateSkill({ battle }: Mate, strike: () => void): void {
    battle.later(BLOW, strike);
  }

  /** The gate falls as soon as it can be seen. */
  doorOpened(door: Door): void {
    door.lock = false;
  }
  doorTaken(_door: Door, _side: DoorSide): void {}
}
