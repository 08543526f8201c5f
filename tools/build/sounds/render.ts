/*
 * Renders one recipe into the bytes of a file and its duration in seconds. An effect is encoded
 * whole as one channel, while looped music is first cut into pieces, which are encoded and joined
 * into one file.
 */
import { renderEffect } from './effect';
import { encode, encodePieces, type Quality } from './encode';
import { cutLoop, renderMusic } from './music';
import type { Recipe } from './recipe';
import { RATE } from './signal';

const EFFECT: Quality = { kilobits: 56, rate: RATE };
/** The encoder spends its bits better when there is nothing above 16 kHz. */
const MUSIC: Quality = { kilobits: 78, rate: 32_000 };

export async function render(recipe: Recipe): Promise<{ file: Buffer; duration: number }> {
  if ('layers' in recipe) {
    const sound = await renderEffect(recipe);
    return { file: await encode([sound], EFFECT), duration: sound.length / RATE };
  }
  const { channels, duration } = await renderMusic(recipe);
  // Music without a loop takes the same way as a single piece.
  const pieces = recipe.loop ? cutLoop(channels) : [channels];
  return { file: Buffer.concat(await encodePieces(pieces, MUSIC)), duration };
}
