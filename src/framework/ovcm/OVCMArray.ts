import { OVCMRandom } from './OVCMRandom';

export class OVCMArray {
  /** In place; every order is equally likely. */
  static shuffle<T>(list: T[]): T[] {
    for (let i = list.length - 1; i > 0; i--) {
      const other = OVCMRandom.randomInt(0, i + 1);
      [list[i], list[other]] = [list[other], list[i]];
    }
    return list;
  }
}
