import type { SpriteFrame } from '../../assets';
import { isWide, TextMetrics } from './TextMetrics';

export interface TextStyle {
  size: number;
  color: number;
  bold: boolean;
  /** Colour of the outline, `null` for none. */
  outline: number | null;
  /** On every side of the letters. */
  outlineWidth: number;
  letterSpacing: number;
}

/** A piece of text in one style, or a picture that stands in the line like a letter. */
export interface TextSpan {
  text: string;
  style: TextStyle;
  picture?: { frame: SpriteFrame | null; width: number; height: number };
}

/** What the renderer draws: `x` is the left edge, `y` the baseline (of a picture: its lower edge), y up. */
export interface TextRun extends TextStyle {
  text: string;
  x: number;
  y: number;
  width: number;
  height: number;
  frame: SpriteFrame | null;
}

export interface TextLayoutOptions {
  /** 0: lines end only where the text says so. */
  maxWidth: number;
  /** The width in which lines are aligned; by default `maxWidth`, else that of the longest line. */
  room?: number;
  /** 0: 1.2 times the largest letters of the line. */
  lineHeight: number;
  align: 'left' | 'center' | 'right';
  /** Lines below this height are left out, the last one kept ends in an ellipsis. 0: no limit. */
  maxHeight?: number;
}

/** Runs relative to the block's upper left corner. */
export interface TextBlock {
  width: number;
  height: number;
  lines: number;
  runs: TextRun[];
}

interface Fragment {
  span: TextSpan;
  text: string;
  width: number;
}

interface Line {
  fragments: Fragment[];
  /** Without blanks at its end. */
  width: number;
  size: number;
}

const PICTURE = '\ufffc';
const ELLIPSIS = '…';
/** Never first in a line, and never last. */
const CLOSING = new Set(
  '、。，．・：；？！）］｝〕〉》」』】〙〗”’…—ー～％゛゜ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々,.:;?!)]}%',
);
const OPENING = new Set('（［｛〔〈《「『【〘〖“‘([{');

export function layoutText(spans: readonly TextSpan[], options: TextLayoutOptions): TextBlock {
  let lines = breakLines(spans, options.maxWidth, options.align === 'center');
  const heights = lines.map((line) => options.lineHeight || line.size * 1.2);
  if (options.maxHeight) lines = clampLines(lines, heights, options.maxHeight, options.maxWidth);
  const width = Math.max(0, ...lines.map((line) => line.width));
  const room = options.room ?? (options.maxWidth || width);
  const runs: TextRun[] = [];
  let top = 0;
  lines.forEach((line, i) => {
    const rest = room - line.width;
    const left = options.align === 'left' ? 0 : options.align === 'right' ? rest : rest / 2;
    placeLine(line, left, top - heights[i]! / 2, runs);
    top -= heights[i]!;
  });
  return { width, height: -top, lines: lines.length, runs };
}

function placeLine(line: Line, left: number, middle: number, runs: TextRun[]): void {
  let x = left;
  for (const { span, text, width } of line.fragments) {
    const { style, picture } = span;
    const height = picture ? picture.height : style.size;
    // Capitals, digits and CJK sit in the middle of the line; letters of another size share the baseline.
    const baseline = middle - ((TextMetrics.ascent - TextMetrics.descent) / 2) * line.size;
    const y = picture ? middle - height / 2 : baseline;
    // Written out: spreading the style is ten times slower.
    const { size, color, bold, outline, outlineWidth, letterSpacing } = style;
    const shown = picture ? '' : text;
    const frame = picture?.frame ?? null;
    if (picture || text.trim()) {
      runs.push({ text: shown, x, y, width, height, frame, size, color, bold, outline, outlineWidth, letterSpacing });
    }
    x += width;
  }
}

function clampLines(lines: Line[], heights: number[], maxHeight: number, maxWidth: number): Line[] {
  let count = 0;
  // The room between lines isn't needed below the last one.
  for (let used = 0; count < lines.length && used + lines[count]!.size <= maxHeight + 0.5; count++)
    used += heights[count]!;
  if (count >= lines.length) return lines;
  const kept = lines.slice(0, Math.max(1, count));
  addEllipsis(kept[kept.length - 1]!, maxWidth);
  return kept;
}

function addEllipsis(line: Line, maxWidth: number): void {
  const last = line.fragments[line.fragments.length - 1];
  if (!last || last.span.picture) return;
  const { size, letterSpacing } = last.span.style;
  const chars = [...last.text.trimEnd()];
  const before = line.width - measure(last.span, last.text.trimEnd());
  const fits = () => before + TextMetrics.width(chars.join('') + ELLIPSIS, size, letterSpacing) <= maxWidth;
  while (maxWidth && chars.length > 1 && !fits()) chars.pop();
  last.text = chars.join('') + ELLIPSIS;
  last.width = measure(last.span, last.text);
  line.width = before + last.width;
}

function measure(span: TextSpan, text: string): number {
  return span.picture ? span.picture.width : TextMetrics.width(text, span.style.size, span.style.letterSpacing);
}

function breakLines(spans: readonly TextSpan[], maxWidth: number, isCentred: boolean): Line[] {
  const [only] = spans;
  // Most labels: numbers that change all the time among them.
  if (spans.length === 1 && !only.picture && !maxWidth && !only.text.includes('\n')) {
    const width = measure(only, only.text);
    return [{ fragments: [{ span: only, text: only.text, width }], width, size: only.style.size }];
  }
  return paragraphs(spans).flatMap((paragraph) => {
    if (maxWidth > 0) {
      const steady = withZeros(paragraph);
      const lines = fillLines(steady, maxWidth);
      return withText(isCentred && isRagged(lines) ? balance(steady, lines, maxWidth) : lines, paragraph);
    }
    const line = newLine(paragraph[0]!.span);
    for (const fragment of paragraph) append(line, fragment);
    return [line];
  });
}

