/*
 * Gives a bundle its sounds, rendering only those the cache lacks. `renderSounds` derives a key
 * for each recipe, lets `rendered` read or fill that cache entry, and copies the file into the
 * bundle's directory. All calls in the process share `rendering`, so that equal keys wait for one
 * job.
 */
import { copyFileSync, existsSync, readFileSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import { digest, filesIn, HOME, readJson, write } from './files';
import { renderSound } from './sounds';
import type { BundleIndex, SoundRecipe } from './types';

const RENDERER = join(HOME, 'tools/build/sounds');

interface Sound {
  file: string;
  bytes: number;
  duration: number;
}

/** By the place in the cache: several bundles may want the same sound at the same time. */
const rendering = new Map<string, Promise<Sound>>();

/** Renders each recipe once; what was rendered before comes from the cache. */
export async function renderSounds(
  recipes: Record<string, SoundRecipe>,
  cache: string,
  dir: string,
): Promise<BundleIndex['sounds']> {
  const names = Object.keys(recipes);
  if (!names.length) return {};
  // The renderer's own sources are part of each key, so a change to them renders everything anew.
  const code = digest(...filesIn(RENDERER, '.ts', '.mjs').map((file) => readFileSync(join(RENDERER, file))));
  const one = async (name: string) => {
    const info = join(cache, `${digest(code, JSON.stringify(recipes[name]))}.json`);
    // Nothing is awaited between `get` and `set`, so no second job for the same key can slip in.
    const job = rendering.get(info) ?? rendered(name, recipes[name]!, cache, info);
    rendering.set(info, job);
    const sound = await job.finally(() => rendering.delete(info));
    const target = join(dir, sound.file);
    if (!existsSync(target)) {
      // The copy grows under a name of this process and is then renamed, so `target` doesn't
      // appear half written.
      copyFileSync(join(cache, sound.file), `${target}.${process.pid}`);
      renameSync(`${target}.${process.pid}`, target);
    }
    return [name, sound] as const;
  };
  return Object.fromEntries(await Promise.all(names.map(one)));
}

async function rendered(name: string, recipe: SoundRecipe, cache: string, info: string): Promise<Sound> {
  const known = readJson<Sound>(info);
  if (known) return known;
  const { file, duration } = await renderSound(recipe).catch((error: Error) => {
    throw new Error(`sound "${name}": ${error.message}`);
  });
  const sound = { file: `${name.split('/').pop()}-${digest(file)}.m4a`, bytes: file.length, duration };
  // The sound goes first: the entry in `info` counts as proof that it is there.
  write(join(cache, sound.file), file);
  write(info, JSON.stringify(sound));
  return sound;
}
