/*
 * Plays the claw machine on its real tables, with a fixed seed and a view that only records
 * offered choices. Each test gets a new game and a new cabinet, and moves time on by stepping one
 * of them. Checked are the claw's round, the refilling of the pile, what the bucket does with each
 * kind of prize, and the gifts that change luck and rest.
 */
import tables from '@content/games/claw/ClawMachineCfgs/tables/GameJsonCfg';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { engine } from '@/engine';
import { EvoluGameStage, LaneView } from '@/lane';
import { startPlayer } from '@/player/testing/startPlayer';
import { ClawMachineDataMgr } from './ClawMachineDataMgr';
import { ClawMachineGameData } from './ClawMachineGameData';
import { Cabinet, type PrizeKind } from './rules/Cabinet';
import { HandStatus } from './rules/Claw';

const FRAME = 1 / 60;
let game: ClawMachineGameData;
let cabinet: Cabinet;
const choices = vi.fn();

beforeEach(async () => {
  await startPlayer({ tables: {} });
  engine.seed(3);
  ClawMachineDataMgr.getInstance().data = tables.GameJsonCfg;
  game = new ClawMachineGameData();
  game.view = new (class extends LaneView {
    /**
     * This runs anew for each test's view: `mockClear` forgets the calls of the test before and
     * returns the same mock.
     */
    override levelUp = choices.mockClear();
  })(() => game);
  game.showOwnBase();
  game.initData();
  cabinet = new Cabinet(game);
});

/** Frames until it is so. */
const until = (isSo: () => boolean): number => {
  // Asks before it steps, so what is so already takes 0 frames. After 3000 frames, 50 seconds of
  // play, it throws instead of looping forever.
  for (let frames = 0; frames < 3000; frames++) {
    if (isSo()) return frames;
    cabinet.step(FRAME);
  }
  throw new Error('it never is');
};
const status = () => cabinet.claw.handStatus;
const pass = (seconds: number) => {
  for (let i = 0; i < seconds * 60; i++) cabinet.step(FRAME);
};
/**
 * The body is borrowed from a toy in the cabinet only to complete the prize; `deliver` reads kind,
 * type and age.
 */
const deliver = (kind: PrizeKind, itemType = 1, itemAge = 1) =>
  game.deliver({ kind, itemType, itemAge, body: cabinet.prizes[0]!.body });

describe('the claw', () => {
  test('goes once down and to the bucket, rests, and takes no tap meanwhile', () => {
    pass(1);
    expect([cabinet.grab(), cabinet.grab()]).toEqual([true, false]);
    const seconds = until(() => status() === HandStatus.Patrol) * FRAME;
    expect([seconds < 10, cabinet.isCD, cabinet.grab()]).toEqual([true, true, false]);
    // The rest counts from the grab, not from the claw's return: the way and what is left of the
    // rest make 10 seconds together.
    expect(until(() => !cabinet.isCD) * FRAME + seconds).toBeCloseTo(10, 1);
    expect([cabinet.grabTimes, cabinet.grab()]).toEqual([1, true]);
  });

  test('is as far after a second however long its frames are', () => {
    const other = new Cabinet(game);
    for (let i = 0; i < 30; i++) other.step(1 / 30);
    pass(1);
    expect(other.claw.pose().x).toBeCloseTo(cabinet.claw.pose().x, 5);
  });

  test('opens also while the battle stands still, and drops its load into the bucket afterwards', () => {
    const delivered = vi.fn();
    cabinet.view = { prizeDelivered: delivered };
    until(() => cabinet.target !== null);
    cabinet.grab();
    until(() => status() === HandStatus.Release);
    cabinet.pauseGame(true);
    const toys = cabinet.prizes.map(({ body }) => body.y);
    // Three seconds of pause are enough for the claw to open fully, while no toy may move; the
    // prize is delivered only after play goes on.
    pass(3);
    expect([status(), cabinet.claw.pose().closed]).toEqual([HandStatus.Release, 0]);
    expect(cabinet.prizes.map(({ body }) => body.y)).toEqual(toys);
    cabinet.pauseGame(false);
    until(() => status() === HandStatus.Return);
    expect(delivered).toHaveBeenCalledOnce();
  });
});

