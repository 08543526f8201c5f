import { engine } from '@/engine';
import { Utils } from '@/framework';
import { enumVentrelGearParameterCfg, type GearRow } from '@/player';
import type { GearWorld } from './GearWorld';
import type { VentrelLevelDataMgr } from './VentrelLevelDataMgr';

export interface Offer {
  readonly cfg: GearRow;
  /** Meat. */
  readonly price: number;
  /** A rewarded video pays for it instead. */
  readonly isVideo: boolean;
}

const SLOTS = 3;
const PLAIN_OFFER = [6, 2, -1];

/** What the shop has when the level doesn't say it: drawn by the weights of the board's level. */
export class ShopOffers {
  constructor(
    private readonly world: GearWorld,
    private readonly level: VentrelLevelDataMgr,
  ) {}

  /** The given gears, or a draw, as offers; an id without a row leaves its slot empty. */
  fill(gears?: readonly number[]): (Offer | null)[] {
    const ids = gears ?? this.draw();
    const offers = Array.from({ length: SLOTS }, (_, slot) => this.offer(ids[slot] ?? 0));
    return gears ? offers : this.withVideo(offers);
  }

  private offer(gear: number): Offer | null {
    const cfg = this.world.tables.getGearCfg(gear);
    return cfg ? { cfg, price: this.calculatePrice(cfg), isVideo: false } : null;
  }

  calculatePrice(gear: GearRow): number {
    return gear.Price;
  }

  private draw(): number[] {
    const open = (this.level.gearExpCfg?.Gears ?? []).filter(([gear]) => this.isOpen(gear));
    if (open.length === 0) {
      const usual = this.world.tables.getParamCfgValue(enumVentrelGearParameterCfg.DefaultShopGear, PLAIN_OFFER);
      return usual.map((gear) => this.level.realGear(gear));
    }
    return Array.from({ length: SLOTS }, () => {
      const { gear } = Utils.weight_rand(open.map(([id, weight]) => ({ gear: id, weight })));
      return this.level.realGear(gear);
    });
  }

  /** In the first time line the gears are introduced one by one. */
  private isOpen(gear: number): boolean {
    const user = this.world.player.getUserData();
    const from = this.world.tables.getGearCfg(gear)?.OpenLevel ?? 0;
    return user.getTimeLineNum() > 1 || user.getLevelMax() >= from;
  }

  /** Now and then the dearest offer costs a video instead of meat. */
  private withVideo(offers: (Offer | null)[]): (Offer | null)[] {
    if (engine.random() >= (this.level.gearExpCfg?.VideoOdds ?? 0)) return offers;
    const dearest = Math.max(...offers.map((offer) => offer?.price ?? 0));
    const slot = offers.findIndex((offer) => offer?.price === dearest);
    return offers.map((offer, i) => (offer && i === slot ? { ...offer, isVideo: true } : offer));
  }
}
