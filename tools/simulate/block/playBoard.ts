/*
 * Plays one block battle frame by frame without a screen and returns its record. The board and the
 * battle are tied by callbacks: what the board produces becomes troops, skills or buffs in the
 * battle. In the other direction, the battle reports blows, level-ups and its end to `Eyes`, whose
 * flags the loop reads after each step. The board and the level manager are shared instances, so
 * battles have to run one after another, each closing the board at its end.
 */
import { engine } from '@/engine';
import { EvoluGameStage, LaneView, type WorldBattle } from '@/lane';
import { BlockSquareGameDatas } from '@/worlds/block/battle/BlockSquareGameDatas';
import { BlockSquareLevelDataMgr } from '@/worlds/block/battle/BlockSquareLevelDataMgr';
import { blockWorld } from '@/worlds/block/blockWorld';
import { BlockBoard } from '@/worlds/block/board/rules/BlockBoard';
import { drawBuffs } from '@/worlds/block/board/rules/drawBuffs';
import type { BattleRecord } from '../playBattle';
import { Watch } from '../Watch';
import type { Hand } from './hands';

const FRAME = 1 / 60;
/**
 * A battle still undecided after so many seconds is given up and counts as lost.
 */
const ENDLESS = 600;
/** Seconds between two looks at a board where nothing can be done. */
const LOOK = 0.5;
const FIRST_ACT = 2;
/** Where the producers' soldiers appear, seen from the lane. */
const WINDOW = { x: -240, y: -647, step: -180 };

class Eyes extends LaneView {
  ending: boolean | null = null;
  hasClashed = false;
  isLevelUp = false;

  override struck(): void {
    this.hasClashed = true;
  }

  override levelUp(): void {
    this.isLevelUp = true;
  }

  override finished(win: boolean): void {
    this.ending = win;
  }
}

/** Plays a battle of the block world. `begin` is one of the battle's ways to start. */
export function playBoard(hand: Hand, begin: (battle: WorldBattle) => boolean): BattleRecord {
  const battle = new BlockSquareGameDatas();
  const eyes = new Eyes(() => battle);
  const board = BlockBoard.getInstance();
  const level = BlockSquareLevelDataMgr.getInstance();
  battle.view = eyes;
  if (!begin(battle)) throw new Error('there is no such battle');
  board.open({
    soldier: (producer) => {
      // Each producer type has its own window, 180 further down than the last: type 1 appears at y
      // -647, type 3 at -647 - 360 = -1007.
      const at = { x: WINDOW.x, y: WINDOW.y + WINDOW.step * (producer.type - 1) };
      battle.troopBornQueue.push({ id: producer.getSoldierData()!.roleCfg!.id, at });
    },
    skill: ({ blockCfg }) => battle.useTool(blockCfg as never, { x: 0, y: 0 }),
    buffed: (id, value) => battle.buffTroops(id, value),
  });
  const seen = new Set<number>();
  const watch = new Watch();
  let [fight, next, choosing, picks, clash] = [0, FIRST_ACT, 0, 0, 0];

  const choose = (): void => {
    eyes.isLevelUp = false;
    const offer = drawBuffs(blockWorld.tables.getData().RougeBuffCfg, level.buffSelectMaps);
    // The score is the purse here, so buffs dearer than it never reach the hand. The time for
    // choosing is added even when nothing is bought.
    const payable = offer.filter(({ Price }) => Price <= level.getScore());
    const buff = payable.length ? hand.choose(payable, battle) : undefined;
    choosing += hand.pick;
    if (!buff) return;
    level.subScore(buff.Price);
    board.addBuffs([buff]);
    picks++;
  };

  for (; eyes.ending === null && fight < ENDLESS; fight += FRAME) {
    board.update(FRAME);
    battle.step(FRAME);
    // Follows the clock until the first blow and then stands still; without any blow it ends near
    // the length of the battle.
    if (!eyes.hasClashed) clash = fight;
    watch.look(battle);
    // A level-up outside the Start stage stays flagged and is answered once the stage returns.
    if (eyes.isLevelUp && battle.gameStage === EvoluGameStage.Start) choose();
    if (fight < next || eyes.ending !== null) continue;
    // After a move the hand waits 0.7 to 1.3 times its `act`, for random numbers from 0 to 1; with
    // nothing to do it looks again after `LOOK`.
    next = fight + (hand.play() ? hand.act * (0.7 + 0.6 * engine.random()) : LOOK);
    for (const { blockCfg } of board.blockMap.values()) seen.add(blockCfg.ID);
  }
  if (eyes.ending === null) battle.giveUp();
  const win = eyes.ending === true;
  const record = {
    ...{ win, fight, clash, time: fight + choosing, kills: battle.killNum / battle.troopMax, shops: picks },
    ...watch.seen,
    ...{ gears: board.blockMap.size, offered: [...seen], ...battle.settle(win) },
  };
  board.close();
  battle.endGame();
  return record;
}
