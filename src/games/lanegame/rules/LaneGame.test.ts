/*
 * Checks the rules of a lane game through the dice game: gifts, skills, ages and throws. Each test
 * gets a new game over small tables whose numbers are chosen so that a result shows which rule
 * made it. Most tests call the game directly and read its queue, lists and counters, while those
 * about time play it in steps of a sixtieth of a second. The random numbers are seeded, so draws
 * repeat from run to run.
 */
import { laneGameTables, type Wave } from '@content/games/shared/lanegames/tables';
import { beforeEach, describe, expect, test } from 'vitest';
import { engine } from '@/engine';
import { EventMgr } from '@/framework';
import { DiceEvoluGameData } from '@/games/dice/DiceEvoluGameData';
import { VivaRarazevezDataMgr } from '@/games/dice/VivaRarazevezDataMgr';
import { EvoluCampType, EvoluGameStage, GameSkillType } from '@/lane';
import { startPlayer } from '@/player/testing/startPlayer';
import type { GiftRow, LaneGameRows } from '../rows';
import { type Faces, Throw } from './Throw';

const { OurSide, Enemy } = EvoluCampType;
const WAVES: Wave[] = [
  [1, 4],
  [50, 2, 1],
];
const gift = (value: number) => ({ quality: 1, value, text: '', picture: '' }) as const;
/** Each is worth its own number, so that sums tell who counted. */
const gifts = { 10101: gift(0.1), 10301: gift(1), 10401: gift(1), 10601: gift(10), 12001: gift(100) };
/**
 * 14001 and 14002 are seconds off the machine's rest, and 180001 is a factor for the size of an
 * order.
 */
const others = { 14001: gift(4), 14002: gift(8), 16001: gift(1), 180001: gift(1.5), 11001: gift(5) };
let game: DiceEvoluGameData;
let tables: LaneGameRows;

const faces = (...list: number[]) => list as unknown as Faces;
/**
 * Empties the queue while reading it, so each call tells only the soldiers ordered since the last
 * one.
 */
const queued = () => game.troopBornQueue.splice(0).map(({ id }) => id);

beforeEach(async () => {
  await startPlayer({ tables: {} });
  engine.seed(5);
  // Parameter 17 lets the machine rest for 10 seconds. The list under 19 becomes `1Max` to `4Max`
  // in `buffTime`, so bosses, `2Max`, and ages, `3Max`, have to wait for 3 throws.
  tables = laneGameTables({
    ...{ homes: [100, 200], levels: [WAVES, WAVES], lasts: 20, exp: () => 5, gifts: { ...gifts, ...others } },
    ...{
      faces: [1, 1, 1, 0, 0, 0],
      pools: [[10301], [10101]],
      parameters: { 17: 10, 18: [1, 9, 9, 9], 19: [0, 3, 3, 3] },
    },
    results: [
      [1, 1, 1, 2],
      [2, 1, 2, 4],
      [3, 3, 1, 1],
      [4, 4, 1, 1],
      [5, 5, 1, 2],
      [13, 6, 1, 0.5],
    ],
  });
  // Has to come before the game is made, because its constructor already reads the machine's
  // parameters from the tables.
  VivaRarazevezDataMgr.getInstance().data = tables;
  game = new DiceEvoluGameData();
  game.initData();
});

