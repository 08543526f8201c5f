import type { RSD_DataMgr } from '../RSD_DataMgr';
import type { BuffType } from '../RSDGameData';
import type { SwordsGame } from './SwordsGame';

type Tables = Pick<RSD_DataMgr, 'getBuffByBuffID' | 'getBuffListByPoolID'>;

/**
 * What a treasure offers: its text names pools, or gifts themselves. Pools give what isn't there yet, in name and in
 * picture, as long as they can.
 */
export function drawGifts(treasure: string, tables: Tables, random: () => number): BuffType[] {
  const gifts: BuffType[] = [];
  const icons = new Set<string>();
  for (const entry of treasure.split(',')) {
    const pool = tables.getBuffListByPoolID(entry);
    const rows = (pool ? pool.buffPool : [entry]).flatMap((id) => tables.getBuffByBuffID(id) ?? []);
    const fresh = pool ? rows.filter((row) => !gifts.includes(row) && !icons.has(row.icon)) : rows;
    const choice = fresh.length ? fresh : rows;
    const gift = choice[Math.floor(random() * choice.length)];
    if (!gift) continue;
    gifts.push(gift);
    if (pool) icons.add(gift.icon);
  }
  return gifts;
}

/** By the hundreds of a gift's number. */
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
  10: ({ ring }, value) => ring.addWeapon(ring.weaponNum * value - ring.weaponNum),
  20: (game, value) => {
    game.weaponAttackDamage = Math.floor(game.weaponAttackDamage * value);
  },
};

export function takeGift(game: SwordsGame, { id, buffParametric }: BuffType): void {
  EFFECTS[Math.floor((id - 10000) / 100)]?.(game, buffParametric);
}
