import type { HUGE_FlyBoxCtrl } from './HUGE_FlyBoxCtrl';
import type { Marker } from './Marker';

/** The king's motions. Each is played once. */
export type Motion = 'idle' | 'attack1' | 'attack2' | 'crazy' | 'die';

/** What the king's table tells whoever shows it, besides the heroes; this one shows nothing. */
export class FeastView {
  /** Its blows are to be told to `king.roleHurt`, its end to `king.finished`; see `Mime`. */
  kingPlays(_motion: Motion): void {}
  /** Time in which nobody stands still. */
  step(_dt: number): void {}

  /** His hit points are lower. */
  kingHurt(): void {}
  /** He has roared, and will heal up to this share of his life. */
  kingRoars(_share: number): void {}
  kingHealed(): void {}
  /** A new life with new markers begins. */
  kingLives(): void {}
  markerPassed(_marker: Marker): void {}

  partyHurt(): void {}
  partyHealed(): void {}
  /** Its maximum is higher. */
  partyGrew(): void {}
  missed(): void {}

  boxCame(_box: HUGE_FlyBoxCtrl): void {}
  boxHurt(_box: HUGE_FlyBoxCtrl): void {}
  boxGone(_box: HUGE_FlyBoxCtrl): void {}

  /** The game stands still until one of three cards is taken: then `battle.choices.made()`. `guest`: for `drawCards`. */
  cards(_pools: readonly number[], _guest?: number): void {}
}
