/*
 * Lists the enabled items of `OVCMDebug` as buttons and number inputs, with a label for printed
 * lines below them. `fill` creates the rows and keeps them by id, so that later refreshes only
 * rewrite texts. Taps and typed numbers go back into the table, which in turn calls this view when
 * a line is added.
 */
import { EditBox, Label, type Node } from '@/engine';
import { CodePanel, ROW } from './CodePanel';
import { emDebugItemType, emOVDebugInfoList, OVCMDebug } from './OVCMDebug';
import { OVCMEditHelp } from './OVCMEditHelp';
import { OVCMUIGenerate } from './OVCMUIGenerate';

const LINES = 20;

/** Shows the debug table, to tap and to type into, and the lines that were printed last. */
export class OVCMDebugView extends CodePanel {
  private readonly rows = new Map<number, Node>();
  private lines: Label | null = null;

  static get inst(): OVCMDebugView {
    return OVCMDebugView.getInstance();
  }

  override show(): void {
    super.show();
    // Has to come after `super.show()`, which calls `hide` and thereby takes the registration
    // away.
    OVCMDebug.inst.setDebugView(this);
  }

  override hide(): void {
    super.hide();
    this.rows.clear();
    this.lines = null;
    OVCMDebug.inst.setDebugView(null);
  }

  updateValues(): void {
    for (const [id, row] of this.rows) {
      // An input row shows its bare value in the box; a button has no box, so its label carries
      // the whole text.
      const box = row.getComponentInChildren(EditBox);
      if (box) box.text = String(OVCMDebug.inst.getItemValue(id));
      else row.getComponentInChildren(Label)!.text = OVCMDebug.inst.getItemDesc(id);
    }
  }

  updateLogInfos(): void {
    // With 25 lines printed, this shows the 6th to the 25th; with fewer than 20, all of them.
    if (this.lines) this.lines.text = OVCMDebug.inst.getPrintInfo().slice(-LINES).join('\n');
  }

  protected fill(list: Node): void {
    // Integer keys are listed in ascending order, so `Close` (0) comes first; they arrive as
    // strings, hence the `Number` below.
    for (const [key, { type, datas }] of Object.entries(OVCMDebug.inst.getItemDicts())) {
      const id = Number(key);
      if (datas.enabled) this.rows.set(id, list.addChild(type === emDebugItemType.Input ? input(id) : this.button(id)));
    }
    this.lines = list.addChild(OVCMUIGenerate.createLabel('', ROW.width, 500, 24)).getComponent(Label);
    this.updateValues();
    this.updateLogInfos();
  }

  private button(id: number): Node {
    return OVCMUIGenerate.createButton('', ROW.width, ROW.height / 2, () => {
      if (id === emOVDebugInfoList.Close) {
        // `hide` destroys the rows, so nothing is toggled or refreshed after it.
        this.hide();
        return;
      }
      OVCMDebug.inst.toggleItemValue(id);
      this.updateValues();
    });
  }
}

function input(id: number): Node {
  const row = OVCMUIGenerate.createInputItem(String(id), '', OVCMDebug.inst.getItemDesc(id), ROW.width, ROW.height);
  OVCMEditHelp.inst.onNumber(row, (value) => OVCMDebug.inst.setItemData(id, value));
  return row;
}
