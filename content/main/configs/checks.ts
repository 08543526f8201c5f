import type { ContentView } from '@tools/build/types';
import { AGES, SOLDIER_TYPES } from './assets';
import { Goods } from './goods';

type Row = Record<string, unknown>;
type Tables = Record<string, Row[]>;

const CELLS = 18;
const MOST_WAVES = 20;
const SOLDIERS = AGES * SOLDIER_TYPES;

/** Tables whose rows are found by position. */
const BY_POSITION = ['SoldierCfg', 'EnemyCfg', 'BossCfg', 'BossLevelCfg', 'NewCopyLevelCfg1', 'NewCopyLevelCfg'];
/** Tables of battles, and where their enemies stand. */
const BATTLES = {
  LevelCfg: 'SoldierCfg',
  NewCopyLevelCfg1: 'SoldierCfg',
  NewCopyLevelCfg: 'SoldierCfg',
  BossLevelCfg: 'BossCfg',
};

/** The bundles of a world's art. */
const MAIN_ART = {
  map: 'map',
  bosses: 'TroopBoss',
  icons: 'icon',
  cards: 'cardIcon',
  gears: 'ventrelimgs',
  voices: 'audio',
  landscapes: ['map', ''],
};

const finder = (content: ContentView) => (kind: Parameters<ContentView['has']>[0]) =>
  function* (who: string, from: string, path: string) {
    if (!content.has(kind, from, path)) yield `${who}: no ${kind} "${path}" in "${from}"`;
  };

/** Worlds beside the main one whose people are the same. */
export const sideArt = (...landscapes: [bundle: string, folder: string]) => ({ ...MAIN_ART, landscapes });

/** What the tables of every world name and what isn't there. */
export function* checkWorldSet(content: ContentView, bundle: string, art = MAIN_ART): Generator<string> {
  const tables: Tables = content.table(bundle, 'GameJsonCfg');
  const rows = (name: string) => tables[name] ?? [];
  const has = finder(content);
  const [frame, skeleton, prefab] = [has('frame'), has('skeleton'), has('prefab')];

  for (const name of [...BY_POSITION, 'LevelCfg']) yield* gaps(name, rows(name));

  for (const { line, ages } of rows('AgeLockSpendCfg')) {
    for (const { age, sprDown, bg } of ages as { age: number; sprDown: string; bg: string }[]) {
      const who = `line ${line}, age ${age}`;
      yield* frame(who, art.map, sprDown);
      yield* frame(who, art.landscapes[0]!, art.landscapes[1] + bg);
      if (!content.skeleton(art.map, 'base')?.skins[sprDown]) yield `${who}: the base has no skin "${sprDown}"`;
      if (!tables[`base${age}`]) yield `${who}: no table of base levels`;
    }
  }
  for (const { id: cycle, SoldierResCfg } of Object.values(tables.SoldierResTime!)) {
    for (const look of SoldierResCfg as Record<string, string & string[]>[]) {
      const who = `soldier ${look.id}, cycle ${cycle}`;
      yield* prefab(who, look.bundle!, `${look.path}/${look.preform}`);
      yield* frame(who, look.iconInfo![0]!, look.iconInfo![1]! + look.iconName);
      yield* frame(who, look.gearIconInfo![0]!, look.gearIconInfo![1]! + look.gearIconName);
      yield* skeleton(who, look.spineRes![0]!, look.spineRes![1]!);
    }
  }
  for (const boss of rows('BossCfg')) {
    yield* prefab(`boss ${boss.id}`, art.bosses, String(boss.prefab));
    yield* frame(`boss ${boss.id}`, art.icons, `boss/${boss.icon}`);
  }
  for (const card of rows('CardsCfg')) {
    yield* frame(`card ${card.id}`, art.cards, String(card.icon));
    yield* frame(`card ${card.id}`, art.cards, `bg${card.quality}`);
  }
  for (const [name, enemies] of Object.entries(BATTLES))
    for (const row of rows(name)) yield* battle(`${name} ${row.id}`, row, rows(enemies).length);
  const chapters = new Set(rows('StoryCfg').map(({ Chapter }) => Chapter));
  for (const { id } of rows('StoryMissionCfg')) if (!chapters.has(id)) yield `mission ${id}: no dialogue`;
  yield* texts(content, tables);
}

