/*
 * Joins the lane battle to the board below it. Each step moves the board and then the lane, and
 * buffs arrive as events that go on to the battle's troops. A new level suspends the battle and
 * opens the choice screen; goOn resumes it.
 */
import { UIMgr } from '@/framework';
import { EvoluGameStage, WorldLaneCtrl } from '@/lane';
import { blockWorld } from '../blockWorld';
import type { BlockSquareGameGridsCtrl } from '../board/BlockSquareGameGridsCtrl';
import { UIBlockSquaresID } from '../config/BlockSquaresConfig';
import { BlockSquareBattleResMgr } from './BlockSquareBattleResMgr';
import { BlockSquareGameDatas } from './BlockSquareGameDatas';
import { blockLane } from './blockLane';

/** The block world's battle view: the board lies below the lane. */
export class BlockSquareGameCtrl extends WorldLaneCtrl {
  /**
   * Only narrows the inherited type: declare creates no field that could overwrite the base
   * class's value.
   */
  declare gameData: BlockSquareGameDatas;
  declare ventrelGrid: BlockSquareGameGridsCtrl;
  readonly profile = blockLane;
  protected readonly resourcesClass = BlockSquareBattleResMgr;
  protected override readonly machineSide = -1;

  protected override createBattle(): BlockSquareGameDatas {
    return new BlockSquareGameDatas();
  }

  override start(): void {
    super.start();
    this.addEvent(blockWorld.events.BuffToTroop, (id: number, value: number) => this.gameData.buffTroops(id, value));
  }

  /** The network may be gone when the first level is reached. */
  protected override onStartGame(): void {
    super.onStartGame();
    UIMgr.getInstance().preLoadUI(UIBlockSquaresID.UISelectBuff);
  }

  protected override advance(dt: number): void {
    // The board gets scaled time: at speed 2, a step of 0.1 moves it by 0.2. The base class gets
    // the plain step.
    this.ventrelGrid.updateDeltaTime(dt * this.speed);
    super.advance(dt);
  }

  /** The battle waits while the player chooses. */
  protected override offerLevelUp(): void {
    const { round } = this.gameData;
    const goOn = (): void => {
      // An answer that comes after another round has begun must not start that one.
      if (round === this.gameData.round) this.setStage(EvoluGameStage.Start);
    };
    // Suspended first, so that goOn has the last word even if it is called at once.
    this.setStage(EvoluGameStage.Suspend);
    UIMgr.getInstance().openUIOfCallback(UIBlockSquaresID.UISelectBuff, UIBlockSquaresID.UIHome, { fail: goOn }, goOn);
  }
}
