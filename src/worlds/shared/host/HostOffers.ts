import { CacheUtils, services, type UIID } from '@/framework';
import { FeedCardMgr, Platform, PlatformManager, runsOn, SdkMgr } from '@/platform';
import { codeKey, PayPoint, UseInfoKey } from '@/player';
import type { WorldHome } from '../hub/WorldHome';
import type { HostWorld } from './HostWorld';

const { BYTEDANCE, KuaiShou, BiliBili, VIVO, Implode } = Platform;

export interface OfferingWorld extends HostWorld {
  readonly screens: HostWorld['screens'] & {
    readonly settings?: UIID;
    readonly sideBar?: UIID;
    readonly feedGift?: UIID;
  };
}

/** What some hosts add to the home screen: shortcut and side bar, and presents for who comes from their feed. */
export class HostOffers {
  /** Hosts with shortcuts and a side bar. */
  readonly hasBars = runsOn(BYTEDANCE, KuaiShou, BiliBili);
  /** Those that make shortcuts; the others wouldn't even answer. */
  readonly hasShortcuts = this.hasBars || runsOn(VIVO, Implode);

  constructor(
    private readonly home: WorldHome,
    private readonly world: OfferingWorld,
  ) {}

  private open(screen: UIID | undefined, ...params: unknown[]): void {
    if (screen !== undefined) this.home.openUI(screen, ...params);
  }

  openSideBar(): void {
    if (runsOn(KuaiShou)) this.KSsideBar();
    else this.open(this.world.screens.sideBar);
  }

  /** Kuaishou answers by itself when the player came through the side bar. */
  KSsideBar(): void {
    const { storagePrefix, tables, player } = this.world;
    const paid = `${storagePrefix}SIDE_BOARD_REWARD`;
    SdkMgr.getInstance().openSideBar((opened) => {
      if (!opened || CacheUtils.getData(paid) === '1') return;
      CacheUtils.saveData(paid, '1');
      player.getUserData().addDiamondNum(tables.getPayPointCfg(PayPoint.SideBar) ?? 0);
      CacheUtils.flush();
    });
  }

  /** After the first lesson of the board. */
  autoOpenSideBar(): void {
    if (runsOn(BYTEDANCE, BiliBili)) this.open(this.world.screens.sideBar);
  }

  onClickShortCut(): void {
    PlatformManager.getInstance().addShortcut(undefined, (answer) => {
      if (answer === '桌面图标添加成功') services.tip('添加桌面成功');
    });
  }

  /** A present for who was led here by a card in the feed, once a run and when no lesson is left. */
  offerGift(): void {
    const { player, screens } = this.world;
    const isDue = player.getTrackData().getTimeByKey(UseInfoKey.UIExclusive) === 0 && !this.home.isTaught;
    if (isDue && FeedCardMgr.instance.getLaunchFromFeedcard()) this.open(screens.feedGift);
  }

  /** The same players find a gift code typed in, once the present is out of the way. */
  checkEnterRedeemCode(done: (() => void) | null): void {
    const { player, tables, screens } = this.world;
    const { settings } = screens;
    const gift = tables.getCodeJoin(1);
    const used = gift ? player.getExchangeCodeData().getTimeByKey(codeKey(gift.gift_num)) : 0;
    const isDue = FeedCardMgr.instance.getLaunchFromFeedcard() && gift && used < (gift.exchange_time ?? 0);
    if (isDue && settings !== undefined)
      this.home.showAtHome(settings, () => this.open(settings, gift.gift_num, () => done?.()));
    else done?.();
  }
}
