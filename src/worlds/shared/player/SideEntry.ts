import { type Answer, answerDone, answerVia } from '@/framework';
import { testedUsers } from '../testedUsers';
import { WorldEntry } from '../WorldEntry';
import type { SidePlayerMgr } from './SidePlayerMgr';

const TABLES = 'GameJsonCfg';

/** The way into the card world or the block world. */
export abstract class SideEntry extends WorldEntry {
  protected abstract readonly player: SidePlayerMgr;
  /** The tables' bundle, and their folder on the developers' server. */
  protected abstract readonly source: readonly [bundle: string, folder: string];
  /** Its number in the testers' panel. */
  protected abstract readonly tested: number;

  protected load(answer: Answer<void>): void {
    const [cfgbundleName, httpDir] = this.source;
    const loaded = (): void => {
      const { player } = this;
      player.preloadData();
      player.initUnlocks();
      testedUsers.set(this.tested, () => player.getUserData());
      answerDone(answer, undefined);
    };
    const source = { cfgbundleName, cfgFileName: TABLES, httpDir, httpFileName: `${TABLES}.json` };
    this.world.tables.loadData(source, answerVia(answer, loaded));
  }
}
