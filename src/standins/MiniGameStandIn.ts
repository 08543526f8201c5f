/*
 * Plays a mini-game host inside the page, answering through `success` and `fail` callbacks or
 * through events. Operations made by `request` let the stage decide and work out their result only
 * on a yes. The shortcut and subscription flags, the current toast and the `Show` and `Hide`
 * listeners are shared by the operations of one host and are gone with it. Each advertisement and
 * recorder has listeners of its own. Stored texts also go to the page's storage, so they can
 * outlive the host.
 */
import type {
  AdResult,
  Answers,
  GameRecorder,
  HostAd,
  LaunchOptions,
  MiniGameHost,
  NativeAd,
  ShowOptions,
  SystemInfo,
} from '@/platform/adapters/MiniGameHost';
import { Listeners } from './Listeners';
import type { Stage } from './Stage';
import type { StandInText } from './texts';

/** What is special about a host. */
export interface HostTraits {
  info?: SystemInfo;
  /**
   * Spread last over the launch options, so its fields win over the scene and card from the query.
   */
  launch?: LaunchOptions;
  /** New videos load by themselves. */
  loadsVideos?: boolean;
  /** Operations that this host doesn't have. */
  lacks?: readonly (keyof MiniGameHost)[];
}

/**
 * Stands before each key in the page's storage: `save` is kept as `pretend-host:save`. Another
 * prefix would hide the texts stored so far.
 */
const KEPT = 'pretend-host:';

