/*
 * Runs the shared DungeonSel on the main world's profile.
 */
import { DungeonSel } from '../../shared/dungeons/DungeonSel';
import { mainProfile } from '../mainProfile';

export class UIDungeonSel extends DungeonSel {
  protected readonly world = mainProfile;
}
