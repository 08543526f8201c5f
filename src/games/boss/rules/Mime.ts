import type { BossBattle } from './BossBattle';
import { FeastView, type Motion } from './FeastView';

/** How long his motions take, and when their blows fall; the clips that one sees say the same. */
export const MOTIONS: Readonly<Record<Motion, { seconds: number; blows: readonly number[] }>> = {
  idle: { seconds: 1.6, blows: [] },
  attack1: { seconds: 2.4, blows: [1.5] },
  attack2: { seconds: 2.6, blows: [1.3, 1.55, 1.8] },
  crazy: { seconds: 2.7, blows: [] },
  die: { seconds: 2.5, blows: [] },
};

/** Keeps the time of the king's motions, so that a battle can be played without a picture. Takes no cards. */
export class Mime extends FeastView {
  private motion: Motion | null = null;
  private time = 0;

  constructor(protected readonly battle: BossBattle) {
    super();
    battle.feast = this;
  }

  override kingPlays(motion: Motion): void {
    this.motion = motion;
    this.time = 0;
  }

  override step(dt: number): void {
    const { motion, time, battle } = this;
    if (!motion) return;
    const { seconds, blows } = MOTIONS[motion];
    this.time += dt;
    for (const at of blows) if (time < at && this.time >= at) battle.king.roleHurt(motion === 'attack1' ? 1 : 2);
    if (this.time < seconds) return;
    this.motion = null;
    battle.king.finished();
  }

  override cards(_pools: readonly number[]): void {
    this.battle.choices.made();
  }
}
