/** Where a copy of the whole save goes: localStorage, whose writes end before a closing page does. */
export interface SaveCopy {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
}

interface Copy {
  revision: number;
  format?: number;
  texts: Record<string, string>;
}

const STORE = 'texts';
/** Not keys that the game can use: its keys are text. */
const REVISION = 0;
const FORMAT = 1;
/** Raise it when older releases can't read what a newer one writes. */
const OWN_FORMAT = 1;
const WRITE_AFTER = 250;
const FAILED_WAIT = 5000;
/** Browsers throw a damaged database away, so the copy has to be useful on its own. */
const COPY_EVERY = 30_000;
const ANSWER_WITHIN = 8000;
/** More writes than another page can make between our reading and our first write. */
const HEAD_START = 100;
/** More writes than a database that doesn't answer can be ahead of a copy that was kept as it should be. */
const LEAD = 3 * HEAD_START;

/**
 * The save: texts by key, served from memory and written to a database a moment later. Its revision counts the writes.
 * So the better one of two saves is known without a clock: it is the one with more play in it.
 */
export class SaveStore {
  /** Called after each attempt that failed: whoever listens may have come later than the first. */
  onError?: (error: unknown) => void;
  /** A better save than ours has turned up in the database. Nothing is written any more. */
  onOvertaken?: () => void;
  /** The save was written by a newer game: nothing is read from it, and nothing written. */
  isNewer = false;
  private texts = new Map<string, string>();
  private readonly changed = new Set<string>();
  private revision = 0;
  /** False until everything is read, and when another page has the save. */
  private isOurs = false;
  private database: IDBDatabase | null = null;
  private isResting = false;
  /** The last copy could be kept. */
  private hasCopy = false;
  /** The database has everything that `changed` doesn't name. */
  private isComplete = false;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private writing: Promise<void> = Promise.resolve();
  private next: Promise<void> | null = null;
  private copied = performance.now();

  constructor(
    private readonly name: string,
    private readonly factory: IDBFactory | null,
    private readonly copy: SaveCopy | null,
  ) {}

  /** Reads everything; never fails, since play must be possible without a storage. */
  async open(): Promise<void> {
    try {
      this.database = await this.openDatabase();
      await this.readDatabase(this.database);
      this.isComplete = true;
    } catch (error) {
      this.closeDatabase();
      this.onError?.(error);
    }
    const copy = this.readCopy();
    this.isNewer ||= (copy?.format ?? 0) > OWN_FORMAT;
    if (this.isNewer) return;
    const isEmpty = copy && this.texts.size && !Object.keys(copy.texts).length;
    if (copy && !isEmpty && copy.revision > this.revision) this.take(copy);
    // Of two pages that both write, because nothing keeps them apart, the later one wins.
    if (this.isComplete) this.revision += HEAD_START;
    // Or what is played now would lose against what the database had before.
    else if (copy) this.revision += LEAD;
    this.isOurs = true;
    this.schedule(WRITE_AFTER);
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
    // One that hasn't begun takes all with it: a database that never answers would hold up a queue without end.
    this.next ??= this.writing = this.writing.then(() => {
      this.next = null;
      return this.write();
    });
    return this.next;
  }

  /** The page may end at once: leaves a copy of everything behind. */
  keepCopy(): void {
    if (!this.isOurs) return;
    this.copied = performance.now();
    const copy: Copy = { revision: ++this.revision, format: OWN_FORMAT, texts: Object.fromEntries(this.texts) };
    try {
      this.copy?.setItem(this.name, JSON.stringify(copy));
      this.hasCopy = this.copy !== null;
    } catch {
      this.hasCopy = false;
      // The database has it, or has reported its own failure.
    }
  }

  /**
   * The page goes. Some browsers freeze it for a possible return, and with it whatever it is writing: the next page would
   * wait for that in vain.
   */
  rest(): void {
    this.isResting = this.hasCopy;
    if (this.isResting) this.closeDatabase();
  }

  /** It is back: from now on all is written again. */
  wake(): void {
    this.isResting = false;
    if (this.changed.size) this.schedule(WRITE_AFTER);
  }

  /** Another page will own the save: writes the rest and nothing after it. */
  async release(): Promise<void> {
    await this.flush();
    this.stop();
  }

  /** Another page owns the save already: what is still waiting here is out of date. */
  stop(): void {
    this.isOurs = false;
    clearTimeout(this.timer);
    this.closeDatabase();
  }

