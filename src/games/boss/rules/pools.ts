import { engine } from '@/engine';
import { categoryOf } from '../../shared/categoryOf';
import { drawSome } from '../../shared/draw';
import { numbersOf } from '../../shooter/rules/Mates';
import type { GiftRow, HeroPools } from '../HUGE_DataMgr';
import type { BossBattle } from './BossBattle';
import { HERO_ORDER, NEWCOMER } from './heroOrder';

/** For a page that is asked for without pools. */
const ANY = [1, NEWCOMER.pool, 3];

const pick = <T>(list: readonly T[]): T => list[Math.floor(engine.random() * list.length)]!;

/** The pools of a chest's three cards: its own, or one of those that the party's heroes bring along. */
export function poolsOf(own: string, more: HeroPools, party: readonly number[]): number[] {
  const theirs = party.flatMap((hero) => {
    const text = more[`buff${HERO_ORDER.indexOf(hero) + 1}` as keyof HeroPools];
    return text ? numbersOf(text) : [];
  });
  return numbersOf(own).map((pool) => (pool === NEWCOMER.pool ? pool : pick([pool, ...theirs])));
}

export interface Card {
  row: GiftRow;
  /** Who would join; without him the card for a new hero gives a supper alone. */
  newcomer?: number;
}

/** Who could join, `wish` if possible, else nobody who looks out of a chest. A full party takes nobody in. */
export function drawNewcomer({ heroes, attackSteps, boxes }: BossBattle, wish?: number): number | undefined {
  const others = HERO_ORDER.filter((id) => heroes.every((hero) => hero.id !== id));
  if (heroes.length >= attackSteps.length) return undefined;
  const free = others.filter((id) => boxes.every(({ guest }) => guest !== id));
  return others.find((id) => id === wish) ?? drawSome(free.length ? free : others, 1)[0];
}

/** Cards for bigger sips are for a party that drinks. */
const SIPS = 45;

/** One card from each pool, no card twice if the pools allow it. `guest`: who was seen in the chest. */
export function drawCards(battle: BossBattle, pools: readonly number[], guest?: number): Card[] {
  const { tables } = battle;
  const newcomer = drawNewcomer(battle, guest);
  const isOfUse = (id: number) => battle.party.drinkBlood > 0 || categoryOf({ id }) !== SIPS;
  const drawn: number[] = [];
  for (const pool of pools.length ? pools : ANY) {
    const gifts = pool === NEWCOMER.pool ? [NEWCOMER.gift] : (tables.getBuffPoolById(pool) ?? [pool]);
    const fresh = gifts.filter((gift) => !drawn.includes(gift) && isOfUse(gift));
    drawn.push(pick(fresh.length ? fresh : gifts));
  }
  return drawn.flatMap((id) => {
    const row = tables.getBuffById(id);
    return row ? [id === NEWCOMER.gift ? { row, newcomer } : { row }] : [];
  });
}
