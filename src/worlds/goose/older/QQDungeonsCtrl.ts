/*
 * Plays the shared StoryDungeons with the goose world's profile.
 */
import { StoryDungeons } from '../../shared/dungeons/StoryDungeons';
import { gooseProfile } from '../gooseProfile';

export class QQDungeonsCtrl extends StoryDungeons {
  protected readonly world = gooseProfile;
}
