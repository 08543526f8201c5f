import type { UIID } from '@/framework';
import {
  DailyDungeonsID,
  type DungeonRow,
  enumVentrelGearParameterCfg,
  type TrackId,
  type WorldPlayerMgr,
  type WorldTables,
} from '@/player';

/** Names on the event bus. */
export interface DungeonEvents {
  readonly DailyDungeonsStart: string;
  readonly DailyDungeonsEnd: string;
  readonly BossStart: string;
  readonly BossEnd: string;
  readonly UpAge: string;
  /** An entry was used. */
  readonly UpdateDungeonView: string;
}

/** What the dungeons of a world find outside of themselves. */
export interface DungeonWorld {
  readonly player: WorldPlayerMgr;
  readonly tables: WorldTables;
  readonly events: DungeonEvents;
  readonly screens: { readonly daily: UIID; readonly boss: UIID };
  /** Bundle of the bosses. */
  readonly bosses: string;
  /** Reported after a video for an entry. */
  readonly entryVideo: readonly [video: TrackId, pay: TrackId];
}

/** Its row in the table of levels that open something, and the level if there is none. */
const BOSS = { feature: 9, level: 5 };

export const levelsOf = ({ tables }: DungeonWorld, dungeon: DailyDungeonsID): readonly DungeonRow[] =>
  dungeon === DailyDungeonsID.Boss ? tables.getBossLevelCfgList() : tables.getNewCopyLevelCfgList(dungeon);

/** Index of the first level that isn't won yet, or of the last one. */
export const nextLevel = (world: DungeonWorld, dungeon: DailyDungeonsID): number =>
  Math.max(
    0,
    Math.min(world.player.getDailyData().getDailyMaterialsPass(dungeon), levelsOf(world, dungeon).length - 1),
  );

/** Entries a day that cost nothing. */
export const freeEntries = ({ tables }: DungeonWorld): number =>
  tables.getParamCfgValue(enumVentrelGearParameterCfg.CopyFreeTime);

/** Those that are left today. */
export const entriesLeft = (world: DungeonWorld, dungeon: DailyDungeonsID): number =>
  Math.max(0, freeEntries(world) - world.player.getDailyData().getDailyMaterials(dungeon));

/** The boss dungeon opens when this level is won. */
export const bossLevel = ({ tables }: DungeonWorld): number => tables.getSystemOpenCfg(BOSS.feature) || BOSS.level;

export function isBossOpen(world: DungeonWorld): boolean {
  const user = world.player.getUserData();
  return user.getTimeLineNum() > 1 || user.getLevelMax() > bossLevel(world);
}
