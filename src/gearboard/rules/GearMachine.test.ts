/*
 * Plays the board without a view: small tables and a newly opened battle for each test, gears put
 * on chosen cells, and machine.update() called frame by frame. What gears put out is collected in
 * made through the listener, while angles, energy, strength and skew states are read from the
 * gears themselves. Cell numbers follow a grid six wide, where 8 touches 2, 7, 9 and 14.
 */
import { beforeEach, describe, expect, it, test } from 'vitest';
import { startPlayer } from '@/player/testing/startPlayer';
import { TestBoard } from '../testing/TestBoard';
import { emGearSkewState, emGearState, emGridBornState } from '../VentrelGameStu';
import { AngleMoveTween } from './AngleMoveTween';
import type { GearMachine } from './GearMachine';
import type { VentrelGearCtrlData } from './VentrelGearCtrlData';
import type { VentrelGridMgr } from './VentrelGridMgr';
import type { VentrelLevelDataMgr } from './VentrelLevelDataMgr';

const POINTER = 1;
const STRONG = 2;
const HUGE = 4;
const SOLDIER = 6;
const FRAME = 1 / 60;

const GearCfg = [
  { ID: POINTER, Type: 0, Price: 40 },
  { ID: STRONG, Type: 1, Price: 10, EffectValue: 0.4, CRB: 3 },
  { ID: 3, Type: 1, Price: 20, EffectValue: 1 },
  { ID: HUGE, Type: 1, Price: 20, EffectValue: 9 },
  { ID: SOLDIER, Type: 2, Price: 10, EnergyPerStep: 0.25, CRB: 7 },
  { ID: 9, Type: 3, Price: 10, EnergyPerStep: 0.5, SoldierMaxNum: 2 },
];
const PointerCfg = [180, 60, 240, 45, 180].map((value, i) => ({ id: i + 1, value }));

test.each([
  ['forth', 10, 55],
  ['back', 55, 10],
])('a turn speeds up and ends exactly where it should: %s', (_, from, to) => {
  const turn = new AngleMoveTween(from, to, { angleSpeed: 60, maxAngleSpeed: 180, angleAcc: 240 });
  const way = [0, 0.25, 0.5, 0.75, 1, 1.5].map((share) => Math.abs(turn.angleAt(turn.duration * share) - from));
  expect([way[0], way[4], way[5]]).toEqual([0, 45, 45]);
  // Four equal spans of time: a turn that speeds up covers at least as much in each as in the one
  // before, apart from rounding.
  const steps = way.slice(1, 5).map((angle, i) => angle - way[i]!);
  expect(steps.every((step, i) => i === 0 || step >= steps[i - 1]! - 1e-9)).toBe(true);
});

let board: TestBoard;
let grid: VentrelGridMgr;
let level: VentrelLevelDataMgr;
let machine: GearMachine;
let made: number[];

beforeEach(async () => {
  await startPlayer({ tables: { GearCfg, PointerCfg } as never });
  board = TestBoard.getInstance();
  ({ grid, level, machine } = board);
  made = [];
  level.init();
  board.open({ produced: (gear) => made.push(gear.cfg.ID) });
});

/**
 * addGear() leaves strengths as they were, so they are worked out again here. The energy that a
 * new gear brings is taken away, which lets tests count from 0.
 */
function put(id: number, cell: number, bornState = emGridBornState.Normal): VentrelGearCtrlData {
  board.addGear(id, cell, bornState);
  board.updateStrongValues();
  const gear = grid.getGear(cell)!;
  gear.energyValue = 0;
  return gear;
}
const run = (seconds: number, frame = FRAME) => {
  for (let i = 0; i < Math.round(seconds / frame); i++) machine.update(frame);
};

