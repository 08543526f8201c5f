/*
 * Finds the bundles in the content folder and turns the sources of each into one record of assets
 * by kind and path. `bundleFolders` gives the folders, and `readSources` lets esbuild join the
 * modules of each in memory and derives a key from the result. Only `load` writes a script,
 * imports it and gathers its exports; the `.svg` files among the pictures are added after that.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, type Plugin } from 'esbuild';
import { digest, filesIn, HOME, write } from './files';
import type { Checks, Clip, Picture, Puppet, SoundRecipe } from './types';

/**
 * These are folder names and at the same time the fields of `Sources` that `gather` fills, so both
 * must change together.
 */
const KINDS = ['pictures', 'puppets', 'tables', 'sounds', 'clips'] as const;
type Kind = (typeof KINDS)[number];

/** Everything one bundle's sources export, by asset path. */
export interface Sources {
  pictures: Record<string, Picture>;
  puppets: Record<string, Puppet>;
  tables: Record<string, unknown>;
  sounds: Record<string, SoundRecipe>;
  clips: Record<string, Clip>;
  checks: Checks[];
}

export interface BundleSource {
  name: string;
  /** Changes when the code of the sources does, shared sources included. */
  key: string;
  prefabs: string[];
  /** It has recipes of sounds. */
  sounds: boolean;
  /**
   * Runs the code of the sources; up to this call they have only been bundled.
   */
  load(): Promise<Sources>;
}

/** Folders of bundles, named like the rooms of `src/`. */
const GROUP = /^(main|goose|block|card|games(\/\w+)?)$/;

/** The bundles by their names, each with its folder: one with some kind of content in it. */
export function bundleFolders(content: string, group = ''): Map<string, string> {
  const found = readdirSync(join(content, group), { withFileTypes: true }).flatMap(({ name }): [string, string][] => {
    const folder = `${group}${name}`;
    // A folder that matches `GROUP` is passed through and is no bundle itself. With
    // `games/cards/deck`, both `games` and `games/cards` are opened, and the bundle is named
    // `deck`.
    if (GROUP.test(folder)) return [...bundleFolders(content, `${folder}/`)];
    return [...KINDS, 'prefabs'].some((kind) => existsSync(join(content, folder, kind))) ? [[name, folder]] : [];
  });
  // The last part of the folder alone is the key, so names must differ across groups. Comparing
  // with `<` gives the same order under any locale.
  return new Map(found.sort(([one], [other]) => (one < other ? -1 : 1)));
}

export function prefabPaths(content: string, folder: string): string[] {
  return filesIn(join(content, folder, 'prefabs'), '.ts').map((file) => file.slice(0, -3));
}

interface Exports {
  kind: Kind;
  file: string;
  exports: { default?: Record<string, unknown>; checks?: Checks };
}

/**
 * Puts the sources of each bundle, with whatever they import, into one script. Its text is the bundle's fingerprint:
 * a change counts wherever it was made, and a comment does not.
 */
