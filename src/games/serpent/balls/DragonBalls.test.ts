/*
 * Checks the balls' rules on the real tables: where balls lie, who gets them, and how effects
 * begin and end. Each test has a new battle with one hero and steps only `balls`, so the serpent
 * stands still unless a test updates it itself.
 */
import tables from '@content/games/serpent/ball_configs/tables/GameJsonCfg';
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { startPlayer } from '@/player/testing/startPlayer';
import { ballID, ballState } from '../../shooter/rules/heroBalls';
import { BALL_DataMgr } from '../BALL_DataMgr';
import { TowerBattle } from '../rules/TowerBattle';
import { createPlaces, type DragonBalls } from './DragonBalls';

const DT = 1 / 60;
let battle: TowerBattle;
let balls: DragonBalls;

beforeAll(async () => {
  await startPlayer();
  // Must come before any battle is made, because its constructor reads levels and parameters from
  // here.
  BALL_DataMgr.getInstance().data = tables.GameJsonCfg;
});

beforeEach(() => {
  battle = new TowerBattle(BALL_DataMgr.getInstance());
  balls = battle.balls;
  battle.addHero(1);
});

const row = (id: ballID) => BALL_DataMgr.getInstance().getDragonBallCfgBYid(id)!;
const run = (seconds: number): void => {
  // `run(DT)` is exactly one step, which the test of the head relies on.
  for (let time = 0; time < seconds; time += DT) balls.update(DT);
};

it('balls lie on inner places of the rows', () => {
  const { places, pathIndex } = createPlaces(battle.serpent.path);
  // The first two points share a height, so four steps lie between them, 0 to 4; the third and
  // fourth don't, and follow as 5 and 6.
  expect(pathIndex.slice(0, 4)).toEqual([0, 4, 5, 6]);
  run(30.1);
  const { x, y } = balls.ball;
  const place = places.findIndex((one) => one.x === x && one.y === y);
  expect(place).toBeGreaterThan(5);
  expect(pathIndex).not.toContain(place);
});

it('whoever shoots a ball down gets it; it flies to him first', () => {
  balls.ball.initParam(25.5, row(ballID.windBall), { x: 0, y: 0 });
  expect(balls.ball.checkCollider({ x: 151, y: 0 }, 99)).toBe(false);
  // The edge of the reach counts as a hit. Three bullets of 10 make 30, more than the 25 that 25.5
  // was rounded down to.
  expect(balls.ball.checkCollider({ x: 150, y: 50 }, 10, 3)).toBe(true);
  expect(balls.ball.state).toBe(ballState.player);
  // Already taken, but the effect waits until the ball has flown down to the heroes.
  expect(battle.heroes[0]!.ballAddSpeed).toBe(1);
  run(3);
  expect(battle.heroes[0]!.ballAddSpeed).toBe(row(ballID.windBall).playerGetPara1);
  run(6);
  expect(battle.heroes[0]!.ballAddSpeed).toBe(1);
});

it('the head takes what it touches', () => {
  const { head } = battle.serpent;
  // 49 is just inside the touch of 50, which itself would not count.
  balls.ball.initParam(10, row(ballID.thunderBall), { x: head.x + 49, y: head.y });
  run(DT);
  expect(balls.ball.state).toBe(ballState.dragon);
  run(1.5);
  expect(balls.effects.isBallLock).toBe(true);
  expect(battle.heroes[0]!.thunderLock).toBe(true);
  // A hero who joins during the thunder is locked as well.
  expect(battle.addHero(4)!.thunderLock).toBe(true);
  run(4);
  expect(battle.heroes.map(({ thunderLock }) => thunderLock)).toEqual([false, false]);
});

it('ice holds the serpent, and ends with its first end', () => {
  balls.effects.doItem(row(ballID.iceBall), ballState.player);
  run(1);
  balls.effects.doItem(row(ballID.iceBall), ballState.player);
  expect(battle.serpent.iceState).toBe(true);
  // The second ice has run for only 2.1 seconds here, yet its hold is gone with the first one's
  // end.
  run(2.1);
  expect(battle.serpent.iceState).toBe(false);
});

it('fire burns the boxes, or falls on the wall', () => {
  // Brings boxes onto the path first, as a fire burns only what is in `colliderArr`.
  for (let time = 0; time < 10; time += DT) battle.serpent.update(DT);
  const box = battle.serpent.colliderArr[0]!;
  const { hp } = box;
  balls.effects.doItem(row(ballID.fireBall), ballState.player);
  // Half a second holds just one burn: the first comes at once, the next a second later.
  run(0.5);
  expect(box.hp).toBe(hp - Math.ceil(hp * row(ballID.fireBall).playerGetPara1));
  balls.effects.doItem(row(ballID.fireBall), ballState.dragon);
  expect(balls.effects.fireballs).toHaveLength(3);
  run(20);
  expect(battle.win).toBe(false);
});
