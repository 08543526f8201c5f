/*
 * Plays battles with the game's real tables and a view that draws nothing, to check when a spin is
 * refused, when a gift is offered and how a lost home falls. Each test starts with a fresh player
 * and battle and the same random seed.
 */
import tables from '@content/games/slot/SlotEvlotuionCfgs/tables/GameJsonCfg';
import { beforeEach, expect, test, vi } from 'vitest';
import { engine } from '@/engine';
import { EvoluGameStage, LaneView } from '@/lane';
import { EvoluCampType } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { SlotEvoluGameData } from './SlotEvoluGameData';
import { SlotEvolutionDataMgr } from './SlotEvolutionDataMgr';
import { slotGame } from './slotGame';

let game: SlotEvoluGameData;
const choices = vi.fn();
const meat = () => slotGame.progress.getDiceMuscle();

beforeEach(async () => {
  await startPlayer({ tables: {} });
  engine.seed(3);
  // The tables must be there before the battle is made, since its constructor reads the first
  // store of meat from them.
  SlotEvolutionDataMgr.getInstance().data = tables.GameJsonCfg;
  game = new SlotEvoluGameData();
  // `mockClear` returns the mock itself, so each test counts its offers from zero.
  game.view = new (class extends LaneView {
    override levelUp = choices.mockClear();
  })(() => game);
  game.showOwnBase();
  game.initData();
});

test('the machine eats what the bet costs, and nothing when there is too little', () => {
  const before = meat();
  expect(game.spin(10)).toBeNull();
  expect(meat()).toBe(before);
  expect(game.spin(5)).toHaveLength(3);
  expect(meat()).toBe(before - game.costOf(5));
  // Refused because the reels still turn: `showDice` was not called.
  expect(game.spin(1)).toBeNull();
});

test('a gift waits until the reels stand still, and the next spin until it is chosen', () => {
  const faces = game.spin(1)!;
  game.offerGifts();
  game.step(2);
  expect(choices).not.toHaveBeenCalled();
  game.showDice(faces, 1);
  expect(game.spin(1)).toBeNull();
  // Two seconds in all, longer than the 1.5 s that a gift waits after the reels stop.
  for (let i = 0; i < 20; i++) game.step(0.1);
  expect(choices).toHaveBeenCalledOnce();
  expect(game.spin(1)).toBeNull();
  game.takeGifts([]);
  expect(game.spin(1)).toHaveLength(3);
});

test('a home that nobody can defend any more falls soon', () => {
  const home = game.ourSideBase;
  const blow = () => {
    const before = home.hp;
    home.attacked(1, false);
    return before - home.hp;
  };
  expect(blow()).toBe(1);
  slotGame.progress.setMuscle(0);
  // Such a blow takes a sixth of `hpMax`, which is more than a tenth.
  expect(blow()).toBeGreaterThan(home.hpMax / 10);
  game.addTroop(1, EvoluCampType.OurSide);
  expect(blow()).toBe(1);
});

test('who has lost can feed nobody, and gets no gift from reels that still turned', () => {
  // One point short of `REXP`, so that a kill could bring a gift due.
  slotGame.progress.addDiceExp(slotGame.progress.DiceExpCfg!.REXP! - 1);
  game.addTroop(1, EvoluCampType.Enemy)!.hp = 0.01;
  expect(game.spin(1)).toHaveLength(3);
  game.gameStage = EvoluGameStage.End;
  // A star pushes enemies back, and hurts them.
  game.showDice([6, 1, 2], 1);
  expect(choices).not.toHaveBeenCalled();
  expect(game.spin(1)).toBeNull();
});