describe('the drive', () => {
  it('sends the first soldier with the first step of a new gear', () => {
    put(POINTER, 8);
    // Not put(), which would empty the gear: at 0.25 a step, the first step can fill it only
    // because of the energy it starts with.
    board.addGear(SOLDIER, 9);
    run(2 + 0.3);
    expect(made).toEqual([SOLDIER]);
  });

  it('turns everything that is linked with a pointer, each gear against its neighbours', () => {
    put(POINTER, 8);
    const chain = [put(SOLDIER, 9), put(STRONG, 10), put(SOLDIER, 4)];
    const alone = put(SOLDIER, 17);
    // Three quarters of a turn in empty air, then the blow to the right.
    run(2 + 0.3);
    expect(chain.map((gear) => gear.angle)).toEqual([45, -45, 45]);
    expect(alone.angle).toBe(0);
    // One step gives 0.25 * (1 + 0.4) = 0.35 to each soldier gear linked with the strong one,
    // which stores nothing itself.
    expect(chain.map((gear) => gear.energyValue)).toEqual([0.35, 0, 0.35]);
  });

  it('keeps the teeth of neighbours in step at every moment', () => {
    put(POINTER, 8);
    put(POINTER, 3);
    for (const cell of [2, 9, 10, 4, 5, 11, 7]) put(SOLDIER, cell);
    for (let i = 0; i < 600; i++) {
      if (i === 333) put(STRONG, 15);
      machine.update(FRAME);
      for (const gear of grid.getGears()) {
        for (const next of grid.gridMap!.getFourIndex(gear.gridIndex)) {
          const other = grid.getGear(next);
          if (!other || other.isPointer || gear.isPointer) continue;
          expect(other.skewState).not.toBe(gear.skewState);
          // Neighbours turn by opposite angles, so their sum stays at a multiple of 45. Adding
          // 45.001 makes a negative remainder positive and keeps a sum just below a multiple from
          // coming out as almost 45.
          expect((((gear.angle + other.angle) % 45) + 45.001) % 45).toBeLessThan(0.01);
        }
      }
    }
  });

  it('makes as much as it says, at any frame rate and with all kinds of strength', () => {
    put(POINTER, 8);
    const soldiers = [put(SOLDIER, 9), put(SOLDIER, 7)];
    const expected = () => soldiers.reduce((sum, gear) => sum + machine.outputsPerMinute(gear), 0);
    // The cases pile up on one board, so expected() is asked again after each run. In the last one
    // the soldier gear at 9 gets 0.25 * (1 + 9 + 1 + 0.2) = 2.8 from a step: two outputs, and 0.8
    // is carried over.
    for (const [prepare, frame] of [
      [() => {}, FRAME],
      [() => put(STRONG, 10), 1 / 30],
      [() => put(3, 3), 1 / 24],
      [() => level.setAngleSpeedMul(1e9, 1.6), FRAME],
      [() => put(POINTER, 1), FRAME],
      // More than a whole output with every step.
      [() => put(HUGE, 15), FRAME],
    ] as const) {
      prepare();
      made = [];
      run(600, frame);
      expect(made.length / 10 / expected()).toBeCloseTo(1, 1);
    }
  });

  it('stands still while the board is paused, and gives nothing to gears in the hand or behind a video', () => {
    put(POINTER, 8);
    const [held, offered, free] = [put(SOLDIER, 9), put(SOLDIER, 2, emGridBornState.Video), put(SOLDIER, 7)];
    held.isDrageMove = true;
    run(10);
    expect([held.energyValue, offered.energyValue]).toEqual([0, 0]);
    // An output takes one unit from energyValue and adds one entry to made, so the sum shows
    // progress across outputs.
    const before = free.energyValue + made.length;
    expect(before).toBeGreaterThan(1);
    level.setState(emGearState.Pause);
    run(10);
    expect(free.energyValue + made.length).toBe(before);
  });

  it('wears tools out', () => {
    put(POINTER, 8);
    const tool = put(9, 9);
    run(60);
    expect([made, tool.isOutSoldierFull]).toEqual([[9, 9], true]);
  });
});

describe('strength', () => {
  it('counts the best two in full and halves from there on, but never through a pointer', () => {
    const soldier = put(SOLDIER, 9);
    put(STRONG, 10);
    put(3, 3);
    expect(soldier.strongValue).toBeCloseTo(1.4);
    put(STRONG, 15);
    put(STRONG, 16);
    // From the largest down the values are 1, 0.4, 0.4 and 0.4; the third counts half and the
    // fourth a quarter.
    expect(soldier.strongValue).toBeCloseTo(1 + 0.4 + 0.2 + 0.1);
    put(POINTER, 8);
    // Cell 7 reaches the soldier gear only by way of the pointer at 8, so its 1 isn't added.
    put(3, 7);
    expect(soldier.strongValue).toBeCloseTo(1.7);
  });
});

describe('meshing', () => {
  const { None, Skew } = emGearSkewState;
  const states = (...cells: number[]) => cells.map((cell) => grid.getGear(cell)!.skewState);

  it('lets a gear beside a pointer show it a gap', () => {
    put(POINTER, 8);
    put(SOLDIER, 9);
    put(SOLDIER, 10);
    expect(states(9, 10)).toEqual([Skew, None]);
  });

  it('follows the larger of two free groups and turns the other one', () => {
    for (const cell of [0, 1, 4]) put(SOLDIER, cell);
    put(SOLDIER, 3);
    expect(states(0, 1, 3, 4)).toEqual([None, Skew, Skew, None]);
    put(SOLDIER, 2);
    expect(states(0, 1, 2, 3, 4)).toEqual([None, Skew, None, Skew, None]);
  });

  it('turns what stands there already when a pointer comes', () => {
    put(SOLDIER, 9);
    put(SOLDIER, 10);
    put(POINTER, 8);
    expect(states(9, 10)).toEqual([Skew, None]);
  });
});

it('knows where a gear would turn, also for one that leaves its cell', () => {
  put(POINTER, 6);
  put(SOLDIER, 7);
  put(SOLDIER, 11);
  // The pointer at 6 drives 0 and 12, and the gear at 7 passes the turn on to 1, 8 and 13. The
  // gear at 11 is linked with neither, so the cells round it don't appear.
  expect(grid.findDrivenGrids()).toEqual([0, 1, 8, 12, 13]);
  expect(grid.findDrivenGrids(7)).toEqual([0, 12]);
});
