import type { WorldTables } from './tables/WorldTables';

/** Counters of which the top bars show every change. */
export type Currency = 'goldNum' | 'diamondNum' | 'ADNum' | 'bluePotionNum' | 'redPotionNum';

/** Names on the event bus. Every world has texts of its own for them, so that worlds don't hear each other. */
export interface WorldEvents {
  readonly RefreshGold: string;
  readonly RefreshDiamond: string;
  readonly RefreshBluePotion: string;
  readonly RefreshRedPotion: string;
  /** Only the main world's player has ad tickets. */
  readonly RefreshAd?: string;
  readonly PassLevel: string;
  readonly UpLevelView: string;
  readonly UpOtherView: string;
  readonly UpRedPoint: string;
  readonly TaskFinish: string;
  readonly CleanData: string;
  readonly changeSpeed: string;
  readonly GameStart: string;
  readonly GameEnd: string;
  readonly DungeonsStart: string;
  readonly DungeonsEnd: string;
  readonly DailyDungeonsStart: string;
  readonly DailyDungeonsEnd: string;
  readonly BossStart: string;
  readonly BossEnd: string;
  /** A new age, or a new time line. */
  readonly UpAge: string;
  /** A soldier was bought. */
  readonly LockRole: string;
  /** An entry into a dungeon was used. */
  readonly UpdateDungeonView: string;
  readonly upCardView: string;
  readonly GoBattle: string;
  readonly UnloadBattle: string;
  readonly SelectBattlePos: string;
  /** The tutorial of the home screen goes on. */
  readonly Guide_Home: string;
  readonly ShowUITop: string;
}

/** Where a world's records and its player hub find what belongs to their world. */
export interface World {
  readonly tables: WorldTables;
  readonly events: WorldEvents;
}
