import { engine } from '@/engine';

export class OVCMRandom {
  /** A whole number n with min ≤ n < max. */
  static randomInt(min: number, max: number): number {
    return Math.floor(OVCMRandom.randomNumber(min, max));
  }

  static randomNumber(min: number, max: number): number {
    return min + engine.random() * (max - min);
  }
}
