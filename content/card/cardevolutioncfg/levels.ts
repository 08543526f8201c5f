import { soldierArt, soldierId } from '@content/main/configs/assets';
import { decimals, levelGold, round } from '@content/main/configs/curves';
import { levelTitle } from '@content/main/configs/levels';
import { ageOfLevel, bossTables, LEVELS, ladderName } from '@content/main/configs/sideLines';
import type { DungeonRow, LevelRow } from '@/player/tables/rows';
import { enemyStrength, gold, soldier, soldierAttack, soldierHp } from './curves';

/** Seconds after the wave before, then how many melee, ranged and heavy enemies come. */
type Wave = [delay: number, melee: number, ranged?: number, heavy?: number];
interface Character {
  /** Hit points of the enemy base, in those of a melee enemy. */
  base: number;
  waves: Wave[];
}

/** The first three are for hands that see the game for the first time. */
const FIRST: Character[] = [
  {
    base: 120,
    waves: [
      [4, 2],
      [7, 3],
      [7, 4],
      [7, 5],
      [8, 6],
      [8, 7],
      [8, 8],
      [8, 9],
    ],
  },
  {
    base: 120,
    waves: [
      [4, 2],
      [7, 2],
      [7, 3, 1],
      [7, 3, 1],
      [8, 4, 1],
      [8, 5, 2],
      [8, 6, 2],
      [8, 6, 3],
    ],
  },
  {
    base: 125,
    waves: [
      [4, 2],
      [7, 3],
      [7, 3, 1],
      [7, 4, 1],
      [8, 4, 2],
      [8, 5, 2],
      [8, 6, 2],
      [8, 6, 3],
    ],
  },
];

/** They take turns, each with its own answer. */
const CHARACTERS: Character[] = [
  // archers behind a thin line
  {
    base: 200,
    waves: [
      [3, 2],
      [7, 1, 1],
      [7, 2, 2],
      [8, 2, 4],
      [8, 4, 4],
      [8, 4, 5],
      [9, 4, 6],
      [9, 5, 6],
    ],
  },
  // a crowd
  {
    base: 210,
    waves: [
      [4, 6],
      [6, 9],
      [6, 12],
      [6, 14],
      [7, 17],
      [7, 19],
      [7, 22],
      [8, 25],
      [8, 28],
    ],
  },
  // heavy ones
  {
    base: 210,
    waves: [
      [3, 3],
      [8, 3],
      [8, 2, 0, 1],
      [9, 3, 0, 2],
      [10, 3, 1, 2],
      [10, 3, 1, 3],
      [10, 4, 2, 4],
    ],
  },
  // a rush, then quiet
  {
    base: 235,
    waves: [
      [2, 8],
      [4, 5],
      [5, 5, 1],
      [14, 5, 2],
      [9, 7, 3],
      [9, 8, 3, 1],
      [9, 9, 4, 1],
      [9, 10, 5, 2],
    ],
  },
  // everything at once
  {
    base: 235,
    waves: [
      [3, 2],
      [7, 3, 1],
      [7, 3, 1],
      [8, 3, 2],
      [8, 4, 2, 1],
      [8, 4, 3, 1],
      [9, 5, 3, 1],
      [9, 6, 4, 2],
    ],
  },
];

const characterOf = (level: number) => FIRST[level - 1] ?? CHARACTERS[(level - 4) % CHARACTERS.length]!;

const TYPES = [1, 2, 3] as const;
export const OWN_SOLDIERS = soldierId(6, 3);
/** Each level has enemies of its own: rows behind the player's soldiers, with the same figures. */
export const enemyId = (level: number, type: number) => OWN_SOLDIERS + 3 * (level - 1) + type;

const killGold = ({ waves }: Character) =>
  waves.reduce((sum, [, ...counts]) => sum + counts.reduce<number>((s, n, i) => s + (n ?? 0) * gold.perKill[i]!, 0), 0);

function enemyRow(level: number, type: 1 | 2 | 3) {
  const strength = enemyStrength(level);
  const pay = (levelGold(level) * (1 - gold.fromBase) * gold.perKill[type - 1]!) / killGold(characterOf(level));
  return {
    id: enemyId(level, type),
    age: ageOfLevel(level),
    SoldType: type,
    ATKType: type === 2 ? 2 : 1,
    hp: round(soldierHp(1, type) * strength, 3),
    atk: decimals(soldierAttack(1, type) * strength, 1),
    gold: decimals(pay, 1),
    muscle: type,
    point: [1, 2, 4][type - 1]!,
    exp: [2, 3, 6][type - 1]!,
  };
}
const levels = Array.from({ length: LEVELS }, (_, i) => i + 1);
export const enemyRows = levels.flatMap((level) => TYPES.map((type) => enemyRow(level, type)));

/** Figures of the enemies, by art cycle. */
export const enemyArt = (cycle: number) =>
  enemyRows.map(({ id, age, SoldType }) => ({ ...soldierArt(soldierId(age, SoldType), cycle), id }));

const waveColumns = (waves: Wave[], level: number) =>
  Object.fromEntries(
    waves.flatMap(([delay, ...counts], i) => [
      [`time${i + 1}`, delay],
      [`battle${i + 1}`, counts.flatMap((n, type) => (n ? `${enemyId(level, type + 1)},${n}` : [])).join(';')],
    ]),
  );

export const levelCfg = levels.map((level): LevelRow => {
  const character = characterOf(level);
  const basehp = round(character.base * soldier.hp[0]! * 0.1 * enemyStrength(level) * 10, 3);
  return {
    id: level,
    name: levelTitle(level),
    base: ageOfLevel(level),
    basehp,
    baseCoin: Number(((levelGold(level) * gold.fromBase) / basehp).toPrecision(4)),
    ...waveColumns(character.waves, level),
  };
});

/** The daily dungeon: the enemies of every third level, and no base to break. */
const DUNGEONS = 12;
export const newCopyLevelCfg1 = Array.from({ length: DUNGEONS }, (_, i): DungeonRow => {
  const level = 3 * i + 3;
  return { id: i + 1, name: ladderName(i + 1), luck: 20 + 8 * i, ...waveColumns(characterOf(level).waves, level) };
});

/** Boss n waits for the soldiers who win this level. */
const bossAt = (n: number) => 6 + 3.2 * (n - 1);
const BOSS = { hp: 260, attack: 9 };
export const bosses = bossTables((boss) => ({
  hp: round(soldierHp(1, 1) * BOSS.hp * enemyStrength(bossAt(boss))),
  atk: round(soldierAttack(1, 1) * BOSS.attack * enemyStrength(bossAt(boss))),
}));