export async function readSources(content: string, folders: Map<string, string>, out: string): Promise<BundleSource[]> {
  const entries: Plugin = {
    name: 'entries',
    setup({ onResolve, onLoad }) {
      // Cuts off the seven characters of `bundle:`. The namespace leads the bare name to the
      // loader below, since no such file is on disk.
      onResolve({ filter: /^bundle:/ }, ({ path }) => ({ path: path.slice(7), namespace: 'bundle' }));
      // The entry's imports start with `./` and are resolved from the content folder.
      onLoad({ filter: /.*/, namespace: 'bundle' }, ({ path }) => ({
        contents: entry(content, folders.get(path)!),
        resolveDir: resolve(content),
        loader: 'ts',
      }));
    },
  };
  // With `write: false` the results stay in memory, and `outdir` only shapes the paths by which
  // `text` finds them. Packages remain imports, which Node resolves when the script is loaded.
  const result = await build({
    entryPoints: [...folders.keys()].map((name) => ({ in: `bundle:${name}`, out: name })),
    plugins: [entries],
    absWorkingDir: HOME,
    tsconfig: join(HOME, 'tsconfig.json'),
    outdir: join(out, 'run'),
    bundle: true,
    write: false,
    packages: 'external',
    platform: 'node',
    target: 'node20',
    format: 'esm',
    charset: 'utf8',
    sourcemap: 'external',
    loader: { '.svg': 'text' },
    logLevel: 'silent',
  });
  const text = (file: string) => result.outputFiles.find(({ path }) => path === join(out, 'run', file))!.text;
  return [...folders].map(([name, folder]) => {
    const code = text(`${name}.js`);
    const drawings = filesIn(join(content, folder, 'pictures'), '.svg');
    const svgs = drawings.map((file) => readFileSync(join(content, folder, 'pictures', file), 'utf8'));
    // The drawings are read apart from the bundled code, so their names and texts go into the key
    // too. Renaming or editing one changes it.
    const key = digest(code, ...drawings, ...svgs);
    return {
      name,
      key,
      prefabs: prefabPaths(content, folder),
      sounds: existsSync(join(content, folder, 'sounds')),
      load: async () => {
        // Node keeps a module by its URL. With the key in the name, changed sources get a new URL
        // and are not answered with the old module.
        const script = join(out, 'run', `${name}-${key}.mjs`);
        write(`${script}.map`, text(`${name}.js.map`));
        // An external source map leaves no reference in the code, so the line that points to it is
        // added here, after the key was taken.
        write(script, `${code}\n//# sourceMappingURL=${name}-${key}.mjs.map\n`);
        const modules = ((await import(pathToFileURL(script).href)) as { default: Exports[] }).default;
        const sources = gather(name, modules);
        drawings.forEach((file, i) => {
          // `add` throws if a `.ts` source already exports a picture under the same path.
          add(sources.pictures, file.slice(0, -4), plainPicture(svgs[i]!, `${folder}/pictures/${file}`), name);
        });
        return sources;
      },
    };
  });
}

/**
 * Writes the text of a module that imports every source of the bundle as `m0`, `m1` and so on, and
 * exports a list with the kind and file of each. Both lists come from the same array, so the
 * numbers match.
 */
function entry(content: string, folder: string): string {
  const files = KINDS.flatMap((kind) =>
    filesIn(join(content, folder, kind), '.ts').map((file) => ({ kind, file: `${folder}/${kind}/${file}` })),
  );
  const imports = files.map(({ file }, i) => `import * as m${i} from ${JSON.stringify(`./${file}`)};`);
  const list = files.map(({ kind, file }, i) => `{ kind: '${kind}', file: ${JSON.stringify(file)}, exports: m${i} }`);
  return `${imports.join('\n')}\nexport default [${list.join(',\n')}];`;
}

function gather(bundle: string, modules: Exports[]): Sources {
  const sources: Sources = { pictures: {}, puppets: {}, tables: {}, sounds: {}, clips: {}, checks: [] };
  for (const { kind, file, exports } of modules) {
    if (exports.checks) sources.checks.push(exports.checks);
    // A file beside the others may hold what they share.
    if (!exports.default) continue;
    if (typeof exports.default !== 'object') throw new Error(`${file}: the default export is no record of assets`);
    for (const [path, asset] of Object.entries(exports.default)) {
      // A table may be a function, which is called here, so its errors come out of `load`.
      add<unknown>(sources[kind], path, kind === 'tables' && typeof asset === 'function' ? asset() : asset, bundle);
    }
  }
  return sources;
}

function add<T>(record: Record<string, T>, path: string, asset: T, bundle: string): void {
  // `Object.hasOwn` looks past inherited names, so a path such as `constructor` is not taken for a
  // double.
  if (Object.hasOwn(record, path)) throw new Error(`${bundle}: two sources export "${path}"`);
  if (asset === undefined) throw new Error(`${bundle}: "${path}" holds nothing`);
  record[path] = asset;
}

function plainPicture(svg: string, file: string): Picture {
  const tag = /<svg[^>]*>/.exec(svg)?.[0] ?? '';
  // Gives NaN when the attribute is missing or has another unit, as in `width="100%"`. The space
  // before the name keeps `stroke-width` from matching.
  const number = (name: string) => Number(new RegExp(`\\s${name}="([\\d.]+)(?:px)?"`).exec(tag)?.[1]);
  const box =
    /\sviewBox="([^"]+)"/
      .exec(tag)?.[1]
      ?.split(/[\s,]+/)
      .map(Number) ?? [];
  // NaN and 0 both fall back to the view box: `0 0 120 80` without other sizes gives 120 by 80.
  const w = number('width') || box[2];
  const h = number('height') || box[3];
  if (!w || !h) throw new Error(`${file}: the picture has no size`);
  return { svg, w, h };
}
