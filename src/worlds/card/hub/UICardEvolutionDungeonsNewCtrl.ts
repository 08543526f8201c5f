/*
 * Ties the shared dungeons tab to the card world's profile.
 */
import { WorldDungeons } from '../../shared/dungeons/WorldDungeons';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionDungeonsNewCtrl extends WorldDungeons {
  protected readonly world = cardProfile;
}
