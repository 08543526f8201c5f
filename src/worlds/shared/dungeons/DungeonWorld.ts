import type { UIID } from '@/framework';
import { DailyDungeonsID, type DungeonRow, Feature } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

/** What the dungeons of a world find outside of themselves. */
export interface DungeonWorld extends PlayedWorld {
  readonly screens: PlayedWorld['screens'] & { readonly dungeon: UIID; readonly bossDungeon: UIID };
  /**
   * Time lines in which the entries of the dungeon tab open, from the first to the boss; they also give the order. -1: never.
   */
  readonly dungeonOpenings: readonly number[];
}

/** Opens the boss dungeon where the table says nothing. */
const BOSS_LEVEL = 5;

export const levelsOf = ({ tables }: DungeonWorld, dungeon: DailyDungeonsID): readonly DungeonRow[] =>
  dungeon === DailyDungeonsID.Boss ? tables.getBossLevelCfgList() : tables.getNewCopyLevelCfgList(dungeon);

/** Index of the first level that isn't won yet, or of the last one. */
export const nextLevel = (world: DungeonWorld, dungeon: DailyDungeonsID): number =>
  Math.max(
    0,
    Math.min(world.player.getDailyData().getDailyMaterialsPass(dungeon), levelsOf(world, dungeon).length - 1),
  );

/** Entries a day that cost nothing. */
export const freeEntries = ({ tables }: DungeonWorld): number => tables.getParam('CopyFreeTime');

/** Those that are left today. */
export const entriesLeft = (world: DungeonWorld, dungeon: DailyDungeonsID): number =>
  Math.max(0, freeEntries(world) - world.player.getDailyData().getDailyMaterials(dungeon));

/** The boss dungeon opens when this level is won. */
export const bossLevel = ({ tables }: DungeonWorld): number =>
  tables.getSystemOpenCfg(Feature.BossDungeon) || BOSS_LEVEL;

export const isBossOpen = (world: DungeonWorld): boolean => world.player.getUserData().hasPassed(bossLevel(world));
