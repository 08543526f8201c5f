/*
 * Ties the shared choice of dungeons to the card world's profile.
 */
import { DungeonSel } from '../../shared/dungeons/DungeonSel';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionDungeonSel extends DungeonSel {
  protected readonly world = cardProfile;
}
