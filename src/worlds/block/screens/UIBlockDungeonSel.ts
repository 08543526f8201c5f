import { DungeonSel } from '../../shared/dungeons/DungeonSel';
import { blockProfile } from '../blockProfile';

export class UIBlockDungeonSel extends DungeonSel {
  protected readonly world = blockProfile;
}
