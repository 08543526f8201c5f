/*
 * Keeps the running factors of one haul and works out what it pays. `add` folds an ore into a
 * single factor and returns its name, `valueOf` reads a factor back by that name, and `totalRes`
 * combines them when asked. The factors carry over from ore to ore until `reset`, which the mine
 * calls between digs.
 */
import { DigItemColor, DigItemType } from './ores';

const { Blue, Red, Purple } = DigItemColor;
/** 25 times 2.2 is 55, not a little more. */
const TINY = 1e-9;

/** A factor of the haul. */
export type Term = 'base' | 'blue' | 'red' | 'purple' | 'division' | 'buff';

/** What a haul is worth: it grows with each ore that comes up. */
export class Formula {
  totalBaseNum = 1;
  totalBlueMultiple = 1;
  totalRedMultiple = 1;
  totalPurpleMultiple = 1;
  totalPurpleMDevision = 1;
  totalBuffMultiple = 1;

  reset(): void {
    this.totalBaseNum = this.totalBlueMultiple = this.totalRedMultiple = this.totalPurpleMultiple = 1;
    this.totalPurpleMDevision = this.totalBuffMultiple = 1;
  }

  valueOf(term: Term): number {
    return {
      ...{ base: this.totalBaseNum, blue: this.totalBlueMultiple, red: this.totalRedMultiple },
      ...{ purple: this.totalPurpleMultiple, division: this.totalPurpleMDevision, buff: this.totalBuffMultiple },
    }[term];
  }

  /** Returns the factor that has changed. */
  add(type: DigItemType, color: DigItemColor, value: number): Term | null {
    if (type === DigItemType.Add) {
      // A negative value lowers the base, but not below 1: 3 with -5 added gives 1.
      this.totalBaseNum = Math.max(this.totalBaseNum + value, 1);
      return 'base';
    }
    if (type === DigItemType.Division) {
      this.totalPurpleMDevision *= value;
      return 'division';
    }
    if (type !== DigItemType.Multiple) return null;
    if (color === Blue) this.totalBlueMultiple *= value;
    else if (color === Red) this.totalRedMultiple *= value;
    else if (color === Purple) this.totalPurpleMultiple *= value;
    // A color without a factor finds no entry and gives null; nothing was multiplied then.
    return ({ [Blue]: 'blue', [Red]: 'red', [Purple]: 'purple' } as const)[color as 2] ?? null;
  }

  get totalMultiple(): number {
    const { totalRedMultiple, totalBlueMultiple, totalPurpleMultiple, totalBuffMultiple } = this;
    return (totalRedMultiple * totalBlueMultiple * totalPurpleMultiple * totalBuffMultiple) / this.totalPurpleMDevision;
  }

  /** Food. */
  get totalRes(): number {
    // Rounds up: base 7, blue 1.5 and division 2 make 5.25, which pays 6.
    return Math.ceil(this.totalBaseNum * this.totalMultiple - TINY);
  }
}
