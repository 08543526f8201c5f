import { EvoluCampType, type WorldBattle } from '@/lane';
import { quantile } from '../bench/Measure';

/** What a battle was like to look at. */
export interface Seen {
  /** Lowest share of hit points of the own base. */
  base: number;
  /** Own soldiers and enemies on the lane at its busiest, but for a twentieth of the time. */
  own: number;
  foes: number;
  /** How often the front went over from one side's third of the lane to the other's. */
  swings: number;
}

const BUSY = 0.95;

/** Looks at the lane in every frame. */
export class Watch {
  private base = 1;
  private swings = 0;
  private side = 0;
  private readonly own: number[] = [];
  private readonly foes: number[] = [];

  look(battle: WorldBattle): void {
    const { ourSideBase, enemyBase } = battle;
    this.base = Math.min(this.base, ourSideBase.hp / ourSideBase.hpMax);
    const own = battle.lineOf(EvoluCampType.OurSide);
    const foes = battle.lineOf(EvoluCampType.Enemy);
    this.own.push(own.length);
    this.foes.push(foes.length);
    const { x } = enemyBase.gate;
    const front = ((own.at(-1)?.x ?? -x) + (foes[0]?.x ?? x)) / 2;
    const side = Math.sign(front);
    if (Math.abs(front) < x / 3 || side === this.side) return;
    if (this.side) this.swings++;
    this.side = side;
  }

  get seen(): Seen {
    const busy = (list: readonly number[]) => quantile(list, BUSY);
    return { base: this.base, own: busy(this.own), foes: busy(this.foes), swings: this.swings };
  }
}
