import { engine } from '@/engine';
import { services } from '../services';
import { CacheUtils } from '../utils/CacheUtils';
import { OVCMEvent } from './OVCMEvent';
import type { Vec3 } from './OVCMMath';
import { OVCMSingleBase } from './OVCMSingleBase';

type KeyCall = (key: string) => void;
type MotionCall = (acceleration: Vec3) => void;

/** The application as a whole: going to the background and coming back, keys, and the engine's main loop. */
export class OVCMGameApp extends OVCMSingleBase {
  private readonly gameShowEventMap = new OVCMEvent();
  private readonly gameHideEventMap = new OVCMEvent();
  private _key_board_down_call: KeyCall | null = null;
  private _key_board_up_call: KeyCall | null = null;
  private _acc_event_call: MotionCall | null = null;

  static get inst(): OVCMGameApp {
    return OVCMGameApp.getInstance();
  }

  constructor() {
    super();
    engine.on('show', this.onGameShow, this);
    engine.on('hide', this.onGameHide, this);
    engine.on('keydown', this.onKeyDown, this);
    engine.on('keyup', this.onKeyUp, this);
    engine.on('devicemotion', this.onDeviceMotionEvent, this);
  }

  /** Whoever calls `inst` has done everything already. */
  init(): void {}

  /** A second handler of the same name takes the place of the first. */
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

  /** What the handlers have put into records is written at once: there may be no later. */
  onGameHide(): void {
    this.gameHideEventMap.emitAll();
    CacheUtils.flush();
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

  /** The device's sensors run from the first call on, where it has any. */
  setAccelerationCall(moved: MotionCall | null): void {
    this._acc_event_call = moved;
    if (moved) engine.host.watchMotion?.();
  }

  onDeviceMotionEvent(event: { acceleration: Vec3 }): void {
    this._acc_event_call?.(event.acceleration);
  }

  /** Seconds of a frame at the present rate. */
  getDeltaTime(): number {
    return 1 / engine.frameRate;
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
