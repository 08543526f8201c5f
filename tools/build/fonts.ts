/*
 * Makes the fonts of all languages from the characters in use. The Latin font is stored whole and
 * shared; for what it lacks, each language gets one font, joined from pieces of the Noto designs.
 * Widths and heights go into the index beside the file names, and characters found nowhere go into
 * the state. If neither the characters nor the version changed, nothing is done.
 */
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, dirname, join } from 'node:path';
import { create, type Font } from 'fontkit';
import subsetFont from 'subset-font';
import { digest, readJson, sweep, write } from './files';
import { charactersOf, mergeFonts } from './mergeFonts';
import type { BuiltFile, FontIndex, FontMetrics, Language } from './types';
import type { Workers } from './Workers';

/** Latin and digits always come from this one, so that they look the same in every language. */
const LATIN = { family: 'Lilita One', source: '@fontsource/lilita-one', file: 'lilita-one-latin-400-normal.woff2' };

/** The rest of a language's characters, from the first design that has them. */
const NOTO: Record<Language, string[]> = {
  zh: ['noto-sans-sc', 'noto-sans-tc', 'noto-sans-jp'],
  zh_tw: ['noto-sans-tc', 'noto-sans-sc', 'noto-sans-jp'],
  en: ['noto-sans-sc', 'noto-sans-tc', 'noto-sans-jp'],
  jp: ['noto-sans-jp', 'noto-sans-sc', 'noto-sans-tc'],
};

/**
 * Part of the key and of the cached pieces' names: raising it makes both anew.
 */
const VERSION = 1;

export interface FontState {
  key: string;
  /** Characters that no font has. */
  missing: Record<Language, string>;
}

/** Writes the fonts with the characters in use; those that no font has are noted for the check. */
export async function buildFonts(
  characters: Record<Language, Set<string>>,
  workers: Workers,
  dir: string,
  cache: string,
): Promise<void> {
  const languages = Object.keys(characters) as Language[];
  const statePath = join(cache, 'fonts.json');
  // Sorted, because the order in which characters were found must not cause a new build.
  const key = digest(`${VERSION}`, ...languages.map((language) => [...characters[language]].sort().join('')));
  const state = readJson<FontState>(statePath);
  // The index must be there too, in case the output was deleted and the cache was not.
  if (state?.key === key && readJson(join(dir, 'index.json'))) return;

  const latin = readFileSync(join(packageDir(LATIN.source), 'files', LATIN.file));
  const latinFont = create(latin) as Font;
  const own = new Set(latinFont.characterSet.map((code) => String.fromCodePoint(code)));
  const files: FontIndex['files'] = { [LATIN.family]: store(latin, 'latin', dir) };
  const result = {} as FontIndex['languages'];
  const missing = {} as FontState['missing'];
  const build = async (language: Language): Promise<void> => {
    // Measured anew for each language, since the widths of its own characters are added to this
    // object below. A shared one would mix the languages.
    const metrics = measure(latinFont, own);
    const wanted = [...characters[language]].filter((char) => !own.has(char));
    const { font, without } = await cut(wanted, NOTO[language], join(cache, 'fonts'));
    missing[language] = without.join('');
    result[language] = { families: [LATIN.family], metrics };
    // Nothing was wanted beyond Latin, or no design had it: the language gets by with the Latin
    // font.
    if (!font) return;
    const family = `Noto ${language}`;
    result[language].families.push(family);
    // Only the widths are taken over; ascent and descent stay those of the Latin font.
    Object.assign(metrics.widths, measure(create(font) as Font, wanted).widths);
    const packed = await workers.run<Uint8Array>('font', { font, text: wanted.join('') });
    files[family] = store(Buffer.from(packed), language, dir);
  };
  await Promise.all(languages.map(build));
  const index: FontIndex = { files, languages: result };
  write(join(dir, 'index.json'), JSON.stringify(index));
  write(statePath, JSON.stringify({ key, missing } satisfies FontState));
  sweep(dir, new Set(['index.json', ...Object.values(files).map(({ file }) => file)]));
}

