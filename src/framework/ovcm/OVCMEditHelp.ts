import { EditBox, type Node } from '@/engine';
import { OVCMSingleBase } from './OVCMSingleBase';
import { OVCMToastTips } from './OVCMToastTips';

/** Edit boxes that take numbers only. */
export class OVCMEditHelp extends OVCMSingleBase {
  static get inst(): OVCMEditHelp {
    return OVCMEditHelp.getInstance();
  }

  /** Hands over each number that is typed into the row's edit box; anything else is refused with a toast. */
  onNumber(row: Node, apply: (value: number) => void): void {
    row.getComponentInChildren(EditBox)?.node.on('editing-ended', ({ text }: EditBox) => {
      if (!text.trim()) return;
      const value = Number(text);
      if (Number.isFinite(value)) apply(value);
      else OVCMToastTips.inst.showMsg('请输入数字');
    });
  }
}
