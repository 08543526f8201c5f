import type { Label, Node, Sprite } from '@/engine';
import { BaseCtrl } from '@/framework';
import { showOnly } from '../../shared/banner';
import type { LaneGameProfile } from '../LaneGameProfile';
import type { LaneGame } from '../rules/LaneGame';

/** Level, experience, and the chest whose look tells how good the next gifts are. */
export abstract class LaneGameTop<G extends LaneGame = LaneGame> extends BaseCtrl {
  lblExp!: Label;
  spExpBar!: Sprite;
  /** A chest for each quality. */
  ndBox!: Node;
  gameData!: G;

  protected abstract readonly profile: LaneGameProfile;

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

  setVisibleState(visible: boolean): void {
    this.node.active = visible;
    this.sendEvent(this.profile.events.ShowUITop, !visible);
  }
}
