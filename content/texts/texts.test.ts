import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { filesIn, HOME } from '@tools/build/files';
import { expect, it } from 'vitest';
import { words } from '../goose/QQventlrecfgs/words';
import { inAllLanguages, textCfg, textFiles } from './index';

const texts = Object.entries(textCfg());
const parts = (text: string) => (text.match(/\{\d\}|<\/?\w+[^>]*>/g) ?? []).toSorted();

it('knows every file of this folder', () => {
  const files = readdirSync(new URL('.', import.meta.url)).filter((file) => /^(?!index).*(?<!test)\.ts$/.test(file));
  expect(textFiles).toBe(files.length);
});

it('has each text in all languages, with the same placeholders and marks', () => {
  for (const [chinese, row] of [...texts, ...Object.entries(inAllLanguages(words))]) {
    for (const [language, text] of Object.entries(row)) {
      expect(text, `${chinese} in ${language}`).toBeTruthy();
      expect(parts(text), `${chinese} in ${language}`).toEqual(parts(chinese));
    }
  }
});

it('has what the program says by itself', () => {
  const said = filesIn(join(HOME, 'src'), '.ts').flatMap((file) => {
    const code = readFileSync(join(HOME, 'src', file), 'utf8');
    const constant = (name: string) => code.match(new RegExp(`const ${name} = '(.+)';`))?.[1];
    return [...code.matchAll(/\b(?:T|tip)\((?:'([^']+)'|([A-Z_]+)\b)/g)].map(
      ([, text, name]) => text ?? constant(name!),
    );
  });
  expect(said.filter((text) => /\p{Script=Han}/u.test(text ?? '') && !textCfg()[text!])).toEqual([]);
});

it('knows each text that a world puts in its own way', () => {
  expect(Object.keys(words).filter((text) => !textCfg()[text])).toEqual([]);
});

it('writes traditional Chinese the way Taiwan does', () => {
  const row = (chinese: string) => textCfg()[chinese]!.zh_tw;
  expect(row('视频奖励')).toBe('影片獎勵');
  expect(row('重装兵不怕射手')).toBe('重裝兵不怕射手');
  expect(row('第12关')).toBe('第12關');
  expect(row('简体中文')).toBe('简体中文');
});
