/** One stretch of marked-up text. What a tag doesn't say is `undefined`, the text's own style holds there. */
export interface RichSpan {
  text: string;
  bold: boolean;
  color?: number;
  outline?: number;
  outlineWidth?: number;
  /** `bundle:path` of a picture that stands in the text. */
  image?: string;
}

type Style = Omit<RichSpan, 'text' | 'image'>;
interface OpenTag {
  name: string;
  outer: Style;
}

const TAG = /<(\/?)(b|color|c|outline|img|br)((?:\s|=)[^<>]*?)?\s*\/?>/gi;
const ENTITIES: Record<string, string> = { '&lt;': '<', '&gt;': '>', '&amp;': '&' };

/** Reads `<b> <color=#…> <outline color=#… width=…> <img src='…'/> <br/>`; `</c>` closes a colour too. */
export function parseRichText(source: string): RichSpan[] {
  const spans: RichSpan[] = [];
  const open: OpenTag[] = [];
  let style: Style = { bold: false };
  let end = 0;
  const add = (text: string): void => {
    if (text) spans.push({ ...style, text: text.replace(/&(?:lt|gt|amp);/g, (entity) => ENTITIES[entity]!) });
  };
  for (const match of source.matchAll(TAG)) {
    add(source.slice(end, match.index));
    end = match.index + match[0].length;
    const name = match[2]!.toLowerCase() === 'c' ? 'color' : match[2]!.toLowerCase();
    const attributes = match[3] ?? '';
    if (name === 'br') spans.push({ ...style, text: '\n' });
    else if (name === 'img') spans.push({ ...style, text: '', image: attribute(attributes, 'src') ?? '' });
    else if (match[1]) style = close(open, name, style);
    else {
      open.push({ name, outer: style });
      style = { ...style, ...change(name, attributes) };
    }
  }
  add(source.slice(end));
  return spans;
}

/** Ends the innermost tag of that name, with whatever was left open inside it. */
function close(open: OpenTag[], name: string, style: Style): Style {
  const index = open.findLastIndex((tag) => tag.name === name);
  if (index < 0) return style;
  const { outer } = open[index]!;
  open.length = index;
  return outer;
}

function change(name: string, attributes: string): Partial<Style> {
  if (name === 'b') return { bold: true };
  if (name === 'color') return { color: parseColor(attributes.replace(/^\s*=/, '')) };
  return {
    outline: parseColor(attribute(attributes, 'color')) ?? 0,
    outlineWidth: Number(attribute(attributes, 'width') ?? 1) || 0,
  };
}

function attribute(text: string, name: string): string | undefined {
  const match = new RegExp(`\\b${name}\\s*=\\s*(?:'([^']*)'|"([^"]*)"|([^\\s'"]+))`, 'i').exec(text);
  return match ? (match[1] ?? match[2] ?? match[3]) : undefined;
}

function parseColor(text: string | undefined): number | undefined {
  const digits = /^\s*['"]?#?([0-9a-f]{6}|[0-9a-f]{3})(?:[0-9a-f]{2})?['"]?\s*$/i.exec(text ?? '')?.[1];
  if (!digits) return undefined;
  return Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
}
