/*
 * Plays the tower's rules without a picture, on the real tables: the player starts once and gives
 * the data manager its tables, then each test gets a fresh battle with hero 1. Time passes only
 * through `run`, which feeds the battle steps of a sixtieth of a second. The tests look at shots,
 * gates, heroes and the answers of `useSkill`.
 */
import tables from '@content/games/serpent/ball_configs/tables/GameJsonCfg';
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { startPlayer } from '@/player/testing/startPlayer';
import { volley } from '../../shooter/rules/Shot';
import { BALL_DataMgr } from '../BALL_DataMgr';
import { TowerBattle } from './TowerBattle';

const DT = 1 / 60;
let battle: TowerBattle;

beforeAll(async () => {
  await startPlayer();
  BALL_DataMgr.getInstance().data = tables.GameJsonCfg;
});

beforeEach(() => {
  battle = new TowerBattle(BALL_DataMgr.getInstance());
  battle.addHero(1);
});

const run = (seconds: number): void => {
  for (let time = 0; time < seconds; time += DT) battle.update(DT);
};

it('a volley lies evenly around the muzzle', () => {
  expect(volley(1)).toHaveLength(1);
  const [a, b, c] = volley(3);
  expect(a! - b!).toBe(b! - c!);
});

it('fast heroes shoot a volley as one, and get no faster in the end', () => {
  const hero = battle.heroes[0]!;
  hero.bulletCount = 3;
  // Three bullets at normal speed are three shots; past `noInFactSpeed` the next volley adds a
  // single shot with count 3, hence four in all.
  battle.fire(hero);
  expect(battle.shots).toHaveLength(3);
  hero.attackSpeedMultiplier = hero.noInFactSpeed;
  battle.fire(hero);
  expect(battle.shots).toHaveLength(4);
  expect(battle.shots.at(-1)!.count).toBe(3);
  hero.attackSpeedMultiplier = hero.maxSpeed;
  // Already at the limit, the multiplier must not move.
  hero.addAttackSpeed(1, 5);
  expect(hero.attackSpeedMultiplier).toBe(hero.maxSpeed);
});

it('nobody shoots before the serpent is out, nor in a pause', () => {
  // `canAttack` is still false here; the serpent's link sets it later on.
  run(1);
  expect(battle.shots.length).toBe(0);
  run(12);
  expect(battle.shots.length).toBeGreaterThan(0);
  const at = battle.shots[0]!.y;
  battle.setPaused(true);
  run(1);
  expect(battle.shots[0]!.y).toBe(at);
});

it.each([
  ['left', -300, 0],
  ['right', 300, 1],
])('who stands under the %s side of a gate gets it', (_name, x, side) => {
  const round = tables.GameJsonCfg.levelCfg.find(({ buffType }) => buffType === 3)!;
  const taken: unknown[] = [];
  battle.view.doorTaken = (_door, got) => void taken.push(got);
  battle.link.boxGone({ boxIndex: round.round } as never, false);
  run(0.6);
  const [gate] = battle.gates;
  battle.x = x;
  gate!.lock = false;
  // Stops at the first side taken, or after 99 rounds of about a tenth of a second.
  for (let i = 0; i < 99 && !taken.length; i++) run(0.1);
  // One entry is expected, so taking both sides would fail too.
  expect(taken.map((got) => gate!.sides.indexOf(got as never))).toEqual([side]);
  expect(battle.heroes.map(({ id }) => id)).toEqual([1, gate!.sides[side]!.newcomer!.characterID]);
});

it('one skill at a time', () => {
  battle.addHero(4);
  const [first, second] = battle.heroes;
  expect(battle.useSkill(first!)).toBe(true);
  expect(battle.useSkill(second!)).toBe(false);
  // The extra step carries the clock surely past the third banner step.
  run(battle.bannerStep * 3 + DT);
  expect(battle.useSkill(second!)).toBe(true);
});
