/*
 * Types the set of config tables that WorldTables holds as a partial object and looks rows up in.
 * Overlaying another set replaces whole tables by key and never merges rows. getData() casts the
 * partial set to the full type, so a table that wasn't loaded is undefined there despite its type.
 */
import type { TextCfg } from '@/framework';
import type * as Rows from './rows';

/** The tables of a world by name. A world that lacks some never asks for them. */
export interface Tables {
  ADSLimitCfg: readonly Rows.AdLimitRow[];
  AFKRewardsCfg: readonly Rows.IdleRow[];
  AgeLockSpendCfg: readonly Rows.TimeLineRow[];
  /**
   * Read by position, id 3 from index 2, so ids must run from 1 without gaps once sorted.
   */
  SoldierCfg: readonly Rows.SoldierRow[];
  /**
   * Must stay grouped by ascending Age, because getSoldierAgeLevelMax stops at the first higher
   * one.
   */
  SoldierLevelCfg: readonly Rows.SoldierLevelRow[];
  BossCfg: readonly Rows.BossRow[];
  BossLevelCfg: readonly Rows.DungeonRow[];
  BossGearCfg: readonly Rows.Row[];
  BossGearLevelCfg: readonly Rows.GearLevelRow[];
  CardsCfg: readonly Rows.CardRow[];
  CardLevelConsumption: readonly Rows.CardLevelRow[];
  SummonLevel: readonly Rows.SummonRow[];
  RaffleConsumeCfg: readonly Rows.RaffleRow[];
  SlotCfg: readonly Rows.SlotRow[];
  DynamicsCfg: readonly Rows.WalkerRow[];
  EnemyCfg: readonly Rows.EnemyRow[];
  GearCfg: readonly Rows.GearRow[];
  PointerCfg: readonly Rows.ValueRow[];
  GearType: readonly (Rows.Row & { readonly Type: number; readonly Name: string })[];
  GearLevelCfg: readonly Rows.GearLevelRow[];
  giftCfg: readonly Rows.GiftRow[];
  GoodsCfg: readonly (Rows.Row & { readonly name: string })[];
  GuideCfg: readonly Rows.GuideRow[];
  TextCfg: TextCfg;
  /** Texts that this world puts in its own way. */
  WordsCfg: TextCfg;
  LevelCfg: readonly Rows.LevelRow[];
  MedicineCfg: readonly Rows.MedicineRow[];
  MedLevelCfg: readonly Rows.CostRow[];
  PayPointCfg: readonly Rows.ValueRow[];
  SystemOpenCfg: readonly Rows.ValueRow[];
  /**
   * Keyed by parameter id instead of listed, so sort() passes it over.
   */
  GearParameterCfg: Readonly<Record<number, Rows.ValueRow<unknown>>>;
  WorldOpenCfg: readonly Rows.WorldRow[];
  SeGameSortCfg: readonly (Rows.Row & { readonly sort: number })[];
  AppShopCfg: readonly Rows.AppShopRow[];
  AccelerateFightCfg: readonly { readonly ID: string; readonly Price: number }[];
  signCfg: readonly Rows.SignRow[];
  SoldierResTime: Readonly<Record<number, Rows.Row & { readonly SoldierResCfg: readonly Rows.SoldierArtRow[] }>>;
  StoryMissionCfg: readonly Rows.MissionRow[];
  StoryCfg: readonly Rows.StoryRow[];
  SubGameCfg: readonly Rows.SubGameRow[];
  LuckySpinCfg: readonly Rows.SpinRow[];

  paramsCfg: readonly Rows.ParamRow[];
  TaskCfg: readonly Rows.TaskRow[];
  DayTaskCfg: readonly Rows.TaskRow[];
  CopyLevelCfg: readonly Rows.CopyLevelRow[];
  SkillsCfg: readonly Rows.SkillRow[];
  SkillLevelConsumption: readonly Rows.CostRow[];
  ShopCfg: readonly Rows.ShopRow[];
  /**
   * The remainder of the soldier id by SoldierType picks the table: 1 this one, 2 the next, all
   * else Soldier3Cfg.
   */
  Soldier1Cfg: readonly Rows.SoldierUpgradeRow[];
  Soldier2Cfg: readonly Rows.SoldierUpgradeRow[];
  Soldier3Cfg: readonly Rows.SoldierUpgradeRow[];

  /**
   * With maxAge 6, age 8 reads food2, or food1 if that is missing; age 6 reads food6.
   */
  [age: `food${number}`]: readonly Rows.FoodRow[];
  [age: `base${number}`]: readonly Rows.BaseRow[];
  [age: `coin${number}`]: readonly Rows.CoinRow[];
  [age: `diamond${number}`]: readonly Rows.DiamondRow[];
  [dungeon: `NewCopyLevelCfg${number}`]: readonly Rows.DungeonRow[];
}
