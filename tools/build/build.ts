/*
 * Builds the bundles, then the list of their prefabs, and in a full build also the fonts. The
 * bundles are built side by side and share one set of workers; each decides by its key whether it
 * has anything to do. The fonts come last because they need the characters in the built tables. A
 * fault in one bundle is collected in the result and does not stop the others.
 */
import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join, relative } from 'node:path';
import { buildBundle, type Folders } from './bundle';
import { digest, filesIn, HOME, readJson, sweep, write } from './files';
import { buildFonts } from './fonts';
import { type BundleSource, bundleFolders, prefabPaths, readSources } from './sources';
import { charactersByLanguage, literalsIn } from './texts';
import type { BundleIndex } from './types';
import { Workers } from './Workers';

export interface BuildOptions {
  /** The sources; the project's own by default. */
  content?: string;
  /** Where `content/` and `cache/` are written. */
  out?: string;
  /** Only these bundles; fonts are left as they are. */
  only?: string[];
  /**
   * Gets one line for each bundle that was built; silent by default.
   */
  log?: (line: string) => void;
}

export interface BuildResult {
  /** Bundles that had to be built. */
  built: string[];
  /** Bundles that could not be built, and why; what they held before stays. */
  faults: string[];
}

/** Turns the content's sources into bundles. What did not change stays. */
export async function buildContent(options: BuildOptions = {}): Promise<BuildResult> {
  const { content = join(HOME, 'content'), out = join(HOME, '.build'), only, log = () => {} } = options;
  const to: Folders = { content: join(out, 'content'), cache: join(out, 'cache') };
  const all = bundleFolders(content);
  // An unknown name fails here, before workers exist or anything is written.
  for (const name of only ?? []) if (!all.has(name)) throw new Error(`${name} is no bundle`);
  // Without `only` the test gives undefined, and so true: all bundles are taken.
  const names = new Map([...all].filter(([name]) => only?.includes(name) ?? true));
  const workers = new Workers();
  try {
    const result = await buildBundles(await readSources(content, names, to.cache), to, workers, log);
    // Takes `all`, not `names`: the list is written as a whole, and a partial build would
    // otherwise lose the other bundles' prefabs.
    writePrefabList(content, all, to.content);
    // Each change makes new scripts, which nobody reads again.
    sweep(join(to.cache, 'run'), new Set());
    if (!only) {
      // `fonts` lies beside the bundles without being one, so it has to be named here to survive.
      removeOld(to.content, new Set([...all.keys(), 'fonts']));
      // Read from the output, so a bundle with a fault still adds the characters of its last good
      // tables.
      const tables = [...names.keys()].flatMap((name) => readTables(join(to.content, name)));
      const characters = charactersByLanguage(tables, literalsIn(join(HOME, 'src'), content, 'texts/'));
      await buildFonts(characters, workers, join(to.content, 'fonts'), to.cache);
    }
    return result;
  } finally {
    // Also after a fault: living child processes would keep the program from ending.
    await workers.close();
  }
}

async function buildBundles(
  sources: BundleSource[],
  to: Folders,
  workers: Workers,
  log: (line: string) => void,
): Promise<BuildResult> {
  const result: BuildResult = { built: [], faults: [] };
  // Two versions, so that a change in the sound code does not rebuild bundles without sounds.
  const version = { silent: builderVersion(false), sounding: builderVersion(true) };
  const build = async (source: BundleSource): Promise<void> => {
    try {
      // False means that the bundle was up to date: it is neither listed nor logged.
      if (!(await buildBundle(source, to, version[source.sounds ? 'sounding' : 'silent'], workers))) return;
      result.built.push(source.name);
      log(describe(join(to.content, source.name)));
    } catch (error) {
      result.faults.push(`${source.name}: ${(error as Error).stack ?? error}`);
    }
  };
  // `build` catches its own errors, so one fault does not cut the wait for the others short.
  // `built` is in the order of finishing.
  await Promise.all(sources.map(build));
  return result;
}

/** Changes with the code that builds a bundle. */
function builderVersion(sounds: boolean): string {
  const dir = join(HOME, 'tools/build');
  const files = filesIn(dir, '.ts', '.mjs').filter((file) => sounds || !file.startsWith('sound'));
  return digest(...files.map((file) => readFileSync(join(dir, file))));
}

/**
 * A bundle that has not been built yet has no index and gives no tables.
 */
function readTables(dir: string): unknown[] {
  const tables = readJson<BundleIndex>(join(dir, 'index.json'))?.tables ?? {};
  return Object.values(tables).map(({ file }) => readJson(join(dir, file)));
}

function describe(dir: string): string {
  const index = readJson<BundleIndex>(join(dir, 'index.json'))!;
  const kinds = (['frames', 'skeletons', 'tables', 'sounds', 'clips'] as const)
    .map((kind) => [kind, Object.keys(index[kind]).length] as const)
    .filter(([, count]) => count)
    .map(([kind, count]) => `${count} ${kind}`);
  // These are bytes of the files: textures of 3000 and 2000 bytes are told as 5 KB, rounded up.
  const pixels = index.textures.reduce((sum, texture) => sum + texture.bytes, 0);
  const textures = index.textures.length ? [`${index.textures.length} textures of ${Math.ceil(pixels / 1024)} KB`] : [];
  const prefabs = index.prefabs.length ? [`${index.prefabs.length} prefabs`] : [];
  return `${index.name}: ${[...kinds, ...textures, ...prefabs].join(', ')}`;
}

/** Prefabs are code: the game, the tests and the tools all reach them through this list. */
function writePrefabList(content: string, bundles: Map<string, string>, dir: string): void {
  // Import paths need forward slashes on Windows too. With the default folders this is
  // `../../content`.
  const from = relative(dir, content).replaceAll('\\', '/');
  const lines = [...bundles].flatMap(([bundle, folder]) => {
    const paths = prefabPaths(content, folder);
    // A bundle without prefabs gets no entry in `prefabs`, but its name still stands in `bundles`.
    if (!paths.length) return [];
    const items = paths.map((path) => `    '${path}': () => import('${from}/${folder}/prefabs/${path}'),`);
    return [`  '${bundle}': {`, ...items, '  },'];
  });
  const text = `import type { PrefabDesc } from '@/engine';

export const prefabs: Record<string, Record<string, () => Promise<{ default: PrefabDesc }>>> = {
${lines.join('\n')}
};

export const bundles = ${JSON.stringify([...bundles.keys()])};
`;
  const file = join(dir, 'prefabs.ts');
  // An equal file is left alone, so that tools watching it see no change.
  if (!existsSync(file) || readFileSync(file, 'utf8') !== text) write(file, text);
}

/**
 * Removes the folders of bundles that no longer exist. Plain files such as the prefab list stay.
 */
function removeOld(dir: string, keep: Set<string>): void {
  for (const entry of readdirSync(dir, { withFileTypes: true })) {
    if (entry.isDirectory() && !keep.has(entry.name)) rmSync(join(dir, entry.name), { recursive: true, force: true });
  }
}
