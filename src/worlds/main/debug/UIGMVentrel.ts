import { EditBox, type Node } from '@/engine';
import { BaseUI, OVCMToastTips } from '@/framework';
import { PlayerMgr, type WorldUserData } from '@/player';
import { labelOf } from '../../shared/cards/cardTile';
import { testedUsers } from '../../shared/testedUsers';

/** Gives a tester gold, diamonds or a level, in any world. */
export class UIGMVentrel extends BaseUI {
  /** "title", "input", "button". */
  ndInpuTemp!: Node;
  listContent!: Node;
  btnClose!: Node;
  type = 0;

  override init(type = 0): void {
    super.init();
    this.type = type;
  }

  override start(): void {
    const user = this.user;
    this.btnClose.on('click', this.oncloseHandler, this);
    this.addRow('金币', (amount) => user.addGoldNum(amount));
    this.addRow('钻石', (amount) => user.addDiamondNum(amount));
    this.addRow('关卡', (level) => user.setGMLevel(level));
  }

  private get user(): WorldUserData {
    return testedUsers.get(this.type)?.() ?? PlayerMgr.getInstance().getUserData();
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
