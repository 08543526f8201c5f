/**
 * Every knob of the main world's balance. Turn one, run `npm run simulate`, play.
 * Levels are numbered from 1 to 101 in every time line; ages from 1 to 6 or 12.
 */

/** Two or three leading digits, so that prices read well. */
export function round(value: number, digits = 2): number {
  if (value <= 0) return 0;
  const unit = 10 ** Math.max(0, Math.floor(Math.log10(value)) + 1 - digits);
  return Math.round(value / unit) * unit;
}
export const decimals = (value: number, digits = 2) => Number(value.toFixed(digits));

// ------------------------------------------------------------------------------------------------ gold

export const gold = {
  /** What winning level 1 for the first time pays, all sources together. */
  firstLevel: 1000,
  /** Growth per level. The gold gear and the gold offer grow by the same 1.2 in code: leave it. */
  growth: 1.2,
  /** Shares of the first win. The rest is the level's reward, which is paid once. */
  fromKills: 0.7,
  fromBase: 0.1,
  /** Gold of one kill before the level's multiplier, by soldier type. */
  perKill: [1, 2, 4],
  /** A new player's purse. */
  atStart: 0,
};
export const levelGold = (level: number) => gold.firstLevel * gold.growth ** (level - 1);

/** Price of leaving each age. Six levels of growth make one age: 1.2^6 = 2.98. */
export const agePrice = [
  3000, 8952, 26748, 79872, 238488, 712128, 2126400, 6349416, 18959244, 56612004, 169042548, 504758328,
];

/** Prices inside an age as shares of the price of leaving it. */
export const prices = {
  /** The three soldiers of the first age; the first comes with it. Later ones come with their age: a leap for all at once. */
  unlock: [0, 0.08, 0.16],
  /** A soldier's second level, by type, and the growth from level to level. */
  soldierLevel: [0.018, 0.022, 0.028],
  soldierGrowth: 1.6,
  /** The base's second level. */
  baseLevel: 0.015,
  baseGrowth: 1.5,
};
/**
 * The last of six ages has to last for a hundred levels where a line has as many. So its soldiers and its base have more
 * levels than others, and for a while these grow dearer only as fast as new ages would.
 */
export const longAge = { age: 6, levels: 64, cheapFrom: 4, cheapTo: 52, growth: 1.145 };
/** Levels of soldiers and base: enough for the time that an age lasts, and more in the last one. */
export const soldierLevels = (age: number) => (age === longAge.age ? longAge.levels : age < agePrice.length ? 10 : 24);
export const baseLevels = (age: number) => (age === longAge.age ? longAge.levels : age < agePrice.length ? 12 : 21);

/** How much dearer than the first step of an age the step from this level is. */
function dearer(growth: number, age: number, level: number): number {
  const { cheapFrom, cheapTo } = longAge;
  const cheap = age === longAge.age ? Math.max(0, Math.min(level, cheapTo) - cheapFrom) : 0;
  return growth ** (level - 1 - cheap) * longAge.growth ** cheap;
}
const priceIn = (age: number, share: number) => round(agePrice[age - 1]! * share);
export const unlockPrice = (age: number, slot: number) => (age === 1 ? priceIn(age, prices.unlock[slot - 1]!) : 0);
export const soldierPrice = (age: number, slot: number, level: number) =>
  priceIn(age, prices.soldierLevel[slot - 1]! * dearer(prices.soldierGrowth, age, level));
export const basePrice = (age: number, level: number) =>
  priceIn(age, prices.baseLevel * dearer(prices.baseGrowth, age, level));

// ------------------------------------------------------------------------------------------------ strength

export const strength = {
  /**
   * Hit points and attack of the three soldiers of age 1 at level 1. Each has a task: fighters are there first, shooters
   * strike and can't take a blow, heavy ones are a wall.
   */
  hp: [190, 20, 800],
  attack: [80, 170, 140],
  /** In these ages the heavy soldier shoots instead of ramming. */
  gunAges: [4, 5],
  /** From age to age: much more than all levels inside one, so that a new age is a leap. */
  perAge: 2.6,
  /** From soldier level to soldier level, and where an age has to last for long. */
  perLevel: 1.06,
  perLongLevel: 1.12,
  /** Own base at level 1 of age 1; per base level (of the first level's value). */
  base: 13000,
  basePerLevel: 0.1,
};
export const isGun = (age: number, slot: number) => slot === 3 && strength.gunAges.includes(age);
/** How much stronger a level makes than the first one of its age. */
export function raised(age: number, level: number): number {
  const long = age === longAge.age ? Math.max(0, level - longAge.cheapFrom) : 0;
  return strength.perLevel ** (level - 1 - long) * strength.perLongLevel ** long;
}
function soldierValue(first: number, age: number, level: number): number {
  return Math.round(first * strength.perAge ** (age - 1) * raised(age, level));
}
export const soldierHp = (age: number, slot: number, level = 1) => soldierValue(strength.hp[slot - 1]!, age, level);
export const soldierAttack = (age: number, slot: number, level = 1) =>
  soldierValue(strength.attack[slot - 1]!, age, level);
