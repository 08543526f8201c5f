/*
 * Runs the shared DungeonResult on the main world's profile.
 */
import { DungeonResult } from '../../shared/dungeons/DungeonResult';
import { mainProfile } from '../mainProfile';

export class UIDungeonResult extends DungeonResult {
  protected readonly world = mainProfile;
}
