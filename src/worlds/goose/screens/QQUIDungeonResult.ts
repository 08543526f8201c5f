/*
 * Supplies the goose profile to the shared DungeonResult screen.
 */
import { DungeonResult } from '../../shared/dungeons/DungeonResult';
import { gooseProfile } from '../gooseProfile';

export class QQUIDungeonResult extends DungeonResult {
  protected readonly world = gooseProfile;
}
