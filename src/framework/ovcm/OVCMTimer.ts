/*
 * Keeps intervals and one-shot timers of the host in lists by tag, so that a whole group can be
 * cancelled together. addTimer clears an equal timer, starts a new one on the host and records its
 * id; both ways of removal go through removeWhere, which cancels on the host and shortens the
 * list. A one-shot takes itself off the list when it fires.
 */
import { engine } from '@/engine';
import { LogMgr } from '../manager/LogMgr';
import { OVCMSingleBase } from './OVCMSingleBase';

type TimerCallback = (data?: unknown) => void;

interface TimerRecord {
  cb: TimerCallback;
  target: object | null;
  data: unknown;
  isOnce: boolean;
  timerID: number;
  tag: string;
}

/** Timers in real time, in groups by tag. They run on while the engine is paused. */
export class OVCMTimer extends OVCMSingleBase {
  private readonly _timerMap = new Map<string, TimerRecord[]>();

  static get inst(): OVCMTimer {
    return OVCMTimer.getInstance();
  }

  /** Replaces a timer of the same tag, callback and target. */
  addTimer(tag: string, cb: TimerCallback, target: object | null, ms: number, data?: unknown, isOnce = false): void {
    this.remove(tag, target, cb);
    const record: TimerRecord = { cb, target, data, isOnce, timerID: 0, tag };
    const fire = (): void => {
      // Goes before the callback: afterwards it would cancel a timer that the callback has just
      // set again with the same tag, target and function.
      if (isOnce) this.remove(tag, target, cb);
      cb.call(target, data);
    };
    record.timerID = isOnce ? engine.host.setTimeout(fire, ms) : engine.host.setInterval(fire, ms);
    this._timerMap.set(tag, [...(this._timerMap.get(tag) ?? []), record]);
  }

  removeTimerByTag(tag: string): void {
    this.removeWhere(tag, () => true);
  }

  remove(tag: string, target: object | null, cb: TimerCallback): void {
    // Compared by identity, so a newly made arrow function or bind result does not match an
    // earlier one.
    this.removeWhere(tag, (record) => record.target === target && record.cb === cb);
  }

  logTimerMap(): void {
    LogMgr.getInstance().info('OVCMTimer', this._timerMap);
  }

  private removeWhere(tag: string, matches: (record: TimerRecord) => boolean): void {
    const records = this._timerMap.get(tag) ?? [];
    for (const { isOnce, timerID } of records.filter(matches)) {
      if (isOnce) engine.host.clearTimeout(timerID);
      else engine.host.clearInterval(timerID);
    }
    const left = records.filter((record) => !matches(record));
    // A tag without timers leaves the map, so used-up tags do not pile up.
    if (left.length) this._timerMap.set(tag, left);
    else this._timerMap.delete(tag);
  }
}
