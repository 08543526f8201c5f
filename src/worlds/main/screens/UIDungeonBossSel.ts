import { DungeonBossSel } from '../../shared/dungeons/DungeonBossSel';
import { mainProfile } from '../mainProfile';

export class UIDungeonBossSel extends DungeonBossSel {
  protected readonly world = mainProfile;
}
