import type { MateRow } from './rows';
import type { ShooterBattle } from './ShooterBattle';

/** Seconds between two announcements. */
const BETWEEN = 1;

export const numbersOf = (text: string | number): number[] => String(text).split(',').map(Number);

/** Heroes who belong together, once all of them are there: a skill that the player calls. */
export class Mate {
  /** Seconds until it is ready; from the start it is. */
  cdTime = 0;
  /** It has what it needs for its skill. */
  hasSkill = true;
  readonly pair: readonly number[];

  constructor(
    readonly battle: ShooterBattle,
    readonly row: MateRow,
  ) {
    this.pair = numbersOf(row.mateRole).slice(0, 2);
  }

  get id(): number {
    return this.row.mateID;
  }
}

/** Waits for the heroes of each team, and announces those that are complete, one a second. */
export class Mates {
  /** Complete and announced. */
  readonly list: Mate[] = [];
  /** By the team's id: who is still missing. */
  private readonly missing = new Map<number, number[]>();
  private readonly formed: MateRow[] = [];
  private isBanner = false;

  constructor(private readonly battle: ShooterBattle) {
    const rows = battle.tables.getMateCfg().toSorted((a, b) => a.mateID - b.mateID);
    for (const { mateID, mateRole } of rows) this.missing.set(mateID, numbersOf(mateRole));
  }

  pushCard(hero: number): void {
    for (const [id, heroes] of this.missing) {
      const left = heroes.filter((other) => other !== hero);
      this.missing.set(id, left);
      if (left.length) continue;
      this.missing.delete(id);
      this.formed.push(this.battle.tables.getMateCfgByID(id)!);
    }
    if (this.formed.length && !this.isBanner) this.doArr();
  }

  private readonly doArr = (): void => {
    const row = this.formed.shift();
    this.isBanner = row !== undefined;
    if (!row) return;
    const mate = new Mate(this.battle, row);
    this.list.push(mate);
    this.battle.view.newMate(mate, BETWEEN);
    this.battle.later(BETWEEN, this.doArr);
  };

  update(dt: number): void {
    for (const mate of this.list) {
      if (mate.cdTime <= 0) continue;
      mate.cdTime -= dt;
      if (mate.cdTime <= 0) this.battle.view.mateReady(mate);
    }
  }
}
