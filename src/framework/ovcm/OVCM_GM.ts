import type { Node } from '@/engine';
import { CodePanel, ROW } from './CodePanel';
import { OVCMEditHelp } from './OVCMEditHelp';
import { OVCMUIGenerate } from './OVCMUIGenerate';

/** A panel of commands for testers, each with a number to type. */
export class OVCM_GM extends CodePanel {
  private readonly commands = new Map<string, (value: number) => void>();

  static get inst(): OVCM_GM {
    return OVCM_GM.getInstance();
  }

  /** A second command of the same title takes the place of the first. */
  addCommand(title: string, run: (value: number) => void): void {
    this.commands.set(title, run);
  }

  protected fill(list: Node): void {
    list.addChild(OVCMUIGenerate.createButton('关闭', ROW.width, ROW.height / 2, () => this.hide()));
    for (const [title, run] of this.commands) {
      const row = list.addChild(OVCMUIGenerate.createInputItem(title, '', title, ROW.width, ROW.height));
      OVCMEditHelp.inst.onNumber(row, run);
    }
  }
}
