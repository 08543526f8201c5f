import {
  type Answer,
  answerDone,
  answerVia,
  LanguageMgr,
  type LanguageType,
  ResourceMgr,
  SubPlayDataBaseManager,
  type TextCfg,
} from '@/framework';
import { EvoluParameter, type EvoluParamsType } from '../config/EvoluEnum';
import type { Feature, LimitedVideo, PayPoint } from '../config/rowIds';
import { enumVentrelGearParameterCfg, type enumVentrelPointerCfg } from '../config/VentrelGameEnumData';
import { numbersOf, upgradesOf, wavesOf } from './cells';
import type * as Rows from './rows';
import { findRow, sortById } from './search';
import type { Tables } from './Tables';

/** Names of the tables that each age has its own of, from index 1. */
const perAge = <Name extends string>(name: Name) =>
  Array.from({ length: EvoluParameter.AgeNumMax + 1 }, (_, age) => `${name}${age}` as `${Name}${number}`);
const FOOD = perAge('food');
const BASE = perAge('base');
const COIN = perAge('coin');
const DIAMOND = perAge('diamond');

/** The columns of copy prices by card quality. */
const QUALITIES = ['legendary', 'epic', 'rare', 'common'] as const;

const ASSET = 'GameJsonCfg';

/** Names of the parameters that battles, boards and dungeons ask for. */
export type BoardParam = keyof typeof enumVentrelGearParameterCfg;

/**
 * A world's tables and all that battles, screens and records ask of them. Look-ups answer with the table's own rows,
 * which nobody may change; a row that doesn't exist is undefined. They allocate nothing unless they make a new list.
 */
export abstract class WorldTables extends SubPlayDataBaseManager<Partial<Tables>> {
  /** The world's ids of the parameters; a name that it lacks counts as a missing row. */
  protected readonly paramIds: Readonly<Partial<Record<BoardParam, number>>> = enumVentrelGearParameterCfg;

  private get tables(): Partial<Tables> {
    return this.data ?? {};
  }

  /** The tables by name, for those that are read whole. */
  getData(): Tables {
    return this.tables as Tables;
  }

  /** Reads a table asset without adopting it. */
  protected read(bundle: string, answer: Answer<Partial<Tables>>, suffix = ''): void {
    // A copy, because the next reader of the asset gets the same object and lays other tables over it.
    const copy = (tables: Partial<Tables>): void => answerDone(answer, { ...tables });
    ResourceMgr.getInstance().loadJson(bundle, ASSET + suffix, answerVia(answer, copy));
  }

  /** Lays tables over those of the same name. */
  protected overlay(tables: Partial<Tables>): void {
    this.data = { ...this.data, ...tables };
    if (tables.TextCfg) LanguageMgr.getInstance().addTexts(tables.TextCfg);
  }

  /** Sorts all lists by id, so that row id - 1 is the row of that id. */
  protected sort(): void {
    for (const table of Object.values(this.tables)) if (Array.isArray(table)) sortById(table);
  }

  getCfgByPrimaryKey<R>(table: readonly R[] | undefined, value: unknown, key: keyof R = 'id' as keyof R): R | null {
    return findRow(table, key, value) ?? null;
  }

  // ---------------------------------------------------------------------------------------------- texts

  getTextCfgs(): TextCfg {
    return this.tables.TextCfg ?? {};
  }

  /** The row of a Chinese text. */
  getText(text: string): TextCfg[string] | undefined {
    return this.getTextCfgs()[text];
  }

  T(text: string, language: LanguageType): string {
    return LanguageMgr.getInstance().translate(text, language);
  }

  // ---------------------------------------------------------------------------------------------- units

  getSoldierCfgById(id: number): Rows.SoldierRow | undefined {
    return this.tables.SoldierCfg?.[id - 1];
  }

  getSoldierCfg(id: number): Rows.SoldierRow | null {
    return this.getCfgByPrimaryKey(this.tables.SoldierCfg, id);
  }

  getEnemySoldierCfgById(id: number): Rows.EnemyRow | undefined {
    return this.tables.EnemyCfg?.[id - 1];
  }

