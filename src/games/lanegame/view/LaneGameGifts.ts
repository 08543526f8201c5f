/*
 * Fits the shared gift screen to a battle on the lane. The profile supplies tables and pictures,
 * while the battle's state comes from the controller last stored in its class's instance1.
 */
import { GiftScreen, type GiftSource } from '../../shared/GiftScreen';
import type { LaneGameProfile } from '../LaneGameProfile';
import type { LaneGame } from '../rules/LaneGame';

/** The choice of gifts of a small game on the lane. */
export abstract class LaneGameGifts<G extends LaneGame = LaneGame> extends GiftScreen {
  protected abstract readonly profile: LaneGameProfile;
  /** Its battle's class. */
  protected abstract readonly Ctrl: { readonly instance1: { readonly gameData: G } | null };

  /**
   * Needs a controller that has already been loaded, because its onLoad fills instance1; while
   * that is still null, this throws.
   */
  protected get gameData(): G {
    return this.Ctrl.instance1!.gameData;
  }

  protected get pictures(): string {
    return this.profile.pictures;
  }

  protected get source(): GiftSource {
    const { gameData, profile } = this;
    const { tables } = profile;
    return {
      cardPoolQuality: gameData.cardPoolQuality,
      ourSideBaseID: gameData.ourSideBaseID,
      getBuffPool: (quality) => tables.getBuffPool(quality),
      getBuffCfg: (id) => tables.getBuffCfg(id),
      useless: () => gameData.useless(),
    };
  }
}
