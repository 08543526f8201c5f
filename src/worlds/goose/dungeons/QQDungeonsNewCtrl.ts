import { WorldDungeons } from '../../shared/dungeons/WorldDungeons';
import { gooseProfile } from '../gooseProfile';

/** The dungeon tab of the geese. */
export class QQDungeonsNewCtrl extends WorldDungeons {
  protected readonly world = gooseProfile;
}
