import { Utils } from '@/framework';
import { GearBoard, type VentrelGearCtrlData, VentrelSoldierData } from '@/gearboard';
import { enumVentrelGearType } from '@/player';
import type { DragonBattle } from './DragonBattle';
import { dragonGears } from './dragonGears';

const SOLDIER_GEARS = 5;
/** The four inner columns, where the level's own gears may stand; cells are counted from 1, six in a row. */
const INNER = [2, 3, 4, 5, 8, 9, 10, 11, 14, 15, 16, 17];
const COLUMNS = 6;

/** Soldier kind of a gear, from 1 on. */
export const kindOf = ({ cfg }: VentrelGearCtrlData): number => cfg.ID - SOLDIER_GEARS;

/** Cells near enough to a pointer to hang on it with one gear between them. */
function isClose(cell: number, pointer: number): boolean {
  const [row, column] = [cell, pointer].map((one) => [Math.floor((one - 1) / COLUMNS), (one - 1) % COLUMNS]) as [
    number[],
    number[],
  ];
  const [dy, dx] = [Math.abs(row[0]! - column[0]!), Math.abs(row[1]! - column[1]!)];
  return (dx < 2 && dy < 2) || (dx === 0 && dy === 2) || (dy === 0 && dx === 2);
}

/** The gear dragon's board: gears have an age, and full ones send soldiers one after the other. */
export class DragonBoard extends GearBoard {
  readonly world = dragonGears;
  battle!: DragonBattle;
  private ages = new WeakMap<VentrelGearCtrlData, number>();

  /** A pointer somewhere, and a strength gear that a chain of gears has to reach. */
  arrange(): void {
    const pointer = INNER[Utils.randomRang(0, INNER.length)]!;
    const free = INNER.filter((cell) => !isClose(cell, pointer));
    const strength = pointer > COLUMNS && pointer <= 10 ? 2 : 3;
    const GearPos = [
      [0, pointer],
      [strength, free[Utils.randomRang(0, free.length)]!],
    ] as const;
    this.level.init();
    this.level.setData({ id: 1, name: '', GearPos, ShopGears: [], PayGears: [] });
  }

  ageOf(gear: VentrelGearCtrlData): number {
    return this.ages.get(gear) ?? 1;
  }

  override createGear(type: number, angle = 0): VentrelGearCtrlData {
    const gear = super.createGear(type, angle);
    const { tables, ages } = this.battle;
    const weights = tables.getArrByAge(ages.level).map((weight, i) => ({ weight, age: i + 1 }));
    this.ages.set(gear, Utils.weight_rand(weights).age);
    return gear;
  }

  override soldierOf(gear: VentrelGearCtrlData): VentrelSoldierData | undefined {
    if (gear.cfg.Type !== enumVentrelGearType.Soldier) return undefined;
    return new VentrelSoldierData(kindOf(gear), this.ageOf(gear), 1, this.world);
  }

  protected override strengthOf(gear: VentrelGearCtrlData): number {
    const { soliderEnergy } = this.battle.bonus;
    const isSoldier = gear.cfg.Type === enumVentrelGearType.Soldier;
    return super.strengthOf(gear) + (isSoldier ? soliderEnergy[kindOf(gear)]! + soliderEnergy[0] : 0);
  }

  override release(gear: VentrelGearCtrlData): void {
    this.battle.startRun(gear);
  }

  override drop(...args: Parameters<GearBoard['drop']>): ReturnType<GearBoard['drop']> {
    const isMerge = !!this.grid.getGear(args[1]);
    const move = super.drop(...args);
    if (!isMerge) this.battle.bonds.checkJiBan();
    return move;
  }

  override sell(gear: VentrelGearCtrlData): number {
    const price = super.sell(gear);
    this.battle.bonds.checkJiBan();
    return price;
  }
}