/** A mini-game host: one object that can do what any of them offers. Its traits make it a certain one. */
export function miniGameStandIn(
  stage: Stage,
  { info, launch, loadsVideos = false, lacks = [] }: HostTraits = {},
): MiniGameHost {
  const { outside } = stage;
  const host = new Listeners();
  const later = (job: () => void): void => void outside.setTimeout(job, 0);
  let hasShortcut = false;
  let isSubscribed = false;

  /** A request that the player decides, or nobody. */
  const request =
    <T>(text: StandInText | null, result: () => T, then?: () => void) =>
    ({ success, fail }: Answers<T>): void => {
      // Runs once per answer of the stage: not at all for 'silent' and twice for 'twice', so
      // `then` and `success` have to bear repeating. 'broken' arrives here as a no, because no
      // `fail` is passed on.
      const done = (isYes: boolean): void => {
        if (!isYes) {
          fail?.({ errMsg: 'refused' });
          return;
        }
        then?.();
        success?.(result());
      };
      // With a text the player may be shown a box. Without one there is nothing to show, so 'ask'
      // turns into a yes by timer.
      if (text) stage.offer(text, done);
      else stage.answer('host', null, done);
    };
  const nothing = (): Record<string, unknown> => ({});

  const store = keptTexts();
  // A missing parameter or one that isn't a number ends as 0 or NaN, and both become undefined;
  // `scene=12` gives 12, but `scene=0` counts as none.
  const scene = Number(outside.query('scene')) || undefined;
  const card = Number(outside.query('card')) || undefined;
  let hideToast = (): void => {};
  const toast = (title: string, milliseconds: number): void => {
    // One toast at a time: the old one goes before the new one comes. `hideLoading` therefore
    // takes away whichever was shown last, a plain toast included.
    hideToast();
    hideToast = stage.toast(title, milliseconds);
  };
  // Reaches the `onShow` listeners. `navigateToScene` calls it by timer, so its `success` comes
  // first.
  const show = (options: ShowOptions): void => host.tell('Show', options);

  const all: MiniGameHost = {
    ...host.methods('Show', 'Hide'),
    getSystemInfoSync: () => ({ screenWidth: 375, screenHeight: 667, windowWidth: 375, windowHeight: 667, ...info }),
    getSystemInfo: ({ success }) => later(() => success?.({ ...info })),
    getLaunchOptionsSync: () => ({ extra: { appId: 'app-1' }, feed_game_scene: scene, feed_card: card, ...launch }),
    getAccountInfoSync: () => ({ miniProgram: { appId: 'app-1' } }),
    launchSuccess: () => {},
    reportScene: request(null, nothing),
    restart: () => globalThis.location?.reload(),
    exit: () => globalThis.location?.replace('about:blank'),

    ...store,
    userFolder: 'pretend',
    readFile: ({ fail }) => later(() => fail?.({ errMsg: 'no such file' })),
    downloadFile: ({ success }) => later(() => success?.({})),
    request: ({ url, method, data, success, fail }) => {
      const headers = { 'Content-Type': 'application/json' };
      outside.http({ url, method, headers, body: JSON.stringify(data) }, (answer) => {
        // A status of 400 or more fails just like a missing reply: a text with 200 reaches
        // `success`, one with 404 reaches `fail`.
        if ('text' in answer && answer.status < 400) success?.({ data: answer.text });
        else fail?.({ errMsg: 'no answer' });
      });
    },

    showToast: ({ title, duration = 1500 }) => toast(title, duration),
    showLoading: ({ title }) => toast(title, 10_000),
    hideLoading: () => hideToast(),
    showModal: ({ title, content, showCancel = true, success }) => {
      const { say } = stage;
      // Spreading false adds nothing, so without `showCancel` the question has no `no` and the box
      // gets a single button.
      const question = { title, text: content, yes: say('yes'), ...(showCancel && { no: say('cancel') }) };
      stage.ask(question, (confirm) => success?.({ confirm }));
    },
    vibrateLong: () => globalThis.navigator?.vibrate?.(400),
    vibrateShort: () => globalThis.navigator?.vibrate?.(15),

    login: request(null, () => ({ code: `code-${outside.now()}`, isLogin: true })),
    authorize: request(null, nothing),
    getAuthCode: request(null, nothing),
    getUserInfo: request(null, () => ({
      errMsg: 'getUserInfo:ok',
      userInfo: { nickName: 'Cog', avatarUrl: '' },
      userName: 'Cog',
      userHead: '',
    })),
    getAuthUserInfo: request(null, () => ({ nickName: 'Cog', avatar: '' })),
    openProfile: () => {},

    createRewardedVideoAd: () => advert(stage, true, loadsVideos),
    createRewardedAd: () => advert(stage, true, loadsVideos),
    createBannerAd: () => advert(stage, false),
    createInterstitialAd: () => advert(stage, false),
    createCustomAd: () => advert(stage, false),
    createGameBannerAd: () => advert(stage, false),
    createGamePortalAd: () => advert(stage, false),
    createNativeAd: () => native(stage),
    showMoreGames: request(null, nothing),

    showShareMenu: () => {},
    onShareAppMessage: () => {},
    shareAppMessage: request('share', nothing),
    getGameRecorder: () => recorder(stage),

    addShortcut: request('shortcut', nothing, () => {
      hasShortcut = true;
    }),
    installShortcut: request('shortcut', nothing, () => {
      hasShortcut = true;
    }),
    checkShortcut: request(null, () => ({ installed: hasShortcut, status: { exist: hasShortcut } })),
    hasShortcutInstalled: request(null, () => hasShortcut),
    checkScene: request(null, () => ({ isExist: true })),
    navigateToScene: request('sideBar', nothing, () =>
      later(() => show({ launch_from: 'homepage', location: 'sidebar_card' })),
    ),
    checkCommonUse: request(null, () => ({ isCommonUse: false })),
    addCommonUse: request('favourite', nothing),

    getFeedStatus: request(null, nothing),
    reportFeedReady: () => {},
    checkFeedSubscribe: request(null, () => ({ status: isSubscribed })),
    requestFeedSubscribe: request(
      'reminder',
      () => ({ success: true }),
      () => {
        isSubscribed = true;
      },
    ),
    // The request is built anew for each call because its result depends on the ids: `['a', 'b']`
    // gives `{ a: 'accept', b: 'accept' }`. One answer holds for all of them.
    requestSubscribeMessage: ({ tmplIds, success, fail }) =>
      request('reminder', () => Object.fromEntries(tmplIds.map((id) => [id, 'accept'])))({ success, fail }),
    requestSubscribeAlways: request('reminder', () => ({ accepted: true })),

    requestMidasPaymentGameItem: ({ success, fail }) => {
      const { say } = stage;
      const question = { title: say('purchase'), text: say('pretendMoney'), no: say('cancel'), yes: say('yes') };
      // No `fail` goes to the stage, so 'broken' ends as 'cancelled' too. 'pay' makes the answer
      // follow the payment setting instead of the host's.
      stage.ask(question, (isPaid) => (isPaid ? success?.({}) : fail?.({ errMsg: 'cancelled' })), undefined, 'pay');
    },
    getLogManager: () => ({ log: () => {} }),
    uma: { trackEvent: () => {} },
  };
  // Deleted rather than emptied, so a game that looks for the operation finds it missing. `all` is
  // new for each host, so others keep theirs.
  for (const name of lacks) delete all[name];
  return all;
}

