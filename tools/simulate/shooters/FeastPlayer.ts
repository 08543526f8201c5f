/*
 * Plays a boss battle as a guest with a certain practice and way of choosing. `play` runs with
 * each step: it rethinks its target now and then, moves towards it and calls teams by chance.
 * `cards` answers an offer by ranking the drawn cards with `worth`, which uses a fixed formula for
 * party cards and a trial on copied heroes for the others. The names in CHASE must match those of
 * the guests.
 */
import { engine } from '@/engine';
import type { BossBattle } from '@/games/boss/rules/BossBattle';
import { give } from '@/games/boss/rules/gifts';
import type { HUGE_FlyBoxCtrl } from '@/games/boss/rules/HUGE_FlyBoxCtrl';
import { Mime } from '@/games/boss/rules/Mime';
import { type Card, drawCards } from '@/games/boss/rules/pools';
import { categoryOf } from '@/games/shared/categoryOf';
import type { Hero } from '@/games/shooter/rules/Hero';
import { type Choice, power } from './players';
import { PRACTICE, type Practice } from './StreetPlayer';

/** One of them has learned everything but to move. */
export const GUESTS: readonly Practice[] = [{ ...PRACTICE[1]!, name: 'sits still', hand: 0 }, ...PRACTICE];

/** Chance to go after a chest with wings, and pixels that he is beside it. */
const CHASE: Readonly<Record<string, [chance: number, off: number]>> = {
  'sits still': [0, 0],
  'first run': [0.4, 90],
  'second run': [0.75, 60],
  'third run': [0.9, 40],
  good: [1, 20],
};

/** What cards for the party are worth, beside a share of damage. */
const FOR_PARTY: Readonly<Record<number, (share: number, missing: number) => number>> = {
  0: (share) => 0.9 * share,
  // The share can't count for more than what is missing, and it is worth more when health is low:
  // 0.5 with 0.3 missing gives 0.18, with 0.6 missing 0.8.
  1: (share, missing) => Math.min(share, missing) * (missing > 0.55 ? 1.6 : 0.6),
  2: (chance) => 1.5 * chance,
  3: (share) => 1.6 * share,
  44: (share, missing) => Math.min(share, missing + 0.2) * (missing > 0.45 ? 1.2 : 0.5),
  45: () => 0.02,
  46: () => 2,
  47: (chance) => 1.6 * chance,
};

/** Goes after chests, calls teams, and takes cards. */
export class FeastPlayer extends Mime {
  private target = 0;
  private next = 0;
  private played = 0;
  /**
   * Remembers the decision about each chest, so the chance is drawn once and not again at every
   * thought.
   */
  private readonly chased = new Map<HUGE_FlyBoxCtrl, boolean>();

  constructor(
    battle: BossBattle,
    private readonly practice: Practice,
    private readonly choice: Choice,
  ) {
    super(battle);
  }

  play(dt: number): void {
    const { battle, practice } = this;
    this.played += dt;
    // True on the first call, since `next` starts at 0.
    if (this.played >= this.next) {
      const [, off] = CHASE[practice.name]!;
      this.next = this.played + practice.think;
      // Without a chest to chase he aims around 0. The error goes both ways: an `off` of 20 lands
      // within 20 pixels on either side.
      this.target = (this.chest()?.x ?? 0) + off * (2 * engine.random() - 1);
    }
    const way = this.target - battle.x;
    // The step is cut to the distance left, so he doesn't swing past the target. A hand of 0 keeps
    // him in place.
    battle.heroMove(Math.sign(way) * Math.min(Math.abs(way), practice.hand * dt));
    // Scaled by the step's length, so the rate doesn't depend on the frame time: 0.2 a second at
    // steps of 0.05 is a chance of 0.01.
    for (const mate of battle.mates.list) if (engine.random() < practice.taps * dt) battle.useMate(mate);
  }

  private chest(): HUGE_FlyBoxCtrl | undefined {
    for (const box of this.battle.boxes)
      if (!this.chased.has(box)) this.chased.set(box, engine.random() < CHASE[this.practice.name]![0]);
    // The first chest in the battle's order that he decided to chase, not the nearest.
    return this.battle.boxes.find((box) => this.chased.get(box));
  }

  override cards(pools: readonly number[], guest?: number): void {
    const { battle, choice, practice } = this;
    const cards = drawCards(battle, pools, guest);
    const sorted = cards.toSorted((a, b) => this.worth(b) - this.worth(a));
    // 'worst' is sure of its ranking, 'best' only as often as its taste allows, and 'any' takes
    // the random card.
    const knows = choice === 'worst' || (choice === 'best' && engine.random() < practice.taste);
    const any = cards[Math.floor(engine.random() * cards.length)]!;
    give(battle, knows ? (choice === 'best' ? sorted[0]! : sorted.at(-1)!) : any);
    battle.choices.made();
  }

  private worth(card: Card): number {
    const { battle } = this;
    const { roleHP, roleHPMax } = battle.party;
    const category = categoryOf(card.row);
    const forParty = FOR_PARTY[category];
    // With five heroes or more this category drops from 2 to 0.1. It has to come before the table,
    // which would return 2.
    if (category === 46 && battle.heroes.length > 4) return 0.1;
    // The second value is the share of health lost: 30 of 100 left gives 0.7.
    if (forParty) return forParty(card.row.buffParametric, 1 - roleHP / roleHPMax);
    // Shallow copies with the same prototype: methods still work and changes to a hero's own
    // fields stay on the copy, but nested objects are shared.
    const copies = battle.heroes.map((hero): Hero => Object.assign(Object.create(Object.getPrototypeOf(hero)), hero));
    const all = (heroes: readonly Hero[]) => heroes.reduce((sum, hero) => sum + power(hero), 0);
    give(Object.create(battle, { heroes: { value: copies } }), card);
    return all(copies) / all(battle.heroes) - 1;
  }
}
