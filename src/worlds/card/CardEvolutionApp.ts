import type { Answer } from '@/framework';
import { answerDone, answerVia } from '@/framework';
import { testedUsers } from '../shared/testedUsers';
import { WorldEntry } from '../shared/WorldEntry';
import { CardEvolutionPlayerMgr } from './CardEvolutionPlayerMgr';
import { cardProfile } from './cardProfile';
import { cardWorld } from './cardWorld';
import { UICardEvolultionID, UICardEvolutionCF } from './config/CardEvolutionConfig';

const TABLES = {
  cfgbundleName: 'cardevolutioncfg',
  cfgFileName: 'GameJsonCfg',
  httpDir: '/CardEvolution/configs',
  httpFileName: 'GameJsonCfg.json',
};

/** In the testers' panel. */
const TESTED = 2;

/** The way into the card world. */
export class CardEvolutionApp extends WorldEntry {
  protected readonly world = cardProfile;
  protected readonly door = {
    screens: [UICardEvolutionCF],
    home: UICardEvolultionID.UIHome,
    top: UICardEvolultionID.UITop,
    arrival: ['age report', 'entered', 'top bar'],
    root: 'cardevolution_squares_global_node',
    clock: 'card_global_app',
  } as const;

  protected load(answer: Answer<void>): void {
    const loaded = (): void => {
      const player = CardEvolutionPlayerMgr.getInstance();
      player.preloadData();
      player.initUnlocks();
      testedUsers.set(TESTED, () => player.getUserData());
      answerDone(answer, undefined);
    };
    cardWorld.tables.loadData(TABLES, answerVia(answer, loaded));
  }
}
