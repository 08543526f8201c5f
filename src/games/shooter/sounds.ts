import type { AudioCnfTable } from '@/framework';

/** Sources for shots and for hits: they come so often that they must leave others to what is heard once. */
export const CROWD = 2;

/** Sounds of the serpent tower and the gear dragon; each game has them in a bundle of its own. */
export const TOWER_SOUNDS = [
  ...['bgm', 'buff', 'bullet', 'burn', 'doubleSword', 'fail', 'godGun', 'mission', 'palm', 'pinkfire', 'dragonHit'],
  ...['rake', 'typhoon', 'lotus', 'goldGod', 'classic', 'swordHit', 'barrier', 'dragonBallGet', 'dragonBallShow'],
  ...['electric', 'fireball', 'ice', 'icebreak', 'lightningBullet', 'magic', 'wind'],
] as const;

const OFTEN = ['bullet', 'dragonHit', 'enemyHit', 'carHit'];

export const soundTable = (bundleName: string, names: readonly string[]): AudioCnfTable =>
  Object.fromEntries(names.map((path) => [path, { path, bundle: bundleName, varies: OFTEN.includes(path) }]));
