/*
 * Builds a scrolling panel in code, has the subclass fill its content node and adds it to the
 * toast root. A panel lives for one showing, so subclasses must not keep its nodes past `hide`.
 */
import { type Node, ScrollView } from '@/engine';
import { OrderLayer } from '../Appcfg';
import { OVCMSingleBase } from './OVCMSingleBase';
import { OVCMToastTips } from './OVCMToastTips';
import { OVCMUIGenerate } from './OVCMUIGenerate';

export const ROW = { width: 580, height: 120 };

/** A scrolling list above all screens, built by code whenever it is shown. */
export abstract class CodePanel extends OVCMSingleBase {
  private panel: Node | null = null;

  show(): void {
    // Calls the subclass's `hide` if it has one, so its leftovers go together with the old panel.
    this.hide();
    this.panel = OVCMUIGenerate.createScrollView(ROW.width + 20, 900, true);
    this.fill(this.panel.getComponent(ScrollView)!.content);
    OVCMToastTips.inst.getTipRoot().addChild(this.panel, OrderLayer.Log);
  }

  hide(): void {
    this.panel?.destroy();
    this.panel = null;
  }

  protected abstract fill(list: Node): void;
}
