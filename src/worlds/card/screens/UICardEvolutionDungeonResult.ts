/*
 * Ties the shared dungeon result to the card world's profile.
 */
import { DungeonResult } from '../../shared/dungeons/DungeonResult';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionDungeonResult extends DungeonResult {
  protected readonly world = cardProfile;
}
