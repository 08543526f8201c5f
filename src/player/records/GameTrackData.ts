import { engine } from '@/engine';
import { ABTestType, BaseData, LogMgr, services, TimeUtils, Utils } from '@/framework';
import { GameConfig } from '../config/Config';
import { global } from '../config/EvoluEnum';
import { EventCF, type TrackEvent, TrackId } from '../config/GameTrackDataEvent';
import { edition } from '../edition';
import { type Counters, countUp } from './counters';

interface TrackState {
  /** When the game was first started. */
  daytime?: number;
  /** Day of play; the first start's day is 1. */
  day?: number;
  listTime: Counters;
  abName?: string;
  dynamicAbName?: string;
  /** Minutes of play. */
  onLineTime?: number;
  /** 1 when the player was in the host's store. */
  appStore?: number;
  /** Marks of what was sent. */
  [mark: string]: unknown;
}

/** The switch server's values: the groups a new player is drawn into, and those that replace everybody's offers. */
const GROUP_SETS: Record<number, { groups: string; dynamic?: string }> = {
  1: { groups: 'ABD' },
  2: { groups: 'A' },
  3: { groups: 'B' },
  4: { groups: 'D' },
  5: { groups: 'AB' },
  6: { groups: 'AD' },
  7: { groups: 'BD' },
  8: { groups: 'A', dynamic: 'A' },
  9: { groups: 'B', dynamic: 'B' },
  10: { groups: 'D', dynamic: 'D' },
};
const NO_TEST = 'C';
const FIXED: Partial<Record<ABTestType, string>> = {
  [ABTestType.NO_AB]: NO_TEST,
  [ABTestType.A_fixed]: 'A',
  [ABTestType.B_fixed]: 'B',
  [ABTestType.D_fixed]: 'D',
};
const oneOf = (groups: string): string => groups[Utils.randomRang(0, groups.length)];

/** The most videos a day in each bucket, `day_video_1` first. */
const VIDEO_BUCKETS = [0, 3, 6, 10, 20, 30, 40, 50, 16777215];
/** The last day of each span of days, with the name of the span. */
const DAY_SPANS: [last: number, name: string][] = [
  [10, '8_10'],
  [15, '11_15'],
  [30, '16_30'],
];

const VERSION = 1;

/** The player's test group, and the dispatcher of all analytics events of all worlds. */
export class GameTrackData extends BaseData<TrackState> {
  /** Rewarded videos that the host counted today. */
  static frecuencyVideoNum = 0;
  gameKey = `${GameConfig.AppCacheName}trackdata`;
  override protoId = 4;
  eventCF = EventCF;
  /** Rewarded videos of the last day of play. */
  lastDayVideoNum = 0;
  private abTestUser: string | null = null;

  createData(): TrackState {
    return { listTime: {} };
  }

  override initData(_isNew: boolean): void {
    this.data.listTime ??= {};
    this.checkDay();
    this.saveData();
  }

  /** Brings the day of play up to date. */
  checkDay(): void {
    const { data } = this;
    data.daytime ||= engine.now();
    const day = Math.max(1, TimeUtils.dayNumber() - TimeUtils.dayNumber(data.daytime) + 1);
    if (day === data.day) return;
    data.day = day;
    this.saveData();
  }

  // ---------------------------------------------------------------------------------------------- test group

  getSdkAbName(callback: (group: string) => void): void {
    this.requestAbName((group) => {
      this.data.abName = group;
      this.saveData();
      callback(group);
    });
  }

  /** Decides once per run; the answer comes at once. */
  requestAbName(callback: (group: string) => void): void {
    const type = edition.abTestType();
    if (type === ABTestType.NO_AB) LogMgr.getInstance().info('无AB');
    let group = FIXED[type] ?? this.abTestUser;
    if (type === ABTestType.AB_Test && group === NO_TEST) group = 'A';
    this.abTestUser = group ?? this.drawGroup();
    callback(this.abTestUser);
  }

  /** A player stays in the group of the first draw; only the dynamic group follows the server. */
  private drawGroup(): string {
    const { data } = this;
    const version = edition.abVersion();
    if (version === undefined) return data.abName ?? NO_TEST;
    const { groups, dynamic } = GROUP_SETS[version] ?? { groups: NO_TEST };
    if (!data.abName) {
      data.dynamicAbName = oneOf(groups);
      return data.dynamicAbName;
    }
    if (dynamic) data.dynamicAbName = dynamic;
    else data.dynamicAbName ??= data.abName;
    return data.abName;
  }

  getAbType(): string {
    return this.abTestUser ?? this.data.abName ?? NO_TEST;
  }

  getDynamicAbType(): string | undefined {
    return this.data.dynamicAbName;
  }

  // ---------------------------------------------------------------------------------------------- events

