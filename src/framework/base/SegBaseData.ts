import { CacheUtils } from '../utils/CacheUtils';
import { BaseData } from './BaseData';
import { SegData } from './SegData';

/** A record that spreads one long list over numbered entries; the first holds everything else. */
export abstract class SegBaseData<T extends object> extends BaseData<T> {
  /** The field that holds the list. */
  abstract ListName: keyof T & string;
  seg = new SegData();

  /** All entries as one text; as one that can't be read if any of them is damaged. */
  protected override textOf(key: string): string | null {
    const texts: string[] = [];
    for (let text = super.textOf(`${key}0`); text; text = super.textOf(key + texts.length)) texts.push(text);
    if (texts.length < 2) return texts[0] ?? null;
    try {
      const [first, ...further] = texts.map((text) => JSON.parse(text));
      const lists = further.map((entry) => (Array.isArray(entry) ? entry : (entry.list ?? [])));
      return JSON.stringify({ ...first, [this.storedName]: [first[this.storedName] ?? [], ...lists].flat() });
    } catch {
      return texts.join('\n');
    }
  }

  protected override put(key: string, text: string): void {
    const record = JSON.parse(text);
    const list: unknown[] = record[this.storedName] ?? [];
    const size = this.seg.maxNum || Math.max(list.length, 1);
    super.put(`${key}0`, JSON.stringify({ ...record, [this.storedName]: list.slice(0, size) }));
    let entry = 1;
    for (; entry * size < list.length; entry++) {
      const part = { list: list.slice(entry * size, (entry + 1) * size), [this.savetimeKey]: record[this.savetimeKey] };
      super.put(key + entry, JSON.stringify(part));
    }
    // A list that was longer before must not go on behind this one.
    CacheUtils.remove(key + entry);
  }

  private get storedName(): string {
    return this.aliseMap[this.ListName] ?? this.ListName;
  }
}
