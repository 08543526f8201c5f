/** Where a copy of the whole save goes when the page closes: localStorage, whose writes end before the page does. */
export interface SaveCopy {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
}

interface Copy {
  revision: number;
  /** The database could not be read when this run began, so the copy may lack what stands there. */
  blind: boolean;
  texts: Record<string, string>;
}

const STORE = 'texts';
/** Not a key that the game can use: its keys are text. */
const REVISION = 0;
const WRITE_AFTER = 250;
const FAILED_WAIT = 5000;
const ANSWER_WITHIN = 8000;

/**
 * The save: texts by key, served from memory and written to a database a moment later. The revision tells which of
 * database and closing copy is the younger one.
 */
export class SaveStore {
  onError?: (error: unknown) => void;
  private texts = new Map<string, string>();
  private readonly changed = new Set<string>();
  private revision = 0;
  private blind = false;
  private released = false;
  private failing = false;
  private database: IDBDatabase | null = null;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private writing: Promise<void> = Promise.resolve();

  constructor(
    private readonly name: string,
    private readonly factory: IDBFactory | null,
    private readonly copy: SaveCopy | null,
  ) {}

  /** Reads everything; never fails, since play must be possible without a storage. */
  async open(): Promise<void> {
    const copy = this.readCopy();
    try {
      this.database = await this.openDatabase();
      await this.readDatabase(this.database);
    } catch (error) {
      // Nothing is written over a save that could not be read.
      this.database?.close();
      this.database = null;
      this.texts.clear();
      this.blind = true;
      this.report(error);
    }
    if (copy && this.isYounger(copy)) this.take(copy);
  }

  get(key: string): string | null {
    return this.texts.get(key) ?? null;
  }

  set(key: string, text: string): void {
    if (this.texts.get(key) === text) return;
    this.texts.set(key, text);
    this.touch(key);
  }

  remove(key: string): void {
    if (this.texts.delete(key)) this.touch(key);
  }

  keys(): string[] {
    return [...this.texts.keys()];
  }

  clear(): void {
    for (const key of this.keys()) this.remove(key);
  }

  /** Writes what is waiting now; the promise ends when it stands on the disk, or could not be written. */
  flush(): Promise<void> {
    clearTimeout(this.timer);
    this.timer = undefined;
    this.writing = this.writing.then(() => this.write());
    return this.writing;
  }

  /** The page may end at once: leaves a copy of everything behind. */
  keepCopy(): void {
    if (this.released || !this.copy || (!this.revision && !this.texts.size)) return;
    const copy: Copy = { revision: this.nextRevision(), blind: this.blind, texts: Object.fromEntries(this.texts) };
    try {
      this.copy.setItem(this.name, JSON.stringify(copy));
    } catch (error) {
      this.report(error);
    }
  }

  /** Another page owns the save from now on: writes the rest and nothing after it. */
  async release(): Promise<void> {
    await this.flush();
    this.released = true;
    clearTimeout(this.timer);
    this.database?.close();
  }

  private touch(key: string): void {
    this.changed.add(key);
    if (!this.released) this.timer ??= setTimeout(() => void this.flush(), WRITE_AFTER);
  }

  private async write(): Promise<void> {
    if (this.released || !this.changed.size) return;
    const keys = [...this.changed];
    this.changed.clear();
    if (!this.database) return this.keepCopy();
    try {
      await this.writeDatabase(this.database, keys);
      this.failing = false;
    } catch (error) {
      for (const key of keys) this.changed.add(key);
      if (!this.failing) this.report(error);
      this.failing = true;
      this.keepCopy();
      await this.reopen(this.database);
      this.timer ??= setTimeout(() => void this.flush(), FAILED_WAIT);
    }
  }

  /** The browser may have closed the database under us (storage pressure, a restart of its service). */
  private async reopen(old: IDBDatabase): Promise<void> {
    old.close();
    this.database = await this.openDatabase().catch(() => old);
  }

  private take(copy: Copy): void {
    const before = this.texts;
    this.texts = new Map(Object.entries(copy.texts));
    this.revision = copy.revision;
    this.blind &&= copy.blind;
    for (const key of new Set([...before.keys(), ...this.texts.keys()])) {
      if (before.get(key) !== this.texts.get(key)) this.touch(key);
    }
  }

  private isYounger(copy: Copy): boolean {
    const found = this.revision > 0;
    return copy.revision > this.revision && !(copy.blind && found);
  }

  private nextRevision(): number {
    this.revision = Math.max(this.revision + 1, Date.now());
    return this.revision;
  }

  private readCopy(): Copy | null {
    try {
      const text = this.copy?.getItem(this.name);
      const copy = text ? (JSON.parse(text) as Copy) : null;
      return copy?.texts && typeof copy.revision === 'number' ? copy : null;
    } catch (error) {
      this.report(error);
      return null;
    }
  }

  private openDatabase(): Promise<IDBDatabase> {
    return new Promise((resolve, reject) => {
      if (!this.factory) throw new Error('this browser has no database');
      // Some browsers, after a crash, never answer.
      setTimeout(() => reject(new Error('the save database does not answer')), ANSWER_WITHIN);
      const request = this.factory.open(this.name, 1);
      request.onupgradeneeded = () => request.result.createObjectStore(STORE);
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
      request.onblocked = () => reject(new Error('the save database is blocked'));
    });
  }

  private readDatabase(database: IDBDatabase): Promise<void> {
    return new Promise((resolve, reject) => {
      const transaction = database.transaction(STORE, 'readonly');
      const store = transaction.objectStore(STORE);
      const keys = store.getAllKeys();
      const values = store.getAll();
      transaction.oncomplete = () => {
        keys.result.forEach((key, i) => {
          if (key === REVISION) this.revision = values.result[i];
          else this.texts.set(key as string, values.result[i]);
        });
        resolve();
      };
      transaction.onabort = () => reject(transaction.error);
      transaction.onerror = () => reject(transaction.error);
    });
  }

  private writeDatabase(database: IDBDatabase, keys: string[]): Promise<void> {
    return new Promise((resolve, reject) => {
      const transaction = database.transaction(STORE, 'readwrite', { durability: 'strict' });
      const store = transaction.objectStore(STORE);
      for (const key of keys) {
        const text = this.texts.get(key);
        if (text === undefined) store.delete(key);
        else store.put(text, key);
      }
      store.put(this.nextRevision(), REVISION);
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error ?? new Error('the save was not written'));
    });
  }

  private report(error: unknown): void {
    this.onError?.(error);
  }
}
