/*
 * Checks how `splitNumStr` shortens numbers in Chinese and English, with the engine started anew
 * on a headless host before each case.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine } from '@/engine';
import { LanguageMgr, LanguageType, resetInstances } from '@/framework';
import { HeadlessHost } from '@/host/HeadlessHost';
import { splitNumStr } from './rowNumbers';

beforeEach(() => {
  engine.reset();
  resetInstances();
  engine.start(new HeadlessHost());
});

// Spare decimals are cut, not rounded: 1_234_567 is 123.4567万 and reads 123.4万, as three whole
// digits leave room for one decimal.
it.each([
  [LanguageType.zh, 4.2849, '4.28'],
  [LanguageType.zh, 9999, '9999'],
  [LanguageType.zh, 10_000, '1万'],
  [LanguageType.zh, 12_345, '1.23万'],
  [LanguageType.zh, 1_234_567, '123.4万'],
  [LanguageType.zh, 12_000_500, '1200万'],
  [LanguageType.zh, 100_000_000, '1亿'],
  [LanguageType.en, 15_500, '15.5K'],
])('%s %d reads %s', (language, value, text) => {
  LanguageMgr.getInstance().setCurrentLanguage(language);
  expect(splitNumStr(value)).toBe(text);
});
