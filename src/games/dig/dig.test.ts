/*
 * Plays the rules of the digging game with time passed by hand, in steps of a sixtieth of a
 * second. Before each test the engine is seeded and the game gets fresh tables and the real
 * outlines of the ores. `dig` steps the mine alone and `fight` steps the game, so a test decides
 * which of them goes on. The tests follow a haul from touch to food, then the gifts, then the
 * change between digging and fighting.
 */
import tables from '@content/games/dig/DigEvlotuionCfgs/tables/GameJsonCfg';
import { shapes } from '@content/games/dig/DigEvolutionImgs/ores';
import { beforeEach, describe, expect, test } from 'vitest';
import { engine } from '@/engine';
import { EvoluCampType, EvoluGameStage } from '@/lane';
import { startPlayer } from '@/player/testing/startPlayer';
import { DigEvoluGameData } from './DigEvoluGameData';
import { DigEvolutionDataMgr } from './DigEvolutionDataMgr';
import type { DigRows, OreRow } from './rows';
import { DigState } from './rules/Drill';
import { Formula } from './rules/Formula';
import type { Mine } from './rules/Mine';
import { Ore } from './rules/Ore';
import { DigItemColor, DigItemType } from './rules/ores';

const { Start, Suspend } = EvoluGameStage;
const { Add, Multiple, Division, Buff, Bomb } = DigItemType;
const { None, Blue, Red, Purple } = DigItemColor;
const STEP = 1 / 60;
let game: DigEvoluGameData;
let mine: Mine;
let rows: DigRows;

beforeEach(async () => {
  await startPlayer({ tables: {} });
  // A fixed seed makes the random ground and draws the same in each run.
  engine.seed(3);
  // A copy, because some tests write into the rows, and that must not reach the next test.
  rows = structuredClone(tables.GameJsonCfg);
  DigEvolutionDataMgr.getInstance().data = rows;
  game = new DigEvoluGameData();
  ({ mine } = game);
  // Otherwise the mine's panel hands over the outlines in its `init`; here they come straight from
  // the content.
  mine.useShapes(shapes);
  game.showOwnBase();
  game.initData();
});

/**
 * Rounds to whole steps: 0.6 seconds are 36 of them.
 */
const dig = (seconds: number) => {
  for (let i = Math.round(seconds / STEP); i > 0; i--) mine.step(STEP);
};
const fight = (seconds: number) => {
  for (let i = Math.round(seconds / STEP); i > 0; i--) game.step(STEP);
};
/** An ore of its own straight below the drill. */
const bury = (y: number, type: DigItemType, color = None, value = 0, layer = 20): Ore => {
  // A factor is stored as what it adds to one, so 1.5 becomes 0.5. Both ends of the range are
  // equal, which leaves nothing to chance.
  const worth = type === Multiple || type === Division ? value - 1 : value;
  const row: OreRow = { id: 1, type, color, OreParametric: `${worth};${worth}`, icon1: 'potato', Scale: 1 };
  const ore = new Ore(row, layer, shapes.ores.potato!, () => 0);
  ore.y = y;
  mine.ores.push(ore);
  return ore;
};
const emptyMine = () => {
  game.startDigState();
  mine.ores = [];
  mine.drill.angle = 0;
  dig(STEP);
  // Set again because the step may have swung the rope, and buried ores lie straight below.
  mine.drill.angle = 0;
};
const hold = (id: number, times = 1) => {
  for (let i = 0; i < times; i++) game.addBuff(id);
};

