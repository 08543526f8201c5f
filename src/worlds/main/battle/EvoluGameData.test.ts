/*
 * Tests the rules of the main world's battles without a view: waves, strength, rewards, dungeons,
 * bosses, testers' settings and the revive. Each battle comes from open(), which collects the
 * outcome in `wins`, and one of the init methods has to succeed before it can be played. Time
 * passes only through step(), so the tests decide how long a battle lasts. The player is new for
 * each test, while `wins` is shared and has to be emptied before a second battle is played on.
 */
import { beforeEach, expect, test } from 'vitest';
import { DailyDungeonsID, EvoluCampType, EvoluGameModel, EvoluGameStage } from '@/lane';
import { battleTables } from '@/lane/testing/battleTables';
import { AttributeDrugType, EvoluParamsType, EvoTaskType, PlayerMgr } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { MainBoard } from '../gears/MainBoard';
import { EvoluGameData } from './EvoluGameData';

const { OurSide, Enemy } = EvoluCampType;
const user = () => PlayerMgr.getInstance().getUserData();
const wins: boolean[] = [];

/** Plays on until the battle is decided; `each` may help. */
function play(battle: EvoluGameData, each = () => {}): void {
  // At most 6000 steps of 1/60, so 100 seconds of battle. With an outcome already in `wins` the
  // loop doesn't run at all.
  for (let i = 0; i < 6000 && !wins.length; i++) {
    each();
    battle.step(1 / 60);
  }
}
function open(): EvoluGameData {
  const battle = new EvoluGameData();
  battle.view.finished = (win) => wins.push(win);
  return battle;
}
/**
 * Made for play(): beats whatever enemies are on the lane before each step.
 */
const beatAll = (battle: EvoluGameData) => () => {
  for (const enemy of battle.enemyList) enemy.attacked(1e9, false);
};

beforeEach(async () => {
  wins.length = 0;
  await startPlayer({ tables: battleTables() });
});

test('a level: waves, strength, and one enemy that a reviewed game leaves out', () => {
  const battle = open();
  expect(battle.initData()).toBe(true);
  expect([battle.gameStage, battle.gameModle]).toEqual([EvoluGameStage.Start, EvoluGameModel.Normal]);
  expect([battle.ourSideBase.hp, battle.enemyBase.hp]).toEqual([30, 50]);
  // The wave of id 18 alone isn't sent, but it still counts for the strength of the others.
  expect(battle.troopList.map(({ time, list }) => [time, list])).toEqual([
    [
      1,
      [
        { id: 1, num: 2 },
        { id: 2, num: 1 },
      ],
    ],
    [2, [{ id: 1, num: 2 }]],
  ]);
  // Five enemies are sent, 2 + 1 + 2, while the board counts three waves, including the one left
  // out.
  expect([battle.troopMax, MainBoard.getInstance().level.maxWaveNum]).toEqual([5, 3]);
  expect(MainBoard.getInstance().soldiers.getSoldierList()).toEqual([1, 2]);
  const wave = (waveID: number) =>
    battle.addTroop(1, Enemy, null, { ...{ troopID: 1, waveID }, waveSoldierIndex: 1, soldierIndex: 1 });
  // The health grows with the number of the wave: 4 in the first two, 8 in the one after.
  expect([0, 1, 2].map((id) => wave(id)!.hp)).toEqual([4, 4, 8]);
});

