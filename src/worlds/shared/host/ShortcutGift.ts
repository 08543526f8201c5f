/*
 * Shows the reward, asks the host for a shortcut and pays when the answer is exactly ADDED. Where
 * the gift isn't daily, a '1' under a key of this world remembers the payment and stops a second
 * one. On BiliBili nothing is stored, so each ADDED pays.
 */
import { Button, type Label, type Node } from '@/engine';
import { BaseUI, CacheUtils, services } from '@/framework';
import { Platform, PlatformManager, runsOn } from '@/platform';
import { PayPoint } from '@/player';
import type { HostWorld } from './HostWorld';

const ADDED = '桌面图标添加成功';
/** BiliBili pays every day; when it has, its answer ends like this. */
const HAD_TODAY = '已经领取过今日奖励';

/** Diamonds for a shortcut to the game on the phone's home screen. */
export abstract class ShortcutGift extends BaseUI {
  labNum!: Label;
  btnClose!: Node;
  btnGo!: Node;

  protected abstract readonly world: HostWorld;

  override start(): void {
    this.labNum.text = `x${this.reward}`;
    this.btnClose.on('click', this.closeUI, this);
    this.btnGo.on('click', this.add, this);
    this.btnGo.getComponent(Button)!.interactable = !this.isUsedUp;
  }

  /** Another shortcut can't be had. */
  protected get isUsedUp(): boolean {
    // Just ByteDance disables the button by the mark; elsewhere a tap still reaches the host, and
    // `add` decides whether it pays.
    return runsOn(Platform.BYTEDANCE) && this.isTaken;
  }

  protected get isDaily(): boolean {
    return runsOn(Platform.BiliBili);
  }

  private get reward(): number {
    // Without a value in the table the label reads x0, and `add` pays 0.
    return this.world.tables.getPayPointCfg(PayPoint.Shortcut) ?? 0;
  }

  private get key(): string {
    return `${this.world.storagePrefix}ADD_Desktop_REWARD`;
  }

  protected get isTaken(): boolean {
    return CacheUtils.getData(this.key) === '1';
  }

  private add(): void {
    PlatformManager.getInstance().addShortcut(undefined, (answer) => {
      const { isDaily } = this;
      if (isDaily && String(answer).endsWith(HAD_TODAY)) services.tip(String(answer));
      if (answer !== ADDED || (!isDaily && this.isTaken)) return;
      if (!isDaily) {
        CacheUtils.saveData(this.key, '1');
        services.tip('添加桌面成功');
      }
      this.world.player.getUserData().addDiamondNum(this.reward);
      CacheUtils.flush();
      // The answer may come when the screen is gone already: the diamonds are paid all the same,
      // but nothing is left to close.
      if (this.isValid) this.closeUI();
    });
  }
}
