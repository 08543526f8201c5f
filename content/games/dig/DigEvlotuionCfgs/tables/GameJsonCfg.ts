import { checkLaneGame } from '@content/games/shared/lanegames/checks';
import { four, type Gift, gifts, laneGameTables, type Wave } from '@content/games/shared/lanegames/tables';
import type { Checks } from '@tools/build/types';
import type { DigRows } from '@/games/dig/rows';
import { mining, Ore } from '../ground';

const ROUNDS = 12;
const AGES = 6;
/** Both sides get so much stronger with each age; ours costs a little more, too. */
const STRONGER = 1.4;
const DEARER = 1.1;
/** Melee, ranged, heavy. */
const SOLDIERS = [
  { hp: 20, atk: 4, cost: 4, needTime: 1 },
  { hp: 9, atk: 6, cost: 6, needTime: 2 },
  { hp: 66, atk: 12, cost: 15, needTime: 4 },
] as const;
/** Bosses are the same in every age: as strong as the others of the third one. */
const GUEST = STRONGER ** 2;
/** Whoever has lost is not to wait for the end. */
const HOME = 120;

const ageOf = (round: number): number => Math.min(AGES, Math.ceil(round / 2));
/** What the enemies of a round would cost us in the first age. */
const worthOf = (round: number): number => 15 * 1.51 ** (round - 1);
/**
 * Seconds, and the share of a round's worth: the last wave is the strongest, the first one leaves time to look. They come
 * before those who have beaten the one before stand idly at the enemy's gate.
 */
const WAVES = [
  [3, 0.22],
  [5, 0.33],
  [5, 0.45],
] as const;

function wavesOf(round: number): Wave[] {
  const worth = worthOf(round) / STRONGER ** (ageOf(round) - 1);
  const [light, archer, heavy] = SOLDIERS;
  let rest = 0;
  return WAVES.map(([time, share], i) => {
    let budget = worth * share + rest;
    const hire = ({ cost }: (typeof SOLDIERS)[number], part: number): number => {
      const count = Math.floor((budget * part) / cost);
      budget -= count * cost;
      return count;
    };
    const heavies = i === 2 ? hire(heavy, 0.6) : 0;
    const archers = i > 0 ? hire(archer, 0.5) : 0;
    const lights = Math.max(hire(light, 1), heavies + archers ? 0 : 1);
    rest = Math.max(budget, 0);
    return [time, lights, archers, heavies];
  });
}

const common = gifts();
const all: Record<number, Gift> = {
  ...four(10001, [0.15, 0.25, 0.4, 0.6], common[10001]!),
  ...four(10101, [0.15, 0.25, 0.4, 0.6], common[10101]!),
  ...four(10201, [0.15, 0.25, 0.4, 0.6], common[10201]!),
  ...four(10301, [0.1, 0.15, 0.22, 0.3], common[10301]!),
  ...four(10401, [2, 3, 5, 8], common[10401]!),
  ...four(10501, [0.15, 0.25, 0.35, 0.5], { lasts: true, text: '第二次起\n食物 +{0}', picture: 'haul' }),
  ...four(11001, [1, 2, 4, 8], common[11001]!),
  ...four(12001, [0.15, 0.25, 0.4, 0.6], common[12001]!),
  ...{
    10601: common[10601]!,
    10701: common[10701]!,
    10801: common[10801]!,
    180001: { ...common[180001]!, lasts: true },
  },
  14001: { quality: 1, value: 8, isCount: true, text: '绳子长 {0} 米', picture: 'rope' },
  14002: { quality: 2, value: 14, isCount: true, text: '绳子长 {0} 米', picture: 'rope' },
  16001: { quality: 4, value: 1, lasts: true, text: '最长的绳子', picture: 'rope' },
  18001: { quality: 3, value: 1, isCount: true, lasts: true, text: '每次多挖 {0} 回', picture: 'pickaxe' },
};

const lane = laneGameTables({
  ...{ homes: Array.from({ length: AGES }, (_, i) => Math.round(HOME * STRONGER ** i)), ageOf },
  levels: Array.from({ length: ROUNDS }, (_, i) => wavesOf(i + 1)),
  ...{ results: [], faces: [], exp: () => 100 },
  gifts: all,
  pools: [
    [10301, 12001, 10001, 10101, 14001, 10501, 10401, 10701],
    [10302, 10201, 10002, 14002, 10502, 10402, 10701, 18001],
    [10303, 10203, 10503, 10403, 10701, 18001, 10801, 14002],
    [10304, 10204, 10504, 10404, 10701, 18001, 180001, 16001],
  ],
  // Food at the beginning; depths of the chests' qualities; reach and digs.
  parameters: { 4: 10, 17: '0,10;0,31;0,54;0,80', 18: 58, 19: 3 },
});

const GameJsonCfg = {
  ...lane,
  AgeLockSpendCfg: lane.AgeLockSpendCfg.map(({ line, ages }) => ({
    line,
    ages: ages.map((age, i) => ({ ...age, AttributeMarkup: STRONGER ** i })),
  })),
  BossCfg: lane.BossCfg.map((boss) => ({ ...boss, hp: boss.hp * GUEST, atk: boss.atk * GUEST })),
  EnemyCfg: lane.EnemyCfg.map(({ id, exp }) => {
    const { cost, ...soldier } = SOLDIERS[(id - 1) % SOLDIERS.length]!;
    const age = Math.ceil(id / SOLDIERS.length);
    const looks = { icon: `role${id}`, prefab: `role${id}` };
    return { id, exp, ...soldier, ConsumeGold: Math.round(cost * DEARER ** (age - 1)), ...looks };
  }),
  Sheet2: [],
  Mining: mining(ROUNDS),
  Ore,
} satisfies DigRows & { Sheet2: [] };

export default { GameJsonCfg };

export const checks: Checks = (content) => checkLaneGame(content, lane, 'DigEvolutionImgs');
