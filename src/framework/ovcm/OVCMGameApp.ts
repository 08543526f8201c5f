import { engine } from '@/engine';
import { services } from '../services';
import { OVCMEvent } from './OVCMEvent';
import { OVCMSingleBase } from './OVCMSingleBase';

type KeyCall = (key: string) => void;

/** The application as a whole: going to the background and coming back, keys, and the engine's main loop. */
export class OVCMGameApp extends OVCMSingleBase {
  private readonly gameShowEventMap = new OVCMEvent();
  private readonly gameHideEventMap = new OVCMEvent();
  private _key_board_down_call: KeyCall | null = null;
  private _key_board_up_call: KeyCall | null = null;

  static get inst(): OVCMGameApp {
    return OVCMGameApp.getInstance();
  }

  constructor() {
    super();
    engine.on('show', this.onGameShow, this);
    engine.on('hide', this.onGameHide, this);
    engine.on('keydown', this.onKeyDown, this);
    engine.on('keyup', this.onKeyUp, this);
  }

  addGameShowEvent(name: string, handler: () => void, target: object | null = null): void {
    this.gameShowEventMap.add(name, handler, target);
  }

  removeGameShowEvent(name: string, handler?: (() => void) | null, target?: object | null): void {
    this.gameShowEventMap.remove(name, handler, target);
  }

  addGameHideEvent(name: string, handler: () => void, target: object | null = null): void {
    this.gameHideEventMap.add(name, handler, target);
  }

  removeGameHideEvent(name: string, handler?: (() => void) | null, target?: object | null): void {
    this.gameHideEventMap.remove(name, handler, target);
  }

  onGameShow(): void {
    this.gameShowEventMap.emitAll();
  }

  onGameHide(): void {
    this.gameHideEventMap.emitAll();
  }

  setKeyBoardCall(down: KeyCall | null, up: KeyCall | null): void {
    this._key_board_down_call = down;
    this._key_board_up_call = up;
  }

  onKeyDown(key: string): void {
    this._key_board_down_call?.(key);
  }

  onKeyUp(key: string): void {
    this._key_board_up_call?.(key);
  }

  getFrameRate(): number {
    return engine.frameRate;
  }

  setFrameRate(rate: number): void {
    engine.frameRate = rate;
  }

  pauseGame(): void {
    engine.pause();
  }

  resumeGame(): void {
    engine.resume();
  }

  isPause(): boolean {
    return engine.paused;
  }

  restartGame(): void {
    services.platform.restart();
  }

  endGame(): void {
    services.platform.exit();
  }
}
