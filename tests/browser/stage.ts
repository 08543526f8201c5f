import { Driver } from '@/driver/Driver';
import * as api from '@/engine';
import type { TextureFile } from '@/engine/render/Pictures';
import { PixiRenderer } from '@/engine/render/PixiRenderer';
import { BrowserHost } from '@/host/BrowserHost';

/** An empty game on which tests build what they want to see. */
const host = new BrowserHost(document.getElementById('stage')!, '/content', {});
const renderer = await PixiRenderer.create(host.window.canvas);
const { canvas } = host.window;
api.engine.start(host, { renderer });

/** A picture of 100 × 100 units: red and green above, blue and yellow below. */
async function quarters(): Promise<api.SpriteFrame> {
  const paper = new OffscreenCanvas(100, 100);
  const pen = paper.getContext('2d')!;
  ['#f00', '#0f0', '#00f', '#ff0'].forEach((color, i) => {
    pen.fillStyle = color;
    pen.fillRect((i % 2) * 50, i < 2 ? 0 : 50, 50, 50);
  });
  const decode = () => createImageBitmap(paper);
  const texture: TextureFile = { width: 100, height: 100, bitmap: await decode(), decode };
  await renderer.prepare(texture);
  const frame = new api.SpriteFrame('quarters');
  const place = { texture: 0, x: 0, y: 0, w: 100, h: 100, scale: 1, width: 100, height: 100, left: 0, top: 0 };
  return Object.assign(frame, { width: 100, height: 100, place, texture });
}

/** The colour at a place of the window, as #rrggbb. */
function colorAt(x: number, y: number): string {
  const paper = new OffscreenCanvas(1, 1);
  const pen = paper.getContext('2d')!;
  renderer.draw();
  const scale = canvas.width / 750;
  pen.drawImage(canvas, -Math.floor(x * scale), -Math.floor((1334 - y) * scale));
  return `#${[...pen.getImageData(0, 0, 1, 1).data.slice(0, 3)].map((c) => c.toString(16).padStart(2, '0')).join('')}`;
}

const stage = {
  ...api,
  renderer,
  canvas,
  driver: new Driver(host, renderer, () => ['UITest']),
  frame: await quarters(),
  colorAt,
  /** The colours at several places relative to the stage's centre. */
  colors: (...places: [number, number][]): string[] => places.map(([x, y]) => colorAt(375 + x, 667 + y)),
  add<T extends api.Component>(type: new () => T, fields: Partial<T> = {}, parent = api.engine.canvas): T {
    return Object.assign(parent.addChild(new api.Node(type.name)).addComponent(type), fields);
  },
  clear: () => api.engine.canvas.destroyAllChildren(),
};

export type Stage = typeof stage;
Object.assign(window, { stage });
