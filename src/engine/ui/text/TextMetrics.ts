/** Advance widths in em. Characters without an entry are guessed: accented letters like their base, CJK 1 em. */
export interface FontMetrics {
  ascent: number;
  descent: number;
  widths: Record<string, number>;
}

/** Thousandths of an em for the characters from blank to tilde, of the display face the interface is set in. */
const LATIN = [
  188, 287, 460, 833, 531, 798, 667, 301, 430, 422, 557, 602, 305, 525, 229, 573, 639, 406, 525, 528, 598, 524, 575,
  500, 570, 565, 277, 277, 484, 580, 450, 584, 867, 655, 594, 561, 616, 493, 472, 621, 644, 429, 462, 620, 435, 907,
  648, 696, 570, 706, 590, 531, 502, 628, 661, 953, 683, 615, 563, 385, 587, 385, 687, 636, 350, 517, 520, 424, 565,
  486, 375, 516, 501, 273, 271, 531, 272, 788, 551, 513, 555, 511, 396, 450, 368, 544, 521, 752, 557, 537, 454, 362,
  628, 362, 459,
];

const DEFAULT: FontMetrics = {
  ascent: 0.923,
  descent: 0.22,
  widths: Object.fromEntries(LATIN.map((width, i) => [String.fromCharCode(32 + i), width / 1000])),
};

const OTHER = 0.55;

/** Measures text without a canvas, so that layouts come out the same in a browser, a test and a simulation. */
export class TextMetrics {
  static ascent = DEFAULT.ascent;
  static descent = DEFAULT.descent;
  private static widths = new Map(Object.entries(DEFAULT.widths));

  static use(metrics: FontMetrics): void {
    TextMetrics.ascent = metrics.ascent;
    TextMetrics.descent = metrics.descent;
    TextMetrics.widths = new Map(Object.entries(metrics.widths));
  }

  static width(text: string, size: number, letterSpacing = 0): number {
    let em = 0;
    let count = 0;
    for (const char of text) {
      em += TextMetrics.widths.get(char) ?? TextMetrics.guess(char);
      count++;
    }
    return em * size + count * letterSpacing;
  }

  private static guess(char: string): number {
    const code = char.codePointAt(0)!;
    const width = isMark(code) ? 0 : isWide(code) ? 1 : (TextMetrics.widths.get(char.normalize('NFD')[0]!) ?? OTHER);
    TextMetrics.widths.set(char, width);
    return width;
  }
}

/** Takes the advance widths of the fonts in use; `null` brings the built-in ones back. */
export function setFontMetrics(metrics: FontMetrics | null): void {
  TextMetrics.use(metrics ?? DEFAULT);
}

/** Characters that fill a square: CJK, kana, Hangul, full-width forms, pictographs. */
export function isWide(code: number): boolean {
  return (code >= 0x2e80 && code < 0xff61) || (code >= 0xffe0 && code < 0xffe7) || code >= 0x1f000;
}

/** Control characters, joiners and variation selectors take no room. */
function isMark(code: number): boolean {
  return code < 32 || (code >= 0x200b && code <= 0x200f) || (code >= 0xfe00 && code <= 0xfe0f);
}
