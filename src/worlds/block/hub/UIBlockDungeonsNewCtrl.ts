import { WorldDungeons } from '../../shared/dungeons/WorldDungeons';
import { blockProfile } from '../blockProfile';

export class UIBlockDungeonsNewCtrl extends WorldDungeons {
  protected readonly world = blockProfile;
}
