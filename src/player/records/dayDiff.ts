import { LogMgr, OVCMTimeDate } from '@/framework';

/** Calendar days from one time to another; -1 when the clock was set back. */
export function dayDiff(from: number, to: number): number {
  const days = OVCMTimeDate.dayDiff(from, to);
  if (days >= 0) return days;
  LogMgr.getInstance().info('timer is error');
  return -1;
}

/**
 * The day that counts from now on, by its number. A clock that is set back over midnight, and right again, doesn't bring
 * the new day twice; one that was far ahead doesn't put off the next day.
 */
export const followDay = (last: number, today: number): number => (today > last || today < last - 1 ? today : last);
