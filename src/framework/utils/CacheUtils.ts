import { engine } from '@/engine';
import { SaveQueue } from '../base/SaveQueue';
import { EventMgr } from '../manager/EventMgr';
import { services } from '../services';
import { decipher, encipher } from './cipher';

const MUSIC = 'playMusic';
const EFFECT = 'playEffect';
const SHOCK = 'playShock';

/** Sent with the new state when the player turns music on or off. */
export const MUSIC_SWITCHED = 'musicSwitched';

/** The device's storage: texts by full key, and the player's three switches. */
export class CacheUtils {
  static getData(key: string): string | null {
    return engine.host.storage.get(key);
  }

  static saveData(key: string, text: string): void {
    engine.host.storage.set(key, text);
  }

  static remove(key: string): void {
    engine.host.storage.remove(key);
  }

  static getDataDecrypt(key: string, password: string): string | null {
    const text = CacheUtils.getData(key);
    return text === null ? null : decipher(text, password);
  }

  static saveDataEncrypt(key: string, text: string, password: string): void {
    CacheUtils.saveData(key, encipher(text, password));
  }

  /** Brings everything that was saved down to the disk now, records included. */
  static flush(): void {
    SaveQueue.getInstance().flush();
  }

  static clearAll(): void {
    engine.host.storage.clear();
  }

  static canPlayMusin(): boolean {
    return isOn(MUSIC);
  }

  static setPlayMusic(on: boolean): void {
    turn(MUSIC, on);
    EventMgr.getInstance().emit(MUSIC_SWITCHED, on);
  }

  static canPlayEffect(): boolean {
    return isOn(EFFECT);
  }

  static setPlayEffect(on: boolean): void {
    turn(EFFECT, on);
  }

  static canPlayShock(): boolean {
    return isOn(SHOCK);
  }

  static setPlayShock(on: boolean): void {
    turn(SHOCK, on);
  }

  /** The text of the cloud copy, where there is one. */
  static getServerData(key: string): string | null {
    return services.cloud.get(key);
  }

  static setServerData(key: string, text: string, callback?: (result?: unknown) => void): void {
    services.cloud.save(key, text, callback);
  }
}

/** Everything is on until the player turns it off. */
const isOn = (key: string): boolean => CacheUtils.getData(key) !== '0';
const turn = (key: string, on: boolean): void => CacheUtils.saveData(key, on ? '1' : '0');
