import { engine } from '@/engine';
import { AudioMgr, BaseEventName, CacheUtils, EventMgr, LogMgr, OVCMSingleBase, services } from '@/framework';
import { IAppManager } from './AppManager';
import { PlatformManager } from './PlatformManager';
import type { SwitchID } from './PlatformSetting';

/** Kinds of rewarded videos; callers without one pass 0. */
export enum AdType {
  AdFreeTime = 1,
}

type Callback = () => void;

/** Milliseconds after which a host that began a video and never came back is given up. */
const LONGEST_VIDEO = 120_000;

const host = (): PlatformManager => PlatformManager.getInstance();

/** What the game asks of its host, with the game's own rules in front. */
export class SdkMgr extends OVCMSingleBase {
  private videos = 0;

  /** A rewarded video is on the screen. */
  get isPlaying(): boolean {
    return this.videos > 0;
  }

  /** A reward for a video, or for a pass or ticket instead of it. Exactly one of the callbacks is called. */
  playVideo(adType: AdType | 0, ok?: Callback, fail?: Callback): void {
    const { tickets } = services;
    // The ticket and what it paid for reach the disk together.
    const reward = (): void => {
      ok?.();
      CacheUtils.flush();
    };
    tickets.setPaidByTicket(false);
    if (tickets.hasPass()) reward();
    else if (tickets.count() >= 1) {
      tickets.setPaidByTicket(true);
      tickets.spend(1);
      reward();
    } else this.watchVideo(adType, reward, fail);
  }

  private watchVideo(adType: AdType | 0, reward: Callback, fail?: Callback): void {
    let state: 'playing' | 'watched' | 'failed' = 'playing';
    const onWatched = (): void => {
      const before = state;
      state = 'watched';
      if (before === 'playing') {
        this.hold(false);
        reward();
      } else if (before === 'failed') {
        // The caller has gone on without the reward; what the player watched counts for the next one.
        services.tickets.add(1);
      }
    };
    const onFailed = (message?: unknown): void => {
      if (state !== 'playing') return;
      state = 'failed';
      this.hold(false);
      LogMgr.getInstance().debug('播放广告失败');
      // The iOS app answers with a number.
      if (message && typeof message === 'string') services.tip(message);
      fail?.();
    };
    this.hold(true);
    // What another finger still holds isn't tapped behind the video.
    engine.releaseTouches();
    engine.host.setTimeout(onFailed, LONGEST_VIDEO);
    host().showVideoAd('', adType, onWatched, onFailed);
  }

  /** Asks for the switches of this edition; always calls back. */
  requestCheckVersion(cb: Callback): void {
    IAppManager.requestCheckVersion(cb);
  }

  /** `ShenHe`: hide what the host's reviewers must not see. `ShenHe_ABD`: show what testers need. */
  getCheckVersion(id: SwitchID): boolean {
    return IAppManager.getCheckVersion(id);
  }

  /** A short vibration, if the player wants any. */
  shark(): void {
    if (CacheUtils.canPlayShock()) host().shark(0);
  }

  openSideBar(cb?: (opened: boolean) => void): void {
    host().openSideBar(cb);
  }

  checkCanOpenSideBar(cb: (can: boolean) => void): void {
    host().checkCanOpenSideBar(cb);
  }

  isFromBroadside(options?: unknown): boolean {
    return host().isFromBroadside(options);
  }

  getUserInfo(cb: (name?: string | null, avatar?: string | null) => void): void {
    host().getUserInfo(cb);
  }

  /** `ok` when the purchase is paid and confirmed: give the goods there. */
  onPay(productId: string, count: number, price: number, ok: Callback = () => {}, fail: Callback = () => {}): void {
    host().onPay(productId, count, price, ok, fail);
  }

  ResumePay(productId: string, ok: (data: string) => void, fail: Callback): void {
    host().ResumePay(productId, ok, fail);
  }

  /** Opens the store's page for a rating. */
  score(): void {
    host().score();
  }

  private hold(isHeld: boolean): void {
    this.videos += isHeld ? 1 : -1;
    // A second video may have begun during the first.
    if (this.videos !== Number(isHeld)) return;
    const music = AudioMgr.getInstance();
    if (isHeld) music.pauseAllMusic();
    else music.resumeAllMusic();
    EventMgr.getInstance().emit(BaseEventName.blocktouch, !isHeld);
    EventMgr.getInstance().emit(BaseEventName.Waiting, isHeld);
  }
}
