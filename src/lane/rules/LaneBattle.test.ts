/*
 * Plays small battles on a bare lane and checks the rules of waves, skills and the end by their
 * numbers. A test opens a lane, queues waves or puts units on it, and lets the battle's own clock
 * run for some seconds. Hooks such as `attBase` and the view's `collapse` are replaced to record
 * what is reported, or to hold an answer back until the test gives it. The table at the end checks
 * the pay-out apart from a lane, with plain numbers.
 */
import { describe, expect, test } from 'vitest';
import { TestBattle } from '../testing/TestBattle';
import { EvoluCampType, EvoluGameStage, EvoluTroopBuffStateType, GameSkillType } from '../types';
import { BOSS, LEVEL } from './kinds';
import { payOut } from './payOut';

const { OurSide, Enemy } = EvoluCampType;
const { Preparation, Start, Suspend, End } = EvoluGameStage;
/**
 * Survives the blows of a test and deals none, so that what changes comes from the skill alone.
 */
const IDLE = { hp: 1e6, attack: 0 };

describe('waves and births', () => {
  test('a wave counts from the release of the one before, and its enemies come one by one', () => {
    const lane = new TestBattle().open();
    lane.troopList = [
      { time: 3, list: [{ id: 1, num: 2 }] },
      { time: 5, list: [{ id: 2, num: 3 }] },
    ];
    // Stops just short of the 3 seconds. The first enemy then needs another 0.2, because a release
    // sets the pause between births back to zero.
    lane.run(2.95);
    expect(lane.enemyList).toHaveLength(0);
    lane.run(0.3);
    expect(lane.enemyList).toHaveLength(1);
    lane.run(0.2);
    expect(lane.enemyList).toHaveLength(2);
    // The clock stands at about 7.85 here. The second wave was held until the first was released
    // at 3, so it is due at 8, not at 5.
    lane.run(4.4);
    expect(lane.enemyList).toHaveLength(2);
    lane.run(1);
    // The values follow the order in which `releaseWave` writes them: unit id, place in the wave,
    // wave from 0, place in the whole battle. The third enemy is thus first in wave 1: [2, 1, 1,
    // 3].
    expect(lane.enemyList.map(({ waveTroopData: item }) => Object.values(item!))).toEqual([
      [1, 1, 0, 1],
      [1, 2, 0, 2],
      [2, 1, 1, 3],
      [2, 2, 1, 4],
      [2, 3, 1, 5],
    ]);
  });

  test.each([
    ['soldiers in a level', LEVEL, 10],
    ['bosses in their dungeon', BOSS, 1000],
  ])('a wave consists of %s', (_, kind, hp) => {
    const lane = new TestBattle().open(kind);
    lane.troopList = [{ time: 0, list: [{ id: 1, num: 1 }] }];
    // The wave is released in the first frame; the rest of the time covers the 0.2 seconds before
    // its first birth.
    lane.run(0.3);
    expect(lane.enemyList.map((enemy) => enemy.hp)).toEqual([hp]);
  });

  test('ten soldiers that the board sends at once are born over five frames', () => {
    const lane = new TestBattle().open();
    // Must be set after `open`, since a new battle empties this queue.
    lane.troopBornQueue = Array.from({ length: 10 }, () => ({ id: 19, at: { x: 0, y: 148 } }));
    const born: number[] = [];
    for (let i = 0; i < 6; i++) {
      lane.step(1 / 60);
      born.push(lane.transmitList.length);
    }
    expect(born).toEqual([2, 4, 6, 8, 10, 10]);
  });

  test('a crowd can leave in several steps, or at once', () => {
    const fill = () => {
      const lane = new TestBattle().open();
      // Gives 40 own soldiers and 20 enemies. With at most 25 freed from a list per call, 15 and 0
      // are left, then none; the third call finds nothing and ends the loop.
      for (let i = 0; i < 60; i++) lane.put(i % 3 ? OurSide : Enemy, 0);
      return lane;
    };
    const lane = fill();
    const left: number[][] = [];
    while (lane.removeEndGameData()) left.push([lane.ourSideList.length, lane.enemyList.length]);
    expect(left).toEqual([
      [15, 0],
      [0, 0],
    ]);
    const other = fill();
    other.endGame();
    expect([other.ourSideList, other.enemyList]).toEqual([[], []]);
  });

  test('nothing moves while the battle is paused or over', () => {
    const lane = new TestBattle().open();
    lane.troopList = [{ time: 1, list: [{ id: 1, num: 1 }] }];
    const own = lane.put(OurSide, 0);
    for (const stage of [Suspend, End]) {
      lane.gameStage = stage;
      lane.run(3);
    }
    expect([own.x, lane.troopList[0].time, lane.enemyList.length]).toEqual([0, 1, 0]);
  });
});

