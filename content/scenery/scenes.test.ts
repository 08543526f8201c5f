import { boundsOf } from '@content/figures/bounds';
import { describe, expect, test } from 'vitest';
import { homes } from './homePuppet';
import { SCENES } from './scenes';

/** Where feet may stand, and a little grass over the edge. */
const LOWEST_FEET = 1194;
const GRASS = 10;

describe.each(SCENES.map((scene, i) => ({ age: i + 1, scene })))('age $age', ({ scene }) => {
  test('nothing in front hides a unit', () => {
    expect(boundsOf(scene.landscape.layers.front).y).toBeGreaterThan(LOWEST_FEET - GRASS);
  });

  test('the home has its size and stands on the ground', () => {
    const { y, height } = boundsOf(scene.base('#3fa7ff'));
    expect(-y).toBeGreaterThanOrEqual(250);
    expect(-y).toBeLessThanOrEqual(285);
    expect(y + height).toBeLessThan(20);
  });
});

test('both teams have the same homes, in their own colours', () => {
  const [own, enemy] = [homes('blue'), homes('red')];
  expect(Object.keys(own.skins!)).toEqual(SCENES.map((_, i) => `base${i + 1}`));
  expect(enemy.skins).toEqual(own.skins);
  for (const { left, right } of Object.values(own.skins!)) {
    const art = (puppet: typeof own) => puppet.pictures[left!]!.svg + puppet.pictures[right!]!.svg;
    expect(art(enemy)).not.toBe(art(own));
  }
});
