/*
 * Clones a template into three rows, each with a box and a button that applies its number to the
 * player's data. Gold and diamonds are added to what is there, while the level is set.
 */
import { EditBox, type Node } from '@/engine';
import { BaseUI, labelOf, OVCMToastTips } from '@/framework';
import type { WorldUserData } from '@/player';

/** Gives a tester gold, diamonds or a level. */
export abstract class GiftEditor extends BaseUI {
  /** "title", "input", "button". */
  ndInpuTemp!: Node;
  listContent!: Node;
  btnClose!: Node;

  protected abstract readonly user: WorldUserData;

  override start(): void {
    const { user } = this;
    this.btnClose.on('click', this.oncloseHandler, this);
    this.addRow('金币', (amount) => user.addGoldNum(amount));
    this.addRow('钻石', (amount) => user.addDiamondNum(amount));
    this.addRow('关卡', (level) => user.setGMLevel(level));
  }

  private addRow(title: string, apply: (value: number) => void): void {
    const row = this.listContent.addChild(this.ndInpuTemp.clone());
    row.active = true;
    labelOf(row, 'title').text = this.T(title);
    const input = row.getChildByName('input')!.getComponent(EditBox)!;
    row.getChildByName('button')!.on(
      'click',
      () => {
        const value = Number(input.text);
        // "12.7" becomes 12 and "-5" becomes 0. An empty box counts as 0 too, since Number('') is
        // 0; "abc" gives NaN and leads to the message.
        if (Number.isFinite(value)) apply(Math.max(0, Math.floor(value)));
        else OVCMToastTips.inst.showMsg(this.T('请输入数字'));
      },
      this,
    );
  }

  oncloseHandler(): void {
    this.closeUI();
  }
}
