import { WorldDungeons } from '../../shared/dungeons/WorldDungeons';
import { mainDungeons } from './mainDungeons';

/** The main world's dungeon tab. */
export class DungeonsNewCtrl extends WorldDungeons {
  protected readonly world = mainDungeons;
}
