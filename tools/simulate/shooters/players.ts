/*
 * Simulates a player who steers a row of heroes through a tower battle and rates the two sides of
 * a gate. Each step moves the row towards a goal: a nearby gate comes first, otherwise an open
 * box, aimed at with the delay and error of the skill. For a gate, worth compares the sides by the
 * guessed damage of the heroes, and the choice decides whether the better, the worse or a random
 * one is taken. Random numbers come from the shared engine, so its seed fixes them.
 */
import { engine } from '@/engine';
import type { TowerBattle } from '@/games/serpent/rules/TowerBattle';
import type { Door, DoorSide } from '@/games/shooter/rules/Door';
import type { Hero } from '@/games/shooter/rules/Hero';
import { type ShooterBattle, SLOT } from '@/games/shooter/rules/ShooterBattle';

/** Which side of a gate a player goes for. */
export type Choice = 'best' | 'any' | 'worst';

export interface Skill {
  name: string;
  /** Seconds behind what happens, and pixels beside it. */
  late: number;
  off: number;
  /** Pixels a second. */
  speed: number;
  /** Calls the teams. */
  calls: boolean;
}
export const SKILLS: readonly Skill[] = [
  { name: 'beginner', late: 0.9, off: 140, speed: 350, calls: false },
  { name: 'average', late: 0.5, off: 80, speed: 600, calls: true },
  { name: 'good', late: 0.2, off: 20, speed: 1200, calls: true },
];

/** Damage a second, as a player may guess it. */
export function power(hero: Hero): number {
  // A critical hit counts double, and a chance above 1 adds nothing. With power 10, 2 bullets,
  // chance 0.5 and 0.5 between shots this is 10 * 2 * 1.5 / 0.5 = 60.
  const shots = (hero.attackPower * hero.bulletCount * (1 + Math.min(1, hero.critChance))) / hero.getAttackSpeed();
  return shots * (1 + 0.3 * Math.min(hero.penetrate, 2)) + (1.5 * hero.skillDamage) / hero.skillInterval;
}

/** What a side is worth. */
export function worth(battle: ShooterBattle, { hero, newcomer, type, addType, addNum }: DoorSide): number {
  if (newcomer) {
    // With three or more heroes a newcomer is worth nothing.
    if (battle.heroes.length > 2) return 0;
    const ids = battle.heroes.map(({ id }) => id);
    const isTeam = battle.tables.getMateCfg().some(({ mateRole }) => {
      const pair = mateRole.split(',').map(Number);
      return pair.includes(newcomer.characterID) && pair.some((id) => ids.includes(id));
    });
    return power(battle.heroes[0]!) * (isTeam ? 2 : 1);
  }
  const before = power(hero!);
  // The boost is tried on a shallow copy that keeps the prototype, so its methods work while
  // fields set by boost stay off the real hero.
  const copy: Hero = Object.assign(Object.create(Object.getPrototypeOf(hero)), hero);
  copy.boost(type, addType, addNum);
  return power(copy) - before;
}

/** Follows the foremost box, and goes to his side of a gate shortly before it lands. */
export class TowerPlayer {
  private next = 0;
  private aim = 0;
  private time = 0;
  private readonly chosen = new Map<Door, number>();

  constructor(
    private readonly battle: TowerBattle,
    private readonly skill: Skill,
    private readonly choice: Choice,
  ) {}

  play(dt: number): void {
    const { battle, skill } = this;
    this.time += dt;
    const middle = battle.x + (SLOT / 2) * battle.heroes.length;
    const way = this.goal() - middle;
    // Never oversteps the goal: at 600 pixels a second and 1/60 second a step is at most 10
    // pixels.
    battle.x += Math.sign(way) * Math.min(Math.abs(way), skill.speed * dt);
    if (skill.calls) for (const mate of battle.mates.list) battle.useMate(mate);
  }

  private goal(): number {
    const { battle, skill } = this;
    const door = battle.gates[0];
    if (door && door.y < -140) {
      // Decided once per gate; otherwise a random choice could flip at each step.
      if (!this.chosen.has(door)) this.chosen.set(door, this.choose(door) ? 130 : -130);
      return this.chosen.get(door)!;
    }
    if (this.time < this.next) return this.aim;
    this.next = this.time + skill.late;
    const box = battle.serpent.colliderArr.find(({ isOpen }) => isOpen);
    const limit = 375 - (SLOT / 2) * battle.heroes.length;
    const want = (box?.x ?? 0) + (engine.random() * 2 - 1) * skill.off;
    this.aim = Math.max(-limit, Math.min(limit, want));
    return this.aim;
  }

  private choose({ sides }: Door): number {
    if (this.choice === 'any') return Math.floor(engine.random() * 2);
    const [left, right] = sides.map((side) => worth(this.battle, side)) as [number, number];
    // On a tie 'best' goes left and 'worst' goes right.
    return left >= right === (this.choice === 'best') ? 0 : 1;
  }
}
