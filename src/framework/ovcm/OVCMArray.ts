import { OVCMRandom } from './OVCMRandom';

type Test<T> = (value: T, index: number) => unknown;

/** Operations on lists. What is no list counts as an empty one. */
export class OVCMArray {
  /** In place; every order is equally likely. */
  static shuffle<T>(list: T[]): T[] {
    for (let i = list.length - 1; i > 0; i--) {
      const other = OVCMRandom.randomInt(0, i + 1);
      [list[i], list[other]] = [list[other], list[i]];
    }
    return list;
  }

  static concat<T>(list: readonly T[], more: T | readonly T[]): T[] {
    return list.concat(more);
  }

  static filter<T>(list: readonly T[], test: Test<T>): T[] {
    return Array.isArray(list) ? list.filter(test) : [];
  }

  static every<T>(list: readonly T[], test: Test<T>): boolean {
    return Array.isArray(list) && list.every(test);
  }

  static some<T>(list: readonly T[], test: Test<T>): boolean {
    return Array.isArray(list) && list.some(test);
  }

  static find<T>(list: readonly T[], test: Test<T>): T | undefined {
    return Array.isArray(list) ? list.find(test) : undefined;
  }

  static forEach<T>(list: readonly T[], action: Test<T>): void {
    if (Array.isArray(list)) list.forEach(action);
  }

  static from<T, R = T>(source: Iterable<T>, map?: (value: T) => R): R[] {
    return Array.from(source, map ?? ((value) => value as unknown as R));
  }

  static includes<T>(list: readonly T[], value: T, start = 0): boolean {
    return list.includes(value, start);
  }

  static join(list: readonly unknown[], separator = ','): string {
    return list.join(separator);
  }

  static insert<T>(list: T[], index: number, value: T): void {
    list.splice(index, 0, value);
  }

  static unshift<T>(list: T[], value: T): void {
    list.unshift(value);
  }

  static merge<T>(list: T[], more: readonly T[]): void {
    for (const value of more) list.push(value);
  }

  static createArr<T = number>(length: number, value: T = 0 as T): T[] {
    return new Array<T>(length).fill(value);
  }

  static reverse2<T>(list: readonly T[]): T[] {
    return [...list].reverse();
  }
}
