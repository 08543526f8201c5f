import { engine } from '@/engine';
import { LogMgr, services } from '@/framework';
import { buildSettings } from '../buildSettings';
import { type PlatformAdapter, silent } from '../PlatformAdapter';
import { checkPayOrder } from './checkPayOrder';
import { type PaidOrder, PaidOrders } from './PaidOrders';
import { PlainHost } from './PlainHost';
import { shell } from './SdkManager';
import { VideoRequest } from './VideoRequest';

/** Milliseconds in which the shell has to say something about a video. */
const VIDEO_PATIENCE = 6000;
const REWARD_DELAY = 1000;
/** Milliseconds until an order that nobody decided is tried again. */
const NEXT_CHECK = 10_000;
/** Whoever has paid and waits longer than this hears why. */
const QUIET = 2000;
/** The shell's name for advertisements that have no place of their own. */
const NO_PLACE = 'IchLiebeDich';
const WAITING = '查询订单中';

interface Purchase {
  productId: string;
  ok(): void;
  fail(): void;
}

/** The Android app around the game. It answers by calling this adapter, which is the global `AndroidManager`. */
export class AndroidManager extends PlainHost implements PlatformAdapter {
  nativeCode = 'xx2';
  private video: VideoRequest | null = null;
  private watchdog = 0;
  /** False for a moment after each reward, since shells repeat that answer. */
  private canCallback = true;
  private purchase: Purchase | null = null;
  private resume: { ok(data: string): void; fail(): void } | null = null;
  private readonly orders = new PaidOrders();

  override hideBanner = silent;
  override showBanner = (): void => shell().showBanner?.();
  override showInsertAd = (placement?: unknown): void => shell().showInsertAd?.(String(placement || NO_PLACE), 'aaa');
  checkCanOpenSideBar = silent;
  openSideBar = silent;
  isFromBroadside = silent;
  playMultitonVideo = silent;
  hasVerify = (): boolean => true;
  getIsZhiTouUser = (): boolean => false;

  /** Goods that were paid in an earlier run and never given come as soon as the player is there. */
  initSdk(): void {
    // The app answers there.
    Object.assign(globalThis, { AndroidManager: this });
    this.orders.getData();
    for (const order of this.orders.data.open) this.deliverLater(order);
    // The program may have ended before it heard that something was paid.
    shell().ResumePayData?.('');
  }

  override getCode = (cb?: (code: string) => void): string => {
    cb?.(this.nativeCode);
    return this.nativeCode;
  };

  score(): void {
    shell().score?.();
  }

  override youmengTrack = (event: string, group: string, value: string): void => {
    LogMgr.getInstance().info(event, group, value);
    if (event && group && value) shell().onEventObject?.(event, group, value);
  };

  /** The same for the shell's second counter. */
  youmengTrack2(event: string, group: string, value: string): void {
    LogMgr.getInstance().info(event, group, value);
    if (event && group && value) shell().onEventObject2?.(event, group, value);
  }

  // ------------------------------------------------------------------------------------------ videos

  showVideoAd(_placement: string, ok: () => void, fail: () => void): void {
    this.endVideo();
    this.video = new VideoRequest(ok, fail);
    this.watchdog = engine.host.setTimeout(() => this.endVideo(), VIDEO_PATIENCE);
    shell().showVideoAd?.('window.AndroidManager.videoCallback', 'args');
  }

  /** Called by the shell: 1 rewarded, 0 playing, anything else failed. */
  videoCallback(code?: number | string): void {
    const state = Number(code);
    if (state === 1 && !this.canCallback) {
      LogMgr.getInstance().info('重复回调');
      return;
    }
    engine.host.clearTimeout(this.watchdog);
    if (state === 0) LogMgr.getInstance().info('视频播放中');
    else if (state === 1) this.rewardVideo();
    else this.endVideo();
  }

  /** A reward that comes after the watchdog still counts. */
  private rewardVideo(): void {
    this.video?.reward(REWARD_DELAY);
    this.canCallback = false;
    engine.host.setTimeout(() => {
      this.canCallback = true;
    }, REWARD_DELAY);
  }

