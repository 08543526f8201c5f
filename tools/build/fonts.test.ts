/*
 * Builds fonts for four short texts and opens the results to see which characters they hold. `A`
 * must come from the Latin font and the rest from the language's own.
 */
import { readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { create, type Font } from 'fontkit';
import { afterAll, expect, test } from 'vitest';
import { HOME, readJson } from './files';
import { buildFonts, type FontState } from './fonts';
import type { FontIndex } from './types';
import { Workers } from './Workers';

const DIR = join(HOME, `.build/fonts-${process.pid}`);
afterAll(() => rmSync(DIR, { recursive: true, force: true }));

test('each language gets one small font with exactly its characters', async () => {
  // The last character of `jp` is a private one that no font has, so it must be reported as
  // missing.
  const characters = { zh: '开始！→A', zh_tw: '開始', en: 'Start', jp: 'はじめる★\u{10fffd}' };
  const sets = Object.entries(characters).map(([language, text]) => [language, new Set(text)]);
  const workers = new Workers();
  // One folder serves as output and cache, so the state file lies beside the index.
  await buildFonts(Object.fromEntries(sets), workers, DIR, DIR);
  await workers.close();

  const { files, languages } = readJson<FontIndex>(join(DIR, 'index.json'))!;
  const held = (family: string) => {
    const font = create(readFileSync(join(DIR, files[family]!.file))) as Font;
    // Sorted by code point, which is why the expected strings are not in reading order.
    return String.fromCodePoint(...font.characterSet.sort((a, b) => a - b));
  };
  expect(languages.zh.families).toEqual(['Lilita One', 'Noto zh']);
  // All of `Start` is Latin, so English needs no second font.
  expect(languages.en.families).toEqual(['Lilita One']);
  expect(held('Noto zh')).toBe('→始开！');
  expect(held('Noto jp')).toBe('★じはめる');
  expect(files['Noto jp']!.bytes).toBeLessThan(4000);
  expect(languages.zh.metrics.widths.A).toBeCloseTo(0.655, 2);
  expect(readJson<FontState>(join(DIR, 'fonts.json'))!.missing.jp).toBe('\u{10fffd}');
});
