/*
 * Connects the game to the host object `bl`. At the start it reads the system info directly, then
 * asks for it again with a callback, and that second answer decides whether a rewarded video is
 * created. Until then, and on hosts that are too old, a video request runs without an ad and
 * fails. Shortcut rewards compare a saved day with DayCode, so initSdk has to run before
 * addShortcut.
 */
import { engine } from '@/engine';
import { AudioMgr, BaseEventName, CacheUtils, EventMgr, LogMgr, services } from '@/framework';
import { type PlatformAdapter, silent, tellWaiting } from '../PlatformAdapter';
import { countForMakers } from './counters';
import { HostVideo } from './HostVideo';
import { compareVersion, hostObject, type MiniGameHost, type ShowOptions, type SystemInfo } from './MiniGameHost';
import { RecordingBox } from './RecordingBox';
import { SideBar } from './SideBar';
import { ADDED, askShortcut } from './shortcut';

const VIDEO = 'bilibili-video';
/** The host's library, from which it has videos. */
const SINCE = '4.0.0';
/**
 * Milliseconds between the close of a video and the game's answer, whether it was watched or not.
 * Errors are answered without this delay.
 */
const ANSWER_DELAY = 500;
/** The day on which the shortcut was last paid for. */
const PAID = 'SHORT_CUT_KEY_BILI';
const PAID_TODAY = '桌面图标添加成功,已经领取过今日奖励';
const SIDE_BAR = ['021036'];
/** As the host numbers the game's scenes, with the milliseconds that it took to come there. */
const HUB = { sceneId: 7, costTime: 350 };

const bl = (): MiniGameHost => hostObject<MiniGameHost>('bl');

/** BiliBili's mini games. */
export class BiliBiliManager extends RecordingBox implements PlatformAdapter {
  DayCode = '';
  query: ShowOptions['query'];
  private Callback?: (text: string) => void;
  /**
   * Has no ad yet, so a request made before createVideo has run ends as failed instead of
   * throwing.
   */
  private video = new HostVideo(undefined);
  private systemInfo: SystemInfo | undefined;
  private readonly bar = new SideBar(bl, SIDE_BAR);

  getLaunchOptionsSync = silent;
  shareImg = tellWaiting;
  getCode = silent;
  canShare = (): boolean => true;
  gameVersion = (): string => '1.0.4';
  getSystem = (): string | undefined => this.systemInfo?.platform;

  protected recordingHost(): MiniGameHost {
    return bl();
  }

  initSdk(): void {
    const host = bl();
    this.systemInfo = host.getSystemInfoSync?.();
    host.launchSuccess?.();
    host.getSystemInfo?.({ success: (info) => this.createVideo(info) });
    this.DayCode = this.getNowDay();
    this.onshow();
  }

  private createVideo({ SDKVersion }: SystemInfo): void {
    // A negative result means an older library, such as 3.9.0 against 4.0.0. The player is then
    // asked to update, and the HostVideo without an ad stays in place.
    if (compareVersion(SDKVersion, SINCE) < 0) {
      services.tip('请升级客户端版本');
      return;
    }
    const ad = bl().createRewardedVideoAd?.({ adUnitId: VIDEO, multiton: false });
    this.video = new HostVideo(ad, { delay: ANSWER_DELAY });
  }

  onshow(): void {
    bl().onShow?.((options) => {
      this.query = options.query;
      EventMgr.getInstance().emit(BaseEventName.onShow, options);
    });
  }

  /** The host pauses sounds by itself, and doesn't bring the music back. */
  hubReady(): void {
    const music = AudioMgr.getInstance();
    bl().onShow?.(() => {
      music.pauseAllMusic();
      music.resumeAllMusic();
    });
    const log = LogMgr.getInstance();
    const success = (): void => log.info('上报场景成功');
    bl().reportScene?.({ ...HUB, success, fail: ({ errMsg }) => log.info('上报场景失败', errMsg) });
  }

  /** Year, month counted from 0, day. */
  getNowDay(): string {
    // Local time and no padding: 5 March 2024 becomes 2024-2-5.
    const now = new Date(engine.now());
    return [now.getFullYear(), now.getMonth(), now.getDate()].join('-');
  }

  showVideoAd(_placement: string, ok: () => void, fail: (message?: string) => void): void {
    this.video.play(ok, fail);
  }

  /** The shortcut is paid for once a day. */
  addShortcut(_value: unknown, cb?: (text: string) => void): void {
    this.Callback = cb;
    askShortcut(bl(), (text) => {
      // The saved day must be read before the next line overwrites it. The other way round, even
      // the first success of a day would count as already paid.
      const isPaid = text === ADDED && CacheUtils.getData(PAID) === this.DayCode;
      if (text === ADDED) CacheUtils.saveData(PAID, this.DayCode);
      this.Callback?.(isPaid ? PAID_TODAY : text);
    });
  }

  override checkShortcut(_value: unknown, cb: (exists: boolean) => void): void {
    // A failed query answers true, so the caller takes the shortcut as present.
    bl().checkShortcut?.({ success: ({ status }) => cb(!!status?.exist), fail: () => cb(true) });
  }

  checkCanOpenSideBar(cb: (can: boolean) => void): void {
    this.bar.check(cb);
  }

  openSideBar(cb?: (opened: boolean) => void): void {
    this.bar.open(cb);
  }

  isFromBroadside(options?: unknown): boolean {
    return this.bar.hasLedHere(options);
  }

  getUserInfo(cb: (name: null, avatar: null) => void): void {
    cb(null, null);
  }

  youmengTrack(event: string, group: string, value: string): void {
    countForMakers(event, group, value);
  }
}
