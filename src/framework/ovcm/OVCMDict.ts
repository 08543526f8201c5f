/**
 * Treats plain objects as dictionaries with string keys: lists, counts, empties, copies and merges
 * their own entries. `isObject` decides what counts as a dictionary, which leaves out null and
 * arrays, and the merging goes deeper only where it agrees on both sides. `clear`, `setDict` and
 * `deepMerge` change the object they are given, while `deepCopy` returns a new one.
 */
type Dict = Record<string, unknown>;

/** Plain objects as dictionaries. */
export class OVCMDict {
  static keys(dict: Dict): string[] {
    return Object.keys(dict);
  }

  static values(dict: Dict): unknown[] {
    return Object.values(dict);
  }

  static isObject(value: unknown): value is Dict {
    return Object.prototype.toString.call(value) === '[object Object]';
  }

  static isEmpty(dict?: Dict | null): boolean {
    return OVCMDict.size(dict) === 0;
  }

  static size(dict?: Dict | null): number {
    return dict ? Object.keys(dict).length : 0;
  }

  /** Empties the dictionary and whatever it holds. */
  static clear(dict: Dict | unknown[]): void {
    // Nested values are emptied in place before they are dropped, so whoever else holds one finds
    // it empty too.
    for (const value of Object.values(dict)) {
      if (Array.isArray(value) || OVCMDict.isObject(value)) OVCMDict.clear(value);
    }
    if (Array.isArray(dict)) dict.length = 0;
    else for (const key of Object.keys(dict)) delete dict[key];
  }

  /** Stops after the first visit that answers false or nothing. */
  static foreach(dict: Dict, visit: (key: string, value: unknown) => unknown): void {
    Object.entries(dict).every(([key, value]) => visit(key, value));
  }

  static setDict(target?: Dict | null, source?: Dict | null): void {
    if (target && source) Object.assign(target, source);
  }

  static deepCopy(dict: unknown): Dict {
    // The way through JSON drops functions and undefined values and turns dates into strings.
    return OVCMDict.isObject(dict) ? JSON.parse(JSON.stringify(dict)) : {};
  }

  /** What both have comes from the source; dictionaries in both are merged. */
  static deepMerge(target: unknown, source: unknown): void {
    if (!OVCMDict.isObject(target) || !OVCMDict.isObject(source)) return;
    for (const [key, value] of Object.entries(source)) {
      // Only own keys count: reading an inherited one such as `__proto__` would give the shared
      // prototype, and merging into that would alter other objects.
      const own = Object.hasOwn(target, key) ? target[key] : undefined;
      if (OVCMDict.isObject(own) && OVCMDict.isObject(value)) OVCMDict.deepMerge(own, value);
      else Object.defineProperty(target, key, { value, writable: true, enumerable: true, configurable: true });
    }
  }
}
