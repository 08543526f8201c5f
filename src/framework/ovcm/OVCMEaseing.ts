/*
 * Offers easing curves in two forms: names to pass on, and functions to call with a progress. The
 * functions are fetched from the engine by name when the class is loaded, except `easeBackIn`,
 * which is computed here because its overshoot can be chosen.
 */
import { easing } from '@/engine';

/** Names of the engine's easing curves. */
export enum emTweenEase {
  linear = 'linear',
  quadIn = 'quadIn',
  quadOut = 'quadOut',
  quadInOut = 'quadInOut',
  cubicIn = 'cubicIn',
  cubicOut = 'cubicOut',
  cubicInOut = 'cubicInOut',
  quartIn = 'quartIn',
  quartOut = 'quartOut',
  quartInOut = 'quartInOut',
  quintIn = 'quintIn',
  quintOut = 'quintOut',
  quintInOut = 'quintInOut',
  sineIn = 'sineIn',
  sineOut = 'sineOut',
  sineInOut = 'sineInOut',
  expoIn = 'expoIn',
  expoOut = 'expoOut',
  expoInOut = 'expoInOut',
  circIn = 'circIn',
  circOut = 'circOut',
  circInOut = 'circInOut',
  elasticIn = 'elasticIn',
  elasticOut = 'elasticOut',
  elasticInOut = 'elasticInOut',
  backIn = 'backIn',
  backOut = 'backOut',
  backInOut = 'backInOut',
  bounceIn = 'bounceIn',
  bounceOut = 'bounceOut',
  bounceInOut = 'bounceInOut',
}

const OVERSHOOT = 1.70158;

/** Curves as functions of the progress from 0 to 1. */
export class OVCMEaseing {
  static readonly easeQuadIn = easing('quadIn');
  static readonly easeQuadOut = easing('quadOut');
  static readonly easeCubicIn = easing('cubicIn');
  static readonly easeQuartIn = easing('quartIn');
  static readonly easeQuintIn = easing('quintIn');
  static readonly easeBounceIn = easing('bounceIn');
  static readonly easeBounceOut = easing('bounceOut');

  static easeBackIn(t: number, overshoot = 0): number {
    // 0 means the default, so it can't be used to ask for a curve without overshoot.
    const s = overshoot || OVERSHOOT;
    // Starts at 0 and ends at (s + 1) - s = 1, but dips below 0 on the way: with the default, t =
    // 0.5 gives 0.338 - 0.425, about -0.088.
    return (s + 1) * t ** 3 - s * t ** 2;
  }
}