export function baseHp(age: number, level = 1): number {
  const long = age === longAge.age ? Math.max(0, level - longAge.cheapFrom) : 0;
  const growth = (1 + strength.basePerLevel * (level - 1 - long)) * strength.perLongLevel ** long;
  return Math.round(strength.base * strength.perAge ** (age - 1) * growth);
}

/** What the bonuses of all cards are multiplied by: they pile up over fifteen time lines, in which the enemies stay the same. */
export const cardStrength = 0.45;

export const enemy = {
  /** How strong the enemies of level 1 are beside the own soldiers of age 1, level 1. */
  start: 0.335,
  /** Growth per level while the player still gains ages … */
  growth: 1.17,
  /** … and after this level, when only upgrades and cards help. */
  lateFrom: 67,
  lateGrowth: 1.033,
  /** The last wave of a level against its first. */
  lastWave: 1.5,
  /**
   * Hit points and attack of the enemies of age 1, who are tough rather than deadly. Archers wear shooters down and do little to
   * a wall; heavy ones stand for ever before a wall, and fall to shooters.
   */
  hp: [170, 260, 2900],
  attack: [25, 14, 35],
  /** The enemies' age rises every so many levels. */
  levelsPerAge: 7,
  /** Hit points of the enemy base in level 1; they grow with the enemies' strength, and between two levels faster than that. */
  base: 4800,
  baseMore: { by: 1, from: 3, to: 7 },
  /** Board experience and meat of one kill by soldier type. */
  exp: [4, 6, 12],
  meat: [2, 4, 10],
};
const enemyValue = (first: readonly number[], age: number, slot: number) =>
  Math.round(first[slot - 1]! * strength.perAge ** (age - 1));
export const enemyHp = (age: number, slot: number) => enemyValue(enemy.hp, age, slot);
export const enemyAttack = (age: number, slot: number) => enemyValue(enemy.attack, age, slot);
export const enemyAge = (level: number) => Math.min(agePrice.length, Math.ceil(level / enemy.levelsPerAge));
/** Strength of a level's enemies, with the own soldiers of age 1, level 1 as the measure. */
export function levelStrength(level: number): number {
  const early = Math.min(level, enemy.lateFrom) - 1;
  const late = Math.max(0, level - enemy.lateFrom);
  return enemy.start * enemy.growth ** early * enemy.lateGrowth ** late;
}
/** The multiplier that the first wave's enemies of a level carry on top of their age's values. */
export const levelHardness = (level: number) =>
  decimals(levelStrength(level) / strength.perAge ** (enemyAge(level) - 1), 3);
export function enemyBaseHp(level: number): number {
  const { by, from, to } = enemy.baseMore;
  const more = by * Math.min(1, Math.max(0, (level - from) / (to - from)));
  return round(enemy.base * (levelStrength(level) / enemy.start) * (1 + more), 3);
}

// ------------------------------------------------------------------------------------------------ gear board

export const board = {
  /** Degrees per second, and per second squared. */
  pointerSpeed: 240,
  afterHit: 30,
  acceleration: 150,
  gearStep: 45,
  gearSpeed: 180,
  /** Meat: at a battle's start, in the tutorial, per board level, per refresh of the shop. */
  meatAtStart: 25,
  meatInTutorial: 30,
  meatPerLevel: 18,
  refresh: 10,
  /** Experience to the next board level: first, growth. */
  levelExp: 14,
  levelExpGrowth: 1.5,
  levels: 20,
  /** Time alone brings experience, at least so much a second and a new level after so many: no siege lasts for ever. */
  autoExp: 0.5,
  longestLevel: 35,
  /** Share of its price that a sold gear gives back. */
  sell: 0.5,
};
export const boardExp = (level: number) => round(board.levelExp * board.levelExpGrowth ** (level - 1));
export const boardAutoExp = (level: number) =>
  decimals(Math.max(board.autoExp, boardExp(level) / board.longestLevel), 1);

// ------------------------------------------------------------------------------------------------ diamonds

export const diamonds = {
  atStart: 0,
  /** Level rewards: each level, every 5th, every 10th. */
  level: 5,
  fifthLevel: 20,
  tenthLevel: 50,
  /** One drawn card; ten at once. */
  card: 100,
  tenCards: 900,
  /** Daily dungeon: first level, step. */
  dungeon: 20,
  dungeonStep: 5,
};

// ------------------------------------------------------------------------------------------------ dungeons, bosses

/** Both ladders end where a time line with six ages does, so that none is closed to it. */
export const dungeon = {
  /** The campaign level whose enemies dungeon level n has. */
  level: (n: number) => Math.round(3 + 1.35 * n),
};

export const boss = {
  /** The campaign level whose strength boss n has. */
  level: (n: number) => 8 + 4.5 * (n - 1),
  /** Hit points and blow, before that strength multiplies them. */
  hp: 18000,
  attack: 200,
};