describe('the haul', () => {
  test.each([
    [
      'counts food together and multiplies it',
      [
        [Add, None, 5],
        [Multiple, Blue, 1.5],
        [Multiple, Red, 2],
      ],
      18,
    ],
    [
      'is divided by burrs',
      [
        [Add, None, 5],
        [Multiple, Blue, 1.5],
        [Multiple, Red, 2],
        [Division, Purple, 2],
      ],
      9,
    ],
    [
      'is rounded up',
      [
        [Add, None, 6],
        [Multiple, Purple, 1.3],
      ],
      10,
    ],
    [
      'is not rounded up for what a computer adds',
      [
        [Add, None, 24],
        [Multiple, Purple, 2.2],
      ],
      55,
    ],
    [
      'is never less than one',
      [
        [Add, None, 5],
        [Add, None, -10],
      ],
      1,
    ],
  ] as const)('%s', (_, ores, food) => {
    // The sum starts at 1, not 0: (1 + 5) * 1.5 * 2 = 18, and a burr of 2 makes it 9. (1 + 6) *
    // 1.3 = 9.1 is rounded up to 10, but 25 * 2.2, which floating point puts a hair above 55, has
    // to stay 55. 1 + 5 - 10 would be negative and ends at 1.
    const formula = new Formula();
    for (const [type, color, value] of ores) formula.add(type, color, value);
    expect(formula.totalRes).toBe(food);
  });

  test('is what the drill touches on its way; a bomb takes what hangs below it', () => {
    emptyMine();
    const food = game.foodNum;
    bury(-200, Add, None, 3);
    bury(-300, Bomb);
    bury(-400, Add, None, 9);
    bury(-500, Multiple, Red, 2);
    expect(mine.dig()).toBe(true);
    // Refused, since the drill is already on its way.
    expect(mine.dig()).toBe(false);
    dig(12);
    // (1 + 3) * 2 = 8: the 9 is lost to the bomb, while the factor further down still counts.
    expect(game.foodNum - food).toBe(8);
    expect([mine.ores.length, mine.isDigging, mine.digTimes]).toEqual([0, false, 2]);
  });

  test('waits while a gift is chosen, and the chest is as good as it lay deep', () => {
    emptyMine();
    bury(-300, Buff, None, 0, 54);
    bury(-420, Add, None, 3);
    const food = game.foodNum;
    mine.dig();
    dig(8);
    // The deeper food is picked up first on the way back, yet nothing is paid out while the chest
    // waits for an answer.
    expect([game.canadd, game.cardPoolQuality, mine.drill.state]).toEqual([false, 3, DigState.Pause]);
    expect([game.foodNum - food, game.gameStage]).toEqual([0, Suspend]);
    game.takeGifts([10701]);
    dig(6);
    // The 3 counts as 1 + 3 = 4 after the answer, the gift has brought the second age, and the
    // quality is back at 1.
    expect([game.foodNum - food, game.ourSideBaseID, game.cardPoolQuality]).toEqual([4, 2, 1]);
  });

  test('no dig hangs, wherever the rope points', () => {
    for (let round = 0; round < 60; round++) {
      game.startDigState();
      for (let time = 0; game.gameStage === Suspend; time += STEP) {
        // A phase that takes 120 seconds of play counts as hanging.
        expect(time).toBeLessThan(120);
        mine.step(STEP);
        // An empty choice is an answer too; without one the mine would stay paused and the loop
        // would run into the limit.
        if (!game.canadd) game.takeGifts([]);
        // A chance of 2 in 100 per step lets digs start at many different angles.
        if (engine.random() < 0.02) mine.dig();
      }
    }
  });
});

describe('gifts for the mole', () => {
  test('more digs, a longer rope and a better haul last; the whole rope is never longer than the ground', () => {
    for (const id of [18001, 14001, 14001, 10501, 10502]) hold(id);
    game.startDigState();
    expect([mine.digTimes, mine.drill.digLength]).toEqual([4, 15 * (58 + 16)]);
    expect(mine.formula.totalBuffMultiple).toBe(1);
    // With no ores left, the drill goes its whole way undisturbed.
    mine.ores = [];
    mine.dig();
    dig(12);
    // The better haul does not show when the phase starts, where the factor is still 1, but after
    // a dig.
    expect(mine.formula.totalBuffMultiple).toBeCloseTo(1.4);
    expect(game.useless()).toEqual(expect.arrayContaining([18001, 10501]));
    hold(16001);
    game.startDigState();
    // The drill cuts any reach to 2500, so the gift of the whole rope ends there too.
    expect(mine.drill.digLength).toBe(2500);
    expect(game.useless()).toContain(14002);
  });

  test('luck makes a new age likelier, and is used up by the draw', () => {
    hold(11004, 2);
    const drawn = game.drawGifts([10701, 10301, 10302, 10303, 10304]);
    expect(drawn).toHaveLength(3);
    // No gift is drawn twice.
    expect(new Set(drawn).size).toBe(3);
    expect(game.getBuffValue(11004)).toBe(1);
  });
});

