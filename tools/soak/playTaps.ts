/*
 * Plays the whole game without a screen by tapping and swiping at random, and returns what it met.
 * Each round collects the nodes that can be tapped, touches one, lets engine time run on and
 * gathers errors. The engine and the framework's instances are shared by the process and reset at
 * the start, so one visit must end before the next begins. Hours are counted on the engine's
 * clock.
 */
import { startGame } from '@/app/startGame';
import { Button, Camera, engine, type Node, seededRandom, type Vec2 } from '@/engine';
import { resetInstances, services, UIMgr } from '@/framework';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { installStandIns } from '@/standins';
import { beginning } from './beginning';

export interface Visit {
  seed: number;
  hours: number;
}

export interface Seen {
  taps: number;
  /** Screens that were open, of all worlds and games. */
  screens: string[];
  faults: string[];
}

const START = 30;
const LAST_LEVEL = 90;
const SWIPE = 8;
/** Nobody waits so many seconds for something to tap. */
const EMPTY = 60;

/** Somebody who taps whatever can be tapped, all through the program: hubs, shops, worlds, small games. */
export async function playTaps({ seed, hours }: Visit): Promise<Seen> {
  const random = seededRandom(seed);
  engine.reset();
  resetInstances();
  engine.log.level = 'off';
  // The draw is rounded up to a whole level: 0.5 gives 45.
  const { texts } = beginning(Math.ceil(LAST_LEVEL * random()));
  engine.start(new HeadlessHost({ seed, storage: new Map(Object.entries(texts)) }));
  installStandIns();
  void startGame({ useLanguage: async () => {} });
  // The wipe and the change of the language would end the visit.
  services.platform = { ...services.platform, restart: () => {} };
  await runHeadless(START);
  const screens = new Set<string>();
  const faults: string[] = [];
  const last: string[] = [];
  let [taps, empty] = [0, 0];
  // The end is set after the first 30 seconds have run, and the first round with a fault is the
  // last.
  for (const end = engine.time + hours * 3600; engine.time < end && !faults.length; ) {
    const places = [...tappable(engine.scene)];
    // Without places the index is 0 and the place undefined, so the round only waits.
    const place = places[Math.floor(random() * places.length)];
    if (place) {
      last.splice(0, last.length - 9, place.path());
      await touch(centre(place), random() < 0.15 ? { x: random() * 750, y: random() * 1334 } : null);
      taps++;
    }
    const rest = random() < 0.1 ? 6 * random() : random();
    await runHeadless(rest);
    empty = place ? 0 : empty + rest;
    if (empty > EMPTY) faults.push('there is nothing to tap');
    // Emptying the engine's list while copying it keeps an error from being told twice.
    faults.push(...engine.errors.splice(0));
    for (const id of UIMgr.getInstance().getOpenIds()) screens.add(String(UIMgr.getInstance().getUICnf(id)?.name));
  }
  return {
    taps,
    screens: [...screens],
    faults: faults.map((fault) => `--seed ${seed}: ${fault}\n  ${last.join('\n  ')}`),
  };
}

/**
 * A hidden or fully transparent node rules out its whole subtree, but one outside the view is
 * still searched, as its children may lie inside.
 */
function* tappable(node: Node): Generator<Node> {
  if (!node.active || node.opacity === 0) return;
  const { x, y } = centre(node);
  const isInside = x > 0 && y > 0 && x < engine.view.width && y < engine.view.height;
  if (isInside && (node.getComponent(Button) || node.hasListener('touchstart') || node.hasListener('touchend')))
    yield node;
  for (const child of node.children) yield* tappable(child);
}

function centre(node: Node): Vec2 {
  const { x, y, width, height } = node.worldRect();
  const eye = Camera.origin(node.group);
  return { x: x + width / 2 - eye.x, y: y + height / 2 - eye.y };
}

/**
 * A swipe moves in eight equal steps, the last of them exactly on the target where the touch then
 * ends.
 */
async function touch(from: Vec2, to: Vec2 | null): Promise<void> {
  engine.touch('start', 1, from.x, from.y);
  await runHeadless(2 / 60);
  for (let i = 1; to && i <= SWIPE; i++) {
    const share = i / SWIPE;
    engine.touch('move', 1, from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
    await runHeadless(1 / 60);
  }
  const end = to ?? from;
  engine.touch('end', 1, end.x, end.y);
}
