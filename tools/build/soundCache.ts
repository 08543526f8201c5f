import { copyFileSync, existsSync, readFileSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { digest, filesIn, HOME, readJson, write } from './files';
import type { BundleIndex, RenderSound, SoundRecipe } from './types';

const TOOLS = join(HOME, 'tools/build');
const RENDERER = join(TOOLS, 'sounds.ts');

/** Renders each recipe once; what was rendered before comes from the cache. */
export async function renderSounds(
  recipes: Record<string, SoundRecipe>,
  cache: string,
  dir: string,
): Promise<BundleIndex['sounds']> {
  const names = Object.keys(recipes);
  const sounds: BundleIndex['sounds'] = {};
  if (!names.length) return sounds;
  if (!existsSync(RENDERER)) {
    console.warn(`sounds are left out (${names.length}): tools/build/sounds.ts does not exist yet`);
    return sounds;
  }
  const helpers = filesIn(join(TOOLS, 'sounds'), '.ts', '.mjs').map((file) => join(TOOLS, 'sounds', file));
  const code = digest(...[RENDERER, ...helpers].map((file) => readFileSync(file)));
  let render: RenderSound | undefined;
  for (const name of names) {
    const key = digest(
      code,
      JSON.stringify(recipes[name], (_, value) => (typeof value === 'function' ? `${value}` : value)),
    );
    const info = join(cache, `${key}.json`);
    let sound = readJson<{ file: string; bytes: number; duration: number }>(info);
    if (!sound) {
      render ??= ((await import(pathToFileURL(RENDERER).href)) as { renderSound: RenderSound }).renderSound;
      const { file, duration } = await render(recipes[name]!);
      sound = { file: `${name.split('/').pop()}-${digest(file)}.m4a`, bytes: file.length, duration };
      write(join(cache, sound.file), file);
      write(info, JSON.stringify(sound));
    }
    const target = join(dir, sound.file);
    if (!existsSync(target)) {
      copyFileSync(join(cache, sound.file), `${target}.${process.pid}`);
      renameSync(`${target}.${process.pid}`, target);
    }
    sounds[name] = sound;
  }
  return sounds;
}
