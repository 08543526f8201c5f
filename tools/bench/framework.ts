/*
 * Times events, openings of a cached screen and saves without a browser, each as processor time
 * and as growth of the heap, and adds the cost of saving during play and of starting the app. One
 * headless player is started first and shared by the jobs, which run strictly one after another so
 * that none falls into the time or memory of the next. The start of the app comes last.
 */
import { inView, isPlayable, startApp, waitFor } from '@/app/testing/startApp';
import { engine, Label, Node, node, part, prefab } from '@/engine';
import { BaseUI, EventMgr, OrderLayer, UIMgr, UINONE } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import type { PlayerMgr } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import type { Measure } from './Measure';
import { heap, processorTime } from './processor';

const SCREEN = 1;
const LISTENERS = 100;
const EVENTS = 10_000;
const OPENINGS = 1000;
const SAVES = 10_000;
const FRAME = 1 / 60;

/**
 * Adds up what it hears: after 10,000 events of amount 1 it must stand at 10,000.
 */
class Hearer {
  heard = 0;
  hear(amount: number): void {
    this.heard += amount;
  }
}

class CachedScreen extends BaseUI {
  override cache = true;
}

/** Events, screens and records, each with the memory that they leave behind. */
export async function measureFramework(): Promise<Measure[]> {
  const screen = prefab(() => node('screen', { w: 750, h: 1334 }, part(CachedScreen)));
  const player = await startPlayer({ content: { test: { prefabs: { screen } } } });
  const user = player.getUserData();
  return [
    ...(await measure(`${EVENTS} events to ${LISTENERS} listeners`, 500, sendEvents)),
    ...(await measure(`${OPENINGS} openings of a cached screen`, 500, prepareScreen())),
    ...(await measure(`${SAVES} records saved at once`, 5000, () => {
      for (let i = 0; i < SAVES; i++) user.saveNow();
    })),
    { name: 'saving in every frame: share of the time', value: await savingShare(player), unit: '%', limit: 1 },
    { name: "start: the framework's own share", value: await startTime(), unit: 'ms', limit: 300 },
  ];
}

/** The first run fills pools and caches; the second one is measured. */
async function measure(name: string, limit: number, job: () => unknown): Promise<Measure[]> {
  await job();
  const before = heap();
  const time = await processorTime(job);
  return [
    { name, value: time, unit: 'ms', limit },
    { name: `${name}: memory`, value: heap() - before, unit: 'MB', limit: 1 },
  ];
}

/**
 * One run makes a million calls. The listeners are taken off again at the end, or the second run
 * would call those of the first as well.
 */
function sendEvents(): void {
  const hearers = Array.from({ length: LISTENERS }, () => new Hearer());
  const events = EventMgr.getInstance();
  for (const hearer of hearers) events.on('bench', hearer, hearer.hear);
  for (let i = 0; i < EVENTS; i++) events.emit('bench', 1);
  for (const hearer of hearers) events.offTarget(hearer);
  if (hearers.some(({ heard }) => heard !== EVENTS)) throw new Error('an event was lost');
}

/**
 * Registers the root and the screen once, outside the measured time; the function it returns does
 * only the openings.
 */
function prepareScreen(): () => Promise<void> {
  const screens = UIMgr.getInstance();
  const root = new Node('uiRoot');
  engine.addPersistRoot(root);
  screens.Init(root);
  const place = { prefab: 'screen', name: 'screen', bundleName: 'test', showTop: false, zIndex: OrderLayer.main };
  screens.addUICnf({ [SCREEN]: place });
  return async () => {
    for (let i = 0; i < OPENINGS; i++) {
      screens.openUI(SCREEN, UINONE);
      while (!screens.getUIById(SCREEN)?.node.active) await runHeadless(FRAME);
      screens.closeById(SCREEN);
      engine.step(FRAME);
    }
  };
}

/** A battle changes the player's record many times in a second. */
async function savingShare(player: PlayerMgr): Promise<number> {
  const user = player.getUserData();
  const seconds = 120;
  // Both kinds play the same 7200 steps, so that their difference is the saving alone.
  const play = (isSaving: boolean) =>
    processorTime(() => {
      for (let i = 0; i < seconds * 60; i++) {
        if (isSaving) user.saveData();
        engine.step(FRAME);
      }
    });
  await play(true);
  const idle = await play(false);
  // Milliseconds over seconds, divided by 10, are percent: 600 ms more in 120 seconds give 0.5.
  // Noise that makes the difference negative counts as 0.
  return Math.max(0, (await play(true)) - idle) / seconds / 10;
}

/** From the first step to the open hub with all content at hand: what is left are the frames that the steps wait for. */
async function startTime(): Promise<number> {
  startApp();
  // A label that isn't there yet counts as 0%, so the clock starts with the first real progress.
  await waitFor(() => (inView('labPro')?.getComponent(Label)?.text ?? '0%') !== '0%');
  const start = engine.time;
  const time = await processorTime(() => waitFor(isPlayable));
  // Engine time is in seconds. If 12 frames of 1/60 pass but only 150 ms are computed, the waiting
  // decides: 200.
  return Math.max(time, (engine.time - start) * 1000);
}
