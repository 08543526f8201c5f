import { engine } from '@/engine';
import { CacheUtils } from '@/framework';
import type { CloudCopy } from './CloudServerMgr';
import { cloudKey, MAIN_CACHE, ownKey } from './keys';

/** All records of one save, as a device stores them. */
export type Save = Readonly<Record<string, string>>;

/** The record that counts the play; on the server it also holds the whole save. */
export const PLAYED = `${MAIN_CACHE}played`;
/** What a save of a release that didn't count its play passes for, in seconds. */
const UNCOUNTED = 10 * 3600;
/** More than anybody plays. Each wipe adds it, so that no save from before comes back. */
const WIPED = 1e9;

/** The one on this device. */
export function ownSave(): Save {
  const records = engine.host.storage.keys().filter((key) => isRecord(key) && !key.includes('#'));
  return Object.fromEntries(records.map((key) => [key, CacheUtils.getData(key)!]));
}

/** `save` takes the place of the one on this device, of which nothing stays. */
export function replaceSave(save: Save): void {
  for (const key of engine.host.storage.keys().filter(isRecord)) CacheUtils.remove(key);
  for (const [key, text] of Object.entries(save)) CacheUtils.saveData(key, text);
}

/** One text for all: uploads break off between two records, and the next phone would get a mixture. */
export const wholeText = (save: Save): string =>
  JSON.stringify({ seconds: playedIn(save), ovt: newestIn(save), whole: save });

/** The one on the server. Releases that know single records only leave `whole` behind when they play on. */
export function saveIn(copy: CloudCopy): Save {
  const { seconds, whole } = parse(copy[cloudKey(PLAYED)]) as { seconds?: number; whole?: unknown };
  if (isSave(whole) && playedIn(whole) === seconds) return whole;
  const records = Object.entries(copy).filter(([, text]) => timeIn(text) >= 0);
  const save = Object.fromEntries(records.map(([key, text]) => [ownKey(key), text]));
  // A count without records comes from a damaged copy: it must not take the place of a good save.
  return Object.keys(save).some((key) => key !== PLAYED) ? save : {};
}

const isSave = (value: unknown): value is Save =>
  typeof value === 'object' && !!value && Object.values(value).every((text) => typeof text === 'string');

/** Whether more was played in `a`; only where nobody has counted, the clock decides. */
export function isFurther(a: Save, b: Save): boolean {
  const more = playedIn(a) - playedIn(b);
  return more > 0 || (more === 0 && newestIn(a) > newestIn(b));
}

/** Seconds of play, on whatever devices; -1 without a save. */
export function playedIn(save: Save): number {
  const { seconds } = parse(save[PLAYED]) as { seconds?: number };
  return seconds ?? (Object.keys(save).length ? UNCOUNTED : -1);
}

/** Where the count of a new player begins who has wiped this save. */
export const playedAfterWipe = (save: Save): number => (Math.floor(playedIn(save) / WIPED) + 1) * WIPED;

const isRecord = (key: string): boolean => key.includes(':') && timeIn(CacheUtils.getData(key)) >= 0;

const newestIn = (save: Save): number => Math.max(-1, ...Object.values(save).map(timeIn));

/** When a record was saved; -1 for a cleared one and for anything else. */
function timeIn(text: string | null): number {
  const record = parse(text);
  return Object.keys(record).length ? Number((record as { ovt?: number }).ovt ?? 0) : -1;
}

function parse(text: string | null | undefined): object {
  try {
    const value: unknown = JSON.parse(text ?? '');
    return typeof value === 'object' && value !== null ? value : {};
  } catch {
    return {};
  }
}
