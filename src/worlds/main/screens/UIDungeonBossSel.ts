import { DungeonBossSel } from '../../shared/dungeons/DungeonBossSel';
import { mainDungeons } from '../dungeons/mainDungeons';

/** Chooses the next boss. */
export class UIDungeonBossSel extends DungeonBossSel {
  protected readonly world = mainDungeons;
}
