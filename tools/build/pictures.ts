import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { digest } from './files';
import { packRects } from './packer';
import type { BuiltFrame, Picture, Puppet } from './types';
import type { Workers } from './Workers';

export const MAX_TEXTURE = 2048;
const QUALITY = 90;
/** Free pixels between pictures: small ones are drawn from a copy of half the size, and neighbours must not show there. */
const GAP = 4;
/** By so many pixels the edge of an untrimmed picture is repeated around it, so that tiles meet without a seam. */
const BLEED = GAP / 2;

/** What has to be drawn. */
interface Order extends Box {
  trim: boolean;
  grey: boolean;
}

/** What the worker drew; `id` and `grey` name the stored pixels. */
export interface Drawn {
  id: string;
  grey?: string;
  left: number;
  top: number;
  w: number;
  h: number;
}

export type DrawnCache = Record<string, Drawn>;

/** A picture on its way to a texture. */
export interface Piece {
  drawn: Drawn;
  group: string;
  alone: boolean;
  bleed: number;
  quality: number;
  scale: number;
  width: number;
  height: number;
  slice?: Picture['slice'];
}

/** Draws pictures that the last build did not have. */
export class Drawing {
  readonly used: DrawnCache = {};

  constructor(
    private readonly workers: Workers,
    private readonly known: DrawnCache,
    private readonly cache: string,
  ) {
    mkdirSync(cache, { recursive: true });
  }

  async picture(path: string, picture: Picture): Promise<Piece> {
    const { w, h, scale = 2, slice, grey = false, alone = false } = picture;
    if (!(w > 0 && h > 0 && scale > 0)) throw new Error(`picture "${path}" has no size`);
    const trim = picture.trim !== false && !slice && !alone;
    const drawn = await this.draw(path, { ...box(picture.svg, 0, 0, w, h, scale), trim, grey });
    const quality = picture.quality ?? QUALITY;
    return {
      ...{ drawn, alone, quality, scale, slice, width: w, height: h },
      group: picture.page ?? '',
      bleed: trim ? 0 : BLEED,
    };
  }

  async part(path: string, puppet: Puppet, name: string): Promise<Piece> {
    const source = puppet.pictures[name];
    if (!source) throw new Error(`puppet "${path}" has no picture "${name}"`);
    const { r = 170, w = 2 * r, h = 2 * r, scale = 1 } = source;
    const order = { ...box(source.svg, -w / 2, -h / 2, w, h, scale), trim: true, grey: false };
    const drawn = await this.draw(`${path}/${name}`, order);
    const group = source.page ?? puppet.page ?? '';
    return { drawn, group, alone: false, bleed: 0, quality: QUALITY, scale, width: w, height: h };
  }

  private async draw(path: string, order: Order): Promise<Drawn> {
    const key = digest(JSON.stringify(order));
    this.used[key] ??= this.known[key] ?? (await this.order(path, order));
    return this.used[key];
  }

  private async order(path: string, order: Order): Promise<Drawn> {
    try {
      return await this.workers.run<Drawn>('draw', { ...order, cache: this.cache });
    } catch (error) {
      throw new Error(`picture "${path}": ${(error as Error).message}`);
    }
  }
}

/** The inside of an `<svg>`, and what of it is seen: x and y in units, the size in pixels. */
interface Box {
  svg: string;
  x: number;
  y: number;
  width: number;
  height: number;
  scale: number;
}

function box(svg: string, x: number, y: number, w: number, h: number, scale: number): Box {
  return { svg: inside(svg, x, y, w, h), x, y, width: Math.ceil(w * scale), height: Math.ceil(h * scale), scale };
}

/** A whole drawing is fitted into the box; the inside of one stays as it is. */
function inside(svg: string, x: number, y: number, w: number, h: number): string {
  const [start = '', tag] = /^(?:\s|<\?xml[^>]*>|<!--[\s\S]*?-->)*(<svg[^>]*>)/.exec(svg) ?? [];
  if (!tag) return svg;
  const attribute = (name: string) => new RegExp(`\\s${name}="([^"]*)"`).exec(tag)?.[1];
  const size = (name: string, other: number) => Number.parseFloat(attribute(name) ?? '') || other;
  const view = attribute('viewBox') ?? `0 0 ${size('width', w)} ${size('height', h)}`;
  const rest = tag.replace(/\s(x|y|width|height|viewBox)="[^"]*"/g, '').slice('<svg'.length);
  return `<svg x="${x}" y="${y}" width="${w}" height="${h}" viewBox="${view}"${rest}${svg.slice(start.length)}`;
}

interface Place {
  texture: number;
  x: number;
  y: number;
}

export interface Packed {
  textures: { file: string; width: number; height: number; bytes: number }[];
  frame(piece: Piece): BuiltFrame;
}

/** Packs pieces into textures, equal pictures once, and writes these to `dir`. */
export async function pack(pieces: Piece[], workers: Workers, cache: string, dir: string): Promise<Packed> {
  mkdirSync(dir, { recursive: true });
  const groups = new Map<string, Map<string, Stored>>();
  for (const piece of pieces) {
    const name = groupOf(piece);
    const group = groups.get(name) ?? new Map<string, Stored>();
    groups.set(name, group);
    const { id, grey, w, h } = piece.drawn;
    for (const pixels of grey ? [id, grey] : [id]) {
      group.set(pixels, { id: pixels, w, h, bleed: Math.max(piece.bleed, group.get(pixels)?.bleed ?? 0) });
    }
  }

  const places = new Map<string, Place>();
  const jobs: Promise<Packed['textures'][number]>[] = [];
  for (const [name, group] of [...groups].sort(([a], [b]) => (a < b ? -1 : 1))) {
    const quality = Number(name.split('|')[1]);
    for (const { width, height, items } of arrange([...group.values()])) {
      for (const { id, x, y } of items) places.set(`${name}|${id}`, { texture: jobs.length, x, y });
      const file = `${digest(JSON.stringify([width, height, items, quality]))}.webp`;
      const args = { width, height, items, quality, cache, target: join(dir, file) };
      jobs.push(workers.run<{ bytes: number }>('page', args).then(({ bytes }) => ({ file, width, height, bytes })));
    }
  }

  const textures = await Promise.all(jobs);
  return {
    textures,
    frame(piece) {
      const place = (id: string) => places.get(`${groupOf(piece)}|${id}`)!;
      const { drawn, scale, width, height, slice } = piece;
      const { left, top, w, h } = drawn;
      const frame: BuiltFrame = { ...place(drawn.id), w, h, scale, width, height, left, top };
      if (slice) frame.slice = slice;
      if (drawn.grey) {
        const { texture, x, y } = place(drawn.grey);
        frame.grey = [texture, x, y];
      }
      return frame;
    },
  };
}

interface Stored {
  id: string;
  w: number;
  h: number;
  bleed: number;
}

const groupOf = ({ group, quality, alone, drawn }: Piece) => `${alone ? drawn.id : group}|${quality}`;

function arrange(stored: Stored[]) {
  const [only, ...others] = stored as [Stored, ...Stored[]];
  if (!others.length) return [{ width: only.w, height: only.h, items: [{ ...only, x: 0, y: 0, bleed: 0 }] }];
  // The same pictures give the same texture, whatever order they came in.
  return packRects(
    stored.sort((a, b) => (a.id < b.id ? -1 : 1)),
    MAX_TEXTURE,
    GAP,
  );
}