  private touch(key: string): void {
    this.changed.add(key);
    this.schedule(WRITE_AFTER);
  }

  private schedule(wait: number): void {
    if (this.isOurs) this.timer ??= setTimeout(() => void this.flush(), wait);
  }

  private async write(): Promise<void> {
    if (!this.isOurs || this.isResting || !this.changed.size) return;
    const keys = new Set<string>();
    try {
      this.database ??= await this.openDatabase();
      for (const key of this.isComplete ? this.changed : this.texts.keys()) keys.add(key);
      this.changed.clear();
      if (await this.writeDatabase(this.database, keys)) {
        this.isComplete = true;
        if (performance.now() - this.copied > COPY_EVERY) this.keepCopy();
      } else {
        this.stop();
        this.onOvertaken?.();
      }
    } catch (error) {
      for (const key of keys) this.changed.add(key);
      // It may be closed for good, or even be wiped: storage pressure, a restart of the browser's service.
      this.closeDatabase();
      this.onError?.(error);
      this.keepCopy();
      this.schedule(FAILED_WAIT);
    }
  }

  private closeDatabase(): void {
    this.database?.close();
    this.database = null;
    this.isComplete = false;
  }

  private take(copy: Copy): void {
    const before = this.texts;
    this.texts = new Map(Object.entries(copy.texts));
    this.revision = copy.revision;
    for (const key of new Set([...before.keys(), ...this.texts.keys()])) {
      if (before.get(key) !== this.texts.get(key)) this.touch(key);
    }
  }

  private readCopy(): Copy | null {
    try {
      const text = this.copy?.getItem(this.name);
      const copy = text ? (JSON.parse(text) as Copy) : null;
      const isWhole = Object.values(copy?.texts ?? { none: null }).every((value) => typeof value === 'string');
      return isWhole && Number.isFinite(copy!.revision) ? copy : null;
    } catch {
      return null;
    }
  }

  private openDatabase(): Promise<IDBDatabase> {
    return inTime((resolve, reject) => {
      if (!this.factory) throw new Error('this browser has no database');
      // Whatever version is there: a newer release may have been here before.
      const request = this.factory.open(this.name);
      request.onupgradeneeded = () => request.result.createObjectStore(STORE);
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
      request.onblocked = () => reject(new Error('the save database is blocked'));
    });
  }

  private readDatabase(database: IDBDatabase): Promise<void> {
    return inTime((resolve, reject) => {
      const transaction = database.transaction(STORE, 'readonly');
      const store = transaction.objectStore(STORE);
      const keys = store.getAllKeys();
      const values = store.getAll();
      transaction.oncomplete = () => {
        keys.result.forEach((key, i) => {
          if (key === REVISION) this.revision = values.result[i];
          else if (key === FORMAT) this.isNewer = values.result[i] > OWN_FORMAT;
          else this.texts.set(key as string, values.result[i]);
        });
        resolve();
      };
      transaction.onabort = () => reject(transaction.error);
    });
  }

  /** False, and nothing is written, when the database holds a better save. */
  private writeDatabase(database: IDBDatabase, keys: Iterable<string>): Promise<boolean> {
    return inTime((resolve, reject) => {
      const transaction = database.transaction(STORE, 'readwrite', { durability: 'strict' });
      const store = transaction.objectStore(STORE);
      const found = store.get(REVISION);
      const revision = ++this.revision;
      found.onsuccess = () => {
        if (!(found.result >= revision)) return;
        resolve(false);
        transaction.abort();
      };
      if (!this.isComplete) store.clear();
      for (const key of keys) {
        const text = this.texts.get(key);
        if (text === undefined) store.delete(key);
        else store.put(text, key);
      }
      store.put(revision, REVISION);
      store.put(OWN_FORMAT, FORMAT);
      transaction.oncomplete = () => resolve(true);
      transaction.onabort = () => reject(transaction.error ?? new Error('the save was not written'));
    });
  }
}

type Job<T> = (resolve: (value: T) => void, reject: (error: unknown) => void) => void;

/** Some browsers, after a crash, never answer. */
async function inTime<T>(job: Job<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('the save database does not answer')), ANSWER_WITHIN);
  });
  try {
    return await Promise.race([new Promise(job), late]);
  } finally {
    clearTimeout(timer);
  }
}