describe('a round', () => {
  // Digs until the phase is over. Calls to `dig` that come while the drill is under way are simply
  // refused, so trying once a second is enough.
  const endPhase = () => {
    mine.ores = [];
    while (game.gameStage === Suspend) {
      mine.dig();
      dig(1);
    }
  };

  test('begins with digging; its ground is that of the round before', () => {
    // Gives the first layer of each ground its row's id as its count, so `first()` tells which
    // ground is in use.
    for (const row of rows.Mining) Object.assign(row, { DepthNum1: row.id });
    game.upDigData();
    const first = (): number => game.miningList[0]!.depthNum;
    game.startDigState();
    expect([game.gameStage, game.level, first()]).toEqual([Suspend, 1, 1]);
    dig(0.6);
    expect(game.played).toBeCloseTo(0.6);
    endPhase();
    expect([game.gameStage, game.level]).toEqual([Start, 1]);
    // No enemies left means the wave is won.
    game.troopList = [];
    fight(2);
    // The next phase opens on the old ground; level, ground and enemies change within the
    // following 0.6 seconds.
    expect([game.gameStage, first()]).toEqual([Suspend, 1]);
    dig(0.6);
    expect([game.level, first(), game.troopList.length]).toEqual([2, 2, 3]);
  });

  test('is won when nobody comes any more; our own go home, and the twelfth ends the game', () => {
    let won: boolean | null = null;
    game.view.finished = (win) => {
      won = win;
    };
    game.addTroop(1, EvoluCampType.OurSide);
    for (let round = 1; round <= 12; round++) {
      game.startDigState();
      dig(0.6);
      expect([game.level, game.ourSideList.length]).toEqual([round, 0]);
      endPhase();
      // One of our own has to be there at the end of each fight, or the check that they go home
      // would prove nothing.
      game.addTroop(1, EvoluCampType.OurSide);
      game.troopList = [];
      fight(STEP);
    }
    expect(won).toBe(true);
  });

  test('food buys soldiers: not without enough of it, and all that a gift adds come at once', () => {
    game.foodNum = 7;
    hold(10401);
    expect(game.buy(2)).toBe(false);
    expect(game.buy(0)).toBe(true);
    // The soldier cost 4 of the 7, and the gift puts three into the queue for one purchase.
    expect([game.foodNum, game.troopBornQueue.length, game.coverOf(game.recruits[0]!)]).toEqual([3, 3, 1]);
    fight(1.1);
    // The waiting time is over, but 3 food do not pay for a soldier of 4, so the cover stays. One
    // more food lifts it.
    expect([game.recruits[0]!.waited, game.coverOf(game.recruits[0]!)]).toEqual([null, 1]);
    game.getDigReward(1);
    expect(game.coverOf(game.recruits[0]!)).toBe(0);
    game.doUpgradeBase();
    expect(game.recruits.map(({ id }) => id)).toEqual([4, 5, 6]);
  });

  test('bosses are as strong as their table says, whatever the age', () => {
    // A late age, so that any factor of the age would show in the boss's numbers.
    game.ourSideBaseID = 6;
    const [row] = rows.BossCfg;
    expect(game.addBoss(row!.id, EvoluCampType.OurSide)).toMatchObject({ hp: row!.hp, attack: row!.atk });
  });

  test('has all waves of its row, whatever numbers they have', () => {
    // Number 3 is left out: reading must not stop at the gap, and waves 1, 2 and 4 give three
    // entries.
    const row = { id: 1, base: 1, time1: 1, battle1: '1,2', time2: 1, battle2: '1,1', time4: 1, battle4: '2,1' };
    Object.assign(rows, { LevelCfg: [row] });
    game.upData();
    expect(game.troopList).toHaveLength(3);
    expect(game.enemyBase.hp).toBe(10_000 * rows.AgeLockSpendCfg[0]!.ages[0]!.Hp);
  });
});
