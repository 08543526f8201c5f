import { WorldDungeons } from '../../shared/dungeons/WorldDungeons';
import { mainProfile } from '../mainProfile';

/** The main world's dungeon tab. */
export class DungeonsNewCtrl extends WorldDungeons {
  protected readonly world = mainProfile;
}
