import { decimals, levelGold, gold as mainGold, round } from '@content/main/configs/curves';
import { killGold, levelReward, levelTitle, type Wave, waveColumns } from '@content/main/configs/levels';
import { ageOfLevel, bossTables, LEVELS, ladderName } from '@content/main/configs/sideLines';
import type { DungeonRow, LevelRow } from '@/player/tables/rows';
import { enemyStrength, mercy, soldier, soldierAttack, soldierHp } from './curves';

/** Here a level is often won before all enemies have come, so they carry less of its gold. */
const gold = { ...mainGold, fromKills: 0.5, fromBase: 0.15 };

type Wall = [cells: number[], beyond: number[]];
interface Character {
  /** How much stronger than their level's the enemies of the first and the last wave are. */
  hard: [first: number, last: number];
  /** Hit points of the enemy base in the first age's melee soldiers. */
  base: number;
  /** Walls on the board, by the cells on both sides, counted from 1. */
  walls?: Wall[];
  waves: Wave[];
}

/** The first three are for hands that see the game for the first time. */
const FIRST: Character[] = [
  {
    hard: [0.4, 0.5],
    base: 10,
    waves: [
      [0.2, 2],
      [9.3, 3],
      [8, 3],
      [8, 4],
      [8, 5],
      [9, 6],
      [9, 8],
    ],
  },
  {
    hard: [0.4, 0.53],
    base: 14,
    waves: [
      [0.2, 2],
      [8.3, 3],
      [7, 4],
      [8, 4, 1],
      [8, 5, 2],
      [9, 6, 2],
      [9, 8, 3],
    ],
  },
  {
    hard: [0.4, 0.55],
    base: 17,
    waves: [
      [0.2, 3],
      [8.3, 4],
      [7, 4, 1],
      [8, 5, 2],
      [8, 6, 2],
      [9, 7, 3],
      [9, 8, 3, 1],
    ],
  },
];

/** They take turns, each with its own answer. */
const CHARACTERS: Character[] = [
  // archers behind a thin line
  {
    hard: [0.62, 3],
    base: 75,
    walls: [
      [
        [1, 2, 3],
        [7, 8, 9],
      ],
    ],
    waves: [
      [0.2, 3],
      [8.8, 3, 2],
      [8, 4, 4],
      [8, 4, 6],
      [9, 5, 8],
      [9, 6, 9],
      [10, 6, 10, 1],
      [10, 7, 12, 1],
    ],
  },
  // a crowd
  {
    hard: [0.6, 3.7],
    base: 100,
    walls: [
      [
        [13, 14],
        [19, 20],
      ],
    ],
    waves: [
      [0.2, 4],
      [7.8, 6],
      [6, 8],
      [7, 10, 1],
      [7, 12, 2],
      [8, 14, 2],
      [8, 16, 3],
      [9, 18, 4],
      [9, 20, 4],
    ],
  },
  // heavy ones
  {
    hard: [0.62, 2.25],
    base: 115,
    walls: [
      [
        [1, 2],
        [7, 8],
      ],
      [
        [19, 20, 21],
        [25, 26, 27],
      ],
    ],
    waves: [
      [0.2, 2],
      [9.8, 2, 0, 1],
      [9, 3, 1, 2],
      [9, 4, 2, 2],
      [10, 4, 2, 3],
      [10, 5, 3, 4],
      [11, 6, 3, 5],
      [11, 6, 4, 6],
    ],
  },
  // a rush, then quiet
  {
    hard: [0.57, 4.4],
    base: 235,
    walls: [
      [
        [8, 14],
        [9, 15],
      ],
    ],
    waves: [
      [0.2, 8],
      [5.8, 6],
      [5, 6, 2],
      [14, 5, 3],
      [10, 6, 3, 1],
      [10, 8, 4, 2],
      [10, 10, 5, 3],
      [10, 12, 6, 4],
    ],
  },
  // everything at once
  {
    hard: [0.58, 1.75],
    base: 135,
    walls: [
      [
        [1, 2, 3],
        [7, 8, 9],
      ],
      [
        [13, 14, 15],
        [19, 20, 21],
      ],
    ],
    waves: [
      [0.2, 4, 1],
      [8.8, 5, 2],
      [7, 6, 3, 1],
      [8, 8, 4, 1],
      [8, 9, 5, 2],
      [9, 10, 6, 3],
      [9, 12, 7, 4],
      [10, 14, 8, 5],
      [10, 16, 9, 6],
    ],
  },
];

const characterOf = (level: number) => FIRST[level - 1] ?? CHARACTERS[(level - 1 - FIRST.length) % CHARACTERS.length]!;

/** What a level and a dungeon with its enemies have in common. */
function battle(level: number) {
  const { hard, walls = [], waves } = characterOf(level);
  const age = ageOfLevel(level);
  const strength = (enemyStrength(level) * mercy(level)) / soldier.perAge ** (age - 1);
  return {
    AttributeMarkup: [hard.map((one) => decimals(one * strength, 3)) as Character['hard']],
    PartitionPos: walls,
    ...waveColumns(waves, age),
  };
}

export const levelCfg = Array.from({ length: LEVELS }, (_, i): LevelRow => {
  const level = i + 1;
  const { base, waves } = characterOf(level);
  const basehp = round(base * soldierHp(1, 1) * enemyStrength(level), 3);
  const pay = levelGold(level);
  return {
    id: level,
    name: levelTitle(level),
    base: ageOfLevel(level),
    basehp,
    baseCoin: Number(((pay * gold.fromBase) / basehp).toPrecision(4)),
    CoinUp: Number(((pay * gold.fromKills) / killGold(waves)).toPrecision(4)),
    Reward: levelReward(level, gold),
    ...battle(level),
  };
});

/** Nobody leaves meat in a dungeon: what the player brings must last. */
const FIRST_MEAT = 120;

/** The daily dungeon: the enemies of every third level, and no base to break. */
const DUNGEONS = 12;
export const newCopyLevelCfg: readonly DungeonRow[] = Array.from({ length: DUNGEONS }, (_, i) => ({
  id: i + 1,
  name: ladderName(i + 1),
  luck: 20 + 8 * i,
  FirstMeat: FIRST_MEAT,
  ...battle(3 * i + 3),
}));

/** A boss is as strong as the enemies of this level would be. */
const bossAt = (boss: number) => 6 + 3.2 * (boss - 1);
const BOSS = { hp: 170, attack: 5 };
/** Bosses leave no points on their way: these pay for what the first three levels of the battle offer. */
const FIRST_SCORE = 12;
export const bosses = bossTables(
  (boss) => ({
    hp: round(soldierHp(1, 1) * BOSS.hp * enemyStrength(bossAt(boss))),
    atk: round(soldierAttack(1, 1) * BOSS.attack * enemyStrength(bossAt(boss))),
  }),
  { FirstMeat: FIRST_MEAT, FirstScore: FIRST_SCORE, time1: 5 },
);
