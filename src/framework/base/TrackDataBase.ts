/*
 * Decides from stored counters whether an analytics event may be sent, and sends it through the
 * platform service. An event first passes the rules about other events, then its own limits, which
 * also record it; the report comes last. All rules share one flat record of numbers, so the way
 * keys are built links them.
 */
import { services } from '../services';
import { BaseData } from './BaseData';

export interface TrackEvent {
  eventKey: string;
  eventValue: string;
  /**
   * Replaces key and value in counter names, so that stored keys stay short.
   */
  alias?: string;
  /**
   * Only its presence counts: suffixes then no longer tell counters apart.
   */
  saveKey?: string;
  /** A counter that forbids the event once it is set. */
  condition?: string;
  /** An event that must have been counted before. */
  preEvent?: string;
  onlyOne?: boolean;
  /**
   * Sum over all suffixes; with an alias one more gets through.
   */
  maxNum?: number;
  info?: string;
}

/** Counts analytics events and reports those that their rules let through. */
export abstract class TrackDataBase extends BaseData<Record<string, number>> {
  abstract eventCF: Readonly<Record<string, TrackEvent>>;

  createData(): Record<string, number> {
    return { needConvert: 0 };
  }

  youmengTrack(id: string, suffix: string | number = '', extra: string | number = ''): void {
    const event = this.eventCF[id];
    if (!event || this.isHeldBack(event, suffix)) return;
    // Only an empty text is left out, so an `extra` of 0 still adds `_0`.
    const value = `${event.eventValue}${suffix}${extra === '' ? '' : `_${extra}`}`;
    if (!this.count(event, event.eventKey + value, [suffix, extra])) return;
    const group = `user${this.getAbType()}`;
    services.platform.track(event.eventKey, group, `${this.getVersionName()}_${value}`, event.info);
  }

  /** Once: counters of events that have got an alias since move to it. */
  convertData(): void {
    if (this.data.needConvert) return;
    for (const { eventKey, eventValue, alias } of Object.values(this.eventCF)) {
      const old = eventKey + eventValue;
      if (!alias) continue;
      // `Object.keys` gives a snapshot, so keys can be replaced meanwhile. Suffixes survive: with
      // alias `o`, `konce3` becomes `o3`.
      for (const key of Object.keys(this.data).filter((one) => one.includes(old))) {
        const count = this.data[key];
        delete this.data[key];
        this.data[key.replace(old, alias)] = count;
      }
    }
    this.data.needConvert = 1;
    this.saveData();
  }

  getVersionName(): string {
    return services.player.versionName();
  }

  getAbType(): string {
    return services.player.abType();
  }

  getDynamicAbType(): string {
    return services.player.dynamicAbType();
  }

  private isHeldBack({ condition, preEvent }: TrackEvent, suffix: string | number): boolean {
    // The suffix belongs to the earlier event's key: `o_` with suffix 1 needs `o_1`.
    return Boolean((condition && this.data[condition]) || (preEvent && !this.data[`${preEvent}${suffix}`]));
  }

  /** False when the event was sent often enough. */
  private count(event: TrackEvent, valueKey: string, suffixes: (string | number)[]): boolean {
    const { data } = this;
    const { alias, saveKey, onlyOne, maxNum } = event;
    const total = event.eventKey + event.eventValue;
    // Alias `o` with suffix 1 gives `o_1`, or plain `o` with `saveKey`.
    const aliasKey = alias && (saveKey ? alias : [alias, ...suffixes].filter((part) => part !== '').join('_'));
    if (onlyOne && (data[valueKey] || (aliasKey && data[aliasKey]))) return false;
    if (saveKey && (data[total] || (alias && data[alias]))) return false;
    if (maxNum !== undefined) {
      const sumKey = alias || total;
      const sum = data[sumKey] ?? 0;
      if (alias ? sum > maxNum : sum + 1 > maxNum) return false;
      // Must precede the sum: without suffixes both keys are equal, and the sum has to win.
      if (alias) data[aliasKey!] = 1;
      else if (!saveKey && valueKey !== total) data[valueKey] = (data[valueKey] ?? 0) + 1;
      data[sumKey] = sum + 1;
    } else if (onlyOne) data[aliasKey || (saveKey ? total : valueKey)] = 1;
    else return true;
    this.saveData();
    return true;
  }
}
