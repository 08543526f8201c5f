import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { filesIn } from './files';
import type { Language } from './types';

/** A text table as the game reads it: by Chinese text, one column per language. */
export type TextTable = Record<string, Partial<Record<Language, string>>>;

/** All `TextCfg` tables inside built tables, joined. */
export function collectTexts(tables: unknown[]): TextTable {
  return Object.assign({}, ...tables.map((table) => (isRecord(table) && isRecord(table.TextCfg) ? table.TextCfg : {})));
}

/** Tables of texts in all languages: the common one, and what a world puts in its own way. */
const TEXTS = ['TextCfg', 'WordsCfg'];

const CJK = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;

/** The characters that a player of each language may meet. */
export function charactersByLanguage(tables: unknown[], literals: Set<string>): Record<Language, Set<string>> {
  const texts: [chinese: string, row: TextTable[string]][] = [];
  const shown = new Set(literals);
  for (const table of tables) {
    if (!isRecord(table)) continue;
    for (const [name, rows] of Object.entries(table))
      if (TEXTS.includes(name)) texts.push(...Object.entries(rows as TextTable));
      else strings(rows, shown);
  }
  // What has a translation is shown in Chinese to the Chinese only.
  const translated = new Set(texts.map(([chinese]) => chinese));
  const common = [...shown].filter((text) => !translated.has(text));
  const column = (language: Language) => texts.map(([chinese, row]) => row[language] || chinese);
  return {
    zh: characters([...shown, ...translated, ...column('zh')]),
    zh_tw: characters([...common, ...column('zh_tw')]),
    // Only a fault would show English players Chinese, and the system's fonts cover that.
    en: characters([...common.filter((text) => !CJK.test(text)), ...column('en')]),
    jp: characters([...common, ...column('jp')]),
  };
}

/** The texts beyond plain Latin in code and prefabs: quoted ones, since comments are not shown. */
export function literalsIn(code: string, content: string, without: string): Set<string> {
  const found = new Set<string>();
  for (const dir of [code, content]) {
    for (const file of filesIn(dir, '.ts')) {
      if (dir === content && file.startsWith(without)) continue;
      const code = readFileSync(join(dir, file), 'utf8');
      if (!/[^\x20-\x7f\s]/.test(code)) continue;
      for (const [, , text] of code.matchAll(/(['"`])((?:\\[\s\S]|(?!\1)[^\\])*)\1/g)) {
        if (/[^\x20-\x7f\s]/.test(text!)) found.add(text!.replaceAll('\\n', '\n'));
      }
    }
  }
  return found;
}

function characters(texts: string[]): Set<string> {
  return new Set(texts.join('').replace(/\s/g, ''));
}

function strings(value: unknown, into: Set<string>): void {
  if (typeof value === 'string') into.add(value);
  else if (typeof value === 'object' && value) for (const item of Object.values(value)) strings(item, into);
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
