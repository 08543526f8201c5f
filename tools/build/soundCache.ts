import { copyFileSync, existsSync, readFileSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import { digest, filesIn, HOME, readJson, write } from './files';
import { renderSound } from './sounds';
import type { BundleIndex, SoundRecipe } from './types';

const RENDERER = join(HOME, 'tools/build/sounds');

/** Renders each recipe once; what was rendered before comes from the cache. */
export async function renderSounds(
  recipes: Record<string, SoundRecipe>,
  cache: string,
  dir: string,
): Promise<BundleIndex['sounds']> {
  const names = Object.keys(recipes);
  if (!names.length) return {};
  const code = digest(...filesIn(RENDERER, '.ts', '.mjs').map((file) => readFileSync(join(RENDERER, file))));
  const one = async (name: string) => {
    const key = digest(code, JSON.stringify(recipes[name]));
    const info = join(cache, `${key}.json`);
    let sound = readJson<{ file: string; bytes: number; duration: number }>(info);
    if (!sound) {
      const { file, duration } = await renderSound(recipes[name]!).catch((error: Error) => {
        throw new Error(`sound "${name}": ${error.message}`);
      });
      sound = { file: `${name.split('/').pop()}-${digest(file)}.m4a`, bytes: file.length, duration };
      write(join(cache, sound.file), file);
      write(info, JSON.stringify(sound));
    }
    const target = join(dir, sound.file);
    if (!existsSync(target)) {
      copyFileSync(join(cache, sound.file), `${target}.${process.pid}`);
      renameSync(`${target}.${process.pid}`, target);
    }
    return [name, sound] as const;
  };
  return Object.fromEntries(await Promise.all(names.map(one)));
}
