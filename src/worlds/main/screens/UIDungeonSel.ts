import { DungeonSel } from '../../shared/dungeons/DungeonSel';
import { mainDungeons } from '../dungeons/mainDungeons';
import { playDailyVideo } from '../playDailyVideo';

/** Its row in the table of daily video limits. */
const VIDEO = 4;

/** Chooses a level of the daily dungeon. */
export class UIDungeonSel extends DungeonSel {
  protected readonly world = mainDungeons;

  protected override playVideo(watched: () => void, failed: () => void): void {
    playDailyVideo(VIDEO, watched, failed);
  }
}
