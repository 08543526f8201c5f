/*
 * Sets what a ball does to one hero, and undoes it, by writing the fields from which Hero reckons
 * his firing pace and skill clock. Who took the ball matters for the thunder ball alone.
 */
import type { Hero } from './Hero';

export enum ballID {
  iceBall = 1,
  fireBall,
  thunderBall,
  windBall,
  vagueBall,
}

/** Who has taken it. */
export enum ballState {
  None = 'None',
  player = 'player',
  dragon = 'dragon',
}

/** What a ball does to heroes, as far as its row says so. */
export interface HeroBall {
  /** A value of `ballID`. */
  dragonBallID: number;
  playerGetPara1: number;
  dragonGetPara1: number;
}

export function ballTouches(
  hero: Hero,
  { dragonBallID: id, dragonGetPara1, playerGetPara1 }: HeroBall,
  taker: ballState,
): void {
  if (id === ballID.iceBall) hero.ballSubSpeed = dragonGetPara1;
  if (id === ballID.windBall) hero.ballAddSpeed = playerGetPara1;
  // Charge is scaled along: 4 of 10 seconds become 2 of 5.
  if (id === ballID.vagueBall) hero.changeSkillInterval(playerGetPara1);
  if (id !== ballID.thunderBall) return;
  if (taker === ballState.dragon) hero.thunderLock = true;
  if (taker === ballState.player) hero.thunderState = true;
}

export function ballLeaves(hero: Hero, id: ballID): void {
  if (id === ballID.iceBall) hero.ballSubSpeed = 1;
  // Nobody says here who took it, so both flags go.
  if (id === ballID.thunderBall) hero.thunderLock = hero.thunderState = false;
  if (id === ballID.windBall) hero.ballAddSpeed = 1;
  // Back to the time in the hero's row, again keeping the share.
  if (id === ballID.vagueBall) hero.changeSkillInterval(hero.rawSkillCD);
}