describe('gifts', () => {
  test('strengthen who comes from now on: by type, in a small army, and while our age lags behind', () => {
    for (const id of [10101, 10301, 10601, 12001]) game.addBuff(id);
    // With equal ages and no army, each type gets 1 + 100, and only type 2 gets 0.1 more.
    expect([1, 2, 3].map((id) => game.getAddTroop(id))).toEqual([101, expect.closeTo(101.1), 101]);
    game.enemyBaseID = 2;
    // Ten soldiers are no longer a small army, so the 100 drops out, while the enemy's age of 2
    // brings in the 10. Unit 5 is of type 2 again: 0.1 + 1 + 10 = 11.1.
    for (let i = 0; i < 10; i++) game.addTroop(1, OurSide);
    expect(game.getAddTroop(5)).toBeCloseTo(11.1);
    expect(game.addTroop(2, OurSide)!.hp).toBeCloseTo(4 * 12.1);
  });

  test('add up and are used up if they have a time; else they stay, and count once', () => {
    for (let i = 0; i < 2; i++) game.addBuff(10401);
    expect(game.getBuffValue(10401)).toBe(2);
    game.onSendSoldierOut(1, 1);
    game.onSendSoldierOut(1, 1);
    game.onSendSoldierOut(1, 1);
    // Two held gifts make the first order 1 + 2. Each order uses one up, so the next is 1 + 1 and
    // the third is 1.
    expect([queued().length, game.getBuffValue(10401)]).toEqual([3 + 2 + 1, 0]);
    // Without `time` the bag holds the gift with -1, which `use` passes over.
    const { time: _, ...lasting } = tables.buffTypeCfg[10401]!;
    Object.assign(tables.buffTypeCfg, { 10401: lasting as GiftRow });
    for (let i = 0; i < 2; i++) game.addBuff(10401);
    game.onSendSoldierOut(1, 1);
    expect([queued().length, game.getBuffValue(10401)]).toEqual([2, 1]);
  });

  test('a fraction of a soldier comes whole', () => {
    game.addBuff(180001);
    game.onSendSoldierOut(2, 3);
    // 3 × 1.5 = 4.5, and the loop that fills the queue runs a fifth time for the half.
    expect(queued()).toEqual([2, 2, 2, 2, 2]);
  });

  test('never shorten the machine’s rest to less than three seconds, and aren’t offered when they would', () => {
    // Luck is useless before the first throws as well; its ids lie below 14000, so the filter
    // leaves it out.
    const rests = () => game.useless().filter((id) => id > 14000);
    // 10 - 8 = 2 seconds would be too short, 10 - 4 = 6 would not. After one 14001 the rest is 6,
    // and another 4 off is too much as well.
    expect(rests()).toEqual([14002]);
    game.addBuff(14001);
    expect(rests()).toEqual([14001, 14002]);
    game.addBuff(14001);
    expect(game.diceTimeMax).toBe(3);
  });

  test('a full bar stops the battle for a choice; whoever lets it go gets a better one', () => {
    let choices = 0;
    game.view.levelUp = () => choices++;
    // Far more damage than the soldier can bear, so that it dies at once and drops its experience.
    const kill = () => game.addTroop(3, Enemy)!.attacked(1e6, false);
    kill();
    expect([choices, game.gameStage, game.profile.progress.getExpRate()]).toEqual([1, EvoluGameStage.Suspend, 0]);
    // Dies while the choice is open, when experience doesn't count, so no second choice comes up.
    kill();
    game.takeGifts([]);
    expect([choices, game.gameStage, game.cardPoolQuality]).toEqual([1, EvoluGameStage.Start, 2]);
    kill();
    game.takeGifts([10101]);
    expect([game.cardPoolQuality, game.getBuffValue(10101)]).toEqual([1, 1]);
  });
});

test.each([
  ['meteors are announced once', GameSkillType.Star, 1],
  ['a freeze also when it ends', GameSkillType.Freeze, 2],
])('%s', (_, skill, times) => {
  let banners = 0;
  EventMgr.getInstance().on(game.profile.events.AniSkill, game, () => banners++);
  game.useSkill(skill, 0.1);
  // One second of play, within which the freeze of 0.1 ends and sends its second event.
  for (let i = 0; i < 60; i++) game.step(1 / 60);
  expect(banners).toBe(times);
});

