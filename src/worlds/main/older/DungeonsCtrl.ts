/*
 * Runs the shared StoryDungeons panel on the main world's profile.
 */
import { StoryDungeons } from '../../shared/dungeons/StoryDungeons';
import { mainProfile } from '../mainProfile';

export class DungeonsCtrl extends StoryDungeons {
  protected readonly world = mainProfile;
}