/** The widest digit for all: a running clock must not move the line ends. */
const withZeros = (paragraph: Fragment[]): Fragment[] =>
  paragraph.map(({ span, text }) => {
    const zeros = text.replaceAll(/\d/g, '0');
    return { span, text: zeros, width: measure(span, zeros) };
  });

/** The same lines with the paragraph's own letters. */
function withText(lines: Line[], paragraph: Fragment[]): Line[] {
  const text = paragraph.map((fragment) => fragment.text).join('');
  let end = 0;
  return lines.map(({ fragments }) => {
    const line = newLine((fragments[0] ?? paragraph[0]!).span);
    for (const { span, text: zeros } of fragments) {
      const part = text.slice(end, end + zeros.length);
      end += zeros.length;
      append(line, { span, text: part, width: measure(span, part) });
    }
    return line;
  });
}

/** A last word or letter stands alone. */
const isRagged = (lines: Line[]): boolean =>
  lines.length > 1 && lines[lines.length - 1]!.width * 3 < Math.max(...lines.map((line) => line.width));

/** As many lines, but about equally long ones. */
function balance(paragraph: Fragment[], lines: Line[], maxWidth: number): Line[] {
  let best = lines;
  let narrow = Math.max(maxWidth / 3, ...words(paragraph).map(widthOf));
  let wide = maxWidth;
  while (wide - narrow > lines[0]!.size / 4) {
    const width = (narrow + wide) / 2;
    const tried = fillLines(paragraph, width);
    if (tried.length > lines.length) narrow = width;
    else [best, wide] = [tried, width];
  }
  return best;
}

/** Cuts at line feeds. An empty paragraph keeps one empty fragment, which gives the line its height. */
function paragraphs(spans: readonly TextSpan[]): Fragment[][] {
  const result: Fragment[][] = [[]];
  for (const span of spans) {
    const parts = span.picture ? [PICTURE] : span.text.split('\n');
    parts.forEach((text, i) => {
      if (i > 0) result.push([]);
      result[result.length - 1]!.push({ span, text, width: measure(span, text) });
    });
  }
  return result
    .filter((paragraph) => paragraph.length > 0)
    .map((paragraph) => {
      const filled = paragraph.filter((fragment) => fragment.text);
      return filled.length > 0 ? filled : paragraph.slice(0, 1);
    });
}

function newLine(span: TextSpan): Line {
  return { fragments: [], width: 0, size: span.style.size };
}

function append(line: Line, fragment: Fragment): void {
  const { span, text, width } = fragment;
  const start = line.fragments.reduce((sum, f) => sum + f.width, 0);
  const last = line.fragments[line.fragments.length - 1];
  if (last && last.span === span && !span.picture) {
    last.text += text;
    last.width += width;
  } else {
    line.fragments.push({ span, text, width });
  }
  const shown = text.trimEnd();
  if (shown) line.width = start + (shown === text ? width : measure(span, shown));
  line.size = Math.max(line.size, span.style.size);
}

/** Greedy: a word that doesn't fit starts the next line; one longer than a line is cut between letters. */
function fillLines(paragraph: Fragment[], maxWidth: number): Line[] {
  let line = newLine(paragraph[0]!.span);
  const lines = [line];
  const next = (span: TextSpan): void => {
    line = newLine(span);
    lines.push(line);
  };
  for (const word of words(paragraph)) {
    const width = widthOf(word);
    const used = line.fragments.reduce((sum, f) => sum + f.width, 0);
    if (line.width > 0 && used + width > maxWidth + 0.01) next(word[0]!.span);
    if (width <= maxWidth + 0.01) {
      for (const fragment of word) append(line, fragment);
      continue;
    }
    for (const { span, text } of word) {
      for (const char of text) {
        const charWidth = measure(span, char);
        if (line.width > 0 && char !== ' ' && line.width + charWidth > maxWidth + 0.01) next(span);
        append(line, { span, text: char, width: charWidth });
      }
    }
  }
  return lines;
}

const widthOf = (word: Fragment[]): number =>
  word.reduce((sum, { span, text }) => sum + measure(span, text.trimEnd()), 0);

/** Groups what must stay together; a word may run through several styles and takes the blanks after it along. */
function words(paragraph: Fragment[]): Fragment[][] {
  const result: Fragment[][] = [];
  let word: Fragment[] = [];
  let previous = '';
  for (const { span, text } of paragraph) {
    let part = '';
    const close = (): void => {
      if (part) word.push({ span, text: part, width: measure(span, part) });
      part = '';
    };
    for (const char of text) {
      if (previous && canBreak(previous, char)) {
        close();
        result.push(word);
        word = [];
      }
      part += char;
      previous = char;
    }
    close();
  }
  if (word.length > 0) result.push(word);
  return result;
}

function canBreak(before: string, after: string): boolean {
  if (after === ' ') return false;
  if (before === ' ') return true;
  if (CLOSING.has(after) || OPENING.has(before)) return false;
  return isLoose(before) || isLoose(after);
}

function isLoose(char: string): boolean {
  return char === PICTURE || isWide(char.codePointAt(0)!);
}
