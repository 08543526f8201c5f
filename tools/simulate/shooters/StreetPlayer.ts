import { engine } from '@/engine';
import { STREET } from '@/games/rescue/rules/layout';
import type { RescueBattle } from '@/games/rescue/rules/RescueBattle';
import { SLOT } from '@/games/shooter/rules/ShooterBattle';
import { type Choice, power, worth } from './players';

/** How well somebody plays who has played so often. */
export interface Practice {
  name: string;
  /** Seconds between two decisions, and until the first drag; pixels a second. */
  think: number;
  late: number;
  hand: number;
  /** Chances to judge right, to steer for a gate, and to call a team within a second. */
  wise: number;
  taste: number;
  taps: number;
}
export const PRACTICE: readonly Practice[] = [
  { name: 'first run', think: 1.8, late: 8, hand: 500, wise: 0.55, taste: 0.35, taps: 0.05 },
  { name: 'second run', think: 1.2, late: 2, hand: 650, wise: 0.75, taste: 0.6, taps: 0.2 },
  { name: 'third run', think: 0.9, late: 1, hand: 800, wise: 0.85, taste: 0.75, taps: 0.4 },
  { name: 'good', think: 0.45, late: 0.5, hand: 1100, wise: 0.97, taste: 0.95, taps: 1 },
];
/** How far down the van must be before it is minded, 0 top to 1 Amy; and how much it then counts. */
const MINDS: Readonly<Record<string, [from: number, push: number]>> = {
  'first run': [0.55, 0.3],
  'second run': [0.4, 0.3],
  'third run': [0.3, 0.6],
  good: [0, 2],
};
/** Places for the middle of the row that he thinks of. */
const PLACES = [-345, -280, -190, -120, -80, 170];
/** Under a gate, far enough from its middle. */
const LEFT = -65;
const RIGHT = 180;
const SPEED = 38;

/** Weighs lanes and road, and goes to his side of a gate. */
export class StreetPlayer {
  private target: number = STREET.start;
  private time = 0;
  private next = 0;

  constructor(
    private readonly battle: RescueBattle,
    private readonly practice: Practice,
    private readonly choice: Choice,
  ) {}

  play(dt: number): void {
    const { battle, practice } = this;
    this.time += dt;
    if (this.time >= this.next) {
      this.next = this.time + practice.think * (0.7 + 0.6 * engine.random());
      if (this.time > practice.late) this.target = this.think();
    }
    const way = this.target - battle.middle;
    battle.heroMove(Math.sign(way) * Math.min(Math.abs(way), practice.hand * dt));
    for (const mate of battle.mates.list) if (engine.random() < practice.taps * dt) battle.useMate(mate);
  }

  private think(): number {
    const { battle, practice, choice } = this;
    const gate = battle.gates[0];
    if (gate && gate.y < 60 && (choice === 'worst' || engine.random() < practice.taste)) {
      const [left, right] = gate.sides.map((side) => worth(battle, side)) as [number, number];
      const isLeft = choice === 'any' ? engine.random() < 0.5 : left >= right === (choice === 'best');
      return isLeft ? Math.min(this.target, LEFT) : Math.max(this.target, RIGHT);
    }
    const scores = PLACES.map((place) => this.score(place) * (1 + 3 * (1 - practice.wise) * (engine.random() - 0.5)));
    return PLACES[scores.indexOf(Math.max(...scores))]!;
  }

  /** What the heroes' shots would be worth there. */
  private score(middle: number): number {
    const { heroes, enemies, nowHp } = this.battle;
    const [from, push] = MINDS[this.practice.name]!;
    const car = enemies.vehicle;
    const down = car.nearness;
    const first = middle - (SLOT / 2) * heroes.length + STREET.muzzle.x;
    return heroes.reduce((sum, hero) => {
      const x = first + SLOT * hero.place;
      const shots = power(hero);
      if (x >= STREET.road.from) {
        if (Math.abs(x - car.x) > 150) return sum;
        return sum + (shots * (down < from ? 0.04 : push + 2.5 * down ** 4)) / car.maxhp;
      }
      const foe = enemies.getEnemyList(x).find(({ isBeaten }) => !isBeaten);
      if (!foe) return sum;
      const left = Math.max(0.1, (foe.y - STREET.wall) / SPEED);
      const need = foe.hp / shots;
      const urge = need > 1.6 * left ? 0.3 : 0.35 + Math.min(1.6, (1.6 * need) / left);
      const prize = urge * (foe.row.atk / Math.max(nowHp, 20)) + (foe.hasGift ? 0.3 * this.practice.taste : 0);
      return sum + (shots / Math.max(foe.hp, shots)) * prize;
    }, 0);
  }
}
