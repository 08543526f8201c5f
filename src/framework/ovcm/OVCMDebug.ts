/*
 * Keeps a table of debug items, each with a text, a kind and a bag of data, and a list of printed
 * lines. Items are reached by id, and an unknown id does no harm. A view registers through
 * `setDebugView`: printed lines are announced to it at once, whereas a changed item value shows
 * only after `updateDebugView` or a refresh by the view itself.
 */
import type { OVCMDebugView } from './OVCMDebugView';
import { OVCMSingleBase } from './OVCMSingleBase';

export enum emOVDebugInfoList {
  Close = 0,
  InputGoldNum = 1,
}

export enum emDebugItemType {
  Button = 0,
  Input = 1,
}

interface DebugItem {
  desc: string;
  type: emDebugItemType;
  datas: Record<string, unknown>;
}

/** A table of values to change while the game runs, and lines printed for whoever looks. */
export class OVCMDebug extends OVCMSingleBase {
  private readonly _printInfos: string[] = [];
  private _debugView: OVCMDebugView | null = null;
  private readonly items: Record<number, DebugItem> = {
    [emOVDebugInfoList.Close]: { desc: '关闭', type: emDebugItemType.Button, datas: { value: 0, enabled: true } },
    [emOVDebugInfoList.InputGoldNum]: {
      desc: '输入测试金币数量',
      type: emDebugItemType.Input,
      datas: { value: 1, enabled: true },
    },
  };

  static get inst(): OVCMDebug {
    return OVCMDebug.getInstance();
  }

  /** Whoever calls `inst` has done everything already. */
  init(): void {}

  isDebug(): boolean {
    return true;
  }

  isShowVideo(): boolean {
    return true;
  }

  /** Silent, as `error` is: lines to look at go to `addPrintInfos`. */
  log(..._values: unknown[]): void {}

  error(..._values: unknown[]): void {}

  addPrintInfos(line: string): void {
    this._printInfos.push(line);
    this._debugView?.updateLogInfos();
  }

  getPrintInfo(): readonly string[] {
    // This is the live list, not a copy: lines added later appear in it too.
    return this._printInfos;
  }

  getItemDicts(): Readonly<Record<number, DebugItem>> {
    return this.items;
  }

  getItem(id: number): DebugItem | undefined {
    return this.items[id];
  }

  setItemData(id: number, value: unknown, key = 'value'): void {
    const item = this.getItem(id);
    // A key that the item doesn't have yet is created.
    if (item) item.datas[key] = value;
  }

  getItemValue(id: number, key = 'value'): unknown {
    // 0 stands for an unknown id and for a missing key alike; a stored false or empty text comes
    // back as it is.
    return this.getItem(id)?.datas[key] ?? 0;
  }

  toggleItemValue(id: number, key = 'value'): unknown {
    const item = this.getItem(id);
    if (!item) return 0;
    // The result is a boolean whatever was there before: a value of 1 becomes false, then true,
    // and not 1 again.
    item.datas[key] = !item.datas[key];
    return item.datas[key];
  }

  /** The item's text with its value in place of the first "#". */
  getItemDesc(id: number): string {
    const item = this.getItem(id);
    // The replacement is a function so that a "$" in the value is taken literally and not as a
    // replacement pattern.
    return item ? item.desc.replace('#', () => String(item.datas.value)) : '';
  }

  enableComponets(ids: readonly number[], isEnabled: boolean): void {
    // `OVCMDebugView` reads this flag while it fills its list, so rows already on screen stay as
    // they are until the next `show`.
    for (const id of ids) this.setItemData(id, isEnabled, 'enabled');
  }

  setDebugView(view: OVCMDebugView | null): void {
    this._debugView = view;
  }

  updateDebugView(): void {
    this._debugView?.updateValues();
  }
}
