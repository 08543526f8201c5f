/*
 * Pins down text measuring, line breaking and tag parsing by exact results. Most layout cases
 * first swap in a table of equal letter widths, so the expected breaks can be worked out by hand,
 * and pass their text through one helper that turns placed runs back into strings. The font table
 * is state shared by the whole module, so it is put back after each test.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { parseRichText } from './richText';
import { layoutText, type TextLayoutOptions, type TextSpan, type TextStyle } from './TextLayout';
import { setFontMetrics, TextMetrics } from './TextMetrics';

const STYLE: TextStyle = { size: 20, color: 0, bold: false, outline: null, outlineWidth: 0, letterSpacing: 0 };
const OPTIONS: TextLayoutOptions = { maxWidth: 0, lineHeight: 0, align: 'left' };

/** Every Latin letter half an em wide. */
function useEvenMetrics(): void {
  // At size 20 a letter, digit or blank takes 10 units. CJK has no entry here and is guessed at 1
  // em, so 20.
  const widths = Object.fromEntries(Array.from({ length: 95 }, (_, i) => [String.fromCharCode(32 + i), 0.5]));
  setFontMetrics({ ascent: 0.9, descent: 0.1, widths });
}

/**
 * Runs on one baseline are joined into one string, in the order they were placed. Lines without
 * visible text produce no run, which is why 'a\n\nb' comes back as two strings, not three.
 */
function lines(text: string | TextSpan[], options: Partial<TextLayoutOptions>): string[] {
  const spans = typeof text === 'string' ? [{ text, style: STYLE }] : text;
  const result = new Map<number, string>();
  for (const run of layoutText(spans, { ...OPTIONS, ...options }).runs) {
    result.set(run.y, (result.get(run.y) ?? '') + run.text);
  }
  return [...result.values()].map((line) => line.trimEnd());
}

// The clock test relies on the built-in digit widths, which even metrics left over from another
// test would replace.
afterEach(() => setFontMetrics(null));

describe('TextMetrics', () => {
  it('measures Latin by its table, CJK as squares, accents like their letter, joiners as nothing', () => {
    const a = TextMetrics.width('a', 100);
    expect(a).toBeGreaterThan(30);
    expect(a).toBeLessThan(70);
    expect(TextMetrics.width('齿轮ギア', 10)).toBe(40);
    expect(TextMetrics.width('é', 100)).toBe(TextMetrics.width('e', 100));
    expect(TextMetrics.width('轮\ufe0f', 10)).toBe(10);
    // Spacing is added after every character, the last one too: 2 × 3 = 6.
    expect(TextMetrics.width('aa', 100, 3)).toBeCloseTo(2 * a + 6);
  });
});

