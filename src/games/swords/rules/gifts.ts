/*
 * Turns a treasure's text into gifts to choose from, and applies the one that is taken. drawGifts
 * looks up each entry in the game's tables and draws at most one gift for it, with USELESS asked
 * about the game as it stands. takeGift picks the effect by the gift's category and changes the
 * running game directly.
 */
import { categoryOf } from '../../shared/categoryOf';
import type { BuffType } from '../RSDGameData';
import type { SwordsGame } from './SwordsGame';

/**
 * What a treasure offers: its text names pools, or gifts themselves. Pools give what isn't there yet, in name and in
 * picture, and what is of use now, as long as they can.
 */
export function drawGifts(treasure: string, game: SwordsGame, random: () => number): BuffType[] {
  const { tables } = game;
  const gifts: BuffType[] = [];
  const icons = new Set<string>();
  for (const entry of treasure.split(',')) {
    const pool = tables.getBuffListByPoolID(entry);
    const rows = (pool ? pool.buffPool : [entry]).flatMap((id) => tables.getBuffByBuffID(id) ?? []);
    const isFresh = (row: BuffType) =>
      !gifts.includes(row) && !icons.has(row.icon) && !USELESS[categoryOf(row)]?.(game);
    const fresh = pool ? rows.filter(isFresh) : rows;
    // When nothing fresh is left, the whole pool counts again, so a repeat is possible. Without
    // any rows the index is 0, the gift undefined, and the entry is skipped.
    const choice = fresh.length ? fresh : rows;
    const gift = choice[Math.floor(random() * choice.length)];
    if (!gift) continue;
    gifts.push(gift);
    if (pool) icons.add(gift.icon);
  }
  return gifts;
}

/** When a gift would change nothing. */
const USELESS: Record<number, (game: SwordsGame) => boolean> = {
  // A hit is critical when a random number is at most this value, so at 1 each hit already is.
  5: ({ weaponBaoji }) => weaponBaoji >= 1,
  9: ({ role }) => role.isWhole,
};

const EFFECTS: Record<number, (game: SwordsGame, value: number) => void> = {
  0: (game, value) => {
    game.weaponAttackDamage += value;
  },
  1: (game, value) => {
    game.waeponRotateSpeed += value;
  },
  2: ({ ring }, value) => ring.addWeapon(value),
  3: (game, value) => {
    game.weaponNaijiu += value;
    game.ring.updateWeaponNaijiu();
  },
  4: (game, value) => {
    game.weaponScale += value;
    game.ring.updateWeaponScale();
  },
  5: (game, value) => {
    game.weaponBaoji += value;
  },
  6: (game, value) => {
    game.weaponBaoshang += value;
  },
  7: (game, value) => {
    game.experienceBasic += value;
  },
  8: (game, value) => {
    game.speedBasic += value;
  },
  9: ({ role }, value) => {
    role.playerHP += 100 * value;
    role.setPlayerHurt(0);
  },
  // Only the difference is passed on: with 6 swords and a value of 2 that is 12 - 6 = 6.
  10: ({ ring }, value) => ring.addWeapon(ring.weaponNum * value - ring.weaponNum),
  20: (game, value) => {
    game.weaponAttackDamage = Math.floor(game.weaponAttackDamage * value);
  },
};

export function takeGift(game: SwordsGame, gift: BuffType): void {
  EFFECTS[categoryOf(gift)]?.(game, gift.buffParametric);
}
