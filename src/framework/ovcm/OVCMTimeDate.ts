import { TimeUtils } from '../utils/TimeUtils';

export class OVCMTimeDate {
  /** A remaining time as 05:09, and as 01:05:09 from an hour on or whenever `withHours` is set. */
  static timeToStamp(seconds: number, withHours = false): string {
    return withHours || seconds >= 3600 ? TimeUtils.SecondToHours(seconds) : TimeUtils.SecondToMin(seconds);
  }
}
