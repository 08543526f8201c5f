/*
 * Loads the table of small games and keeps it beside the record of their cool-downs, which a tick
 * each second moves on. Callers of `preload` wait in a list until `init` has set both. If the
 * asset fails, the built-in rows go in at once, and another request follows when assets are back.
 */
import { assets, JsonAsset } from '@/engine';
import { LogMgr, OVCMSingleBase, ResourceMgr, UIUtils } from '@/framework';
import type { SubGameRow } from '@/player';
import { CommonSubGameConfigs } from './CommonSubGameConfigs';
import { commonSubData } from './commonSubData';

/** The small games' table and the record of their cool-downs. Both are there from the first `preload` on. */
export class Common_PlayerMgr extends OVCMSingleBase {
  private rows: readonly SubGameRow[] = [];
  private subData: commonSubData | null = null;
  private waiting: (() => void)[] = [];
  private isAsked = false;

  /** Always answers: the built-in table serves until its asset can be had. */
  preload(done: () => void = () => {}): void {
    if (this.subData) done();
    else this.waiting.push(done);
    // One request at a time; later callers just wait with the others.
    if (this.isAsked) return;
    this.isAsked = true;
    const fail = (error: string): void => {
      LogMgr.getInstance().error('the small games:', error);
      // Without this the call from `whenBack` would stop at the check above.
      this.isAsked = false;
      this.init(CommonSubGameConfigs);
      assets.whenBack(() => this.preload());
    };
    ResourceMgr.getInstance().loadRes('configs', 'SubGameJsonCfg', JsonAsset, {
      done: (asset) => {
        const { SubGameCfg = CommonSubGameConfigs } = asset.json as { SubGameCfg?: readonly SubGameRow[] };
        asset.decRef();
        this.init(SubGameCfg);
      },
      fail,
    });
  }

  private init(rows: readonly SubGameRow[]): void {
    // A second `init`, after a failed load, swaps the rows but keeps the record that others may
    // already hold.
    const data = this.subData ?? new commonSubData();
    if (!this.subData) data.getData();
    this.rows = rows.toSorted((a, b) => a.sort - b.sort);
    for (const { id, constTime } of this.rows) data.addSubGameContTime(id, constTime);
    data.calculateTime();
    this.subData = data;
    UIUtils.schedule(this.tick, this, 1);
    // Emptied while read, so each caller hears once, and `subData` is already set when he does.
    for (const done of this.waiting.splice(0)) done();
  }

  private readonly tick = (): void => this.updateSubGamesTime(1);

  /** In the launcher's order. */
  getSubGameConfigs(): readonly SubGameRow[] {
    return this.rows;
  }

  getSubUserData(): commonSubData | null {
    return this.subData;
  }

  updateSubGamesTime(seconds: number): void {
    this.subData?.updateSubGamesTime(seconds);
  }
}
