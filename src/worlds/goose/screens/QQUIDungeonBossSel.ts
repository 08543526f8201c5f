/*
 * Supplies the goose profile to the shared DungeonBossSel screen.
 */
import { DungeonBossSel } from '../../shared/dungeons/DungeonBossSel';
import { gooseProfile } from '../gooseProfile';

export class QQUIDungeonBossSel extends DungeonBossSel {
  protected readonly world = gooseProfile;
}
