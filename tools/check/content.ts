/*
 * Turns the built content and the game's code into a list of faults. `checkContent` bundles the
 * code with esbuild and hashes it together with what else the result depends on; under a known key
 * it returns the stored list, otherwise it imports the bundle and runs `findFaults`. The checks
 * there read the content, and the last one also instantiates each prefab with the bundled engine
 * and collects what that engine logs.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { build } from 'esbuild';
import type { log, NodeDesc, PrefabDesc } from '@/engine';
import type { AudioCnf, UICnf } from '@/framework';
import { digest, filesIn, HOME, readJson, write } from '../build/files';
import type { FontState } from '../build/fonts';
import { MAX_TEXTURE } from '../build/pictures';
import { bundleFolders } from '../build/sources';
import type { Checks, Language } from '../build/types';
import { BuiltContent } from './BuiltContent';

/** What the checked code exports: the prefabs, the tables' own checks, and the engine that both use. */
export interface Code {
  prefabs: Record<string, Record<string, () => Promise<{ default?: PrefabDesc }>>>;
  checks: { file: string; checks?: Checks }[];
  /** Modules of names, in which tables of screens and sounds are looked for. */
  names: { file: string; exports: object }[];
  /**
   * Must belong to the same copy of the engine as the prefabs and `log`, or its errors land in a
   * log that nobody reads here.
   */
  instantiate(desc: PrefabDesc): unknown;
  log: typeof log;
}

const CACHE = join(HOME, '.build/cache');
/** Screens that have an id but were never made; nothing opens them. */
const UNMADE = new Set([
  ...['ui/UICacheExample', 'UIRealName', 'UIGameExist'],
  ...['ui/QQUIMain', 'ui/QQUICacheExample', 'QQUIRealName', 'QQUIGameExist'],
  ...['ui/RSD_UIResult', 'ui/RSD_UISetting', 'ui/VudUzEvolutionUIBuff'],
]);
/** Screens get the pictures of this bundle from their prefabs. */
const KIT = 'interface';
/** Only texts show these, beside a bonus. */
const IN_TEXTS = new Set(['icon/coinBag', 'icon/target']);
/**
 * Texts of only digits, Latin letters or kana do not match and so need no translation.
 */
const HAN = /\p{Script=Han}/u;

/** One line for each fault of the built content. Unchanged content is not looked at again. */
export async function checkContent(): Promise<string[]> {
  const content = new BuiltContent(join(HOME, '.build/content'));
  const missing = readJson<FontState>(join(CACHE, 'fonts.json'))?.missing;
  const code = await bundleCode();
  const checker = readFileSync(fileURLToPath(import.meta.url));
  // Holds this checker's own source too, so a changed rule makes the stored faults stale just as
  // changed content does.
  const key = digest(checker, code, JSON.stringify(missing), ...[...content.bundles.values()].map(({ hash }) => hash));
  const known = readJson<{ key: string; faults: string[] }>(join(CACHE, 'check.json'));
  if (known?.key === key) return known.faults;

  // `import()` caches modules by URL, so the key in the name gives each variant its own. The
  // bundle's external packages are looked up from this folder upwards.
  const script = join(CACHE, 'run', `check-${key}.mjs`);
  write(script, code);
  const exports = (await import(pathToFileURL(script).href)) as Code;
  const faults = await findFaults(content, exports, missing);
  // Written only after all checks have finished: a run that throws stores nothing, and the next
  // one checks again.
  write(join(CACHE, 'check.json'), JSON.stringify({ key, faults }));
  return faults;
}

export async function findFaults(
  content: BuiltContent,
  code: Code,
  missing?: Record<Language, string>,
): Promise<string[]> {
  return [
    ...textures(content),
    ...texts(content),
    ...characters(content, missing),
    ...tables(content, code),
    ...names(content, code),
    ...(await prefabs(content, code)),
  ];
}

/** Prefabs name components, so this is most of the game. */
async function bundleCode(): Promise<string> {
  const content = join(HOME, 'content');
  const sources = [...bundleFolders(content).values()].flatMap((folder) =>
    filesIn(join(content, folder, 'tables'), '.ts').map((file) => `${folder}/tables/${file}`),
  );
  // For `a.ts` of the folder `toys` this gives an entry with the file `toys/tables/a.ts` and,
  // through `pick`, nothing of the module but its `checks`.
  const checks = sources.map((file) => `{ file: '${file}', ...pick(await import('@content/${file}')) }`);
  // Takes names that end in `Config.ts` or `Configs.ts` in any case, so `UIConfig.ts` counts and
  // `Config.test.ts` does not.
  const names = filesIn(join(HOME, 'src'), '.ts')
    .filter((file) => /Configs?\.ts$/i.test(file))
    .map((file) => `{ file: 'src/${file}', exports: await import('@/${file}') }`);
  const contents = `
    export { prefabs } from './.build/content/prefabs';
    export { instantiate, log } from '@/engine';
    const pick = ({ checks }) => ({ checks });
    export const checks = [${checks.join(', ')}];
    export const names = [${names.join(', ')}];`;
  // The result stays in memory. Node has no `import.meta.env`, so an empty object stands in and
  // reading a field of it gives undefined instead of throwing. `keepNames` preserves the `name` of
  // classes that esbuild has to rename.
  const result = await build({
    stdin: { contents, resolveDir: HOME, loader: 'js' },
    absWorkingDir: HOME,
    tsconfig: join(HOME, 'tsconfig.json'),
    bundle: true,
    write: false,
    packages: 'external',
    platform: 'node',
    target: 'node20',
    format: 'esm',
    charset: 'utf8',
    keepNames: true,
    loader: { '.svg': 'text' },
    define: { 'import.meta.env': '{}' },
    logLevel: 'silent',
  });
  return result.outputFiles[0]!.text;
}

