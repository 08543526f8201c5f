/*
 * Wraps the built-in array operations as static functions. Those that take a callback on a list
 * accept a missing list, while the others need a real one. `shuffle`, `insert`, `unshift` and
 * `merge` change the list they are given; `concat`, `filter`, `from` and `reverse2` return a new
 * array.
 */
import { OVCMRandom } from './OVCMRandom';

type Test<T> = (value: T, index: number) => unknown;
type Listed<T> = readonly T[] | null | undefined;

/** Operations on lists. */
export class OVCMArray {
  /** In place; every order is equally likely. */
  static shuffle<T>(list: T[]): T[] {
    for (let i = list.length - 1; i > 0; i--) {
      // An element must be able to stay where it is, or some orders could never come up; hence the
      // bound i + 1, which counts on `randomInt` leaving out its upper end.
      const other = OVCMRandom.randomInt(0, i + 1);
      [list[i], list[other]] = [list[other], list[i]];
    }
    return list;
  }

  static concat<T>(list: readonly T[], more: T | readonly T[]): T[] {
    // An array in `more` is spread by one level, so a value that is itself an array has to be
    // wrapped.
    return list.concat(more);
  }

  static filter<T>(list: Listed<T>, test: Test<T>): T[] {
    return list?.filter(test) ?? [];
  }

  static every<T>(list: Listed<T>, test: Test<T>): boolean {
    // A missing list gives false, although an empty one gives true.
    return list?.every(test) ?? false;
  }

  static some<T>(list: Listed<T>, test: Test<T>): boolean {
    return list?.some(test) ?? false;
  }

  static find<T>(list: Listed<T>, test: Test<T>): T | undefined {
    return list?.find(test);
  }

  static forEach<T>(list: Listed<T>, action: Test<T>): void {
    list?.forEach(action);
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
    // `more` must be another array than `list`, or the loop would keep meeting the values it has
    // just pushed.
    for (const value of more) list.push(value);
  }

  static createArr<T = number>(length: number, value: T = 0 as T): T[] {
    // An object as `value` is shared by all the slots, not copied.
    return new Array<T>(length).fill(value);
  }

  static reverse2<T>(list: readonly T[]): T[] {
    return [...list].reverse();
  }
}