describe('the ages', () => {
  test('the enemy’s next level brings a whole base and new waves, up to the last one', () => {
    // Keeps our base standing, so that the enemy's soldiers can't end the run during these 20
    // seconds.
    game.ourSideBase.setHp(1e9);
    for (let i = 0; i < 61; i++) game.step(1 / 60);
    // 70 of 100 are left. The next step notes that share, before the new level makes the base
    // whole.
    game.enemyBase.attacked(30, false);
    // With the 61 steps above this makes 1201, one more than 20 seconds need, so rounding can't
    // hold the level back.
    for (let i = 0; i < 19 * 60; i++) game.step(1 / 60);
    expect([game.level, game.enemyBaseID, game.enemyBase.hp, game.troopList.length]).toEqual([2, 2, 200, 2]);
    expect(game.baseUpgradeTime).toBe(-1);
    // A lost run says how near it came, although the base is whole again.
    expect(game.leastLeft).toBeCloseTo(0.7);
    // There is no row for level 3, so the call returns before it touches the waves.
    game.onNextLevel();
    expect([game.level, game.troopList.length]).toEqual([2, 2]);
  });

  test('ours makes stronger soldiers, and there is none after the last', () => {
    game.doUpgradeBase();
    game.onSendSoldierOut(1, 1);
    // Each age has three units, so type 1 in the second age is 3 × (2 - 1) + 1 = 4.
    expect([queued(), game.ourSideBase.hp]).toEqual([[4], 200]);
    game.ourSideBaseID = 6;
    game.doUpgradeBase();
    expect([game.ourSideBaseID, game.useless()]).toEqual([6, expect.arrayContaining([10701, 11001])]);
  });
});

describe('a throw', () => {
  test('is free while the others were drawn too lately, and never asks for an age after the last', () => {
    const dice = new Throw(game);
    game.ourSideBaseID = 6;
    game.addBuff(11001);
    // Keeps the face of each throw that shows three alike, and 0 for the others, so that an index
    // is the number of a throw.
    const triples = Array.from({ length: 300 }, () => {
      const drawn = dice.draw();
      return dice.isTriple ? drawn[0] : 0;
    });
    for (const face of [5, 6]) {
      const places = triples.flatMap((one, i) => (one === face ? [i] : []));
      // Makes sure that the check of distances below has enough throws to look at.
      expect(places.length).toBeGreaterThan(30);
      // The -1 stands for a draw just before the first throw, so index 3 is the earliest one
      // allowed.
      for (const [i, place] of places.entries()) expect(place - (places[i - 1] ?? -1)).toBeGreaterThan(3);
    }
    expect(triples).not.toContain(4);
    // The luck is used up although no age could come.
    expect(game.getBuffValue(11001)).toBe(0);
  });

  test('takes luck that is offered: nobody gets some while it is too soon for it', () => {
    const dice = new Throw(game);
    const isOffered = [1, 2, 3, 4].map(() => {
      // Asked before the throw, as a player is offered gifts before it. Three throws have to pass,
      // so only the fourth round offers luck.
      const useless = game.useless();
      dice.draw();
      return [10501, 11001].map((luck) => !useless.includes(luck));
    });
    expect(isOffered).toEqual([...Array(3).fill([false, false]), [true, true]]);
  });

  test('shows three alike when a gift says so', () => {
    const dice = new Throw(game);
    game.addBuff(16001);
    dice.draw();
    expect([dice.isTriple, game.getBuffValue(16001)]).toEqual([true, 0]);
  });

  test.each([
    ['all soldiers that fit', [1, 1, 3], [1, 1, 1, 1, 3]],
    ['one of the special faces', [4, 5, 6], []],
  ])('pays %s', (_, shown, soldiers) => {
    const dice = new Throw(game);
    const skills: number[] = [];
    // Counts the skill instead of letting it work.
    game.useSkill = (type) => skills.push(type);
    dice.pay(faces(...shown));
    expect(queued()).toEqual(soldiers);
    // Adds up ages gained, bosses and skills, so the check holds whichever of the three faces is
    // paid.
    const special = game.ourSideBaseID - 1 + game.bossList.length + skills.length;
    expect(special).toBe(shown.includes(5) ? 1 : 0);
  });
});