  /** Sends an event of the catalogue unless its rules hold it back. X and Y follow its value; 0 counts as absent. */
  youmengTrack(id: TrackId, x?: number | string, y?: number | string): void {
    const event = this.eventCF[id];
    if (!event || (isPaidReward(event) && (services.tickets.hasPass() || global.isUesAdPost))) return;
    const suffix = (x ? x : '') + (y ? `_${y}` : '');
    const value = event.eventValue + suffix;
    if (!this.mayBeSent(event, value, x, y)) return;
    if (!this.data.abName) {
      LogMgr.getInstance().info('友盟abName is null');
      this.data.abName = NO_TEST;
      this.saveData();
    }
    this.send(event, value);
  }

  /** Applies the event's rules and marks it as sent. */
  private mayBeSent(event: TrackEvent, value: string, x?: number | string, y?: number | string): boolean {
    const { data } = this;
    const { eventKey, eventValue, alias, saveKey } = event;
    if (event.condition && data[event.condition]) return false;
    if (event.preEvent && !data[event.preEvent + (x || '')]) return false;
    const valueMark = eventKey + value;
    const groupMark = eventKey + eventValue;
    const aliasMark = alias && alias + (saveKey ? '' : (x ? `_${x}` : '') + (y ? `_${y}` : ''));
    if (eventKey === 'dau') {
      if (TimeUtils.compareIsToday(Number(data[groupMark] ?? 0))) return false;
      data[groupMark] = TimeUtils.GetTimeBySecond();
    } else if (event.onlyOne && (data[valueMark] || (aliasMark && data[aliasMark]))) return false;
    // All values of an event with `saveKey` or `maxNum` share one mark or count.
    const sharedMark = aliasMark ? aliasMark.replace(String(x || ''), '') : groupMark;
    if (saveKey && (data[groupMark] || data[sharedMark])) return false;
    const ownMark = aliasMark ?? (saveKey ? groupMark : valueMark);
    if (event.maxNum) {
      const count = Number(data[sharedMark] ?? 0);
      if (count >= event.maxNum + (aliasMark ? 1 : 0)) return false;
      data[ownMark] = 1;
      data[sharedMark] = count + 1;
    } else if (event.onlyOne) data[ownMark] = 1;
    else return true;
    this.saveData();
    return true;
  }

  private send({ eventKey, info }: TrackEvent, value: string): void {
    const key = eventKey === 'videoday' ? eventKey + this.getCrunetDay() : eventKey;
    const group = `user${this.data.abName}`;
    const version = this.getVersionName();
    const { track } = services.platform;
    if (edition.isGoogle()) {
      track(key, group, `${this.data.abName}_${version}_${key}_${value}`, info);
      return;
    }
    track(key, group, `${version}_${value}`, info);
    const bucket = this.getFrencyDayVer();
    if (bucket) track(key, bucket, `${version}_${value}`, info);
  }

  /** The event of today's videos as the host counts them. */
  getFrencyDayVer(): string | undefined {
    const id = videoBucket(GameTrackData.frecuencyVideoNum);
    return id === undefined ? undefined : this.eventCF[id]?.eventValue;
  }

  /** Reports how many videos the player watched on the last day of play, beside any event but such a report. */
  trackFrencyDayVideo(id: TrackId): void {
    const report = videoBucket(this.lastDayVideoNum);
    if (report !== undefined && this.eventCF[id]?.eventKey !== this.eventCF[report].eventKey) this.youmengTrack(report);
  }

  /** Names the day of play as the day events do: 1 to 7, then spans of days; nothing after day 30. */
  getCrunetDay(): string {
    const day = this.data.day ?? 1;
    return day <= 7 ? String(day) : (DAY_SPANS.find(([last]) => day <= last)?.[1] ?? '');
  }

  getVersionName(): string {
    return edition.version();
  }

  getVersionConf(): number {
    return VERSION;
  }

  // ---------------------------------------------------------------------------------------------- counters

  getOnLineTime(): number | undefined {
    return this.data.onLineTime;
  }

  getToAppStore(): boolean {
    return this.data.appStore === 1;
  }

  getTimeByKey(key: string): number {
    return this.data.listTime[key] ?? 0;
  }

  setTimeByKey(key: string, value: number): void {
    this.data.listTime[key] = value;
    this.saveData();
  }

  addTimeByKey(key: string): void {
    countUp(this.data.listTime, key);
    this.saveData();
  }
}

/** Rewards that were paid with a pass or a ticket are neither a video nor its price. */
const isPaidReward = ({ eventKey }: TrackEvent): boolean => eventKey === 'video' || eventKey === 'pay';

function videoBucket(videos: number): TrackId | undefined {
  const bucket = VIDEO_BUCKETS.findIndex((most) => videos <= most) + 1;
  return (TrackId as Record<string, TrackId>)[`day_video_${bucket}`];
}

export { GameTrackData as TrackData };
