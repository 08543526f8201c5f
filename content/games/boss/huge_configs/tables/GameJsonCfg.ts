import { characters, parameters, teams } from '@content/games/shared/shooters/tables';
import type { FeastRound, FeastTables, FlyBoxRow, GiftRow, HeroPools } from '@/games/boss/HUGE_DataMgr';
import { Feast } from '@/games/boss/rules/HUGEGameEnumData';
import { HERO_ORDER, NEWCOMER } from '@/games/boss/rules/heroOrder';
import { Basic } from '@/games/shooter/rules/rows';

const BASIC: Readonly<Record<number, number | string>> = {
  [Basic.basicASPD]: 0.5,
  [Basic.basicATK]: 10,
  [Basic.secondCharATK]: 12,
  [Basic.thirdCharATK]: 16,
  [Feast.forthCharAtk]: 20,
  [Feast.fifthCharAtk]: 24,
  [Basic.basicBullet]: 1,
  [Basic.basicPenetrate]: 0,
  [Basic.bulletFlySpeed]: 13,
  [Basic.basicCrit]: 0.05,
  [Basic.critDamage]: 2,
  [Basic.quake]: 8,
  [Feast.basicHp1]: 300,
  [Feast.basicHp2]: 120,
  [Feast.basicHp3]: 140,
  [Feast.basicHp4]: 160,
  [Feast.basicHp5]: 180,
  [Feast.BossATKCoefficient1]: 1,
  // Three gusts.
  [Feast.BossATKCoefficient2]: 0.4,
  [Feast.BossRoarCoefficient]: 1.3,
  [Feast.BossTrigger1]: '0.45,0.12',
  [Feast.BossTrigger2]: '0.45,0.12',
};

/** Seconds between skills, and their damage in attacks. */
const SKILLS = {
  1: { cd: 14, atk: 14 },
  4: { cd: 15, atk: 15 },
  6: { cd: 13, atk: 13 },
  7: { cd: 12, atk: 12 },
  8: { cd: 16, atk: 16 },
  11: { cd: 14, atk: 14 },
};

// ---- cards: what each category says and shows; those for one hero come six times

const more = (what: string) => `${what}<br/><color=#3f9a1f>+{0}</c>`;
const WORDS: Readonly<Record<number, [words: string, icon: string]>> = {
  0: [more('生命上限'), 'hp'],
  1: ['回复生命<br/><color=#3f9a1f>{0}</c>', 'heal'],
  2: [more('吸血几率'), 'steal'],
  3: ['受到伤害<br/><color=#3f9a1f>-{0}</c>', 'guard'],
  10: [more('射速'), 'speed'],
  16: [more('暴击率'), 'crit'],
  22: [more('暴击伤害'), 'critPower'],
  28: [more('子弹'), 'bullets'],
  34: [more('攻击'), 'attack'],
  40: [more('攻击'), 'attackAll'],
  41: [more('射速'), 'speedAll'],
  42: [more('暴击伤害'), 'critPowerAll'],
  43: [more('暴击率'), 'critAll'],
  44: ['10秒内回复<br/><color=#3f9a1f>{0}</c>', 'regrow'],
  45: [more('吸血量'), 'drink'],
  // The picture is for a full party.
  46: ['加入队伍<br/>还带来生命', 'hp'],
  47: [more('闪避'), 'dodge'],
};

const gifts: GiftRow[] = [];
/** The number of a card; the same card is written once. */
function gift(category: number, buffQuality: number, buffParametric: number, hero = 0): number {
  const [buffCopy1, icon1] = WORDS[category]!;
  const first = 10001 + 100 * (category + hero);
  const same = gifts.filter(({ id }) => id >= first && id < first + 99);
  const known = same.find((row) => row.buffParametric === buffParametric && row.buffQuality === buffQuality);
  const id = known?.id ?? first + same.length;
  if (!known) gifts.push({ id, buffQuality, icon1, buffCopy1, buffParametric });
  return id;
}

/** Pools 11 to 16 belong to the heroes. */
const ownPool = (hero: number): number => 11 + hero;
const pools = [
  { id: 1, buffPool: [gift(0, 1, 0.2), gift(1, 1, 0.45), gift(3, 2, 0.08), gift(44, 2, 0.7), gift(47, 3, 0.08)] },
  { id: 3, buffPool: [gift(40, 2, 0.15), gift(41, 2, 0.15), gift(43, 2, 0.1), gift(42, 2, 0.4)] },
  { id: 4, buffPool: [gift(2, 3, 0.08), gift(45, 2, 0.1), gift(0, 2, 0.3), gift(1, 2, 0.7)] },
  { id: NEWCOMER.pool, buffPool: [gift(46, 4, 0)] },
  ...HERO_ORDER.map((_, hero) => ({
    id: ownPool(hero),
    buffPool: [
      gift(34, 2, 0.4, hero),
      gift(10, 2, 0.4, hero),
      gift(16, 2, 0.25, hero),
      gift(22, 3, 1, hero),
      gift(28, 4, 1, hero),
    ],
  })),
];
const heroPools: HeroPools = Object.fromEntries(HERO_ORDER.map((_, hero) => [`buff${hero + 1}`, `${ownPool(hero)}`]));

// ---- the king's lives

const LIVES = 4;
const ROUNDS = 5;
/**
 * Hit points of the first round, and how they grow from round to round. His blows don't: whoever is quick takes fewer of
 * them, and isn't punished for it.
 */
const KING = { hp: 260, grow: 1.155, att: 15 };
/** At the end of the second round of each life: gifts for the whole party, which are the smaller ones. */
const CHESTS = ['1,3,3', '3,4,1', '4,3,1', '3,1,3'];
/** At the end of the fourth round, when he has raged for a while and there is something to heal. */
const HEART = 0.25;

const rounds = Array.from({ length: LIVES * ROUNDS }, (_, i): FeastRound => {
  const life = Math.floor(i / ROUNDS);
  const place = i % ROUNDS;
  return {
    round: i + 1,
    BossHpType: life + 1,
    BossHp: Math.round((KING.hp * KING.grow ** i) / 10) * 10,
    BossAtt: KING.att,
    BossCoefficient: 1,
    ...(place === 1 && { BossBox: CHESTS[life] }),
    ...(place === 3 && { BloodPack: HEART }),
  };
});

/**
 * Who wants company must fetch it: new heroes, and the best gifts, come by air alone. All but the first of these chests
 * outlast a party that doesn't follow them.
 */
const chests: FlyBoxRow[] = (
  [
    [8, 60, '3,29,1'],
    [35, 280, '1,29,3'],
    [65, 600, '3,29,1'],
    [90, 900, '4,29,3'],
    [115, 1200, '1,3,3'],
    [140, 1600, '3,4,3'],
    [165, 2100, '3,1,3'],
    [190, 2700, '4,3,1'],
  ] as const
).map(([showTime, dragonBallHp, FlyBox], i) => ({ dragonBall: i + 1, showTime, dragonBallHp, FlyBox, ...heroPools }));

const tables: FeastTables = {
  basicParaCfg: parameters(BASIC),
  characterCfg: characters(SKILLS),
  levelCfg: rounds,
  // At table teams strike without a sound of their own.
  mateCfg: teams({ 1: [35, 20, 0.15], 2: [35, 20, 0.08], 3: [35, 20, '0.05,0.1'] }).map((row) => ({
    ...row,
    mateSound: '',
  })),
  buffType: gifts,
  buffPool: pools,
  FlyBoxCfg: chests,
};

export default { GameJsonCfg: tables };