describe('skills', () => {
  test('the first of two freezes to end thaws everybody', () => {
    const lane = new TestBattle().open();
    const foe = lane.put(Enemy, 200, IDLE);
    lane.useSkill(GameSkillType.Freeze, 1);
    // Each cast has an entry with its own time. The shorter one thaws the foe after 1 second,
    // while the longer stays in the list and runs on.
    lane.useSkill(GameSkillType.Freeze, 3);
    lane.run(0.9);
    expect([foe.isFrozen, foe.x]).toEqual([true, 200]);
    lane.run(0.2);
    expect(foe.isFrozen).toBe(false);
    expect(lane.gameSkill).toHaveLength(1);
  });

  test('meteors strike half a second after the cast, and never after the battle', () => {
    const lane = new TestBattle().open();
    const foe = lane.put(Enemy, 200, { ...IDLE, hp: 100 });
    lane.useSkill(GameSkillType.Star, 0.3);
    lane.run(0.45);
    expect(foe.hp).toBe(100);
    lane.run(0.1);
    expect(foe.hp).toBe(70);
    lane.useSkill(GameSkillType.Star, 0.3);
    lane.giveUp();
    // Time no longer passes for a skill once the battle has stopped, so the second cast never
    // strikes. The next `open` drops its entry.
    lane.run(1);
    expect(foe.hp).toBe(70);
    lane.open().run(1);
    expect(lane.gameSkill).toHaveLength(0);
  });

  test('a push hurts by a share of the hit points, a shock wave by the attack of each soldier in range', () => {
    const lane = new TestBattle().open();
    const foe = lane.put(Enemy, 100, { hp: 100 });
    const far = lane.put(Enemy, 250, { hp: 100 });
    lane.put(OurSide, 10, { attack: 4 });
    lane.put(OurSide, 0, { attack: 6 });
    // Both soldiers are in range of the near foe: (4 + 6) * 1.5 = 15. The far one stands out of
    // their range.
    lane.useSkill(GameSkillType.ImpactWave, 1.5);
    expect([foe.hp, far.hp]).toEqual([85, 100]);
    // The share is taken from the full hit points: the near foe loses 10 of its 85, not 8.5.
    lane.useSkill(GameSkillType.Back, 0.1);
    expect([foe.hp, far.hp, foe.backLen]).toEqual([75, 90, 100]);
  });

  test('charges wait for the next own soldiers, decoys first', () => {
    const lane = new TestBattle().open();
    lane.useSkill(GameSkillType.Powerful);
    lane.useSkill(GameSkillType.Trick);
    const spent: GameSkillType[] = [];
    lane.view.chargeSpent = (type) => spent.push(type);
    // One soldier takes one charge. `giveCharge` looks for a decoy first, although the other skill
    // was cast before it.
    const [first, second, third] = [1, 2, 3].map(() => lane.put(OurSide, 0));
    expect(first.getBuff(EvoluTroopBuffStateType.Trick)).not.toBeNull();
    expect([second.scale, second.hp, third.scale]).toEqual([1.5, 20, 1]);
    expect(spent).toEqual([GameSkillType.Trick, GameSkillType.Powerful]);
  });
});