  private endVideo(): void {
    engine.host.clearTimeout(this.watchdog);
    this.video?.end();
  }

  // ------------------------------------------------------------------------------------------ purchases

  onPay(productId: string, count: number, price: number, ok: () => void, fail: () => void): void {
    this.takePurchase()?.fail();
    // It is paid already, and would be paid for nothing if it is a pass.
    if (this.orders.data.open.some((order) => order.productId === productId)) {
      services.tip(WAITING);
      fail();
      return;
    }
    this.purchase = { productId, ok, fail };
    shell().onPay?.(productId, String(count), String(price));
  }

  /** Called by the shell after a purchase; 1 is paid. The goods are given when the maker's server has confirmed it. */
  PayCall(
    code: number | string,
    productId: string,
    _ignored: unknown,
    price: string,
    info: string,
    token: string,
  ): void {
    if (Number(code) !== 1) {
      this.takePurchase()?.fail();
      return;
    }
    const isWaitedFor = this.purchase?.productId === productId;
    // Without a token a repeated answer can't be told from a new purchase.
    if (!token && !isWaitedFor) return;
    const order = { productId, price, info, token: token || `${productId}-${engine.now()}` };
    if (this.orders.isDelivered(order.token)) return;
    const purchase = isWaitedFor ? this.takePurchase() : null;
    if (this.orders.isOpen(order.token)) {
      purchase?.fail();
      return;
    }
    this.orders.keep(order);
    if (purchase) engine.host.setTimeout(() => this.orders.isOpen(order.token) && services.tip(WAITING), QUIET);
    // Nobody sees the goods before the order is safe.
    void engine.host.storage.flush().then(() => this.confirm(order, purchase));
  }

  /** Called by the shell for purchases that it began by itself. */
  check(productId: string, price: string, info: string, token: string): void {
    checkPayOrder(buildSettings.packageName, productId, token, (passed) => {
      if (passed) shell().AdjustPurse2?.(productId, Number(price), info, token);
    });
  }

  ResumePay(productId: string, ok: (data: string) => void, fail: () => void): void {
    this.resume = { ok, fail };
    shell().ResumePayData?.(productId);
  }

  /** Called by the shell with the purchase that can be restored. */
  ResumeCall(data?: string): void {
    const { resume } = this;
    this.resume = null;
    if (!resume)
      for (const { productId, price, info, token } of ordersIn(data))
        this.PayCall(1, productId, '', price, info, token);
    else if (data) resume.ok(data);
    else resume.fail();
  }

  private takePurchase(): Purchase | null {
    const { purchase } = this;
    this.purchase = null;
    return purchase;
  }

  /** Without a purchase somebody waits for, the goods go to the player directly. */
  private confirm(order: PaidOrder, purchase: Purchase | null): void {
    const { productId, price, info, token } = order;
    checkPayOrder(buildSettings.packageName, productId, token, (passed) => {
      if (passed && this.orders.isOpen(token) && this.deliver(order, purchase)) {
        this.orders.close(order, true);
        shell().AdjustPurse?.(productId, Number(price), info, token);
        return;
      }
      if (passed === false) this.orders.close(order, false);
      if (this.orders.isOpen(token)) this.deliverLater(order);
      purchase?.fail();
    });
  }

  private deliver({ productId }: PaidOrder, purchase: Purchase | null): boolean {
    if (purchase) {
      try {
        purchase.ok();
      } catch (error) {
        // The goods come first there: what fails after them must not bring them twice.
        engine.log.error('after a purchase:', error);
      }
      return true;
    }
    const isDelivered = services.deliver(productId);
    if (isDelivered) services.tip('支付成功');
    return isDelivered;
  }

  private deliverLater(order: PaidOrder): void {
    engine.host.setTimeout(() => this.confirm(order, null), NEXT_CHECK);
  }
}

/** Orders that the store still has open, as the shell tells them: one, or a list. */
function ordersIn(data = ''): PaidOrder[] {
  try {
    const orders: (Partial<PaidOrder> | null)[] = [JSON.parse(data)].flat();
    return orders.filter((order): order is PaidOrder => !!order?.productId && !!order.token);
  } catch {
    return [];
  }
}
