import { type Label, type Node, stopTweens, tween } from '@/engine';
import { Utils } from '@/framework';
import { BoardInfoBar } from '@/gearboard';
import { BlockSquareLevelDataMgr } from '../battle/BlockSquareLevelDataMgr';
import { blockWorld } from '../blockWorld';

/** The bar above a battle of the block world counts points too: they pay for what a new level offers. */
export class BlockEvolutionGameTopInfoCtrl extends BoardInfoBar {
  lblScore!: Label;
  ndScoreIcon!: Node;
  protected readonly events = blockWorld.events;

  protected get level(): BlockSquareLevelDataMgr {
    return BlockSquareLevelDataMgr.getInstance();
  }

  override onLoad(): void {
    super.onLoad();
    this.addEvent(blockWorld.events.UpdateGameScore, this.updateScore);
  }

  /** Enemies leave gold and points together. */
  override updateGold(): void {
    super.updateGold();
    this.updateScore();
  }

  updateScore(): void {
    this.lblScore.text = Utils.numberFomat(this.level.getScore());
  }

  /** There isn't enough of it. */
  nodMeat(): void {
    const { ndMuscleIcon: icon } = this;
    stopTweens(icon);
    tween(icon)
      .set({ scale: 1, angle: 0 })
      .to(0.06, { scale: 1.35, angle: 14 })
      .to(0.08, { angle: -14 })
      .to(0.1, { scale: 1, angle: 0 })
      .start();
  }
}
