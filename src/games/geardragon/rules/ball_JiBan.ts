import type { VentrelGearCtrlData } from '@/gearboard';
import { enumVentrelGearType } from '@/player';
import type { DragonBattle } from './DragonBattle';
import { kindOf } from './DragonBoard';
import { AGES } from './RuvuZerevu_LevelCtrl';

const SLOW = 30;
/** Kinds of soldiers in a bond. */
const WHOLE = 3;
/** Degrees a second of the racing pointer, and of the same one afterwards. */
const RACE = { fast: 360, after: 240 };
const BETWEEN = 1;

/** Three soldier gears of one age give a bond: a great help, now and then. */
export class ball_JiBan {
  /** Ages whose three gears stand on the board. */
  private collected = new Set<number>();
  /** Ages whose badge is shown, in the order in which they came. */
  activeJiBanList: number[] = [];
  /** Seconds until it can be called again. */
  readonly cooldown = new Map<number, number>();

  constructor(private readonly battle: DragonBattle) {}

  /** Kinds of soldiers, from 1 on, whose gears of this age stand on the board. */
  private kindsOf(age: number): ReadonlySet<number> {
    const { board } = this.battle;
    const gears = board.grid.getGears().filter(({ gearType }) => gearType === enumVentrelGearType.Soldier);
    return new Set(gears.filter((gear) => board.ageOf(gear) === age).map(kindOf));
  }

  /** What lacks least to the next bond, among the ages that still come: its age, and the kinds that are there. */
  get next(): { age: number; kinds: ReadonlySet<number> } | undefined {
    const { ages, tables } = this.battle;
    return tables
      .getArrByAge(ages.level)
      .flatMap((odds, i) => (odds > 0 && !this.collected.has(i + 1) ? i + 1 : []))
      .map((age) => ({ age, kinds: this.kindsOf(age) }))
      .filter(({ kinds }) => kinds.size > 0 && kinds.size < WHOLE)
      .sort((a, b) => b.kinds.size - a.kinds.size || b.age - a.age)[0];
  }

  /** This gear would bring the next bond nearer. */
  lacks(gear: VentrelGearCtrlData): boolean {
    const { next } = this;
    const isSoldier = gear.gearType === enumVentrelGearType.Soldier;
    return isSoldier && this.battle.board.ageOf(gear) === next?.age && !next.kinds.has(kindOf(gear));
  }

  /** A gear was put down or sold. */
  checkJiBan(): void {
    for (let age = 1; age <= AGES; age++) {
      const isWhole = this.kindsOf(age).size === WHOLE;
      if (isWhole === this.collected.has(age)) continue;
      if (isWhole) {
        this.collected.add(age);
        this.activeJiBanList.push(age);
      } else {
        this.collected.delete(age);
        this.activeJiBanList = this.activeJiBanList.filter((other) => other !== age);
        this.rest(age);
      }
    }
  }

  /** How much of its rest is left, from 1 to 0. */
  waiting(age: number): number {
    return (this.cooldown.get(age) ?? 0) / this.battle.tables.getJiBanById(age)!.mateCDtime;
  }

  update(dt: number): void {
    for (const [age, left] of this.cooldown) this.cooldown.set(age, Math.max(0, left - dt));
  }

  private rest(age: number): void {
    this.cooldown.set(age, this.battle.tables.getJiBanById(age)!.mateCDtime);
  }

  /** The player calls it; false while it rests. */
  setSkill(age: number): boolean {
    const { battle } = this;
    if (battle.isPaused || !this.activeJiBanList.includes(age) || this.cooldown.get(age)) return false;
    const { matePara, mateSkillATK } = battle.tables.getJiBanById(age)!;
    const damage = battle.gearStrength() * mateSkillATK;
    this.rest(age);
    battle.view.bond(age, age < 3 ? matePara : age === 4 ? matePara * BETWEEN : 0);
    if (age === 1) this.slow(matePara);
    else if (age === 2) this.race(matePara);
    else if (age === 4) for (let i = 1; i <= matePara; i++) battle.after(i * BETWEEN, () => battle.hurtAll(damage));
    else battle.hurtAll(damage);
    return true;
  }

  private slow(seconds: number): void {
    const { serpent, speed } = this.battle;
    serpent.moveSpeed = SLOW;
    this.battle.after(seconds, () => {
      serpent.moveSpeed = speed;
    });
  }

  private race(seconds: number): void {
    const pointer = this.battle.board.grid.getGears().find(({ isPointer }) => isPointer);
    if (!pointer) return;
    const { maxAngleSpeed, angleColliderSpeed } = pointer;
    const turn = (speeds: Partial<VentrelGearCtrlData>): void => {
      Object.assign(pointer, speeds);
      this.battle.view.paced();
    };
    turn({ angleSpeed: RACE.fast, maxAngleSpeed: RACE.fast, angleColliderSpeed: RACE.fast });
    this.battle.after(seconds, () => turn({ angleSpeed: RACE.after, maxAngleSpeed, angleColliderSpeed }));
  }
}
