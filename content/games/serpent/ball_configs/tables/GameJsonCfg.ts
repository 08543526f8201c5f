import { buffTypes, characters, teams } from '@content/games/shared/shooters/tables';
import type { TowerRound, TowerTables } from '@/games/serpent/BALL_DataMgr';
import { Basic } from '@/games/shooter/rules/rows';

const BASIC: Partial<Record<keyof typeof Basic, number>> = {
  basicASPD: 0.35,
  basicATK: 7,
  basicBullet: 1,
  basicPenetrate: 0,
  moveSpeed: 100,
  bulletFlySpeed: 12,
  basicCrit: 0.05,
  critDamage: 2,
  buffMove: 1.6,
  secondCharATK: 10,
  thirdCharATK: 15,
  quake: 6,
  speedPlusTimes: 1,
  tipsStayTime: 2,
  ballFlySpeed: 500,
};

/** Seconds between skills, and their damage in attacks. */
const SKILLS = {
  1: { cd: 12, atk: 18 },
  4: { cd: 16, atk: 20 },
  6: { cd: 14, atk: 13 },
  7: { cd: 12, atk: 20 },
  8: { cd: 18, atk: 21 },
  11: { cd: 14, atk: 17 },
};

const EARLY = 'ATKplus,3|speedPlus,0.25|critPlus,0.1|penetratePlus,1';
const MIDDLE = 'ATKplus,7|speedPlus,0.4|bulletPlus,1|critPlus,0.2|skillMul,1.5';
const LATE = 'ATKmul,1.5|speedPlus,0.75|bulletPlus,1|critPlus,0.25|skillMul,2';

const BOXES = 36;
/** Every second box keeps a gate. The first one doubles the fire, a third hero comes before the middle; the last box keeps nothing. */
const doorOf = (round: number): number => ({ 2: 3, 12: 2 })[round] ?? (round % 2 || round >= BOXES ? 0 : 1);

/** The first two break soon, so that the first gate is there after a quarter of a minute. The last row is the tail's. */
const levels = Array.from(
  { length: BOXES + 1 },
  (_, i): TowerRound => ({
    round: i + 1,
    dragonHp: [40, 90][i] ?? Math.round((193 * 1.088 ** i) / 5) * 5,
    buffType: doorOf(i + 1),
    buff1: i < 10 ? EARLY : i < 24 ? MIDDLE : LATE,
  }),
);

const ids = Object.keys(SKILLS);

/** No run shows the serpent's balls: their rows are there for the rules alone. */
const ball = (
  dragonBallID: number,
  name: string,
  image: string,
  player: [number, number],
  dragon: [number, number],
) => ({
  ...{ dragonBallID, dragonBallName: name, dragonBallImage: image },
  ...{ playerGetPara1: player[0], playerGetPara2: player[1], dragonGetPara1: dragon[0], dragonGetPara2: dragon[1] },
  ...{ playerGetDes: name, dragonGetDes: name, playerEffect: 'player', dragonEffect: 'dragon' },
});

const tables: TowerTables = {
  basicParaCfg: Object.fromEntries(
    Object.entries(BASIC).map(([name, para]) => [Basic[name as keyof typeof Basic], { para }]),
  ),
  characterCfg: characters(SKILLS),
  levelCfg: levels,
  buffTypeCfg: buffTypes,
  buffOddsCfg: [
    { charAmount: 1, buff1Odds: 1, buff2Odds: 0, buff3Odds: 0 },
    { charAmount: 2, buff1Odds: 1, buff2Odds: 1, buff3Odds: 0 },
    { charAmount: 3, buff1Odds: 1, buff2Odds: 1, buff3Odds: 1 },
  ],
  mateCfg: teams({ 1: [20, 17, 0.3], 2: [25, 25, 0.2], 3: [25, 17, '0.1,1'] }),
  mateOddsCfg: ids.map((id) => ({
    characterID: Number(id),
    mateOdds: ids
      .filter((other) => other !== id)
      .map((other) => `${other},1`)
      .join('|'),
  })),
  dragonBallCfg: [
    { ...ball(1, '冰球', 'ice', [3, 0], [2, 5]), playerEffect: 'dragon', dragonEffect: 'player' },
    { ...ball(2, '火球', 'fire', [0.1, 5], [0.5, 120]), playerEffect: 'dragon' },
    { ...ball(3, '雷球', 'thunder', [5, 0], [3, 0]), dragonEffect: 'player' },
    ball(4, '风球', 'wind', [2, 5], [135, 5]),
    ball(5, '雾球', 'vague', [4, 8], [0.5, 5]),
  ],
  dragonBallShowCfg: [30, 70, 110, 150].map((showTime) => ({ showTime, distance: 6, dragonBallHp: 10 * showTime })),
};

export default { GameJsonCfg: tables };
