import { log } from './log';

// biome-ignore lint/suspicious/noExplicitAny: events carry whatever their sender and their listeners agree on
export type Listener = (...args: any[]) => void;

interface Entry {
  readonly fn: Listener;
  readonly target: object | undefined;
  readonly once: boolean;
  readonly own: boolean;
}

/** The listeners of one event. While an event is under way, changes go to a copy. */
interface Slot {
  entries: Entry[];
  running: number;
}

/** Nodes and components hear events until they are freed at the end of the frame in which they were destroyed. */
function isGone({ target }: Entry): boolean {
  if (!target) return false;
  const { isFreed, isValid } = target as { isFreed?: boolean; isValid?: boolean };
  return isFreed ?? isValid === false;
}

export class Emitter {
  private slots: Map<string, Slot> | null = null;

  on(type: string, fn: Listener, target?: object): void {
    this.add(type, { fn, target, once: false, own: false });
  }

  once(type: string, fn: Listener, target?: object): void {
    this.add(type, { fn, target, once: true, own: false });
  }

  /** For a component's own needs: `off(type)`, with which game code clears earlier listeners, leaves these alone. */
  onOwn(type: string, fn: Listener, target: object): void {
    this.add(type, { fn, target, once: false, own: true });
  }

  /** Without `fn` all listeners of the type go (of `target`, if given), except those that components set for themselves. */
  off(type: string, fn?: Listener, target?: object): void {
    this.removeWhere(
      type,
      (entry) => (fn ? entry.fn === fn : !entry.own) && (target === undefined || entry.target === target),
    );
  }

  offTarget(target: object): void {
    if (this.slots)
      for (const type of [...this.slots.keys()]) this.removeWhere(type, (entry) => entry.target === target);
  }

  hasListener(type: string): boolean {
    return this.slots?.has(type) ?? false;
  }

  emit(type: string, ...args: unknown[]): void {
    const slot = this.slots?.get(type);
    if (!slot) return;
    const { entries } = slot;
    let stale = false;
    slot.running++;
    for (let i = 0; i < entries.length; i++) {
      const entry = entries[i];
      if (isGone(entry)) {
        stale = true;
        continue;
      }
      if (entry.once) this.removeWhere(type, (other) => other === entry);
      try {
        entry.fn.apply(entry.target, args);
      } catch (error) {
        log.error(`listener of '${type}' failed:`, error);
      }
    }
    slot.running--;
    if (stale) this.removeWhere(type, isGone);
  }

  protected clearListeners(): void {
    this.slots = null;
  }

  private add(type: string, entry: Entry): void {
    this.slots ??= new Map();
    // An event that hardly ever comes would keep whole screens alive.
    this.removeWhere(type, isGone);
    const slot = this.slots.get(type);
    if (!slot) this.slots.set(type, { entries: [entry], running: 0 });
    else if (!slot.entries.some((other) => other.fn === entry.fn && other.target === entry.target)) {
      this.writable(type, slot).entries.push(entry);
    }
  }

  private removeWhere(type: string, matches: (entry: Entry) => boolean): void {
    const slot = this.slots?.get(type);
    if (!slot?.entries.some(matches)) return;
    const kept = slot.entries.filter((entry) => !matches(entry));
    if (kept.length) this.slots?.set(type, { entries: kept, running: 0 });
    else this.slots?.delete(type);
  }

  private writable(type: string, slot: Slot): Slot {
    if (slot.running === 0) return slot;
    const copy = { entries: [...slot.entries], running: 0 };
    this.slots?.set(type, copy);
    return copy;
  }
}
