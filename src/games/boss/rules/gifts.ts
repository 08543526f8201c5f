import { categoryOf } from '../../shared/categoryOf';
import type { GiftRow } from '../HUGE_DataMgr';
import type { BossBattle } from './BossBattle';
import type { HUGE_Hero } from './HUGE_Hero';
import { HERO_ORDER } from './heroOrder';
import type { Card } from './pools';

type ForHero = (hero: HUGE_Hero, amount: number) => void;
const attack: ForHero = (hero, amount) => hero.addAttackPower(1, amount);
const speed: ForHero = (hero, amount) => hero.addAttackSpeed(1, amount);
const crit: ForHero = (hero, amount) => hero.addCritChance(1, amount);
const critPower: ForHero = (hero, amount) => hero.addCritMultiplier(1, amount);
const bullets: ForHero = (hero, amount) => hero.addBulletCount(1, amount);
const attackShare: ForHero = (hero, amount) => hero.addAttackPower(2, 1 + amount);

/** From 4 on, each of them for one hero after the other. */
const FOR_ONE = [attack, speed, crit, critPower, bullets, attackShare];
const FIRST = 4;
const FOR_ALL: Readonly<Record<number, ForHero>> = { 40: attackShare, 41: speed, 42: critPower, 43: crit };

type ForParty = (battle: BossBattle, amount: number, newcomer?: number) => void;
const FOR_PARTY: Readonly<Record<number, ForParty>> = {
  0: ({ party }, share) => party.setRoleHPMax(share),
  1: ({ party }, share) => party.playerAddHP(party.roleHPMax * share),
  2: ({ party }, chance) => party.addDrinkBlood(chance),
  3: ({ party }, share) => party.addSubDamage(share),
  44: ({ party }, share) => party.keepAddHP(share),
  45: ({ party }, share) => party.addDrinkBloodEffect(share),
  46: (battle, _, newcomer) => {
    if (newcomer) battle.addHero(newcomer);
    battle.party.newHeroAddHP();
  },
  47: ({ party }, chance) => party.addMissDamage(chance),
};

/** Whom a card makes better; null if it isn't one hero alone. */
export function heroOf(row: GiftRow): number | null {
  const place = categoryOf(row) - FIRST;
  return place >= 0 && place < FOR_ONE.length * HERO_ORDER.length ? HERO_ORDER[place % HERO_ORDER.length]! : null;
}

/** Attack power and bullets are told as they are, everything else as a share. */
export function amountOf(row: GiftRow): string {
  const effect = FOR_ONE[Math.floor((categoryOf(row) - FIRST) / HERO_ORDER.length)];
  const { buffParametric: amount } = row;
  return effect === attack || effect === bullets ? String(amount) : `${Math.round(100 * amount)}%`;
}

/** A card takes effect. What is meant for a hero who isn't there is lost. */
export function give(battle: BossBattle, { row, newcomer }: Card): void {
  const category = categoryOf(row);
  const amount = row.buffParametric;
  const heroes = battle.heroes as HUGE_Hero[];
  FOR_PARTY[category]?.(battle, amount, newcomer);
  for (const hero of heroes) FOR_ALL[category]?.(hero, amount);
  const one = heroes.find(({ id }) => id === heroOf(row));
  if (one) FOR_ONE[Math.floor((category - FIRST) / HERO_ORDER.length)]!(one, amount);
}