  getSoldierAgeLevelCfg(age: number, level: number): Rows.SoldierLevelRow | null {
    const rows = this.tables.SoldierLevelCfg ?? [];
    for (let i = 0; i < rows.length; i++) if (rows[i].Age === age && rows[i].Level === level) return rows[i];
    return null;
  }

  /** The rows are ordered by age. */
  getSoldierAgeLevelMax(age: number): number {
    let max = 0;
    for (const row of this.tables.SoldierLevelCfg ?? []) {
      if (row.Age > age) break;
      if (row.Age === age) max = Math.max(max, row.Level);
    }
    return max;
  }

  /** Upgrades of one attribute, by level; the soldier is a slot or any soldier id. */
  getSoldierById(soldier: number, type: number): readonly Rows.SoldierUpgradeRow[] {
    const { Soldier1Cfg, Soldier2Cfg, Soldier3Cfg } = this.tables;
    const slot = soldier % EvoluParameter.SoldierType;
    const table = slot === 1 ? Soldier1Cfg : slot === 2 ? Soldier2Cfg : Soldier3Cfg;
    return (table && upgradesOf(table)[type]) ?? [];
  }

  /** The art of a soldier in an art cycle. */
  getTroopTimeResCfg(timeLine: number, soldier: number): Rows.SoldierArtRow | undefined {
    return findRow(this.tables.SoldierResTime?.[timeLine]?.SoldierResCfg, 'id', soldier);
  }

  // ---------------------------------------------------------------------------------------------- battles

  getLevelCfgById(level: number): Rows.LevelRow | null {
    return this.getCfgByPrimaryKey(this.tables.LevelCfg, level);
  }

  /** The waves of a battle row in the order of their columns. */
  getWaves(row: Rows.BattleRow): readonly Rows.Wave[] {
    return wavesOf(row);
  }

  getBossCfgById(id: number): Rows.BossRow | undefined {
    return this.tables.BossCfg?.[id - 1];
  }

  getBossLevelCfgList(): readonly Rows.DungeonRow[] {
    return this.tables.BossLevelCfg ?? [];
  }

  getBossLevelCfgById(id: number): Rows.DungeonRow | undefined {
    return this.tables.BossLevelCfg?.[id - 1];
  }

  getNewCopyLevelCfgList(dungeon: number): readonly Rows.DungeonRow[] {
    return this.tables[`NewCopyLevelCfg${dungeon}`] ?? [];
  }

  getNewCopyLevelCfgById(dungeon: number, id: number): Rows.DungeonRow | undefined {
    return this.getNewCopyLevelCfgList(dungeon)[id - 1];
  }

  getCopyLevelCfgList(): readonly Rows.CopyLevelRow[] {
    return this.tables.CopyLevelCfg ?? [];
  }

  getCopyLevelCfgId(id: number): Rows.CopyLevelRow | undefined {
    return this.tables.CopyLevelCfg?.[id - 1];
  }

  // ---------------------------------------------------------------------------------------------- ages

  getAgeLockSpend(): readonly Rows.TimeLineRow[] {
    return this.tables.AgeLockSpendCfg ?? [];
  }

  /** The first time line stands in for one that doesn't exist. */
  getTimeLineCfg(line: number): Rows.TimeLineRow {
    return findRow(this.tables.AgeLockSpendCfg, 'line', line) ?? this.getAgeLockSpend()[0];
  }

  getTimeLineAgeCfg(line: number, age: number): Rows.AgeRow | undefined {
    return findRow(this.getTimeLineCfg(line)?.ages, 'age', age);
  }

  getTimeLineMax(): number {
    return this.getAgeLockSpend().at(-1)?.line ?? 1;
  }

  getTimeLimeAgeMax(line: number): number {
    return this.getTimeLineCfg(line)?.ages.at(-1)?.age || EvoluParameter.AgeNumMax;
  }

  getFoodByAge(age: number, level: number, maxAge?: number): Rows.FoodRow | undefined {
    return findRow(this.ofAge(FOOD, age, maxAge), 'level', level);
  }

