import { assets, type Bundle, engine, Node, SkeletonData } from '@/engine';
import { PixiRenderer } from '@/engine/render/PixiRenderer';
import { BrowserHost } from '@/host/BrowserHost';
import { prefabs } from '../../.build/content/prefabs';
import { BareCrowd } from './BareCrowd';
import { addWalker, FIGURES, load } from './crowd';

/** Mean milliseconds per frame. */
export interface Timing {
  /** Engine step and filling the batch with everything that is drawn. */
  script: number;
  draw: number;
  /** Bare PixiJS: setting the places of the same pictures. */
  bareMove: number;
  /** Its preparation of what is drawn and, until it is muted, the drawing. */
  bareDraw: number;
  sprites: number;
}

/** What is left of figures that are gone. */
export interface Growth {
  nodes: number;
  drawn: number;
}

const STEP = 1 / 60;
const WARM_UP = 120;

/** Plays both crowds in turns and measures each. */
async function measure(frames: number): Promise<Timing> {
  const { renderer, bare } = await ready;
  const sum = { script: 0, draw: 0, bareMove: 0, bareDraw: 0 };
  const timed = (name: keyof typeof sum, job: () => void): void => {
    const start = performance.now();
    job();
    sum[name] += performance.now() - start;
  };
  const turns = [
    () => {
      timed('script', () => engine.step(STEP));
      timed('draw', () => renderer.present());
    },
    () => {
      timed('bareMove', () => bare.move());
      timed('bareDraw', () => bare.draw());
    },
  ];
  for (let frame = -WARM_UP; frame < frames; frame++) {
    await new Promise(requestAnimationFrame);
    if (frame === 0) Object.assign(sum, { script: 0, draw: 0, bareMove: 0, bareDraw: 0 });
    turns[frame & 1]!();
    turns[1 - (frame & 1)]!();
  }
  const { script, draw, bareMove, bareDraw } = sum;
  const means = {
    script: script / frames,
    draw: draw / frames,
    bareMove: bareMove / frames,
    bareDraw: bareDraw / frames,
  };
  return { ...means, sprites: bare.sprites };
}

/** Ends the drawing of bare PixiJS, so that only its script is measured. */
const muteBare = async (): Promise<void> => (await ready).bare.mute();

/** Lets figures come and go, a hundred at a time. */
async function births(count: number): Promise<Growth> {
  const { renderer, kit, puppets } = await ready;
  const crowd = engine.canvas.addChild(new Node('births'));
  engine.step(STEP);
  const before = { nodes: countNodes(engine.scene), drawn: renderer.drawn };
  for (let i = 0; i < count; i += 100) {
    for (let j = i; j < i + 100; j++) addWalker(crowd, kit, puppets[j % puppets.length]!, j);
    engine.step(STEP);
    renderer.present();
    crowd.destroyAllChildren();
    engine.step(STEP);
    if (i % 1000 === 0) await new Promise(requestAnimationFrame);
  }
  return { nodes: countNodes(engine.scene) - before.nodes, drawn: renderer.drawn - before.drawn };
}

const countNodes = (node: Node): number => node.children.reduce((sum, child) => sum + countNodes(child), 1);

interface Stage {
  renderer: PixiRenderer;
  bare: BareCrowd;
  kit: Bundle;
  puppets: SkeletonData[];
}

async function prepare(): Promise<Stage> {
  const host = new BrowserHost(document.getElementById('stage')!, '/content', prefabs);
  const renderer = await PixiRenderer.create(host.window.canvas);
  // This page plays the frames itself, and draws them apart from the step.
  Object.assign(host, { frames: undefined });
  const filling = { draw: () => renderer.fill(), resize: renderer.resize.bind(renderer), destroy: () => {} };
  engine.start(host, { renderer: filling });
  const timer = setInterval(() => engine.step(STEP), 4);
  const kit = await load<Bundle>((done) => assets.loadBundle('interface', done));
  await load<void>((done) => kit.preload(null, (error) => done(error, null)));
  const troop = await load<Bundle>((done) => assets.loadBundle('TroopAni', done));
  const puppets = await load<SkeletonData[]>((done) => troop.loadDir('TimeLine1', SkeletonData, done));
  clearInterval(timer);
  for (let i = 0; i < FIGURES; i++) addWalker(engine.canvas, kit, puppets[i % puppets.length]!, i);
  const bare = new BareCrowd();
  await bare.build(kit, puppets);
  return { renderer, bare, kit, puppets };
}

const ready = prepare();
Object.assign(window, { measure, muteBare, births });