describe('layoutText', () => {
  // Widths count at 10 per Latin letter and 20 per CJK one. In '齿轮带。士兵' three letters would fill
  // the 60, but 带 and its full stop form one word of 40, which no longer fits after 齿轮.
  it.each<[string, string, number, string[]]>([
    ['words', 'one two three', 80, ['one two', 'three']],
    ['no break inside a word', 'ab cdefgh', 70, ['ab', 'cdefgh']],
    ['a word longer than the line', 'abcdefgh', 50, ['abcde', 'fgh']],
    ['CJK between any two', '齿轮带动士兵前进', 60, ['齿轮带', '动士兵', '前进']],
    ['no full stop first in a line', '齿轮带。士兵', 60, ['齿轮', '带。士', '兵']],
    ['no opening bracket last in a line', '齿轮「带动」', 60, ['齿轮', '「带', '动」']],
    ['Latin inside CJK', '第12关', 30, ['第', '12', '关']],
    ['line feeds and empty lines', 'a\n\nb', 100, ['a', 'b']],
  ])('breaks %s', (_, text, maxWidth, expected) => {
    useEvenMetrics();
    expect(lines(text, { maxWidth })).toEqual(expected);
  });

  it('leaves no letter alone in the last line of a centred text', () => {
    useEvenMetrics();
    // Greedy filling gives six letters and one. As 20 × 3 is less than 120, the width is narrowed
    // by halving: 80 still makes two lines, 60 makes three, so four and three remain.
    expect(lines('齿轮带动士兵前', { maxWidth: 120, align: 'center' })).toEqual(['齿轮带动', '士兵前']);
    expect(lines('one two three four', { maxWidth: 140, align: 'center' })).toEqual(['one two', 'three four']);
  });

  it('breaks a running clock at the same place every second', () => {
    // One unit too narrow for the zeros. By its own widths the text with ones would fit, but
    // breaks are chosen with every digit measured as 0.
    const maxWidth = TextMetrics.width('left 00:00:00', 20) - 1;
    expect(lines('left 11:11:11', { maxWidth })).toEqual(['left', '11:11:11']);
  });

  it('keeps a word together that runs through two styles', () => {
    useEvenMetrics();
    const bold = { ...STYLE, bold: true };
    const spans = [
      { text: 'gain +', style: STYLE },
      { text: '50', style: bold },
      { text: '%', style: STYLE },
    ];
    // No break is allowed between + and 5 or 0 and %, so the word of 40 moves down whole: 50 + 40
    // exceeds 70.
    expect(lines(spans, { maxWidth: 70 })).toEqual(['gain', '+50%']);
  });

  it('aligns lines in the given width and puts letters of all sizes on one baseline', () => {
    useEvenMetrics();
    const big = { ...STYLE, size: 40 };
    const block = layoutText(
      [
        { text: 'ab', style: STYLE },
        { text: 'c', style: big },
      ],
      { ...OPTIONS, maxWidth: 100, align: 'right' },
    );
    // Width is 2 × 10 + 20, height 1.2 × 40. Right alignment leaves 100 - 40 = 60 in front.
    expect(block).toMatchObject({ width: 40, height: 48, lines: 1 });
    expect(block.runs.map((run) => run.x)).toEqual([60, 80]);
    expect(block.runs[0]!.y).toBe(block.runs[1]!.y);
  });

  it('leaves out lines without room and says so with an ellipsis', () => {
    useEvenMetrics();
    // The second line would need 24 + 20 = 44 of height. The ellipsis, guessed at 0.55 em, brings
    // the first to 81, so no letter has to go.
    expect(lines('one two three four', { maxWidth: 85, maxHeight: 30 })).toEqual(['one two…']);
    expect(lines('one two', { maxWidth: 80, maxHeight: 30 })).toEqual(['one two']);
  });
});

describe('parseRichText', () => {
  const plain = { bold: false };
  it.each([
    [
      '</c> closes a colour',
      '<color=#ff0000>a</c>b',
      [
        { ...plain, text: 'a', color: 0xff0000 },
        { ...plain, text: 'b' },
      ],
    ],
    [
      'tags nest',
      '<b><outline color=#000000 width=4><color=#ffe314>x</c>y</outline></b>z',
      [
        { text: 'x', bold: true, outline: 0, outlineWidth: 4, color: 0xffe314 },
        { text: 'y', bold: true, outline: 0, outlineWidth: 4 },
        { ...plain, text: 'z' },
      ],
    ],
    [
      'pictures and line ends',
      "1<img src='common:icon/gold'/><br/>2",
      [
        { ...plain, text: '1' },
        { ...plain, text: '', image: 'common:icon/gold' },
        { ...plain, text: '\n' },
        { ...plain, text: '2' },
      ],
    ],
    ['other angle brackets are text', 'a < b <unknown> &lt;b&gt;', [{ ...plain, text: 'a < b <unknown> <b>' }]],
    [
      'closing tags without an opening one are dropped',
      'a</b></c>b',
      [
        { ...plain, text: 'a' },
        { ...plain, text: 'b' },
      ],
    ],
    [
      'an outer closing tag ends the inner ones',
      '<color=#f00>a<b>b</color>c',
      [
        { ...plain, text: 'a', color: 0xff0000 },
        { text: 'b', bold: true, color: 0xff0000 },
        { ...plain, text: 'c' },
      ],
    ],
  ])('%s', (_, source, expected) => {
    // `toEqual` treats a missing field like an undefined one, so the expected spans list just what
    // the tags set.
    expect(parseRichText(source)).toEqual(expected);
  });
});