function* textures(content: BuiltContent): Generator<string> {
  for (const [bundle, index] of content.bundles) {
    // One flag per texture, at the index that frames refer to. Each frame on a large texture is
    // named, with its own size and not the texture's.
    const large = index.textures.map(({ width, height }) => Math.max(width, height) > MAX_TEXTURE);
    for (const [path, { texture, w, h }] of Object.entries(index.frames)) {
      if (large[texture]) yield `${bundle}: picture "${path}" is too large, ${w} × ${h} pixels`;
    }
  }
}

function* texts(content: BuiltContent): Generator<string> {
  for (const [chinese, row] of Object.entries(content.texts)) {
    for (const language of ['zh_tw', 'en', 'jp'] as const) {
      if (!row[language]) yield `text "${chinese}" has no ${language}`;
    }
  }
}

function* characters(content: BuiltContent, missing: Record<Language, string> | undefined): Generator<string> {
  for (const [language, chars] of Object.entries(missing ?? {})) {
    for (const char of chars) {
      // Finds the first text that uses the character, as an example for the message. Chinese is
      // the key of a row, not a field in it, hence the special case for `zh`.
      const of = Object.entries(content.texts).find(([chinese, row]) =>
        (language === 'zh' ? chinese : (row[language as 'en'] ?? '')).includes(char),
      );
      yield `no font has "${char}" for ${language}${of ? `, as in "${of[0]}"` : ''}`;
    }
  }
}

function* tables(content: BuiltContent, { checks }: Code): Generator<string> {
  for (const { file, checks: check } of checks) {
    // A check that throws becomes a fault of its own file, and the remaining tables are still
    // checked.
    try {
      for (const fault of check?.(content) ?? []) yield `${file}: ${fault}`;
    } catch (error) {
      yield `${file}: its checks fail: ${(error as Error).message}`;
    }
  }
}

/** What screens and sounds are opened by must be there, or a button does nothing and a sound is silent. */
function* names(content: BuiltContent, { names }: Code): Generator<string> {
  for (const { file, exports } of names) {
    // Modules may export other things beside tables: a number has no entries, and null is replaced
    // by an empty object.
    for (const [id, row] of Object.values(exports).flatMap((table) => Object.entries(table ?? {}))) {
      // `Object` turns a null row into an empty object, which can be destructured. Rows without
      // both fields of a pair are passed over.
      const { prefab, bundleName, path, bundle } = Object(row) as Partial<UICnf & AudioCnf>;
      if (prefab && bundleName && !content.has('prefab', bundleName, prefab) && !UNMADE.has(prefab)) {
        yield `${file}: screen "${id}" has no prefab "${bundleName}:${prefab}"`;
      }
      if (path && bundle && !content.has('sound', bundle, path)) {
        yield `${file}: there is no sound "${bundle}:${path}"`;
      }
    }
  }
}

/**
 * From the kind of a reference to the singular that `content.has` takes.
 */
const KINDS = {
  frames: 'frame',
  tables: 'table',
  sounds: 'sound',
  skeletons: 'skeleton',
  clips: 'clip',
  prefabs: 'prefab',
} as const;

async function prefabs(content: BuiltContent, { prefabs, instantiate, log }: Code): Promise<string[]> {
  const faults: string[] = [];
  // A copy, since the paths found below are added to it.
  const shown = new Set(IN_TEXTS);
  // What the engine says about a broken description is reported here.
  log.level = 'off';
  for (const [bundle, modules] of Object.entries(prefabs)) {
    for (const [path, load] of Object.entries(modules)) {
      const report = (fault: string) => faults.push(`${bundle}/prefabs/${path}: ${fault}`);
      // A fresh list for each prefab, so that an error is reported under the prefab that caused
      // it.
      log.errors = [];
      try {
        const desc = (await load()).default;
        if (!desc) {
          report('it exports no prefab');
          continue;
        }
        for (const ref of desc.refs()) {
          const kind = KINDS[ref.kind];
          if (!content.has(kind, ref.bundle, ref.path)) report(`there is no ${kind} "${ref.bundle}:${ref.path}"`);
          if (ref.bundle === KIT) shown.add(ref.path);
        }
        for (const text of chineseTexts(desc.root)) if (!content.text(text)) report(`"${text}" is not translated`);
        // The result is dropped; building is done for the errors it logs or throws. References and
        // texts come first, so their faults are kept even if this throws.
        instantiate(desc);
      } catch (error) {
        // Without the project's folder, the message is the same wherever the project lies.
        report((error as Error).stack?.replaceAll(`${HOME}`, '') ?? String(error));
      }
      for (const error of new Set(log.errors)) report(error);
    }
  }
  // Has to wait until all prefabs have added their pictures. `row-pressed` is judged as `row`,
  // because only the plain name needs to be referred to.
  for (const path of Object.keys(content.bundles.get(KIT)?.frames ?? {})) {
    if (!shown.has(path.replace(/-pressed$/, ''))) faults.push(`${KIT}: no screen shows the picture "${path}"`);
  }
  return faults;
}

function* chineseTexts(desc: NodeDesc): Generator<string> {
  for (const { fields } of desc.parts) {
    for (const [name, value] of fields) {
      if (/^(text|placeholder)$/.test(name) && typeof value === 'string' && HAN.test(value)) yield value;
    }
  }
  for (const child of desc.children) yield* chineseTexts(child);
}