test('a soldier has its level’s values, and cards, potions and upgrades add to them', async () => {
  const upgrade = (type: number, level: number, addValue: number) => ({ type, level, addValue, name: '', price: 0 });
  // Type 5 is the second tier of type 1, the attack.
  const Soldier2Cfg = [
    ...[upgrade(1, 1, 0.1), upgrade(1, 2, 0.1), upgrade(5, 1, 0.2), upgrade(5, 2, 0.2)],
    ...[upgrade(2, 1, 0.05), upgrade(3, 1, 0.01), upgrade(4, 1, 0.02)],
  ];
  const player = await startPlayer({ tables: { ...battleTables(), Soldier2Cfg } });
  const battle = open();
  user().lockRoleInfo(2);
  battle.initData();
  // Nothing is added yet, so these are the plain values from which the factors below are measured.
  expect(battle.addTroop(2, OurSide)).toMatchObject({ hp: 2.2, attack: 4.4, critical: 0, dodge: 0 });
  expect(battle.addTroop(1, OurSide)).toMatchObject({ hp: 5, attack: 3 });
  // Replaces the player's bonuses with fixed ones: a tenth more health, a fifth more attack.
  player.getAddHp = () => 0.1;
  player.getAddAttack = () => 0.2;
  const { buffType01, buffType02, buffType05 } = AttributeDrugType;
  for (const [type, num] of [
    [buffType01, 0.5],
    [buffType02, 0.3],
    [buffType05, 0.05],
  ])
    battle.buffList.find(({ id }) => id === type)!.num = num;
  // Buying the first level of type 5 counts both levels of type 1 as well, so the attack gains 0.1
  // + 0.1 + 0.2 = 0.4.
  for (const type of [5, 2, 3, 4]) user().upRoleLevel(2, type);
  const { hp, attack, critical, dodge } = battle.addTroop(2, OurSide)!;
  // All shares are added up before they multiply: health 1 + 0.1 + 0.3 + 0.05 = 1.45, attack 1 +
  // 0.2 + 0.5 + 0.4 = 2.1. The critical share is 0.05 + 0.01. closeTo allows for the rounding of
  // such sums.
  expect([hp / 2.2, attack / 4.4, critical, dodge]).toEqual(
    [1.45, 2.1, 0.06, 0.02].map((value) => expect.closeTo(value)),
  );
});

test('a won level pays its reward once and opens the next one', () => {
  const battle = open();
  battle.initData();
  // The base of 50 loses 0.1 before each step, so it falls after about 500 steps.
  play(battle, () => battle.enemyBase.attacked(0.1, false));
  expect(wins).toEqual([true]);
  expect(battle.goldNum).toBe(50);
  // The 50 gold from the battle and 100 for the level, together with its diamonds.
  expect(battle.settle(true)).toEqual({ gold: 150, diamonds: 10 });
  expect([user().getLevel(), user().getLevelMax()]).toEqual([2, 2]);
  // Goes back to level 1, while the highest level reached stays at 2.
  user().subLevel();
  // Without this play() would see the old win and stop at once.
  wins.length = 0;
  battle.initData();
  play(battle, () => battle.enemyBase.attacked(10, false));
  // The level had been won before, so only the gold from the battle is left.
  expect(battle.settle(true)).toEqual({ gold: 50, diamonds: 0 });
  expect(user().getLevelMax()).toBe(2);
});

test('kills give gold, meat and experience, and each level of the board opens the shop once', () => {
  const battle = open();
  let shops = 0;
  battle.view.levelUp = () => shops++;
  battle.initData();
  const meat = MainBoard.getInstance().level.getGearMuscle();
  const enemies = Array.from({ length: 4 }, () => battle.addTroop(1, Enemy)!);
  for (const enemy of enemies) enemy.attacked(99, false);
  // Four kills give 4 gold and 1 meat each. Their experience is enough for one new level of the
  // board, and so for one shop.
  expect([battle.goldNum, MainBoard.getInstance().level.getGearMuscle() - meat, shops]).toEqual([16, 4, 1]);
});

test.each([
  ['soldiers sent', EvoTaskType.Task01, 1],
  ['gold collected', EvoTaskType.Task02, 4 + 50],
  ['enemies beaten', EvoTaskType.Task03, 1],
  ['bases destroyed', EvoTaskType.Task13, 1],
])('a battle counts for the main task: %s', async (_, types, num) => {
  // The goal of 99 is out of reach, so the task stays open and its number can be read at the end.
  await startPlayer({ tables: { ...battleTables(), TaskCfg: [{ id: 1, types, param: 99, luck: 1, text: '' }] } });
  const battle = open();
  battle.initData();
  battle.addTroop(1, OurSide);
  battle.addTroop(1, Enemy)!.attacked(99, false);
  for (let i = 0; i < 60; i++) battle.step(1 / 60);
  battle.enemyBase.attacked(99, false);
  expect(PlayerMgr.getInstance().getTask()).toMatchObject({ num });
});

