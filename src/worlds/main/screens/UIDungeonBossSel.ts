import { DungeonBossSel } from '../../shared/dungeons/DungeonBossSel';
import type { DungeonWorld } from '../../shared/dungeons/DungeonWorld';
import { mainProfile } from '../mainProfile';

export class UIDungeonBossSel extends DungeonBossSel {
  /** Bosses aren't among the videos that one test group may watch only so often a day. */
  protected readonly world: DungeonWorld = Object.create(mainProfile, { playVideo: { value: undefined } });
}