  getFoodByAgeMax(age: number, maxAge?: number): number {
    return this.ofAge(FOOD, age, maxAge)?.length ?? 0;
  }

  getBaseByAge(age: number, level: number, maxAge?: number): Rows.BaseRow | undefined {
    return findRow(this.ofAge(BASE, age, maxAge), 'level', level);
  }

  getBaseByAgeMax(age: number, maxAge?: number): number {
    return this.ofAge(BASE, age, maxAge)?.length ?? 0;
  }

  getCoinByAge(age: number, level: number, maxAge?: number): Rows.CoinRow | undefined {
    return findRow(this.ofAge(COIN, age, maxAge), 'level', level);
  }

  getCoinByAgeMax(age: number, maxAge?: number): number {
    return this.ofAge(COIN, age, maxAge)?.length ?? 0;
  }

  getDiamondByAge(age: number, level: number, maxAge?: number): Rows.DiamondRow | undefined {
    return findRow(this.ofAge(DIAMOND, age, maxAge), 'level', level);
  }

  getDiamondByAgeMax(age: number, maxAge?: number): number {
    return this.ofAge(DIAMOND, age, maxAge)?.length ?? 0;
  }

  /** The table of an age, counted round after the last one; an age without its own takes the nearest earlier one. */
  private ofAge<Name extends `${'food' | 'base' | 'coin' | 'diamond'}${number}`>(
    names: readonly Name[],
    age: number,
    maxAge?: number,
  ): Tables[Name] | undefined {
    const ages = maxAge || EvoluParameter.AgeNumMax;
    let n = age % ages || ages;
    while (n > 1 && !this.tables[names[n]]) n--;
    return this.tables[names[n]] as Tables[Name] | undefined;
  }

  // ---------------------------------------------------------------------------------------------- settings

  getParamsCfgById(id: EvoluParamsType): string {
    return findRow(this.tables.paramsCfg, 'id', id)?.value ?? '';
  }

  /** The parameter's text as a list of numbers. */
  getParamsNumbers(id: EvoluParamsType): readonly number[] {
    const row = findRow(this.tables.paramsCfg, 'id', id);
    return row ? numbersOf(row) : [];
  }

  /** A parameter that every world has, whatever its id there. */
  getParam<T = number>(name: BoardParam, missing: T = 0 as T): T {
    const id = this.paramIds[name];
    return id === undefined ? missing : this.getParamCfgValue(id, missing);
  }

  /** By the world's own id. */
  getParamCfgValue<T = number>(id: number, missing: T = 0 as T): T {
    const entry = this.tables.GearParameterCfg?.[id];
    return entry ? (entry.value as T) : missing;
  }

  getPayPointCfg(id: PayPoint): number | undefined {
    return findRow(this.tables.PayPointCfg, 'id', id)?.value;
  }

  /** The level after which a feature opens. */
  getSystemOpenCfg(id: Feature): number | undefined {
    return findRow(this.tables.SystemOpenCfg, 'id', id)?.value;
  }

  getADSLimitCfgByID(id: LimitedVideo): Rows.AdLimitRow | null {
    return this.getCfgByPrimaryKey(this.tables.ADSLimitCfg, id);
  }

  // ---------------------------------------------------------------------------------------------- gear board

  getGearCfg(id: number): Rows.GearRow | undefined {
    return findRow(this.tables.GearCfg, 'ID', id);
  }

  getExpLevelCfg(level: number): Rows.GearLevelRow | undefined {
    return findRow(this.tables.GearLevelCfg, 'Level', level);
  }

  getBossExpLevelCfg(level: number): Rows.GearLevelRow | undefined {
    return findRow(this.tables.BossGearLevelCfg, 'Level', level);
  }

  getAngleSpeed(id: enumVentrelPointerCfg): number {
    return findRow(this.tables.PointerCfg, 'id', id)?.value ?? 0;
  }

  getGuideCfg(step: number): Rows.GuideRow | undefined {
    return findRow(this.tables.GuideCfg, 'id', step);
  }

  // ---------------------------------------------------------------------------------------------- cards, skills

