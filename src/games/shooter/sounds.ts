import type { AudioCnfTable } from '@/framework';

/** Shots and hits come so often that they must leave sources to what is heard once. */
export const CROWD = { volume: 0.4, sources: 2 } as const;

/** Sounds of the serpent tower and the gear dragon; each game has them in a bundle of its own. */
export const TOWER_SOUNDS = [
  ...['bgm', 'buff', 'bullet', 'burn', 'doubleSword', 'fail', 'godGun', 'mission', 'palm', 'pinkfire', 'dragonHit'],
  ...['rake', 'typhoon', 'lotus', 'goldGod', 'classic', 'swordHit', 'barrier', 'dragonBallGet', 'dragonBallShow'],
  ...['electric', 'fireball', 'ice', 'icebreak', 'lightningBullet', 'magic', 'wind'],
] as const;

const OFTEN = ['bullet', 'dragonHit', 'enemyHit', 'carHit'];

export const soundTable = (bundleName: string, names: readonly string[]): AudioCnfTable =>
  Object.fromEntries(names.map((path) => [path, { path, bundle: bundleName, varies: OFTEN.includes(path) }]));
