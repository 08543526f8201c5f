import { Utils } from './Utils';

export class mathLib {
  /** Splits `total` into `count` whole numbers from min to max; null when there is no way. */
  static generateValues(min: number, max: number, total: number, count: number): number[] | null {
    const values: number[] = [];
    let rest = total;
    for (let left = count - 1; left >= 0; left--) {
      const low = Math.max(min, rest - left * max);
      const high = Math.min(max, rest - left * min);
      if (low > high) return null;
      const value = Utils.randomRang(low, high + 1);
      values.push(value);
      rest -= value;
    }
    return values;
  }
}