test.each([
  ['the daily dungeon', DailyDungeonsID.Dungeon],
  ['the boss', DailyDungeonsID.Boss],
])('%s is won when the last enemy has gone, and only a win clears it', (_, dungeon) => {
  const battle = open();
  const init = () =>
    dungeon === DailyDungeonsID.Boss ? battle.initBossData(dungeon, 1) : battle.initDailyCounterpartData(dungeon, 1);
  const cleared = () => PlayerMgr.getInstance().getDailyData().getDailyMaterialsPass(dungeon);
  expect(init()).toBe(true);
  // These battles have no enemy base to bring down; the enemies themselves decide them.
  expect(battle.enemyBase.hpMax).toBe(0);
  battle.step(1 / 60);
  battle.giveUp();
  // pop() reads the defeat and empties `wins` in one go, so that the next play() can run.
  battle.settle(wins.pop()!);
  expect(cleared()).toBe(0);
  init();
  // Beats the enemies as they come, until no wave is left.
  play(battle, beatAll(battle));
  // The enemies beaten here leave no gold, unlike those of a level.
  expect([wins, battle.goldNum]).toEqual([[true], 0]);
  battle.settle(true);
  expect(cleared()).toBe(1);
});

// The diamonds come from settle() itself, and no gold is paid.
test('an older dungeon pays its diamonds at once', () => {
  const battle = open();
  battle.initCounterpartData(1);
  battle.enemyBase.attacked(99, false);
  expect(battle.settle(wins[0])).toEqual({ gold: 0, diamonds: 30 });
});

test('the heavy ones may leave a diamond, which is paid even when the battle is lost', () => {
  const battle = open();
  battle.initData();
  battle.diamondPro = 100;
  // What a defeat pays before any kill; only the difference counts below.
  const before = battle.settle(false).diamonds;
  for (const id of [1, 3]) battle.addTroop(id, Enemy)!.attacked(99, false);
  // Two enemies were beaten, but just one of them leaves a diamond.
  expect(battle.settle(false).diamonds - before).toBe(1);
});

test('gold is the player’s as soon as it is earned, whatever becomes of its coins', () => {
  const battle = open();
  battle.initData();
  // This view takes the coins and never reports them landed, so the 4 gold stay in flyingGold.
  battle.view.gold = () => {};
  battle.addTroop(1, Enemy)!.attacked(99, false);
  expect([battle.goldNum, battle.flyingGold]).toEqual([0, 4]);
  battle.landGold(3);
  battle.giveUp();
  // Only 3 have landed, but the pay-out includes the one still in the air: 3 + 1 = 4.
  expect([battle.goldNum, battle.settle(false).gold]).toEqual([3, 4]);
});

test('a video brings food for some seconds, as often as the tables say, and then needs a rest', async () => {
  const paramsCfg = [
    { id: EvoluParamsType.AddFoodNum, name: '', value: '3' },
    { id: EvoluParamsType.GameFood, name: '', value: '2,45' },
  ];
  await startPlayer({ tables: { ...battleTables(), paramsCfg, food1: [{ level: 1, speed: 2 }] } });
  const battle = open();
  battle.initData();
  battle.takeFoodVideo();
  // Three seconds at a speed of 2 give 6 food. Of the two videos in '2,45' one is left, and the
  // next has to wait 45 seconds.
  expect([battle.foodNum, battle.addFoodMax, battle.addFoodTime]).toEqual([6, 1, 45]);
});

test('a battle that no table knows doesn’t begin', () => {
  const battle = open();
  // Both inits report false for a missing row and leave the battle unopened.
  expect(battle.initDailyCounterpartData(DailyDungeonsID.Dungeon, 99)).toBe(false);
  expect(battle.initBossData(DailyDungeonsID.Boss, 99)).toBe(false);
  expect([battle.gameStage, battle.isOpen]).toEqual([EvoluGameStage.Preparation, false]);
});

