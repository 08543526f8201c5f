/*
 * Supplies the goose profile to the shared DungeonSel screen.
 */
import { DungeonSel } from '../../shared/dungeons/DungeonSel';
import { gooseProfile } from '../gooseProfile';

export class QQUIDungeonSel extends DungeonSel {
  protected readonly world = gooseProfile;
}
