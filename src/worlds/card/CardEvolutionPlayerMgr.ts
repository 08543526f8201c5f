import { TrackId } from '@/player';
import { SidePlayerMgr } from '../shared/player/SidePlayerMgr';
import { cardWorld } from './cardWorld';
import { CardEvolutionCardData } from './records/CardEvolutionCardData';
import { CardEvolutionDailyData } from './records/CardEvolutionDailyData';
import { CardEvolutionGuideData } from './records/CardEvolutionGuideData';
import { CardEvolutionLoginData } from './records/CardEvolutionLoginData';
import { CardEvolutionMedicineData } from './records/CardEvolutionMedicineData';
import { CardEvolutionSignData } from './records/CardEvolutionSignData';
import { CardEvolutionUserData } from './records/CardEvolutionUserData';

/** The player in the card world. */
export class CardEvolutionPlayerMgr extends SidePlayerMgr {
  protected readonly world = cardWorld;
  protected readonly evolutionEvent = TrackId.card_age_evolution_X;
  protected readonly records = {
    user: new CardEvolutionUserData(),
    login: new CardEvolutionLoginData(),
    daily: new CardEvolutionDailyData(),
    card: new CardEvolutionCardData(),
    sign: new CardEvolutionSignData(),
    medicine: new CardEvolutionMedicineData(),
    guide: new CardEvolutionGuideData(),
  };

  override getUserData(): CardEvolutionUserData {
    return this.records.user;
  }

  getGuideData(): CardEvolutionGuideData {
    return this.records.guide;
  }
}