/** The same for a world with a gear board. */
export function* checkGearSet(content: ContentView, bundle: string, art = MAIN_ART): Generator<string> {
  yield* checkWorldSet(content, bundle, art);
  const tables: Tables = content.table(bundle, 'GameJsonCfg');
  const rows = (name: string) => tables[name]!;
  const has = finder(content);

  for (const { id, void1 } of rows('SoldierCfg')) yield* has('sound')(`soldier ${id}`, art.voices, String(void1));
  if (art === MAIN_ART) {
    const landscapes = rows('AgeLockSpendCfg').flatMap(({ ages }) => (ages as { bg: string }[]).map(({ bg }) => bg));
    for (const bg of new Set(landscapes)) yield* has('skeleton')(`landscape ${bg}`, art.map, `animap/${bg}`);
  }
  const gears = new Map(rows('GearCfg').map((gear) => [gear.ID as number, gear]));
  for (const { ID, Img, CRB } of gears.values()) {
    if (Img) yield* has('frame')(`gear ${ID}`, art.gears, `gears/${Img}`);
    if (CRB && !gears.has(CRB as number)) yield `gear ${ID}: merges into ${CRB}, which does not exist`;
  }
  for (const name of ['LevelCfg', 'NewCopyLevelCfg1', 'BossLevelCfg'])
    for (const row of rows(name)) yield* board(`${name} ${row.id}`, row, gears);
  for (const { id, ShopGears = [], Pos = 1 } of rows('GuideCfg')) {
    for (const gear of ShopGears as number[]) if (gear && !gears.has(gear)) yield `tutorial ${id}: no gear ${gear}`;
    if (!onBoard(Pos)) yield `tutorial ${id}: no cell ${Pos}`;
  }
  for (const { id, Soldier, MyAge } of rows('DynamicsCfg') ?? []) {
    if (Number(Soldier) > SOLDIERS || Number(MyAge) > AGES) yield `walker ${id}: no soldier ${Soldier} in age ${MyAge}`;
  }
}

export function* checkMainSet(content: ContentView, bundle: string): Generator<string> {
  const tables: Tables = content.table(bundle, 'GameJsonCfg');
  yield* gaps('TaskCfg', tables.TaskCfg!);
  yield* gaps('CopyLevelCfg', tables.CopyLevelCfg!);
  for (const { id, icon } of tables.SkillsCfg!) {
    if (!content.has('frame', 'cardIcon', String(icon))) yield `skill ${id}: no frame "${icon}" in "cardIcon"`;
  }
  yield* texts(content, tables);
}

const onBoard = (cell: unknown) => Number(cell) >= 1 && Number(cell) <= CELLS;

function* gaps(name: string, rows: Row[]): Generator<string> {
  const at = rows.findIndex(({ id }, i) => id !== i + 1);
  if (at >= 0) yield `${name}: row ${at + 1} has the id ${rows[at]!.id}`;
}

function* board(who: string, row: Row, gears: Map<number, Row>): Generator<string> {
  const placed = [...(row.GearPos as [number, number][]), ...(row.PayGears as [number, number][])];
  for (const [gear, cell] of placed)
    if (!gears.has(gear) || !onBoard(cell)) yield `${who}: gear ${gear} on cell ${cell}`;
  if (new Set(placed.map(([, cell]) => cell)).size < placed.length) yield `${who}: two gears on one cell`;
  if (!placed.some(([gear]) => gears.get(gear)?.Type === 0)) yield `${who}: no pointer gear, nothing turns`;
  for (const gear of (row.ShopGears as number[][]).flat()) {
    if (gear > 0 && !gears.has(gear)) yield `${who}: the shop offers gear ${gear}`;
  }
}

/** `units`: how many kinds of enemies there are. */
function* battle(who: string, row: Row, units: number): Generator<string> {
  for (const [goods] of (row.Reward ?? []) as [number, number][]) {
    if (!Object.values<number>(Goods).includes(goods)) yield `${who}: pays unknown goods ${goods}`;
  }
  if (row.time1 === undefined) yield `${who}: no waves`;
  if (row[`time${MOST_WAVES + 1}`] !== undefined) yield `${who}: more than ${MOST_WAVES} waves`;
  for (const [column, wave] of Object.entries(row)) {
    if (!column.startsWith('battle')) continue;
    for (const group of String(wave).split(';')) {
      const [id = 0, count = 0] = group.split(',').map(Number);
      if (!(id >= 1 && id <= units && count > 0)) yield `${who}: ${column} sends "${group}"`;
    }
  }
}

/** Every Chinese cell is a text that players of all languages read. */
function* texts(content: ContentView, tables: Tables): Generator<string> {
  for (const [name, table] of Object.entries(tables)) {
    if (name === 'TextCfg' || name === 'WordsCfg') continue;
    for (const text of new Set(chinese(table))) if (!content.text(text)) yield `${name}: no translation of "${text}"`;
  }
}

function* chinese(value: unknown): Generator<string> {
  if (typeof value === 'string' && /\p{Script=Han}/u.test(value)) yield value;
  else if (typeof value === 'object' && value) for (const item of Object.values(value)) yield* chinese(item);
}