describe('the end', () => {
  test('only beaten enemies count, by which a lost battle pays', () => {
    const lane = new TestBattle().open();
    const [own, foe] = [lane.put(OurSide, -200), lane.put(Enemy, 200)];
    for (const troop of [own, foe]) troop.attacked(1e6, false);
    // Bodies stay in the list for a while; an enemy is counted only when its body leaves, and an
    // own soldier never is.
    lane.run(5);
    expect([lane.ourSideList, lane.enemyList, lane.killNum]).toEqual([[], [], 1]);
  });

  test('a hit counts no more than what the base has left, and a base falls once', () => {
    const lane = new TestBattle().open();
    const taken: number[] = [];
    lane.attBase = (_, damage) => taken.push(damage);
    lane.enemyBase.setHp(20);
    for (let i = 0; i < 3; i++) lane.enemyBase.attacked(30, false);
    expect([taken, lane.enemyBase.hp, lane.decided]).toEqual([[20], 0, [true]]);
  });

  test('whatever happens while a base falls decides nothing anew', () => {
    const lane = new TestBattle().open();
    let fallen = (): void => {};
    // Holds back the end of the collapse, so that the battle is stopped but not yet decided.
    lane.view.collapse = (_, done) => {
      fallen = done;
    };
    lane.enemyBase.attacked(1e6, false);
    lane.giveUp();
    lane.gameStage = Start;
    lane.ourSideBase.attacked(1e6, false);
    expect([lane.gameStage, lane.decided]).toEqual([End, []]);
    // The first call decides the win; the second, and the defeat after it, meet a battle that is
    // already decided.
    fallen();
    fallen();
    lane.onEndGame1(false);
    expect(lane.decided).toEqual([true]);
  });

  test('a collapse of the battle before doesn’t end this one', () => {
    const lane = new TestBattle().open();
    let fallen = (): void => {};
    lane.view.collapse = (_, done) => {
      fallen = done;
    };
    lane.ourSideBase.attacked(1e6, false);
    lane.endGame();
    lane.open();
    // The late answer belongs to the round before, and `open` has begun a new one, so it is
    // dropped.
    fallen();
    expect([lane.gameStage, lane.decided]).toEqual([Start, []]);
  });

  test('an empty lane can be paused but not run', () => {
    const lane = new TestBattle();
    lane.gameStage = Suspend;
    expect(lane.gameStage).toBe(Suspend);
    // Without an open battle, a start falls back to the preparation stage.
    lane.gameStage = Start;
    expect(lane.gameStage).toBe(Preparation);
  });
});

test.each([
  ['a win pays everything', { win: true, kills: 10 }, { gold: 150, diamonds: 12 }],
  ['a loss cuts the reward’s gold twice', { win: false, kills: 30 }, { gold: 75, diamonds: 7 }],
  ['or once', { win: false, kills: 30, cuts: 1 }, { gold: 100, diamonds: 7 }],
  ['more kills than enemies count as all', { win: false, kills: 90 }, { gold: 150, diamonds: 12 }],
  ['a battle without enemies pays what was collected', { win: false, kills: 0, enemies: 0 }, { gold: 50, diamonds: 2 }],
])('%s', (_, battle, pay) => {
  // Here 1002 adds to the gold and 1003 to the diamonds; 1001 shows up in neither.
  const reward = [
    [1002, 100],
    [1003, 10],
    [1001, 99],
  ] as const;
  // Collected gold gets the bonus whatever the outcome: 40 * 1.25 = 50. A loss with 30 of 60 kills
  // halves the reward's gold once per cut, 100 to 50 to 25, which makes 75; its diamonds are
  // halved only once, 2 + 5 = 7.
  expect(payOut({ gold: 40, diamonds: 2, bonus: 0.25, enemies: 60, cuts: 2, reward, ...battle })).toEqual(pay);
});
