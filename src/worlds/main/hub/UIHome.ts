import type { Node } from '@/engine';
import { Platform, PlatformSetting } from '@/platform';
import { EvoluEventName, emVentrelUIID, global, PlayerMgr, UIID } from '@/player';
import { WorldHome } from '../../shared/hub/WorldHome';
import { MainSpeedUp } from './MainSpeedUp';
import { mainHub } from './mainHub';

const WORLDS_OPEN = 10;
/** Until the screens and cards that were asked for at the start are in place. */
const LAUNCH = 0.2;

/** The main world's home screen. */
export class UIHome extends WorldHome {
  btnStore1: Node | null = null;
  btnMoreGame: Node | null = null;
  btnVideoTime: Node | null = null;

  protected readonly world = mainHub;
  private speedUp!: MainSpeedUp;

  override start(): void {
    this.speedUp = new MainSpeedUp(mainHub, this.ndMain);
    super.start();
    this.scheduleOnce(this.launch, LAUNCH);
  }

  /** A new player's first battle starts by itself. */
  private readonly launch = (): void => {
    if (PlayerMgr.getInstance().isInGuideGameShop()) this.sendEvent(EvoluEventName.GameStart);
  };

  protected override initEventListener(): void {
    super.initEventListener();
    this.addEvent(EvoluEventName.SpeedUp, this.SpeedUp);
  }

  protected override initBtnListener(): void {
    super.initBtnListener();
    this.lead(this.btnStore1, UIID.UIStore, () => this.openStore());
    this.lead(this.btnMoreGame, emVentrelUIID.UIMoreGame);
    this.lead(this.btnVideoTime, undefined);
    const user = PlayerMgr.getInstance().getUserData();
    if (this.btnStore1) this.btnStore1.active = this.canPay && !user.getIsPastForever();
  }

  private get canPay(): boolean {
    const { currentPlatform } = PlatformSetting;
    return global.isPayStore && (currentPlatform === Platform.GOOGLE || currentPlatform === Platform.EDITOR);
  }

  private openStore(): void {
    this.openUI(PlayerMgr.getInstance().getAbType() === 'B' ? UIID.UIPassForever : UIID.UIStore);
  }

  protected override openSpeedUp(): void {
    if (this.canPay) this.openUI(UIID.UISpeedUp);
    else this.speedUp.watch();
  }

  /** The player has chosen the video, or the store has answered. */
  SpeedUp(isPaid = false, succeeded = true): void {
    if (isPaid) this.speedUp.buy(succeeded);
    else this.speedUp.watch();
  }

  override upAgeBottom(): void {
    const { tables } = mainHub;
    const user = PlayerMgr.getInstance().getUserData();
    if (!user.getWorldLock() && user.getLevelMax() > (tables.getSystemOpenCfg(14) ?? WORLDS_OPEN))
      user.unlockWorldLock();
    super.upAgeBottom();
  }
}