/** An advertisement that tells what becomes of it. New ones load by themselves, videos only on some hosts. */
function advert(stage: Stage, isVideo: boolean, loads = true): HostAd {
  const events = new Listeners();
  const later = (job: () => void): void => void stage.outside.setTimeout(job, 0);
  // Goes out by timer: the game gets the object first and can add its listeners before the first
  // 'Load'.
  const tell = (event: string, value?: unknown, more?: unknown): void => later(() => events.tell(event, value, more));
  const broken = (): void => tell('Error', { errMsg: 'no fill', errCode: 1004 }, '');
  const isBroken = (): boolean => isVideo && stage.answering('video') === 'broken';
  const end = (isEnded: boolean): void => events.tell('Close', { isEnded, count: 1 } satisfies AdResult);
  if (loads) tell('Load');
  return {
    ...events.methods('Load', 'Error', 'Close'),
    style: { left: 0, top: 0 },
    onResize: (listener) => later(() => listener({ width: 300, height: 80 })),
    async load() {
      if (isBroken()) throw new Error('no fill');
      tell('Load');
    },
    async show() {
      // Fails by event and by rejected promise, so a game that watches just one of them still
      // learns of it.
      if (isBroken()) {
        broken();
        throw new Error('no fill');
      }
      // Isn't awaited: the promise of `show` ends without the outcome, which 'Close' brings later.
      if (isVideo) stage.video(end);
    },
    hide: () => {},
    destroy: () => {},
  };
}

function recorder(stage: Stage): GameRecorder {
  const { outside } = stage;
  const events = new Listeners();
  const { onstart, onerror, onstop, offstop } = events.methods('start', 'error', 'stop') as Record<string, never>;
  const on = { start: onstart, error: onerror, stop: onstop };
  return {
    on: (event, listener) => (on[event] as (listener: unknown) => void)(listener),
    off: (_event, listener) => (offstop as (listener: unknown) => void)(listener),
    start: () => events.tell('start'),
    stop: () => events.tell('stop', { videoID: `video-${outside.now()}`, videoPath: `clip-${outside.now()}.mp4` }),
    pause: () => {},
    resume: () => {},
    publishVideo: ({ callback }) => stage.offer('share', (isYes) => callback(isYes ? undefined : 'refused')),
  };
}

function native(stage: Stage): NativeAd {
  const events = new Listeners();
  // By timer, so that `onLoad` can be called on the returned object before the list arrives.
  stage.outside.setTimeout(() => events.tell('Load', { adList: [{ adId: 'native-1' }] }), 0);
  return { ...(events.methods('Load', 'Error') as NativeAd), reportAdShow: () => {}, reportAdClick: () => {} };
}

/** A host keeps its own texts, apart from the game's. */
function keptTexts(): Pick<MiniGameHost, 'getStorageSync' | 'setStorageSync'> {
  const texts = new Map<string, string>();
  // Node 25 has one without methods.
  const page = globalThis.localStorage as Partial<Storage> | undefined;
  return {
    // Memory comes first, then the page's storage, then an empty text for an unknown key. With
    // `??` an empty text that was set counts as found.
    getStorageSync: (key) => texts.get(key) ?? page?.getItem?.(KEPT + key) ?? '',
    setStorageSync: (key, text) => {
      texts.set(key, text);
      page?.setItem?.(KEPT + key, text);
    },
  };
}
