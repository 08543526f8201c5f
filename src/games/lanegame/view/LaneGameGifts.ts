import { GiftScreen, type GiftSource } from '../../shared/GiftScreen';
import type { LaneGameProfile } from '../LaneGameProfile';
import type { LaneGame } from '../rules/LaneGame';

/** The choice of gifts of a small game on the lane. */
export abstract class LaneGameGifts extends GiftScreen {
  protected abstract readonly profile: LaneGameProfile;
  protected abstract readonly gameData: LaneGame;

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
