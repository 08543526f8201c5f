/*
 * Ties the shared choice of dungeon bosses to the card world.
 */
import { DungeonBossSel } from '../../shared/dungeons/DungeonBossSel';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionDungeonBossSel extends DungeonBossSel {
  protected readonly world = cardProfile;
}