/** The fonts come in many slices, each with a range of characters: takes what is wanted out of each and joins it. */
async function cut(
  wanted: string[],
  designs: string[],
  cache: string,
): Promise<{ font: Buffer | null; without: string[] }> {
  // What one design lacks is looked for in the next, so the order of `designs` decides whose shape
  // is used. What is left after the last one is returned as `without`.
  let rest = wanted;
  const pieces: Buffer[] = [];
  for (const design of designs) {
    const slices = new Map<string, string[]>();
    const left: string[] = [];
    for (const char of rest) {
      const slice = sliceOf(design, char.codePointAt(0)!);
      if (slice) slices.set(slice, [...(slices.get(slice) ?? []), char]);
      else left.push(char);
    }
    for (const [file, chars] of slices) {
      // Sorted, so that the same characters find the same cached piece.
      const piece = await slicePiece(file, chars.sort().join(''), cache);
      // The ranges promise more than some slices hold.
      const held = charactersOf(piece);
      left.push(...chars.filter((char) => !held.has(char.codePointAt(0)!)));
      // A piece without characters adds nothing. If no piece remains, there is no font at all.
      if (held.size) pieces.push(piece);
    }
    rest = left;
  }
  return { font: pieces.length ? mergeFonts(pieces) : null, without: rest };
}

/** Most pieces are the same as last time. */
async function slicePiece(file: string, chars: string, cache: string): Promise<Buffer> {
  // The name covers all that shapes the piece: version, slice and characters. A cached one can
  // therefore be used unchecked.
  const path = join(cache, `${digest(`${VERSION}`, basename(file), chars)}.ttf`);
  if (existsSync(path)) return readFileSync(path);
  const plain = { noHinting: true, noLayoutClosure: true, keepFeatures: [] };
  const piece = await subsetFont(readFileSync(file), chars, { targetFormat: 'sfnt', ...plain });
  write(path, piece);
  return piece;
}

/**
 * Range tables by design, read once per process because `sliceOf` runs for each character.
 */
const ranges = new Map<string, { file: string; from: number; to: number }[]>();

function sliceOf(design: string, code: number): string | undefined {
  let slices = ranges.get(design);
  if (!slices) {
    const dir = packageDir(`@fontsource/${design}`);
    const table = JSON.parse(readFileSync(join(dir, 'unicode.json'), 'utf8')) as Record<string, string>;
    // Turns lists such as `U+2190-2193,U+2605` into numbers: 0x2190 to 0x2193, and 0x2605 to
    // itself, as a single code has no end. Brackets in a slice's name are missing from its file
    // name.
    slices = Object.entries(table).flatMap(([name, list]) =>
      list.split(',').map((range) => {
        const [from, to = from] = range.trim().slice(2).split('-');
        const file = join(dir, 'files', `${design}-${name.replace(/[[\]]/g, '')}-900-normal.woff2`);
        return { file, from: Number.parseInt(from!, 16), to: Number.parseInt(to!, 16) };
      }),
    );
    ranges.set(design, slices);
  }
  // Both ends belong to the range. Undefined means that the design does not promise the character.
  return slices.find(({ from, to }) => code >= from && code <= to)?.file;
}

function measure(font: Font, characters: Iterable<string>): FontMetrics {
  const widths: FontMetrics['widths'] = {};
  for (const char of characters) {
    // In parts of the font size: an advance of 655 at 1000 units per em is 0.655. Widths of
    // exactly 1 are left out, which keeps the index small, so a character without an entry counts
    // as 1 or was not measured.
    const width = font.glyphForCodePoint(char.codePointAt(0)!).advanceWidth / font.unitsPerEm;
    if (width !== 1) widths[char] = width;
  }
  // Fonts give the descent as a negative number; here it is a positive distance below the
  // baseline.
  return { ascent: font.ascent / font.unitsPerEm, descent: -font.descent / font.unitsPerEm, widths };
}

/**
 * The digest in the name gives a changed font a new file, so both can lie side by side until the
 * old one is swept.
 */
function store(font: Buffer, name: string, dir: string): BuiltFile {
  const file = `${name}-${digest(font)}.woff2`;
  write(join(dir, file), font);
  return { file, bytes: font.length };
}

/**
 * Finds the installed package by its package.json, wherever the package manager has put it.
 */
const packageDir = (name: string) => dirname(createRequire(import.meta.url).resolve(`${name}/package.json`));
