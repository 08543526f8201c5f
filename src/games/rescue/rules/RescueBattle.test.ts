/*
 * Checks the rules of the rescue against the game's own tables, without a picture. Every test
 * starts with a fresh battle and hero 1, who holds his fire; run steps the time, and strike hits a
 * spot at once instead of waiting for a bullet to fly. Both read the shared battle when called, so
 * a test may replace it.
 */
import tables from '@content/games/rescue/bty_configs/tables/ADGameJsonCfg';
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { startPlayer } from '@/player/testing/startPlayer';
import { Shot } from '../../shooter/rules/Shot';
import { BTY_DataMgr } from '../BTY_DataMgr';
import { STREET } from './layout';
import { RescueBattle } from './RescueBattle';

const DT = 1 / 60;
let battle: RescueBattle;
const ends: boolean[] = [];
const run = (seconds: number): void => {
  for (let time = 0; time < seconds; time += DT) battle.update(DT);
};
/**
 * Returns the number of whoever was hit, or -1; `last` is the one this shot hit before.
 */
const strike = (x: number, y: number, damage: number, last = -1): number => {
  const shot = new Shot(battle.heroes[0]!, x, y, 0);
  shot.lastAttackID = last;
  return battle.checkCollider(shot, { damage, isCrit: false });
};

beforeAll(async () => {
  await startPlayer();
  BTY_DataMgr.getInstance().data = tables.ADGameJsonCfg;
});

beforeEach(() => {
  battle = new RescueBattle(BTY_DataMgr.getInstance(), 667);
  ends.length = 0;
  battle.onEnd = (win) => void ends.push(win);
  battle.addHero(1);
  battle.heroes[0]!.firing = false;
});

it.each([
  [-245, 0],
  [-115, 1],
  [49, 2],
])('what flies at x = %i belongs to lane %i', (x, lane) => {
  // Waves come and leave meanwhile, yet the lane arrays stay the same objects, so indexOf still
  // finds them.
  run(30);
  expect(battle.enemies.lanes.indexOf(battle.enemies.getEnemyList(x) as never)).toBe(lane);
});

it('a bullet hits nobody twice in a row, and who is beaten not at all', () => {
  run(1);
  const [first] = battle.enemies.lanes[2]!;
  const { x, y, monsterID } = first!;
  expect(strike(x + 200, y, 1)).not.toBe(monsterID);
  expect(strike(x, y + 51, 1)).toBe(-1);
  expect(strike(x, y, 1)).toBe(monsterID);
  expect(strike(x, y, 1, monsterID)).toBe(-1);
  expect(strike(x, y, 1e6)).toBe(monsterID);
  // No time has passed since the blow, so the beaten one still stands in his lane and must be
  // passed over.
  expect(strike(x, y, 1)).toBe(-1);
});

it('a beaten stage throws the van back, and takes no more than its own hit points', () => {
  run(20);
  const { vehicle } = battle.enemies;
  const { y } = vehicle;
  const [, second] = tables.ADGameJsonCfg.carCfg;
  expect(strike(STREET.road.x, y, 1e6)).toBe(vehicle.monsterID);
  expect(vehicle.hp).toBe(second!.HpCar);
  battle.setPaused(true);
  // The flight back takes one second and ignores the pause, which in turn keeps the van from
  // driving on after it lands.
  run(1.1);
  expect(vehicle.y).toBeCloseTo(y + second!.stepback);
  expect(ends).toEqual([]);
});

it('what is beaten of the van counts over all its stages', () => {
  const { vehicle } = battle.enemies;
  const [first, second, ...others] = tables.ADGameJsonCfg.carCfg.map(({ HpCar }) => HpCar);
  const all = [first!, second!, ...others].reduce((sum, hp) => sum + hp);
  expect(vehicle.damage).toBe(0);
  strike(STREET.road.x, vehicle.y, 1e6);
  strike(STREET.road.x, vehicle.y, second! / 2);
  // With stages of 100, 200 and 300 this would be (100 + 200 - 100) / 600, a third.
  expect(vehicle.damage).toBeCloseTo((first! + second! / 2) / all);
  for (let stage = 2; stage <= 4; stage++) strike(STREET.road.x, vehicle.y, 1e6);
  expect(vehicle.damage).toBe(1);
});

it('from half-way on the van leaves Amy no time for chatter', () => {
  const said = new Set<string | null>();
  const lines = tables.ADGameJsonCfg.wordsCfg.map(({ wordContent }) => wordContent);
  battle.street.said = (words) => void said.add(words);
  const { vehicle } = battle.enemies;
  for (const [share, from] of [
    [0.4, 0],
    [0.6, 6],
  ] as const) {
    said.clear();
    for (let i = 0; i < 8; i++) {
      // Putting the van back before every 14 seconds keeps it on its side of half-way; 130 is the
      // distance above Amy at which it wins.
      vehicle.y = battle.top - share * (battle.top - STREET.girl.y - 130);
      run(14);
      // Nobody defends the barricade, and its fall would end the battle too early.
      battle.nowHp = battle.maxHp;
    }
    said.delete(null);
    expect(lines.slice(from, from + 4)).toEqual(expect.arrayContaining([...said]));
  }
});

it('whichever end comes first counts', () => {
  const { vehicle } = battle.enemies;
  for (let stage = 0; stage < 4; stage++) strike(STREET.road.x, vehicle.y, 1e6);
  battle.loseCake();
  // Leaves time for a second result to be told, if there were one.
  run(60);
  expect(ends).toEqual([true]);
});

it('without defence the barricade falls, and the van comes if it holds', () => {
  run(300);
  expect(ends).toEqual([false]);
  expect(battle.nowHp).toBe(0);
  battle = new RescueBattle(BTY_DataMgr.getInstance(), 667);
  const said: (string | null)[] = [];
  battle.street.said = (words) => void said.push(words);
  // Now only the van can end the battle; this one has no onEnd, so its result is read from `win`.
  battle.nowHp = 1e9;
  run(200);
  expect(battle.win).toBe(false);
  expect(said.filter(Boolean).slice(-2)).toEqual(
    tables.ADGameJsonCfg.wordsCfg.slice(4, 6).map((row) => row.wordContent),
  );
});

it('the third team holds everybody but the heroes', () => {
  run(5);
  const { vehicle } = battle.enemies;
  battle.addHero(6);
  battle.addHero(11);
  const [mate] = battle.mates.list;
  battle.useMate(mate!);
  // The skill needs a moment to land before the van stands still.
  run(0.5);
  const { y } = vehicle;
  run(3);
  expect(vehicle.y).toBe(y);
  run(1);
  expect(vehicle.y).toBeLessThan(y);
});

it('while everybody is held, skills are aimed at whoever is still there', () => {
  run(8);
  const [first, second] = battle.enemies.lanes[2]!;
  battle.enemies.skillPause = true;
  strike(first!.x, first!.y, 1e6);
  // Longer than the 0.9 seconds for which a beaten raccoon keeps his place; clearing the lanes
  // goes on even while the others are held.
  run(1);
  expect(battle.enemies.getEnemyPosY(first!.x)).toBe(second!.y);
});
