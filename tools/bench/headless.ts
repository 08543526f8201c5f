/*
 * Runs the engine without a browser or a picture and compares the time it plays with the processor
 * time it needs, for a plain crowd and for two battles; the tables are timed alone. The
 * measurements run one after another, and those written here share one global engine, which they
 * reset before they start a host of their own.
 */
import { assets, type Bundle, engine, SkeletonData, SpriteFrame } from '@/engine';
import { resetInstances } from '@/framework';
import { HeadlessHost, runHeadless, settled } from '@/host/HeadlessHost';
import { DataMgr, VentrelDataMgr } from '@/player';
import { battleSpeed } from '@/worlds/main/testing/battleSpeed';
import { addWalker, FIGURES, load } from './crowd';
import { type Measure, median } from './Measure';
import { processorTime } from './processor';

const SECONDS = 120;
const LOADS = 7;

/** What runs without anybody looking: battles of tests and simulations, and the tables. */
export async function measureHeadless(): Promise<Measure[]> {
  // Here more is better, so min marks the limit as the lowest speed allowed.
  const speed = { unit: '× real time', min: true };
  return [
    { name: `${FIGURES} figures without a renderer`, value: await crowdSpeed(), limit: 100, ...speed },
    { name: 'a battle on level 20, 20 against 20', value: await battleSpeed(20, 20), limit: 200, ...speed },
    { name: 'a battle of 100 soldiers against 60 enemies', value: await battleSpeed(100, 60), limit: 100, ...speed },
    { name: 'all tables parsed, merged and sorted', value: await tableTime(), unit: 'ms', limit: 50 },
  ];
}

async function crowdSpeed(): Promise<number> {
  engine.reset();
  engine.start(new HeadlessHost());
  // Keeps the engine stepping while the loads are awaited; the timer is stopped before measuring,
  // so that only the steps of play count.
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
  // 1200 ms for 120 seconds of play are a speed of 100.
  return (SECONDS * 1000) / (await processorTime(() => play(SECONDS)));
}

async function tableTime(): Promise<number> {
  const times: number[] = [];
  for (let i = 0; i < LOADS; i++) {
    // Engine and singletons are reset in each round, or tables already held could make the later
    // loads look cheaper than a first one.
    engine.reset();
    resetInstances();
    engine.start(new HeadlessHost());
    let isReady = false;
    const loadAll = async (): Promise<void> => {
      VentrelDataMgr.getInstance().loadCfg(() => DataMgr.getInstance().preload(() => (isReady = true)));
      while (!isReady) await runHeadless(1 / 60);
    };
    times.push(await processorTime(loadAll));
  }
  return median(times);
}
