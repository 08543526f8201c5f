import { EventMgr, LogMgr } from '@/framework';
import type { Currency, World, WorldEvents } from '../World';
import { PlayerRecord } from './PlayerRecord';

export interface Earnings {
  readonly gold: number;
  readonly diamonds: number;
}

export interface PurseState {
  /** -1 stands for gold and diamonds that were not yet given. */
  goldNum: number;
  diamondNum: number;
  bluePotionNum: number;
  redPotionNum: number;
  /** What a battle has earned and the player hasn't taken yet. */
  owed?: Earnings;
  prizes?: Prizes;
}

/** Goods for battles that were won between two of them. */
export interface Prizes {
  /** What a board's gears or toys cost. */
  meat: number;
  /** What a new level's offers cost. */
  points: number;
}
export type Prize = keyof Prizes;

const NEWS: Record<Currency, keyof WorldEvents> = {
  goldNum: 'RefreshGold',
  diamondNum: 'RefreshDiamond',
  ADNum: 'RefreshAd',
  bluePotionNum: 'RefreshBluePotion',
  redPotionNum: 'RefreshRedPotion',
};

/** What a player owns in a world. Every change is sent to the top bars. */
export abstract class PurseRecord<T extends PurseState> extends PlayerRecord<T> {
  constructor(protected readonly world: World) {
    super();
  }

  getGoldNum(): number {
    return this.data.goldNum || 0;
  }

  addGoldNum(amount: number, worldPos?: unknown): void {
    this.gain('goldNum', amount, worldPos);
  }

  subGoldNum(amount: number): boolean {
    return this.spend('goldNum', amount);
  }

  getDiamondNum(): number {
    return this.data.diamondNum;
  }

  addDiamondNum(amount: number, worldPos?: unknown): void {
    this.gain('diamondNum', amount, worldPos);
  }

  subDiamondNum(amount: number): boolean {
    return this.spend('diamondNum', amount);
  }

  getBluePotionNum(): number {
    return this.data.bluePotionNum;
  }

  addBluePotionNum(amount: number, worldPos?: unknown): void {
    this.gain('bluePotionNum', amount, worldPos);
  }

  subBluePotionNum(amount: number): boolean {
    return this.spend('bluePotionNum', amount);
  }

  getRedPotionNum(): number {
    return this.data.redPotionNum;
  }

  addRedPotionNum(amount: number, worldPos?: unknown): void {
    this.gain('redPotionNum', amount, worldPos);
  }

  subRedPotionNum(amount: number): boolean {
    return this.spend('redPotionNum', amount);
  }

  /** `worldPos` is where on the screen the icons start to fly to the top bar. */
  protected gain(currency: Currency & keyof T, amount: number, worldPos?: unknown): void {
    if (!this.isAmount(currency, amount)) return;
    Object.assign(this.data, { [currency]: Math.max(0, this.data[currency] as number) + amount });
    this.saveData();
    this.send(this.world.events[NEWS[currency]], amount, true, worldPos);
  }

  /** False, and nothing changes, when there isn't enough. */
  protected spend(currency: Currency & keyof T, amount: number): boolean {
    const stock = this.data[currency] as number;
    if (!this.isAmount(currency, amount) || stock < amount) return false;
    Object.assign(this.data, { [currency]: stock - amount });
    this.send(this.world.events[NEWS[currency]], amount, false);
    this.saveData();
    return true;
  }

  /** Earnings wait here until the player takes them: the program may end before. */
  setOwed(gold: number, diamonds: number): void {
    this.data.owed = gold > 0 || diamonds > 0 ? { gold, diamonds } : undefined;
    this.saveData();
  }

  /** Pays so much of them, perhaps several times over; what was paid before isn't paid again. */
  takeOwed(part: Earnings, times = 1, from: { gold?: unknown; diamonds?: unknown } = {}): void {
    const { owed } = this.data;
    if (!owed) return;
    const gold = Math.min(part.gold, owed.gold);
    const diamonds = Math.min(part.diamonds, owed.diamonds);
    this.setOwed(owed.gold - gold, owed.diamonds - diamonds);
    if (gold > 0) this.addGoldNum(gold * times, from.gold);
    if (diamonds > 0) this.addDiamondNum(diamonds * times, from.diamonds);
    this.saveNow();
  }

  /** Pays all of them. */
  payOwed(worldPos?: unknown): void {
    const { owed } = this.data;
    if (owed) this.takeOwed(owed, 1, { gold: worldPos, diamonds: worldPos });
  }

  // ---------------------------------------------------------------------------------------------- prizes

  /** Prizes stay until they are used: through dungeons that have no use for them, and when the program ends. */
  getPrize(prize: Prize): number {
    return this.data.prizes?.[prize] ?? 0;
  }

  addPrize(prize: Prize, amount: number): void {
    if (this.isAmount(prize, amount)) this.setPrize(prize, this.getPrize(prize) + amount);
  }

  /** False, and nothing changes, when there are fewer. */
  subPrize(prize: Prize, amount: number): boolean {
    const left = this.getPrize(prize) - amount;
    if (!this.isAmount(prize, amount) || left < 0) return false;
    if (amount > 0) this.setPrize(prize, left);
    return true;
  }

  private setPrize(prize: Prize, amount: number): void {
    this.data.prizes = { meat: 0, points: 0, ...this.data.prizes, [prize]: amount };
    this.saveData();
  }

  /** A missing price or reward must never turn a purse into "not a number". */
  private isAmount(currency: string, amount: number): boolean {
    if (Number.isFinite(amount) && amount >= 0) return true;
    LogMgr.getInstance().error(`refused amount of ${currency}:`, amount);
    return false;
  }

  protected send(event = '', ...values: unknown[]): void {
    EventMgr.getInstance().emit(event, ...values);
  }
}
