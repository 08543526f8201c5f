// The costly jobs, in processes of their own. Plain JavaScript, so that they start without a loader.
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { deflateRawSync, inflateRawSync } from 'node:zlib';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { answerJobs } from './answerJobs.mjs';

sharp.concurrency(1);
sharp.cache(false);

const digest = (...parts) => {
  const hash = createHash('sha1');
  for (const part of parts) hash.update(part);
  return hash.digest('hex').slice(0, 16);
};

/** Several builds may run at once: a file appears whole or not at all. */
const write = (path, data) => {
  if (existsSync(path)) return;
  const temp = `${path}.${process.pid}`;
  writeFileSync(temp, data);
  renameSync(temp, path);
};

function straighten(pixels) {
  for (let i = 0; i < pixels.length; i += 4) {
    const a = pixels[i + 3];
    if (a === 0 || a === 255) continue;
    for (let c = i; c < i + 3; c++) pixels[c] = Math.min(255, Math.round((pixels[c] * 255) / a));
  }
}

function bounds(pixels, width, height) {
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (!pixels[(y * width + x) * 4 + 3]) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      bottom = y;
    }
  }
  return right < 0 ? { left: 0, top: 0, w: 1, h: 1 } : { left, top, w: right - left + 1, h: bottom - top + 1 };
}

function crop(pixels, width, { left, top, w, h }) {
  const out = Buffer.alloc(w * h * 4);
  for (let y = 0; y < h; y++) {
    const from = ((top + y) * width + left) * 4;
    pixels.copy(out, y * w * 4, from, from + w * 4);
  }
  return out;
}

function greyed(pixels) {
  const out = Buffer.from(pixels);
  for (let i = 0; i < out.length; i += 4) {
    out[i] = out[i + 1] = out[i + 2] = Math.round(out[i] * 0.299 + out[i + 1] * 0.587 + out[i + 2] * 0.114);
  }
  return out;
}

/** The box x, y, width, height of a drawing at so many pixels per unit, with a margin of whole pixels around it. */
function rendering({ svg, x, y, width, height, scale }, [mx, my]) {
  const [w, h] = [width + 2 * mx, height + 2 * my];
  const view = [x - mx / scale, y - my / scale, w / scale, h / scale].join(' ');
  const names = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"';
  const text = `<svg ${names} width="${w}" height="${h}" viewBox="${view}">${svg}</svg>`;
  return new Resvg(text, { font: { loadSystemFonts: false } });
}

/**
 * A group that lies far outside of the picture brings the whole process down, wherever it is hidden in the drawing. So a
 * drawing that is much larger than the picture is drawn whole.
 */
function safeMargin(box, { x, y, width, height, scale }) {
  if (!box) return [0, 0];
  const along = (from, length, size) => {
    const extent = Math.max(size, from + length) - Math.min(0, from);
    return extent < 1.5 * size ? 0 : Math.ceil((extent - size) / 2);
  };
  return [along((box.x - x) * scale, box.width * scale, width), along((box.y - y) * scale, box.height * scale, height)];
}

function render(order) {
  const drawing = rendering(order, [0, 0]);
  const [mx, my] = safeMargin(drawing.getBBox(), order);
  if (!mx && !my) return drawing.render().pixels;
  const image = rendering(order, [mx, my]).render();
  return crop(image.pixels, image.width, { left: mx, top: my, w: order.width, h: order.height });
}

const jobs = {
  /** Draws one picture and stores its pixels under their hash, so that equal pictures are one. */
  draw({ trim, grey, cache, ...order }) {
    const { width, height } = order;
    const all = render(order);
    straighten(all);
    const box = trim ? bounds(all, width, height) : { left: 0, top: 0, w: width, h: height };
    const store = (pixels) => {
      const id = digest(`${box.w}x${box.h}`, pixels);
      write(join(cache, id), deflateRawSync(pixels, { level: 1 }));
      return id;
    };
    const pixels = crop(all, width, box);
    return { ...box, id: store(pixels), grey: grey ? store(greyed(pixels)) : undefined };
  },

  /** Puts pictures on one texture, with their edges repeated around them by `bleed` pixels. */
  async page({ width, height, items, cache, quality, target }) {
    if (!existsSync(target)) {
      const page = Buffer.alloc(width * height * 4);
      for (const { id, x, y, w, h, bleed } of items) {
        const pixels = inflateRawSync(readFileSync(join(cache, id)));
        for (let row = -bleed; row < h + bleed; row++) {
          const from = Math.min(h - 1, Math.max(0, row)) * w * 4;
          const to = ((y + row) * width + x) * 4;
          pixels.copy(page, to, from, from + w * 4);
          for (let i = 1; i <= bleed; i++) {
            page.copyWithin(to - i * 4, to, to + 4);
            page.copyWithin(to + (w + i - 1) * 4, to + (w - 1) * 4, to + w * 4);
          }
        }
      }
      const image = sharp(page, { raw: { width, height, channels: 4 } });
      const options = quality >= 100 ? { lossless: true } : { quality, alphaQuality: 100, smartSubsample: true };
      write(target, await image.webp({ ...options, effort: 4 }).toBuffer());
    }
    return { bytes: statSync(target).size };
  },

  /** Packs a font; the subsetter rebuilds the tables that it lacks. */
  async font({ font, text }) {
    const { default: subsetFont } = await import('subset-font');
    return subsetFont(Buffer.from(font), text, { targetFormat: 'woff2' });
  },
};

answerJobs((job, args) => jobs[job](args));
