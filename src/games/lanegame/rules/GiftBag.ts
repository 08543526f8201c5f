import { BOSS, GameParameter, HOME } from '../parameters';
import type { LaneGame } from './LaneGame';

/** An army with fewer units is small. */
const FEW = 10;
/** Bosses and skills that a gift may bring; one of the five numbers is no skill. */
const GUESTS = [2, 3, 4, 5];
const LUCKY_SKILLS = [10, 11, 12, 13, 14];
const SKILL_PAUSE = 2;

interface HeldGift {
  id: number;
  num: number;
  /** -1: neither adds up nor is used up. */
  time: number;
  data: number;
}

/** The gifts of a run: what a new one does, which the player holds, and what those are worth. */
export class GiftBag {
  readonly held: HeldGift[] = [];

  constructor(private readonly game: LaneGame) {}

  private get gifts() {
    return this.game.profile.gifts;
  }

  private get tables() {
    return this.game.profile.tables;
  }

  /** Gifts that would do nothing now. */
  useless(): readonly number[] {
    const { game } = this;
    const { home, homeLuck, bossLuck = [], behind, once = [], coolDown = [] } = this.gifts;
    const held = once.some((id) => game.getBuffValue(id) > 0) ? once : [];
    const rested = coolDown.filter((id) => game.diceTimeMax - this.worthOfOne(id) < game.shortestRest);
    // Luck is for the next throw.
    const luck = [...(game.isTooSoon(BOSS) ? bossLuck : []), ...(game.isTooSoon(HOME) ? homeLuck : [])];
    return [...held, ...rested, ...luck, ...(game.isTopAge ? [home, ...homeLuck, ...behind] : [])];
  }

  take(id: number): void {
    const { game } = this;
    const { home, guest, skills, coolDown = [] } = this.gifts;
    if (id === home) game.doUpgradeBase();
    else if (id === guest) game.bossList.push(game.oneOf(GUESTS));
    else if (id === skills) {
      for (let i = 0; i < 3; i++) game.skillList.push({ id: game.oneOf(LUCKY_SKILLS), time: SKILL_PAUSE });
    } else this.hold(id);
    if (coolDown.includes(id)) this.shortenRest(coolDown);
  }

  private hold(id: number): void {
    const { time: uses, buffParametric: data } = this.tables.getBuffCfg(id);
    const time = uses || -1;
    const same = time === -1 ? undefined : this.held.find((gift) => gift.id === id && gift.time === time);
    if (same) same.num++;
    else this.held.push({ id, num: 1, time, data });
  }

  private shortenRest(gifts: readonly number[]): void {
    const rest = Math.trunc(this.tables.getParamCfgValue(GameParameter.DiceCD));
    this.game.diceTimeMax = Math.max(this.game.shortestRest, rest - this.sumOf(gifts));
  }

  /** Uses one up, if it can be used up. */
  use(id: number): void {
    for (const gift of this.held.filter((one) => one.id === id && one.time !== -1))
      if (--gift.num <= 0) this.held.splice(this.held.indexOf(gift), 1);
  }

  private worthOfOne(id: number): number {
    return this.tables.getBuffCfg(id).buffParametric;
  }

  /** What all held gifts of this kind are worth together. */
  worthOf(id: number): number {
    const held = this.game.getBuffValue(id);
    return held ? held * this.worthOfOne(id) : 0;
  }

  sumOf(ids: readonly number[] = []): number {
    return ids.reduce((sum, id) => sum + this.worthOf(id), 0);
  }

  /** By how much gifts strengthen a soldier that comes now. */
  strengthOf(id: number): number {
    const { soldiers, army, few, behind } = this.gifts;
    const { ourSideList, ourSideBaseID, enemyBaseID } = this.game;
    return (
      this.sumOf(soldiers[(id + 2) % 3]) +
      this.sumOf(army) +
      (ourSideList.length < FEW ? this.sumOf(few) : 0) +
      (ourSideBaseID < enemyBaseID ? this.sumOf(behind) : 0)
    );
  }
}
