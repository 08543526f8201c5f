import { CacheUtils } from '../utils/CacheUtils';
import { BaseData } from './BaseData';
import { SegData } from './SegData';

/** A record that spreads one long list over numbered entries; the first holds everything else. */
export abstract class SegBaseData<T extends object> extends BaseData<T> {
  /** The field that holds the list. */
  abstract ListName: keyof T & string;
  seg = new SegData();

  protected override loadlocaldata(): void {
    const first = this.read(`${this.gameKey}0`);
    const name = this.aliseMap[this.ListName] ?? this.ListName;
    this.adopt(first && { ...first, [name]: [...listOf(first, name), ...this.furtherItems()] });
  }

  protected override storeState(withCopy: boolean): string {
    const list = listOf(this.data, this.ListName);
    const size = this.seg.maxNum || Math.max(list.length, 1);
    const first = { ...this.data, [this.ListName]: list.slice(0, size) };
    const text = this.store(`${this.gameKey}0`, first, withCopy);
    let entry = 1;
    for (; entry * size < list.length; entry++) {
      this.store(this.gameKey + entry, { list: list.slice(entry * size, (entry + 1) * size) }, withCopy);
    }
    // A list that was longer before: the load stops at a cleared entry.
    if (CacheUtils.getData(this.gameKey + entry) !== null) this.put(this.gameKey + entry, '{}');
    return text;
  }

  private furtherItems(): unknown[] {
    const items: unknown[] = [];
    for (let entry = 1; ; entry++) {
      const segment = this.read(this.gameKey + entry);
      if (!segment) return items;
      items.push(...listOf(segment, 'list'));
    }
  }
}

const listOf = (holder: object, name: string): unknown[] => (holder as Record<string, unknown[]>)[name] ?? [];
