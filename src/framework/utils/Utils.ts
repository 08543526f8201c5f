import { engine } from '@/engine';
import { LanguageType } from '../Appcfg';
import { LanguageMgr } from '../manager/LanguageMgr';
import { OVCMRandom } from '../ovcm/OVCMRandom';

const LETTERS = 'abcdefghijklmnopqrstuvwxyz';
/** Beyond T the units go on with two letters: aa, ab, … zz. */
const ENGLISH_UNITS = ['K', 'M', 'B', 'T', ...[...LETTERS].flatMap((a) => [...LETTERS].map((b) => a + b))];
const UNITS: Record<LanguageType, readonly string[]> = {
  [LanguageType.zh]: '万 亿 兆 京 垓 秭 穰 沟 涧 正 载 极 恒 河沙 阿僧祇 那由他 不可思议 无量大数'.split(' '),
  [LanguageType.zh_tw]: '萬 億 兆 京 垓 秭 穰 溝 澗 正 載 極 恆 河沙 阿僧祇 那由他 不可思議 無量大數'.split(' '),
  [LanguageType.jp]: '万 億 兆 京 垓 秭 穣 溝 澗 正 載 極 恒 河沙 阿僧祇 那由他 不可思議 無量大数'.split(' '),
  [LanguageType.en]: ENGLISH_UNITS,
};

/** Short names under which a record stores its fields. */
export type AliasMap = Readonly<Record<string, string>>;

function renameKeys(value: unknown, names: AliasMap): unknown {
  if (Array.isArray(value)) return value.map((item) => renameKeys(item, names));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [Object.hasOwn(names, key) ? names[key] : key, renameKeys(item, names)]),
  );
}

/** Number display, texts with placeholders, random draws, and keys of stored objects. */
export class Utils {
  /**
   * An amount as the player reads it: 1.23亿, or 1.23M in English. What a player owns is rounded down: 2996 must not
   * look like the 3K that it can't pay.
   */
  static numberFomat(amount: number | string, isOwned = false): string {
    const language = LanguageMgr.getInstance().getCurrentLanguage();
    const base = language === LanguageType.en ? 1000 : 10000;
    const units = UNITS[language];
    let whole = Number(amount);
    let rest = 0;
    let unit = 0;
    while (whole >= base && unit < units.length) {
      rest = Math.floor(whole % base);
      whole = Math.floor(whole / base);
      unit++;
    }
    if (unit === 0) return String(Number(whole.toPrecision(12)));
    const part = isOwned ? Math.floor((100 * rest) / base) / 100 : rest / base;
    const shown = rest === 0 ? String(whole) : (whole + part).toFixed(2).replace(/\.?0+$/, '');
    return shown + units[unit - 1];
  }

  /** Replaces {0}, {1}, … by the values; a placeholder without a value stays. */
  static StringFormat(format: string, ...values: unknown[]): string {
    return format.replace(/\{(\d+)\}/g, (placeholder, index) =>
      Number(index) < values.length ? String(values[Number(index)]) : placeholder,
    );
  }

  /** A whole number n with min ≤ n < max. */
  static randomRang(min: number, max: number): number {
    return OVCMRandom.randomInt(min, max);
  }

  /** One entry, with the probability of its weight. If no entry has a weight, all are equal. */
  static weight_rand<T extends { weight: number }>(list: readonly T[]): T {
    const sum = list.reduce((total, entry) => total + entry.weight, 0);
    if (sum <= 0) return list[Utils.randomRang(0, list.length)];
    let draw = engine.random() * sum;
    const weighted = list.filter((entry) => entry.weight > 0);
    for (const entry of weighted) {
      draw -= entry.weight;
      if (draw < 0) return entry;
    }
    return weighted[weighted.length - 1];
  }

  /** Appends `count` different whole numbers from 0 to range - 1 in random order; all of them if there are fewer. */
  static randomDiffIndex(range: number, count: number, out: number[]): void {
    const left = Utils.getRange(0, Math.max(range, count) - 1);
    for (let i = Math.min(range, count); i > 0; i--) out.push(...left.splice(Utils.randomRang(0, left.length), 1));
  }

  /** The object with the keys that the map names replaced by their aliases, at every depth. */
  static shortenObjectKeys<T>(object: unknown, aliases: AliasMap): T {
    return renameKeys(object, aliases) as T;
  }

  /** Turns the aliases back into field names. */
  static restoreObjectKeys<T>(object: unknown, aliases: AliasMap): T {
    return renameKeys(object, Object.fromEntries(Object.entries(aliases).map(([name, alias]) => [alias, name]))) as T;
  }

  /** from, from + 1, …, to. */
  static getRange(from: number, to: number): number[] {
    return Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => from + i);
  }

  /** True if the list holds the value; a number and its decimal text are equal. */
  static checkExist(value: string | number, list: readonly (string | number)[]): boolean {
    return list.some((entry) => String(entry) === String(value));
  }

  /** The parameters of an address, not decoded. */
  static getWebUrlParams(address: string): Record<string, string | undefined> {
    const query = address.split('?')[1];
    if (!query) return {};
    return Object.fromEntries(query.split('&').map((part) => part.split('=', 2)));
  }

  static mapToJson<V>(map: ReadonlyMap<string, V>): Record<string, V> {
    return Object.fromEntries(map);
  }
}
