import type { BattleRow, CopyLevelRow, DungeonRow, LevelRow } from '@/player';
import { DailyDungeonsID, EvoluGameModel, EvoTaskType } from '@/player';
import type { LaneWorld } from '../LaneWorld';
import type { WorldBattle } from './WorldBattle';

/** How a fight differs by what it is about. */
export interface BattleKind {
  readonly mode: EvoluGameModel;
  /** There is an enemy base that the own units go for. */
  readonly hasEnemyBase: boolean;
  /** In a level the own units leave enemies alone that stand at their gate, and strike at the base behind them. */
  readonly isLevel: boolean;
  /** The waves bring bosses, who are struck from beside as well. */
  readonly sendsBosses: boolean;
}

/** Which of a world's battles it is. */
export interface BattleChoice {
  readonly dungeon: DailyDungeonsID;
  /** Row of the dungeon's table. */
  readonly id: number;
}

/** One of the four kinds of battle in a world: its row, its way to win, and what comes after it. */
export interface WorldKind extends BattleKind {
  /** Name of the event that ends it. */
  readonly end: 'GameEnd' | 'DungeonsEnd' | 'DailyDungeonsEnd' | 'BossEnd';
  /** What the title shows: the row's name, the beaten enemies, or nothing, in favour of the bosses' bar. */
  readonly title: 'name' | 'kills' | 'none';
  /** A win is celebrated on a screen of its own, which pays the row's diamonds. */
  readonly hasPrize: boolean;
  row(world: LaneWorld, choice: BattleChoice): WorldRow | null | undefined;
  /** Asked after each kill, where no base has to fall. */
  isCleared?(battle: WorldBattle): boolean;
  /** Enters a win into the player's records; returns diamonds that are paid at once. */
  enterWin(battle: WorldBattle): number;
}
export type WorldRow = BattleRow & Partial<LevelRow & CopyLevelRow & DungeonRow>;

export const LEVEL: WorldKind = {
  ...{ mode: EvoluGameModel.Normal, hasEnemyBase: true, isLevel: true, sendsBosses: false },
  ...{ end: 'GameEnd', title: 'name', hasPrize: false },
  row: ({ tables, player }) => tables.getLevelCfgById(player.getUserData().getLevel()),
  enterWin: ({ world }) => {
    world.player.getUserData().passLevel();
    return 0;
  },
};

/** An older dungeon, with a base like that of a level. */
export const COPY: WorldKind = {
  ...{ mode: EvoluGameModel.Counterpart, hasEnemyBase: true, isLevel: false, sendsBosses: false },
  ...{ end: 'DungeonsEnd', title: 'name', hasPrize: false },
  row: ({ tables }, { id }) => tables.getCopyLevelCfgId(id),
  enterWin: ({ world: { player } }) => {
    player.addTask?.(EvoTaskType.Task06);
    return player.getUserData().passDungeon?.() ?? 0;
  },
};

/** Won when all waves are beaten. */
export const DAILY: WorldKind = {
  ...{ mode: EvoluGameModel.DailyCounterpart, hasEnemyBase: false, isLevel: false, sendsBosses: false },
  ...{ end: 'DailyDungeonsEnd', title: 'kills', hasPrize: true },
  row: ({ tables }, { dungeon, id }) => tables.getNewCopyLevelCfgById(dungeon, id),
  isCleared: ({ isLaneWon }) => isLaneWon,
  enterWin: (battle) => {
    battle.world.player.addTask?.(EvoTaskType.Task06);
    return passDaily(battle);
  },
};

/** Won when no boss is left on the lane. */
export const BOSS: WorldKind = {
  ...{ mode: EvoluGameModel.Boss, hasEnemyBase: false, isLevel: false, sendsBosses: true },
  ...{ end: 'BossEnd', title: 'none', hasPrize: true },
  row: ({ tables }, { id }) => tables.getBossLevelCfgById(id),
  isCleared: ({ enemyList }) => !enemyList.length,
  enterWin: passDaily,
};

function passDaily({ world, dungeonID, counterpartId }: WorldBattle): number {
  world.player.getDailyData().passDailyMaterials(dungeonID, counterpartId);
  return 0;
}

export const NO_DUNGEON: BattleChoice = { dungeon: DailyDungeonsID.None, id: 0 };
