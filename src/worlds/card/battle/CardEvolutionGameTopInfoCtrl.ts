import { engine, type Label, type Node, type Vec2 } from '@/engine';
import { BaseCtrl, belowTop, Utils } from '@/framework';
import type { LaneInfoBar } from '@/lane';
import { cardWorld } from '../cardWorld';

const DISTANCE = 145;

/** The bar above a battle of the card world shows its gold. */
export class CardEvolutionGameTopInfoCtrl extends BaseCtrl implements LaneInfoBar {
  lblGold!: Label;
  ndGoldIcon!: Node;
  gameData: { readonly goldNum: number } = { goldNum: 0 };

  override onLoad(): void {
    this.place();
    engine.on('resize', this.place, this);
  }

  private place(): void {
    this.node.y = belowTop(DISTANCE);
  }

  init(gameData: { readonly goldNum: number }): void {
    this.gameData = gameData;
    this.updateGold();
  }

  /** The home screen's bar makes room for this one. */
  setVisibleState(show: boolean): void {
    this.node.active = show;
    this.sendEvent(cardWorld.events.ShowUITop, !show);
  }

  updateGold(): void {
    this.lblGold.text = Utils.numberFomat(this.gameData.goldNum);
  }

  getGoldIconWorldPos(): Vec2 {
    return this.ndGoldIcon.worldPosition;
  }

  getMuscleIconWorldPos(): Vec2 {
    return { x: 0, y: 0 };
  }
}
