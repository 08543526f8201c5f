interface Entry {
  readonly target: object;
  over: boolean;
}

/** What runs on behalf of others, in its order and by its owner. Entries may come and go while it is walked. */
export class Roster<T extends Entry> {
  private entries: T[] = [];
  private readonly byTarget = new Map<object, T[]>();
  private over = 0;

  add(entry: T): void {
    this.entries.push(entry);
    const siblings = this.byTarget.get(entry.target);
    if (siblings) siblings.push(entry);
    else this.byTarget.set(entry.target, [entry]);
  }

  find(target: object, matches: (entry: T) => boolean): T | undefined {
    return this.byTarget.get(target)?.find(matches);
  }

  end(entry: T): void {
    if (entry.over) return;
    this.strike(entry);
    const siblings = this.byTarget.get(entry.target)!;
    siblings.splice(siblings.indexOf(entry), 1);
    if (siblings.length === 0) this.byTarget.delete(entry.target);
  }

  endAll(target: object): void {
    for (const entry of this.byTarget.get(target) ?? []) this.strike(entry);
    this.byTarget.delete(target);
  }

  /** What is added meanwhile has to wait for the next walk. */
  each(visit: (entry: T) => void): void {
    const { entries } = this;
    const count = entries.length;
    for (let i = 0; i < count; i++) if (!entries[i].over) visit(entries[i]);
    if (this.over * 4 <= entries.length) return;
    this.entries = entries.filter((entry) => !entry.over);
    this.over = 0;
  }

  clear(): void {
    for (const entry of this.entries) entry.over = true;
    this.entries = [];
    this.byTarget.clear();
    this.over = 0;
  }

  private strike(entry: T): void {
    entry.over = true;
    this.over++;
  }
}
