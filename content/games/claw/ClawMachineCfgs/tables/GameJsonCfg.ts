import { checkLaneGame } from '@content/games/shared/lanegames/checks';
import { armyGifts, four, type Gift, laneGameTables, soon, type Wave } from '@content/games/shared/lanegames/tables';
import type { Checks } from '@tools/build/types';

const all: Record<number, Gift> = {
  ...armyGifts(2, [1, 2, 3, 5]),
  10501: { quality: 2, value: 0.5, text: '时代落后时 +{0}', picture: 'behind' },
  10601: { quality: 3, value: 1, text: '立刻升级时代', picture: 'home' },
  ...four(10701, [0.5, 0.7, 0.85, 1], { text: '下次 {0} 机会升级时代', picture: 'homeLuck' }),
  ...four(10801, [0.2, 0.4, 0.8, 1.6], { text: '人少时 +{0}', picture: 'few' }),
  10901: { quality: 1, value: 0.5, isCount: true, text: '爪子提前 {0} 秒', picture: 'claw' },
  10902: { quality: 2, value: 1, isCount: true, text: '爪子提前 {0} 秒', picture: 'claw' },
};

/** Enemies come alone at first: each toy counts. */
const round = (melee: number, ranged: number, heavy: number): Wave[] => [
  [10, melee],
  [10, melee - 1, ranged],
  [10, melee],
  [10, 1, ranged, heavy],
];
/** Large ones: a crowd of small ones would hide who is winning. */
const siege = (heavy: number): Wave[] => [
  [10, 2, 0, heavy],
  [10, 0, 2, heavy],
];
const WAVES: Wave[][] = [
  soon([...round(1, 1, 0), ...round(2, 1, 0), ...round(2, 1, 0)]),
  [...round(2, 1, 1), ...round(2, 1, 1), ...round(2, 1, 1)],
  [...round(3, 1, 1), ...round(3, 1, 1), ...round(3, 1, 1)],
  // Nobody has to play for ever.
  [...round(3, 2, 1), ...round(4, 2, 2), ...[3, 5, 8, 12, 17].flatMap((heavy) => siege(heavy))],
];

const HOME = 10601;
/** Each chest holds its own quality, and always the next age. */
const pools = [1, 2, 3, 4].map((quality) => [
  HOME,
  ...Object.keys(all)
    .map(Number)
    .filter((id) => all[id]!.quality === quality && id !== HOME),
]);

const GameJsonCfg = laneGameTables({
  homes: [6500, 6500, 7000, 8000, 9500, 12000],
  // A crowd against a few heroes.
  enemies: [0.33, 0.075],
  strength: [10, 11, 12, 13.5, 14.5, 16],
  progress: 1.3,
  levels: WAVES,
  lasts: 65,
  results: [[1, 1, 1, 1]],
  faces: [1],
  exp: () => 100,
  gifts: all,
  pools,
  parameters: {
    // The claw's rest; the dice that nobody throws here.
    ...{ 17: 10, 18: [1, 0, 0, 0], 19: [0, 0, 0, 0] },
    // Weights of the toys' ages, by our own age.
    ...{ 21: '70,24,6', 22: '25,50,20,5', 23: '10,25,45,16,4' },
    ...{ 24: '0,10,25,45,16,4', 25: '0,0,10,25,45,20', 26: '0,0,0,10,30,60' },
    // One more than the toys of a refill; half the claw's speeds, down and sideways.
    ...{ 27: 3, 28: 130, 29: 70 },
  },
});

export default { GameJsonCfg };

export const checks: Checks = (content) => checkLaneGame(content, GameJsonCfg, 'ClawMachineImgs');
