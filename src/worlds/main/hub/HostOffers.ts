import { CacheUtils, LogMgr, services } from '@/framework';
import { AppName, FeedCardMgr, Platform, PlatformManager, PlatformSetting, SdkMgr } from '@/platform';
import { codeKey, GameConfig, PayPoint, PlayerMgr, TrackId, UIID, UseInfoKey } from '@/player';
import { BATTLE_SCENE, FeedBaseCtrl } from '../feed/FeedBaseCtrl';
import { mainProfile } from '../mainProfile';
import type { UIHome } from './UIHome';

const { BYTEDANCE, KuaiShou, BiliBili } = Platform;
const SIDE_BAR = `${GameConfig.AppCacheName}SIDE_BOARD_REWARD`;

const runsOn = (...platforms: Platform[]): boolean => platforms.includes(PlatformManager.currentPlatform);

/** What some hosts add to the home screen: shortcut and side bar, and presents for who comes from their feed. */
export class HostOffers {
  /** Hosts with shortcuts and a side bar. */
  readonly hasBars = runsOn(BYTEDANCE, KuaiShou, BiliBili);

  constructor(private readonly home: UIHome) {}

  openSideBar(): void {
    if (runsOn(KuaiShou)) this.KSsideBar();
    else this.home.openUI(UIID.UISideBoard);
  }

  /** Kuaishou answers by itself when the player came through the side bar. */
  KSsideBar(): void {
    SdkMgr.getInstance().openSideBar((opened) => {
      if (!opened || CacheUtils.getData(SIDE_BAR) === '1') return;
      CacheUtils.saveData(SIDE_BAR, '1');
      const reward = mainProfile.tables.getPayPointCfg(PayPoint.SideBar) ?? 0;
      PlayerMgr.getInstance().getUserData().addDiamondNum(reward);
      CacheUtils.flush();
    });
  }

  /** After the first lesson of the board. */
  autoOpenSideBar(): void {
    if (runsOn(BYTEDANCE, BiliBili)) this.home.openUI(UIID.UISideBoard);
  }

  onClickShortCut(): void {
    PlatformManager.getInstance().addShortcut(undefined, (answer) => {
      if (answer === '桌面图标添加成功') services.tip('添加桌面成功');
    });
  }

  /** On some editions signing in also follows the game's entry in the feed. */
  follow(): void {
    if (!runsOn(BYTEDANCE) || ![AppName.Main, AppName.TALMI].includes(PlatformSetting.currentApp)) return;
    const track = PlayerMgr.getInstance().getTrackData();
    FeedBaseCtrl.instance?.sendUserData(FeedBaseCtrl.contentID, BATTLE_SCENE, (...flags) => {
      LogMgr.getInstance().info('订阅成功');
      for (const flag of flags) if (flag) track.youmengTrack(TrackId.content_id);
    });
  }

  /** A present for who was led here by a card in the feed, once a run and not in the middle of the first lesson. */
  offerGift(): void {
    const player = PlayerMgr.getInstance();
    const isDue = player.getTrackData().getTimeByKey(UseInfoKey.UIExclusive) === 0 && !player.isInGuideGameShop();
    if (isDue && FeedCardMgr.instance.getLaunchFromFeedcard()) this.home.openUI(UIID.UIExclusive);
  }

  /** The same players find a gift code typed in. */
  checkEnterRedeemCode(done: (() => void) | null): void {
    const gift = mainProfile.tables.getCodeJoin(1);
    const used = gift ? PlayerMgr.getInstance().getExchangeCodeData().getTimeByKey(codeKey(gift.gift_num)) : 0;
    if (FeedCardMgr.instance.getLaunchFromFeedcard() && gift && used < (gift.exchange_time ?? 0))
      this.home.openUI(UIID.UIVentrelSet, gift.gift_num, () => done?.());
    else done?.();
  }
}
