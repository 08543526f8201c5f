/*
 * Plays a real battle without pictures: it is built on the content tables, and time is stepped by
 * hand. Before a test a new battle opens the board at a window height of 1334, and the list of
 * open choices is emptied. Some tests let the battle run and read serpent, soldiers and bonds;
 * others call `boxGone` on the link themselves and replace the view's `shop` and `cards` to see
 * what is offered. Whoever replaces these must call `done`, or the battle stays paused.
 */
import tables from '@content/games/geardragon/ruvuZerevu_configs/tables/GameJsonCfg';
import { beforeEach, expect, it } from 'vitest';
import { engine } from '@/engine';
import { emGridBornState } from '@/gearboard';
import { startPlayer } from '@/player/testing/startPlayer';
import { categoryOf } from '../../shared/categoryOf';
import { RuvuZerevu_DataMgr } from '../RuvuZerevu_DataMgr';
import { EXPERIENCE } from './ball_chilunGame';
import { DragonBattle } from './DragonBattle';
import { DragonBoard } from './DragonBoard';
import { DragonView } from './DragonView';
import { cellPlace } from './layout';
import { AGES } from './RuvuZerevu_LevelCtrl';

let battle: DragonBattle;
const open: (() => void)[] = [];

/** Keeps choices open until the test makes them. */
class Slow extends DragonView {
  /**
   * Keeping `done` instead of calling it is what holds the battle; `void` drops the number that
   * `push` returns.
   */
  override shop = (_gears: readonly number[], done: () => void): void => void open.push(done);
  override cards = (_cards: unknown, done: () => void): void => void open.push(done);
}

beforeEach(async () => {
  await startPlayer();
  RuvuZerevu_DataMgr.getInstance().data = tables.GameJsonCfg as never;
  battle = new DragonBattle(RuvuZerevu_DataMgr.getInstance(), DragonBoard.getInstance(), 1334);
  battle.board.open({ produced: () => {} });
  open.length = 0;
});

function run(seconds: number): void {
  // Sixty frames a second, so `run(1 / 60)` is a single frame.
  for (let frame = 0; frame < seconds * 60; frame++) {
    battle.board.machine.update(1 / 60);
    battle.update(1 / 60);
  }
}
const free = () => battle.board.grid.findEmptyGrids()[0]!;

it('keeps the strength gear of the level away from the pointer', () => {
  for (let seed = 0; seed < 60; seed++) {
    engine.seed(seed);
    battle.board.arrange();
    const [[, pointer], [, strength]] = battle.board.level.getGears() as [[number, number], [number, number]];
    // Row and column from 0: cell 8 gives [1, 1].
    const place = (cell: number) => [Math.floor((cell - 1) / 6), (cell - 1) % 6] as const;
    const [[y1, x1], [y2, x2]] = [place(pointer), place(strength)];
    const [dy, dx] = [Math.abs(y1 - y2), Math.abs(x1 - x2)];
    expect([x1, x2].every((column) => column > 0 && column < 5)).toBe(true);
    // The first part rules out the same cell and its eight neighbours, the others two steps
    // straight on, where one gear would join them. Cells 8 and 10 fail, 8 and 16 pass.
    expect(Math.max(dx, dy) > 1 && !(dx === 0 && dy === 2) && !(dy === 0 && dx === 2)).toBe(true);
  }
});

it('stands still until the last of several choices is made', () => {
  battle.view = new Slow();
  battle.start();
  expect([battle.isPaused, open.length]).toEqual([true, 1]);
  open[0]!();
  run(30);
  // Both are picked before the first blow, since a broken box may leave the list.
  const [first, second] = battle.serpent.colliderArr;
  battle.serpent.handleDamage(first!, 1e6, first!);
  battle.serpent.handleDamage(second!, 1e6, second!);
  // Two boxes are broken but only one more choice is open: the second waits until the first is
  // answered.
  expect([battle.isPaused, open.length]).toEqual([true, 2]);
  open[1]!();
  expect([battle.isPaused, open.length]).toEqual([true, 3]);
  open[2]!();
  expect(battle.isPaused).toBe(false);
});

it('shows what a critical blow has taken', () => {
  run(10);
  const [box] = battle.serpent.colliderArr;
  const { hp } = box!;
  let shown = 0;
  battle.link.view.boxHurt = (_, damage) => {
    shown = damage;
  };
  // The box's own place is surely in reach. `lossOf` makes 24 of 12, and the view must be told the
  // doubled number.
  battle.serpent.checkCollider(box!, 12, true);
  expect([shown, hp - box!.hp]).toEqual([24, 24]);
});