  getCardsCfgList(): readonly Rows.CardRow[] | null {
    return this.tables.CardsCfg ?? null;
  }

  getCardsCfg(id: number): Rows.CardRow | undefined {
    return findRow(this.tables.CardsCfg, 'id', id);
  }

  /** The copies that a card level costs, by quality. */
  getCardConsumption(level: number): Rows.CardLevelRow | undefined {
    return findRow(this.tables.CardLevelConsumption, 'level', level);
  }

  /** Nothing on the top level. */
  getCardLevelUpPrice(card: Rows.CardRow | undefined, level: Rows.CardLevelRow | undefined): number | undefined {
    return card && level?.[QUALITIES[card.quality - 1]];
  }

  /** All copies that a card of this quality can use: the card itself and every level's price. */
  getCardMaxConsumption(quality: number): number {
    let sum = 1;
    for (const row of this.tables.CardLevelConsumption ?? []) sum += row[QUALITIES[quality - 1]] ?? 0;
    return sum;
  }

  getSummonLevel(level: number): Rows.SummonRow | undefined {
    return findRow(this.tables.SummonLevel, 'level', level);
  }

  /** A draw button, counted from 1. */
  getRaffleConsumeCfg(button: number): Rows.RaffleRow | undefined {
    return this.tables.RaffleConsumeCfg?.[button - 1];
  }

  getSkillCfgList(): readonly Rows.SkillRow[] | null {
    return this.tables.SkillsCfg ?? null;
  }

  getSkillsCfg(id: number): Rows.SkillRow | undefined {
    return findRow(this.tables.SkillsCfg, 'id', id);
  }

  getSkillConsumption(level: number): Rows.CostRow | undefined {
    return findRow(this.tables.SkillLevelConsumption, 'level', level);
  }

  getSkillMaxConsumption(): number {
    let sum = 1;
    for (const row of this.tables.SkillLevelConsumption ?? []) sum += row.cons ?? 0;
    return sum;
  }

  // ---------------------------------------------------------------------------------------------- goods, tasks, story

  getMedicineCfg(id: number): Rows.MedicineRow | undefined {
    return findRow(this.tables.MedicineCfg, 'ID', id);
  }

  getMedicineLevelCfg(level: number): Rows.CostRow | undefined {
    return findRow(this.tables.MedLevelCfg, 'level', level);
  }

  getTaskCfgById(id: number): Rows.TaskRow | undefined {
    return this.tables.TaskCfg?.[id - 1];
  }

  getDayTaskCfgById(id: number): Rows.TaskRow | undefined {
    return this.tables.DayTaskCfg?.[id - 1];
  }

  getShopCfgList(): readonly Rows.ShopRow[] {
    return this.tables.ShopCfg ?? [];
  }

  getAppShopCfg(): readonly Rows.AppShopRow[] {
    return this.tables.AppShopCfg ?? [];
  }

  getAppShopCfgById(good: number): Rows.AppShopRow | null {
    return this.getCfgByPrimaryKey(this.tables.AppShopCfg, good, 'GoodID');
  }

  getAccelerateFightCfg(): Tables['AccelerateFightCfg'] {
    return this.tables.AccelerateFightCfg ?? [];
  }

  getStoryMissionCfgById(id: number): Rows.MissionRow | null {
    return this.getCfgByPrimaryKey(this.tables.StoryMissionCfg, id);
  }

  /** A new list of a chapter's lines in their order. */
  getStoryCfgByChapter(chapter: number): Rows.StoryRow[] {
    const lines = (this.tables.StoryCfg ?? []).filter((row) => row.Chapter === chapter);
    return lines.sort((a, b) => a.id - b.id);
  }

  /** The gift of a code as a player types it. */
  getCode(code: string): Rows.GiftRow | undefined {
    const typed = code.trim().toUpperCase();
    return typed ? this.tables.giftCfg?.find((row) => String(row.gift_num).toUpperCase() === typed) : undefined;
  }

  /** The code that greets players from a feed card. */
  getCodeJoin(id: number): Rows.GiftRow | undefined {
    return this.tables.giftCfg?.[id - 1];
  }
}