test('a tester’s waves replace those of the level, and are counted', () => {
  PlayerMgr.getInstance()
    .getGMData()
    .setGmLevel(1, 7, [{ time: 1, list: [{ id: 3, num: 4 }] }]);
  const battle = open();
  battle.initData();
  // Changes the battle's own list; the stored waves below must still say 1, so the battle has to
  // work on a copy.
  battle.troopList[0].time = 0;
  expect([battle.enemyBase.hp, battle.troopMax]).toEqual([7, 4]);
  expect(PlayerMgr.getInstance().getGMData().getGmLevel(1)!.gmTroopList).toEqual([
    { time: 1, list: [{ id: 3, num: 4 }] },
  ]);
});

test('a tester’s boss has his strength', () => {
  const battle = open();
  battle.initData();
  // Made before the setting, to have the usual values for comparison.
  const usual = battle.addBoss(1)!;
  PlayerMgr.getInstance().getGMData().setBossInfo(1, 7, 2);
  const changed = battle.addBoss(1)!;
  expect([usual, changed].map(({ hp, attMaxNum }) => [hp, attMaxNum])).toEqual([
    [100, usual.attMaxNum],
    [7, 2],
  ]);
});

test('a crowd of soldiers becomes smaller, and loses no strength', () => {
  const battle = open();
  battle.initData();
  const add = (count: number) => {
    for (let i = 0; i < count; i++) battle.addTroop(1, OurSide);
  };
  // Rounded, because the attack is a sum of fractions.
  const strength = () => Math.round(battle.ourSideList.reduce((sum, { attack }) => sum + attack, 0));
  add(99);
  battle.updateSoldierNumbers();
  // 99 soldiers are allowed, so the first call changes nothing. With 11 more there are 110, and
  // the number has to come back to 99.
  expect(battle.ourSideList).toHaveLength(99);
  add(11);
  const before = strength();
  battle.updateSoldierNumbers();
  expect(battle.ourSideList).toHaveLength(99);
  expect(strength()).toBe(before);
  // The attack of those taken away lives on in some of the others, which are now stronger than a
  // plain soldier.
  expect(battle.ourSideList.some(({ attack }) => attack > battle.getBaseTroopAttack())).toBe(true);
});

test('the own base can be revived once; the enemies freeze meanwhile', () => {
  const battle = open();
  battle.initData();
  const offers: ((revived: boolean) => void)[] = [];
  battle.view.offerRevive = (answer) => offers.push(answer);
  const enemy = battle.addTroop(1, Enemy)!;
  battle.ourSideBase.attacked(1e9, false);
  expect(battle.gameStage).toBe(EvoluGameStage.End);
  // While the revive is undecided the stage can't be set from outside; it stays at End.
  battle.gameStage = EvoluGameStage.Start;
  expect(battle.gameStage).toBe(EvoluGameStage.End);
  offers[0](true);
  expect([battle.gameStage, battle.ourSideBase.hp, enemy.isFrozen]).toEqual([EvoluGameStage.Start, 30, true]);
  battle.ourSideBase.attacked(10, false);
  // The same offer is answered a second time. It must not heal the base again, so the 10 points of
  // damage stay: 30 - 10 = 20.
  offers[0](true);
  expect(battle.ourSideBase.hp).toBe(20);
  // A little more than five seconds, after which the freeze has worn off.
  for (let i = 0; i < 305; i++) battle.step(1 / 60);
  expect(enemy.isFrozen).toBe(false);
  battle.ourSideBase.attacked(1e9, false);
  // The second fall brings no new offer and is a defeat at once.
  expect([offers.length, wins]).toEqual([1, [false]]);
});

test('a revive that is answered after its battle changes nothing', () => {
  const battle = open();
  battle.initData();
  let answer = (_revived: boolean): void => {};
  battle.view.offerRevive = (fn) => {
    answer = fn;
  };
  battle.ourSideBase.attacked(1e9, false);
  battle.endGame();
  battle.initData();
  // Suspend makes a wrong effect visible, because a valid revive would set the stage to Start.
  battle.gameStage = EvoluGameStage.Suspend;
  answer(true);
  // The new battle also keeps its own revive, and no outcome was reported for either battle.
  expect([battle.gameStage, battle.reliveNum, wins]).toEqual([EvoluGameStage.Suspend, 1, []]);
});
