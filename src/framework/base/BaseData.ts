import { engine } from '@/engine';
import { LogMgr } from '../manager/LogMgr';
import { services } from '../services';
import { CacheUtils } from '../utils/CacheUtils';
import { TimeUtils } from '../utils/TimeUtils';
import { type AliasMap, Utils } from '../utils/Utils';
import { heal, isStateOf } from './heal';
import { SaveQueue } from './SaveQueue';

/** Added to a record's key: its last good copy, and a text that could not be read. */
const COPY = '#copy';
const DAMAGED = '#damaged';

/** A text of two characters, such as {}, stands for a cleared record. */
const isCleared = (text: string | null): boolean => text !== null && text.length > 0 && text.length <= 2;

function parse(text: string | null): object | null {
  if (!text || isCleared(text)) return null;
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null && !Array.isArray(value) ? value : null;
  } catch {
    return null;
  }
}

/**
 * A piece of progress that outlives the program: one state object under one storage key, with a copy on the server where
 * the edition has one.
 */
export abstract class BaseData<T extends object> {
  abstract gameKey: string;
  /** Field names and their short keys in the stored text, at every depth. */
  aliseMap: AliasMap = {};
  ecrypt = false;
  protoId = 0;
  pwd = services.recordPassword;
  isNewUser = false;
  /** Nothing is written while a wipe is under way. */
  pause = false;
  /** The entry belongs to another record; this one only looks into it. */
  isReadOnly = false;
  /** The copies lag behind the record by at most this many seconds. */
  invertTime = services.platform.isWechat ? 30 : 10;
  isneedSave = false;
  savetimeKey = 'ovt';
  preTime = 0;
  /** Records over the same entry hold the same state, so that none undoes what another saved. */
  private held: { state?: T } = {};
  private saveTime = 0;

  get data(): T {
    return this.held.state as T;
  }

  set data(state: T) {
    this.held.state = state;
  }

  /** The state of a new player. */
  abstract createData(): T;

  /** A state with one entry in each list and all that comes later: by it a damaged save is known and put right. */
  protected example(): object {
    return this.createData();
  }

  /** Fills what an older save lacks; called once per load, with true when there was no save. */
  initData(_isNew: boolean): void {}

  /** Loads the record; called once by its owner. */
  getData(): void {
    const twin = this.isReadOnly ? undefined : (SaveQueue.getInstance().enlist(this) as BaseData<T> | undefined);
    if (twin?.data) {
      this.held = twin.held;
      this.init(false);
    } else this.loadlocaldata();
  }

  /** To be called after every change; the text is written a moment later. */
  saveData(): void {
    if (this.canWrite()) SaveQueue.getInstance().add(this);
  }

  /** For purchases and pay-outs: they stand on the disk before anything else can happen. */
  saveNow(): void {
    this.saveData();
    SaveQueue.getInstance().flush();
  }

  /** Called by the save queue. */
  write(isUrgent: boolean): void {
    if (!this.canWrite()) return;
    const now = TimeUtils.GetTimeBySecond();
    this.isneedSave = !isUrgent && Math.abs(now - this.preTime) < this.invertTime;
    if (!this.isneedSave) this.preTime = now;
    const text = this.store(!this.isneedSave);
    if (this.isneedSave || !services.cloud.needSave()) return;
    CacheUtils.setServerData(this.gameKey, text, (result) => {
      // The copy hasn't got it: the next chance is as good.
      if (result === null || result === undefined) this.isneedSave = true;
    });
  }

  /** A record that isn't loaded yet would write nothing over the player's progress. */
  private canWrite(): boolean {
    return !this.pause && !this.isReadOnly && this.data !== undefined;
  }

  /** Takes over what is stored, or starts anew. */
  private loadlocaldata(): void {
    const stored = this.read();
    try {
      this.adopt(stored);
    } catch (error) {
      const copy = this.readCopy();
      // Without a better copy it is the program that is at fault, and the player's progress must outlive that.
      if (!copy || this.timeOf(copy) === this.timeOf(stored)) throw error;
      this.putAside();
      this.adopt(copy);
    }
  }

  /** Takes over a stored object, or starts anew without one. */
  private adopt(stored: object | null): void {
    if (stored) {
      this.saveTime = this.timeOf(stored);
      const copy = (): unknown => Utils.restoreObjectKeys(this.readCopy() ?? {}, this.aliseMap);
      const state = this.stateOf(stored);
      const example = this.example();
      this.data = Object.keys(example).length ? (heal(state, example, this.createData(), copy) as T) : state;
    } else this.data = this.createData();
    this.init(!stored);
  }

  /** The stored object; a damaged text is kept aside, and its last good copy counts. */
  private read(): object | null {
    const text = this.textOf(this.gameKey);
    const stored = parse(text);
    if (stored ? isStateOf(this.createData(), this.stateOf(stored)) : isCleared(text)) return stored;
    if (text) this.putAside();
    return this.readCopy();
  }

  /** What is stored, under the names of the fields. */
  private stateOf(stored: object): T {
    const { [this.savetimeKey]: _time, ...state } = stored as Record<string, unknown>;
    return Utils.restoreObjectKeys<T>(state, this.aliseMap);
  }

  private readCopy(): object | null {
    return parse(this.textOf(this.gameKey + COPY));
  }

  private putAside(): void {
    LogMgr.getInstance().error('存档损坏', this.gameKey);
    CacheUtils.saveData(this.gameKey + DAMAGED, CacheUtils.getData(this.gameKey) ?? this.textOf(this.gameKey) ?? '');
  }

  private store(withCopy: boolean): string {
    this.saveTime = Math.max(engine.now(), this.saveTime + 1);
    const short = Utils.shortenObjectKeys<object>(this.data, this.aliseMap);
    const text = JSON.stringify({ ...short, [this.savetimeKey]: this.saveTime });
    this.put(this.gameKey, text);
    if (withCopy) this.put(this.gameKey + COPY, text);
    return text;
  }

  private init(isNew: boolean): void {
    this.isNewUser = isNew;
    this.initData(isNew);
  }

  private timeOf(stored: object | null): number {
    return Number((stored as Record<string, unknown> | null)?.[this.savetimeKey] ?? (stored ? 0 : -1));
  }

  /** The stored text, in the clear. */
  protected textOf(key: string): string | null {
    return this.ecrypt ? CacheUtils.getDataDecrypt(key, this.pwd) : CacheUtils.getData(key);
  }

  protected put(key: string, text: string): void {
    if (this.ecrypt) CacheUtils.saveDataEncrypt(key, text, this.pwd);
    else CacheUtils.saveData(key, text);
  }
}
