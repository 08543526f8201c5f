import { DungeonBossSel } from '../../shared/dungeons/DungeonBossSel';
import { blockProfile } from '../blockProfile';

export class UIBlockDungeonBossSel extends DungeonBossSel {
  protected readonly world = blockProfile;
}