it('gives a bond for three gears of one age, which rests after its use and when it breaks', () => {
  const { board, bonds } = battle;
  // Types 6 to 8 are kinds 1 to 3. The bond relies on the first age's weights giving all three age
  // 1.
  const gears = [6, 7, 8].map((type) => board.createGear(type));
  for (const gear of gears) {
    // With no soldier gear on the board no bond is begun, so the first gear is not lacking; the
    // other two are.
    expect(bonds.lacks(gear)).toBe(gear !== gears[0]);
    board.drop(gear, free());
  }
  expect([bonds.activeJiBanList, bonds.next]).toEqual([[1], undefined]);
  // The first call starts the rest, so the second is refused.
  expect([bonds.setSkill(1), bonds.setSkill(1)]).toEqual([true, false]);
  expect(battle.serpent.moveSpeed).toBe(30);
  run(6);
  expect(battle.serpent.moveSpeed).toBe(battle.speed);
  board.sell(gears[0]!);
  // Breaking the bond starts the rest anew, hence a full 1 whatever had passed.
  expect([bonds.activeJiBanList, bonds.waiting(1)]).toEqual([[], 1]);
});

it('never offers three equal gears', () => {
  const offers: number[] = [];
  battle.view.shop = (gears, done) => {
    offers.push(new Set(gears).size);
    done();
  };
  for (let i = 0; i < 100; i++) battle.link.boxGone({ boxIndex: 1 } as never, false);
  // The least must be exactly 2, so pairs have to turn up as well.
  expect([offers.length, Math.min(...offers)]).toEqual([100, 2]);
});

it('offers nobody a quicker way to the next age who is in the last one', () => {
  const box = battle.tables.getLevelCfg().find(({ treasureType }) => treasureType === 'box_02')!;
  const offered = new Set<number>();
  battle.view.cards = (cards, done) => {
    for (const card of cards) offered.add(categoryOf(card));
    done();
  };
  const isOffered = [1, AGES].map((age) => {
    offered.clear();
    for (let i = 0; i < 200; i++) {
      // Set again for each box, because broken boxes can bring on the next age.
      battle.ages.level = age;
      battle.link.boxGone({ boxIndex: box.round } as never, false);
    }
    return offered.has(EXPERIENCE);
  });
  // The first age must offer the card, or its absence in the last would prove nothing.
  expect(isOffered).toEqual([true, false]);
});

it('offers gears of each age at least three times: so each bond can be had', () => {
  const offers = [0, 0, 0, 0, 0, 0];
  battle.view.cards = (_, done) => done();
  battle.view.shop = (_, done) => {
    // Place `i` stands for age `i + 1`; odds of 0 mean that the age cannot come now.
    for (const [i, odds] of battle.tables.getArrByAge(battle.ages.level).entries()) if (odds) offers[i]!++;
    done();
  };
  battle.start();
  for (let boxIndex = 1; boxIndex <= battle.serpent.boxes; boxIndex++)
    battle.link.boxGone({ boxIndex } as never, false);
  expect(Math.min(...offers)).toBeGreaterThanOrEqual(3);
});

it('the serpent keeps its place on the way when the window changes', () => {
  run(60);
  const { serpent } = battle;
  battle.resize(1650);
  expect(serpent.path[0]!.y).toBe(1650 / 2 - 100);
  for (const { y, index } of serpent.bodyArr) {
    // `index` is the path point a part is heading for, so its height must lie between that point
    // and the one before.
    const [from, to] = [serpent.path[Math.max(0, index - 1)]!.y, serpent.path[index]!.y];
    expect(y).toBeLessThanOrEqual(from + 1e-6);
    expect(y).toBeGreaterThanOrEqual(to - 1e-6);
  }
});

it('sends soldiers who walk up from their gear, and strike as often as their row says', () => {
  const { board } = battle;
  const pointer = board.grid.getGears().find(({ isPointer }) => isPointer)!;
  // Next to the pointer, so that it is driven without a chain.
  const beside = board.grid.gridMap!.getFourIndex(pointer.gridIndex).find((cell) => !board.grid.getGear(cell))!;
  board.addGear(6, beside, emGridBornState.Normal);
  battle.start();
  // Frame by frame, to catch the soldier before he has gone far from his gear.
  while (!battle.soldiers.length) run(1 / 60);
  const [soldier] = battle.soldiers;
  const gear = cellPlace(beside, 1334);
  expect(Math.abs(soldier!.x - gear.x)).toBeLessThanOrEqual(40);
  expect(soldier!.y - gear.y).toBeLessThan(5);
  const above = soldier!.y - gear.y;
  battle.resize(1650);
  expect(soldier!.y - cellPlace(beside, 1650).y).toBeCloseTo(above);
  battle.resize(1334);
  run(2);
  // Two seconds at the calm speed of 80 make 160; a precision of -1 allows just under 5 either
  // way.
  expect(soldier!.y - gear.y).toBeCloseTo(160, -1);
  run(38);
  const { hp } = battle.tables.getAtkCfgByIdAndAge(1, 1)!;
  const [first] = battle.serpent.colliderArr;
  expect(first!.hp).toBeLessThan(battle.tables.getLevelCfgByID(1)!.dragonHp);
  // A row's `hp` is the number of blows a soldier has, not his health.
  for (const { attackTime } of battle.soldiers) expect(attackTime).toBeLessThanOrEqual(hp);
});
