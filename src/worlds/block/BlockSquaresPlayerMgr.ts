/*
 * Fits the shared player logic of the side worlds to the block world by giving it this world, its
 * evolution event and its own records. The records are made together with the manager, and
 * inherited getters such as getCardData serve them too.
 */
import { TrackId } from '@/player';
import { SidePlayerMgr } from '../shared/player/SidePlayerMgr';
import { blockWorld } from './blockWorld';
import { BlockSquareCardData } from './records/BlockSquareCardData';
import { BlockSquareDailyData } from './records/BlockSquareDailyData';
import { BlockSquareGuideData } from './records/BlockSquareGuideData';
import { BlockSquareLoginData } from './records/BlockSquareLoginData';
import { BlockSquareMedicineData } from './records/BlockSquareMedicineData';
import { BlockSquareSignData } from './records/BlockSquareSignData';
import { BlockSquareUserData } from './records/BlockSquareUserData';

/** The player in the block world. */
export class BlockSquaresPlayerMgr extends SidePlayerMgr {
  /**
   * These fields are set after the base constructor has run, so that constructor can't read them
   * yet.
   */
  protected readonly world = blockWorld;
  protected readonly evolutionEvent = TrackId.block_age_evolution_X;
  protected readonly records = {
    user: new BlockSquareUserData(),
    login: new BlockSquareLoginData(),
    daily: new BlockSquareDailyData(),
    card: new BlockSquareCardData(),
    sign: new BlockSquareSignData(),
    medicine: new BlockSquareMedicineData(),
    guide: new BlockSquareGuideData(),
  };

  /**
   * Narrows the return type, so that callers reach the block world's own methods without a cast.
   */
  override getUserData(): BlockSquareUserData {
    return this.records.user;
  }

  getGuideData(): BlockSquareGuideData {
    return this.records.guide;
  }
}
