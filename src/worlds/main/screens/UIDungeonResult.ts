import { DungeonResult } from '../../shared/dungeons/DungeonResult';
import { mainDungeons } from '../dungeons/mainDungeons';

/** Pays the diamonds of a won dungeon. */
export class UIDungeonResult extends DungeonResult {
  protected readonly world = mainDungeons;
}
