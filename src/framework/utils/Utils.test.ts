/*
 * Pins down the number texts, address parameters, placeholders, random draws and key renaming of
 * Utils, mostly as tables of input and expected result. The engine's random source is seeded
 * before each test so that the draws repeat from run to run. The language is set back as well,
 * because it lives in a shared manager and decides both the base and the units of numberFomat.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine } from '@/engine';
import { LanguageType } from '../Appcfg';
import { LanguageMgr } from '../manager/LanguageMgr';
import { Utils } from './Utils';

beforeEach(() => {
  engine.reset();
  engine.seed(3);
  LanguageMgr.getInstance().setCurrentLanguage(LanguageType.zh);
});

describe('numberFomat', () => {
  // Rounding comes after the unit is chosen: 99999999 is 9999 with a rest of 9999, and 9999.9999
  // becomes 10000万 instead of climbing to 1亿. For 100005000 only the rest of the last division
  // counts, which is 0.
  it.each([
    [0, '0'],
    [12.5, '12.5'],
    [0.1 + 0.2, '0.3'],
    [9999, '9999'],
    [10000, '1万'],
    [15000, '1.5万'],
    [12345678, '1234.57万'],
    [99999999, '10000万'],
    [100005000, '1亿'],
    [123456789, '1.23亿'],
    [150000000, '1.5亿'],
    [1e12, '1兆'],
    [1e72, '1无量大数'],
  ])('shows %d as %s', (amount, text) => {
    expect(Utils.numberFomat(amount)).toBe(text);
  });

  it.each([
    [999, '999'],
    [1000, '1K'],
    [1500, '1.5K'],
    [1234567, '1.23M'],
    [999999, '1000K'],
    [2e12, '2T'],
    [2.5e15, '2.5aa'],
  ])('shows %d as %s in English', (amount, text) => {
    LanguageMgr.getInstance().setCurrentLanguage(LanguageType.en);
    expect(Utils.numberFomat(amount)).toBe(text);
  });

  it('rounds down what a player owns', () => {
    LanguageMgr.getInstance().setCurrentLanguage(LanguageType.en);
    // 2996 splits into 2 and a rest of 996; the share 0.996 is cut to 0.99, where rounding would
    // give 3K.
    expect([2996, 3000, 3009, 999_999].map((amount) => Utils.numberFomat(amount, true))).toEqual([
      '2.99K',
      '3K',
      '3K',
      '999.99K',
    ]);
  });

  it('has units in each language', () => {
    const shown = [LanguageType.zh_tw, LanguageType.jp].map((language) => {
      LanguageMgr.getInstance().setCurrentLanguage(language);
      return [Utils.numberFomat('20000'), Utils.numberFomat(1e8)];
    });
    expect(shown).toEqual([
      ['2萬', '1億'],
      ['2万', '1億'],
    ]);
  });
});

// Only what lies between the first and the second question mark is read. A repeated name keeps its
// last value, a second equals sign ends the value, and a name without one gets undefined.
it.each([
  ['http://a/b?x=1&y&x=2=3?z=4', { x: '2', y: undefined }],
  ['http://a/b', {}],
])('reads the parameters of %s', (address, parameters) => {
  expect(Utils.getWebUrlParams(address)).toEqual(parameters);
});

it('fills placeholders', () => {
  expect(Utils.StringFormat('{0}张{1}级卡牌', 3, '五')).toBe('3张五级卡牌');
  // `$&` has a special meaning in a replacement string, so it must come out literally here; {2}
  // has no value and stays.
  expect(Utils.StringFormat('{1}{1} {2}', 1, '$&')).toBe('$&$& {2}');
});

it('draws whole numbers below the upper bound, and different ones without repeats', () => {
  const draws = Array.from({ length: 300 }, () => Utils.randomRang(2, 6));
  expect([...new Set(draws)].sort()).toEqual([2, 3, 4, 5]);
  const out = [9];
  Utils.randomDiffIndex(3, 3, out);
  expect([out[0], out.slice(1).sort()]).toEqual([9, [0, 1, 2]]);
  // In either order the larger number bounds the draw and the smaller one says how many come out:
  // two different numbers below 50.
  for (const [range, count] of [
    [50, 2],
    [2, 50],
  ] as const) {
    const two: number[] = [];
    Utils.randomDiffIndex(range, count, two);
    expect([new Set(two).size, two.every((one) => one >= 0 && one < 50)]).toEqual([2, true]);
  }
});

it('draws entries by their weight, and never one without', () => {
  const list = [{ weight: 0 }, { weight: 1 }, { weight: 3 }];
  const counts = [0, 0, 0];
  for (let i = 0; i < 4000; i++) counts[list.indexOf(Utils.weight_rand(list))]++;
  expect(counts[0]).toBe(0);
  // With no decimals asked for, the ratio may be off by less than 0.5.
  expect(counts[2] / counts[1]).toBeCloseTo(3, 0);
  expect(Utils.weight_rand([{ weight: 0 }])).toEqual({ weight: 0 });
});

it('renames keys at every depth and back, and never values', () => {
  const aliases = { level: '1', id: 'b' };
  // The value 'b' is also the alias of `id` and must survive both ways. The key `constructor`
  // exists on every plain object by inheritance, so it shows that only the map's own names are
  // replaced.
  const state = { level: 'b', list: [{ id: 1, level: null }, [{ id: 'id' }]], constructor: 2 };
  const short = Utils.shortenObjectKeys(state, aliases);
  expect(short).toEqual({ 1: 'b', list: [{ b: 1, 1: null }, [{ b: 'id' }]], constructor: 2 });
  expect(Utils.restoreObjectKeys(short, aliases)).toEqual(state);
});
