import { engine } from '@/engine';
import { LogMgr, Utils } from '@/framework';
import { BOOSTS, Door, type DoorSide } from './Door';
import { Boost } from './Hero';
import { Basic, type BuffRow, type CharacterRow, type DoorRow } from './rows';
import type { ShooterBattle } from './ShooterBattle';

/** Seconds between two gates, and pixels: one must be read before the next. */
const GAP = 0.5;
const HEIGHT = 190;

export interface DoorTables {
  getLevelCfgByID(round: number): DoorRow | undefined;
  getBuffByKey(key: string): BuffRow | undefined;
}

/** What beaten targets drop: draws both sides of each gate, lets it fall, and gives the player the side he stands on. */
export class Doors {
  readonly list: Door[] = [];
  private readonly queue: number[] = [];
  private waited = 0;

  constructor(
    protected readonly battle: ShooterBattle,
    protected readonly tables: DoorTables,
    /** Where a gate begins, and where it is taken. */
    private readonly from: number,
    private readonly to: number,
    private readonly gap = GAP,
  ) {}

  showBuff(round: number): void {
    this.queue.push(round);
  }

  /** New gates come even while the game stands still, but they don't fall. */
  update(dt: number): void {
    if (this.queue.length) {
      this.waited += dt;
      if (this.waited > this.gap) {
        this.waited = 0;
        this.open(this.queue.shift()!);
      }
    }
    for (const door of [...this.list]) {
      if (door.lock || this.battle.isPaused) continue;
      door.y -= this.battle.tables.getParam(Basic.buffMove) * dt * 100;
      if (door.y < this.to) this.take(door);
    }
  }

  private open(round: number): void {
    const row = this.tables.getLevelCfgByID(round);
    if (!row) LogMgr.getInstance().error('宝箱错误');
    const sides = row?.buffType ? this.sidesOf(row) : null;
    if (!sides) return;
    const door = new Door(sides, Math.max(this.from, ...this.list.map(({ y }) => y + HEIGHT)));
    this.list.push(door);
    this.battle.view.doorOpened(door);
  }

  private take(door: Door): void {
    const side = door.sides[this.battle.isLeft() ? 0 : 1];
    this.list.splice(this.list.indexOf(door), 1);
    if (side.newcomer) this.battle.addHero(side.newcomer.characterID);
    else side.hero!.boost(side.type, side.addType, side.addNum);
    this.battle.view.doorTaken(door, side);
  }

  // ------------------------------------------------------------------------------------------ drawing the sides

  sidesOf(row: DoorRow): [DoorSide, DoorSide] | null {
    const { buffType } = row;
    const sides =
      buffType === 1
        ? this.getPropertyResultArr(this.getResult(), this.getResult(), row)
        : buffType === 2
          ? [...this.getPropertyResult(row, this.getResult()), ...this.getNewRole(1).map(newSide)]
          : this.getNewRole(2).map(newSide);
    // Tables that offer too little give one side twice, or no gate at all.
    const [first, second = first] = sides;
    return first ? [first, second!] : null;
  }

  /** Whose place gets a boost. */
  protected getResult(): number {
    return Utils.randomRang(0, this.battle.heroes.length);
  }

  /** Heroes who may join. */
  protected newcomers(): { row: CharacterRow; weight: number }[] {
    const here = this.battle.heroes.map(({ id }) => id);
    const rows = this.battle.tables.getCharacter().filter(({ characterID }) => !here.includes(characterID));
    return rows.map((row) => ({ row, weight: 1 }));
  }

  private getNewRole(count: number): CharacterRow[] {
    let left = this.newcomers();
    const drawn: CharacterRow[] = [];
    while (drawn.length < count && left.length) {
      const { row } = Utils.weight_rand(left);
      drawn.push(row);
      left = left.filter((other) => other.row.characterID !== row.characterID);
    }
    return drawn;
  }

  private getPropertyResultArr(a: number, b: number, row: DoorRow): DoorSide[] {
    if (a !== b) return [...this.getPropertyResult(row, a), ...this.getPropertyResult(row, b)];
    const neighbour = a + 1 < this.battle.heroes.length ? a + 1 : a - 1;
    return this.getPropertyResult(row, a, 2, neighbour);
  }

  /** Boosts for the hero in a place; if his list is too short, one from his neighbour's. */
  private getPropertyResult(row: DoorRow, place: number, count = 1, neighbour = -1): DoorSide[] {
    const left = this.getLegalArr(row, place);
    const drawn: string[] = [];
    while (drawn.length < count && left.length)
      drawn.push(...left.splice(Math.floor(engine.random() * left.length), 1));
    if (drawn.length < count && neighbour >= 0) drawn.push(...this.getLegalArr(row, neighbour).slice(0, 1));
    return drawn.map((entry) => this.boostSide(entry, place));
  }

  /** Who can't get faster is offered one entry less that would make him so. */
  private getLegalArr(row: DoorRow, place: number): string[] {
    const entries = ([row.buff1, row.buff2, row.buff3][place] || row.buff1).split('|');
    const speed = entries.findIndex((entry) => entry.includes('speed'));
    if (speed >= 0 && this.battle.heroes[place]?.getAttackSpeedState()) entries.splice(speed, 1);
    return entries;
  }

  private boostSide(entry: string, place: number): DoorSide {
    const [key, value] = entry.split(',') as [string, string];
    const row = this.tables.getBuffByKey(key);
    return {
      hero: this.battle.heroes[place]!,
      type: BOOSTS[key] ?? Boost.none,
      addType: row?.plusOrMul ?? 1,
      addNum: Number(value),
      word: row?.buffWord ?? '',
    };
  }
}

const newSide = (newcomer: CharacterRow): DoorSide => ({ newcomer, type: Boost.none, addType: 1, addNum: 0, word: '' });
