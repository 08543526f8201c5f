import { renderEffect } from './effect';
import { encode } from './encode';
import { renderMusic } from './music';
import type { Recipe } from './recipe';
import { RATE } from './signal';

const EFFECT_KILOBITS = 64;
const MUSIC_KILOBITS = 80;

export async function render(recipe: Recipe): Promise<{ file: Buffer; duration: number }> {
  if ('layers' in recipe) {
    const sound = await renderEffect(recipe);
    return { file: await encode([sound], EFFECT_KILOBITS), duration: sound.length / RATE };
  }
  const { channels, duration } = await renderMusic(recipe);
  return { file: await encode(channels, MUSIC_KILOBITS), duration };
}
