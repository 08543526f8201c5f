/*
 * Reads one JSON asset that holds many tables and answers questions about their rows. preload has
 * to finish first: until then, and for a table that the asset lacks, a lookup works on an empty
 * list instead of failing. The plain getters hand out the loaded arrays themselves, so a caller
 * that sorts or changes one changes it for everybody.
 */
import { JsonAsset } from '@/engine';
import { type Answer, answerDone, answerVia, OVCMSingleBase, ResourceMgr } from '@/framework';
import { Platform, runsOn } from '@/platform';
import type { SkinKind } from './VudUzUserData';

const BUNDLE = 'mountainUIConfigs';

export interface UIRow {
  readonly id: number;
  readonly [column: string]: unknown;
}
export type UITables = Readonly<Record<string, readonly UIRow[]>>;

export class VudUzSkinSimpleData {
  id = 1;
  type: SkinKind = 'Hop';
}

/**
 * On that platform CustomerCfg is looked up as CustomerWebCfg; elsewhere the name stays as it is.
 */
const onWeb = (name: string): string => (runsOn(Platform.WEB_LINK) ? name.replace('Cfg', 'WebCfg') : name);

/** Tables of a shop, its goods and its customers beside the mountain. */
export class VudUzUIDataMgr extends OVCMSingleBase {
  data: UITables = {};

  preload(done: Answer<void>): void {
    const read = (asset: JsonAsset): void => {
      // The tables are taken out before the asset and its bundle are let go, and the answer comes
      // last, so whoever waits finds them filled.
      this.data = asset.json as UITables;
      asset.decRef();
      ResourceMgr.getInstance().releaseBundle(BUNDLE);
      answerDone(done, undefined);
    };
    ResourceMgr.getInstance().loadRes(BUNDLE, 'UIJsonCfg', JsonAsset, answerVia(done, read));
  }

  private rows(name: string): readonly UIRow[] {
    return this.data[name] ?? [];
  }

  /**
   * Arrow fields keep their this when they are passed on as callbacks.
   */
  getUIData = (): UITables => this.data;
  getStoreHopData = () => this.rows('StoreHopCfg');
  getStoreHeadData = () => this.rows('StoreHeadCfg');
  getStoreMountsData = () => this.rows('StoreMountsCfg');
  getComHopData = () => this.rows('ComHopCfg');
  getComBodyData = () => this.rows('ComBodyCfg');
  getComMountsData = () => this.rows('ComMountsCfg');
  getComSuitData = () => this.rows('ComSuitCfg');
  getComSkinData = (kind: SkinKind) => this.rows(`Com${kind}Cfg`);
  getRandomBuffData = () => this.rows('RandomBuffCfg');
  getRandomRewardCfg = () => this.rows('RandomRewardCfg');
  getMountainMapCfg = () => this.rows('MountainMapCfg');
  getMountainGoodsCfg = () => this.rows(onWeb('MountainGoodsCfg'));
  getCustomerCfg = () => this.rows(onWeb('CustomerCfg'));
  getDialogueCfg = () => this.rows('DialogueCfg');
  getGoodsPointCfg = () => this.rows('GoodsPointCfg');

  getDialogueCfgForType(type: number): UIRow[] {
    return this.getDialogueCfg().filter((row) => row.type === type);
  }

  getSDialogueCfgByGuestAndGoodsId(customerType: number, goodsId: number): UIRow | null {
    const rows = this.rows('SDialogueCfg');
    // Of several rows for the same pair, the last one counts.
    return rows.findLast((row) => row.customerType === customerType && row.goodsId === goodsId) ?? null;
  }

  /** Customers who ask for these goods; one who has to come first comes alone. */
  getSDialogueCfgByGoodsId(goodsId: number): number[] {
    const rows = this.rows('SDialogueCfg').filter((row) => row.goodsId === goodsId);
    // With customers 3, 5 and 7 for these goods and 5 marked, the result is [5]; with none marked
    // it is [3, 5, 7]. Of several marked rows the last one wins.
    const first = rows.findLast((row) => row.fristCome === 1);
    return (first ? [first] : rows).map((row) => row.customerType as number);
  }

  /** The first of these goods that hides a surprise, and its place in the list. */
  hasEgg(goodsIds: readonly number[]): [id: number, place: number] | [] {
    const goods = this.getMountainGoodsCfg();
    // Goods are found by position, not by their id column: id 1 is row 0, so the table must run
    // from 1 without gaps. For [4, 9] with only row 8 marked, the result is [9, 1]. An id beyond
    // the table is passed over.
    const place = goodsIds.findIndex((id) => goods[id - 1]?.isEasterEgg === 1);
    return place < 0 ? [] : [goodsIds[place]!, place];
  }

  /** No list of unlocked skins exists. */
  getAllUnclockSkinData(): Partial<Record<SkinKind, readonly number[]>> {
    return {};
  }

  getUnOwnSkinForRandom<T extends { skinType: SkinKind; skinId: number }>(skins: readonly T[]): T[] {
    const open = this.getAllUnclockSkinData();
    return skins.filter(({ skinType, skinId }) => open[skinType]?.includes(skinId));
  }
}
