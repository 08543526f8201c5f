import { LogMgr, OVCMTimeDate } from '@/framework';

/** Calendar days from one time to another; -1 when the clock was set back. */
export function dayDiff(from: number, to: number): number {
  const days = OVCMTimeDate.dayDiff(from, to);
  if (days >= 0) return days;
  LogMgr.getInstance().info('timer is error');
  return -1;
}
