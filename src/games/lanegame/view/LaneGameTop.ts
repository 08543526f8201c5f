import type { Label, Node, Sprite } from '@/engine';
import { showOnly } from '../../shared/banner';
import type { LaneGame } from '../rules/LaneGame';
import { LanePanel } from './LanePanel';

/** Level, experience, and the chest whose look tells how good the next gifts are. */
export abstract class LaneGameTop<G extends LaneGame = LaneGame> extends LanePanel {
  lblExp!: Label;
  spExpBar!: Sprite;
  /** A chest for each quality. */
  ndBox!: Node;
  gameData!: G;

  override start(): void {
    this.addEvent(this.profile.events.UpdateExp, this.updateExpInfo);
  }

  init(gameData: G): void {
    this.gameData = gameData;
    this.updateExpInfo();
  }

  updateExpInfo(): void {
    const { progress } = this.profile;
    this.lblExp.text = String(progress.DiceExpCfg?.Level ?? 1);
    this.spExpBar.fillRange = progress.getExpRate();
    showOnly(this.ndBox, this.gameData.cardPoolQuality - 1);
  }
}
