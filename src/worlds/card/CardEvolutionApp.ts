import { SideEntry } from '../shared/player/SideEntry';
import { CardEvolutionPlayerMgr } from './CardEvolutionPlayerMgr';
import { cardProfile } from './cardProfile';
import { UICardEvolultionID, UICardEvolutionCF } from './config/CardEvolutionConfig';

/** The way into the card world. */
export class CardEvolutionApp extends SideEntry {
  protected readonly world = cardProfile;
  protected readonly player = CardEvolutionPlayerMgr.getInstance();
  protected readonly source = ['cardevolutioncfg', '/CardEvolution/configs'] as const;
  protected readonly tested = 2;
  protected readonly door = {
    screens: [UICardEvolutionCF],
    home: UICardEvolultionID.UIHome,
    top: UICardEvolultionID.UITop,
    arrival: ['age report', 'entered', 'top bar'],
    root: 'cardevolution_squares_global_node',
    clock: 'card_global_app',
  } as const;
}
