import { assets, type Bundle, engine, SkeletonData, SpriteFrame } from '@/engine';
import { HeadlessHost, settled } from '@/host/HeadlessHost';
import { addWalker, FIGURES, load } from './crowd';
import type { Measure } from './main';

const SECONDS = 120;

/** The crowd without anybody looking: how battles run in tests and simulations. */
export async function measureHeadless(): Promise<Measure> {
  engine.start(new HeadlessHost());
  const waiting = setInterval(() => engine.step(1 / 60), 1);
  const kit = await load<Bundle>((done) => assets.loadBundle('interface', done));
  await load<SpriteFrame[]>((done) => kit.loadDir('', SpriteFrame, done));
  const troop = await load<Bundle>((done) => assets.loadBundle('TroopAni', done));
  const puppets = await load<SkeletonData[]>((done) => troop.loadDir('TimeLine1', SkeletonData, done));
  clearInterval(waiting);
  await settled();
  for (let i = 0; i < FIGURES; i++) addWalker(engine.canvas, kit, puppets[i % puppets.length]!, i);
  const play = (seconds: number): void => {
    for (let i = 0; i < seconds * 60; i++) engine.step(1 / 60);
  };
  play(20);
  const start = performance.now();
  play(SECONDS);
  const value = (SECONDS * 1000) / (performance.now() - start);
  return { name: 'the same crowd without a renderer', value, unit: '× real time', limit: 100, min: true };
}