test.each([0.6, 1.5, 2.4, 3.5])('who looks up is who the claw gets, also at the first grab after %f s', (moment) => {
  pass(moment);
  const hoped = cabinet.prizes.indexOf(cabinet.target!);
  // The copy keeps the order in which `hoped` was counted, whatever the cabinet adds or removes
  // until the delivery.
  const all = [...cabinet.prizes];
  let got = -1;
  cabinet.view = { prizeDelivered: (prize) => (got = all.indexOf(prize)) };
  // A finger is later than the eye.
  pass(0.1);
  cabinet.grab();
  expect(cabinet.target === null).toBe(true);
  until(() => status() === HandStatus.Return);
  // Without the first check a grab with no target and no prize would pass, as both indices would
  // be -1.
  expect([got >= 0, got]).toEqual([true, hoped]);
});

test('the cabinet is refilled unless the pile is high', () => {
  const count = cabinet.prizes.length;
  cabinet.addNewItem();
  pass(1.1);
  expect(
    cabinet.prizes
      .slice(count)
      .map(({ kind }) => kind)
      .sort(),
  ).toEqual(['box', 'role', 'role']);
  // Eight toys in a row, 40 apart from x -50 to 230, bring the pile up to the limit.
  for (let i = 0; i < 8; i++) cabinet.add('role', 40 * i - 50, -500);
  cabinet.grab();
  until(() => status() === HandStatus.Return);
  pass(1);
  // Three toys came with the refill and eight by hand, which makes count + 11. The bound of count
  // + 10 holds only if the grab took one out and nothing came in for it.
  expect([cabinet.atLimitLine(), cabinet.prizes.length <= count + 10]).toEqual([true, true]);
});

describe('the bucket', () => {
  test('sends a toy to the lane as what it is, and swallows stones', () => {
    deliver('stone');
    deliver('role', 2, 3);
    expect(game.troopBornQueue.map(({ id }) => id)).toEqual([8]);
    expect(choices).not.toHaveBeenCalled();
  });

  test('offers two boxes one after the other', () => {
    deliver('box');
    deliver('box');
    expect(choices).toHaveBeenCalledOnce();
    game.takeGifts([]);
    // The second box waits in a counter until the cards are taken, and `tick` then offers it. The
    // counter is 0 afterwards, so the last step opens no third choice.
    game.step(FRAME);
    expect(choices).toHaveBeenCalledTimes(2);
    game.takeGifts([]);
    game.step(FRAME);
    expect(choices).toHaveBeenCalledTimes(2);
  });

  test('takes nothing any more when the battle is over', () => {
    game.gameStage = EvoluGameStage.End;
    expect(deliver('box')).toBe(false);
  });
});

describe('gifts', () => {
  test('luck puts the next age in the middle, once, and never after the last one', () => {
    const offer = [10001, 10101, 10201];
    game.addBuff(10704);
    // The first call uses up the luck by setting it to 0, so the second returns the offer as it
    // was.
    expect([game.withLuck(offer), game.withLuck(offer)]).toEqual([[10001, 10601, 10201], offer]);
    game.addBuff(10704);
    // Our last age: new luck has been added, yet the offer must stay unchanged.
    game.ourSideBaseID = 6;
    expect(game.withLuck(offer)).toEqual(offer);
  });

  test('shorten the rest, but are no longer offered when a grab takes as long', () => {
    expect(game.useless()).not.toContain(10902);
    game.addBuff(10902);
    // One such gift brings the rest from 10 seconds to 9. Another would bring it to 8, below the
    // `shortestRest` of 8.5.
    expect(game.useless()).toContain(10902);
    cabinet.grab();
    expect(cabinet.handCDMax).toBe(9);
  });
});
