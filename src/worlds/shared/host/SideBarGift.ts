import { engine, type Label, type Node, type Sprite } from '@/engine';
import { BaseEventName, BaseUI, CacheUtils } from '@/framework';
import { AppName, Platform, PlatformSetting, runsOn, SdkMgr } from '@/platform';
import { PayPoint } from '@/player';
import type { HostWorld } from './HostWorld';

/** Where the edition's icon is in the host's side bar. */
const PICTURES: Partial<Record<AppName, string>> = {
  [AppName.Main]: 'qx_cbl_cbl',
  [AppName.TALMI]: 'qx_cbl_cbl1',
  [AppName.PRESK]: 'qx_cbl_cbl2',
  [AppName.BOVRA]: 'qx_cbl_cbl3',
};

/** Diamonds for starting the game from the host's side bar: once, on BiliBili once a day. */
export abstract class SideBarGift extends BaseUI {
  labNum!: Label;
  cblSp!: Sprite;
  btnClose!: Node;
  /** Leads to the side bar. */
  btnGo!: Node;
  btnReward!: Node;
  /** How the host brought the game to the front. */
  private shown: unknown;
  private today = '';

  protected abstract readonly world: HostWorld;

  override onLoad(): void {
    const now = new Date(engine.now());
    this.today = [now.getFullYear(), now.getMonth(), now.getDate()].join('-');
  }

  override start(): void {
    const isMainOnBili = this.isDaily && PlatformSetting.currentApp === AppName.Main;
    const picture = isMainOnBili ? 'qx_cbl_bz1' : PICTURES[PlatformSetting.currentApp];
    if (picture)
      this.loadSpriteFrame('sideBoard', picture, (frame) => {
        this.cblSp.frame = frame;
      });
    this.labNum.text = `x${this.reward}`;
    this.btnClose.on('click', this.closeUI, this);
    this.btnGo.on('click', this.go, this);
    this.btnReward.on('click', this.take, this);
    this.addEvent(BaseEventName.onShow, this.refresh);
    this.refresh();
  }

  private get reward(): number {
    return this.world.tables.getPayPointCfg(PayPoint.SideBar) ?? 0;
  }

  protected get isDaily(): boolean {
    return runsOn(Platform.BiliBili);
  }

  /** Where it is noted that the reward was taken, and what stands there then. */
  private get mark(): [key: string, value: string] {
    const key = `${this.world.storagePrefix}SIDE_BOARD_REWARD`;
    return this.isDaily ? [`${key}_BILI`, this.today] : [key, '1'];
  }

  private get isTaken(): boolean {
    const [key, value] = this.mark;
    return CacheUtils.getData(key) === value;
  }

  private refresh(shown?: unknown): void {
    this.shown = shown;
    const isDue = !this.isTaken && SdkMgr.getInstance().isFromBroadside(shown);
    this.btnReward.active = isDue;
    this.btnGo.active = !isDue && (this.isDaily || !this.isTaken);
  }

  private go(): void {
    const sdk = SdkMgr.getInstance();
    sdk.checkCanOpenSideBar((can) => can && sdk.openSideBar());
  }

  private take(): void {
    if (this.isTaken || !SdkMgr.getInstance().isFromBroadside(this.shown)) return;
    CacheUtils.saveData(...this.mark);
    this.world.player.getUserData().addDiamondNum(this.reward, this.btnReward.worldPosition);
    CacheUtils.flush();
    this.refresh();
    this.closeUI();
  }
}
