/*
 * Plays fingers on the engine and compares what the nodes hear, in order. Pads write each event
 * into the shared `heard`; touches wait in a queue until engine.step delivers them, so nothing can
 * be expected before a step. Reading the log with splice(0) also empties it, which lets one test
 * check several taps one after another.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { BlockInput, Camera, engine, Mask, Node, type TouchEvent } from '.';

let heard: string[] = [];

/** A node of 100 × 100 that writes down what it hears. */
function pad(name: string, x: number, y: number, parent = engine.canvas, types = ['start', 'end', 'cancel']): Node {
  // The position is the middle: a pad at 100, 100 takes touches from 50 to 150 both ways.
  const node = parent.addChild(new Node(name));
  node.setSize(100, 100);
  node.worldPosition = { x, y };
  for (const type of types) node.on(`touch${type}`, () => heard.push(`${name} ${type}`));
  return node;
}

/**
 * Start and end wait in the same queue and are delivered in order by a single step.
 */
function tap(x: number, y: number, endX = x, endY = y): string[] {
  engine.touch('start', 1, x, y);
  engine.touch('end', 1, endX, endY);
  engine.step(1 / 60);
  return heard.splice(0);
}

beforeEach(() => {
  engine.reset();
  heard = [];
});

test('the topmost node with a listener takes the touch and keeps it; release outside is a cancel', () => {
  const low = pad('low', 100, 100);
  pad('high', 130, 100);
  // Lies on top of both pads but has no listener, so touches go through it.
  engine.canvas.addChild(new Node('picture')).setSize(750, 1334);
  expect(tap(110, 100)).toEqual(['high start', 'high end']);
  // 60 is outside `high`, which begins at 80, yet inside `low`; `low` still hears nothing, as the
  // touch stays with the node that took it.
  expect(tap(110, 100, 60, 100)).toEqual(['high start', 'high cancel']);
  low.zIndex = 1;
  expect(tap(110, 100)).toEqual(['low start', 'low end']);
  expect(tap(400, 400)).toEqual([]);
});

test('events rise from child to parent until somebody stops them', () => {
  const card = pad('card', 100, 100);
  const text = pad('text', 300, 100, card, ['end']);
  // The point is far outside `card`, which hears the touch only as the parent of `text`. `text`
  // has no listener for the start but takes the touch all the same.
  expect(tap(300, 100)).toEqual(['card start', 'text end', 'card end']);
  text.on('touchend', (event: TouchEvent) => event.stopPropagation());
  expect(tap(300, 100)).toEqual(['card start', 'text end']);
  text.once('touchend', () => text.destroy());
  // Without a callback this removes every listener for the end, the stopping one and the pad's own
  // too, which is why `text end` is missing below.
  text.off('touchend');
  text.on('touchend', () => text.destroy());
  // send() lists the nodes up to the root before it calls the first, so `card` is still reached
  // after `text` has destroyed itself.
  expect(tap(300, 100)).toEqual(['card start', 'card end']);
});

test('a listener may let the touch pass, switched at run time, and nobody hears it twice', () => {
  pad('low', 100, 100);
  const cover = pad('cover', 100, 100);
  const spark = pad('spark', 100, 100, cover);
  // `spark` and `low` become owners; `cover` does not, since it hears the touch anyway as it rises
  // from `spark`. That keeps it from hearing it twice.
  spark.swallowTouches = cover.swallowTouches = false;
  expect(tap(100, 100)).toEqual(['spark start', 'cover start', 'low start', 'spark end', 'cover end', 'low end']);
  // `spark` still lets the touch pass, but its parent now ends the search before `low`.
  cover.swallowTouches = true;
  expect(tap(100, 100)).toEqual(['spark start', 'cover start', 'spark end', 'cover end']);
});

test('moves carry the present, the last and the first point, several fingers at once', () => {
  const seen: number[][] = [];
  const board = pad('board', 100, 100);
  board.on('touchmove', (e: TouchEvent) => seen.push([e.id, e.x, e.prevX, e.startX]));
  engine.touch('start', 1, 100, 100);
  engine.touch('start', 2, 90, 100);
  engine.touch('move', 1, 120, 100);
  // Replaces the move to 120 that still waits, so a single event arrives, from 100 to 130.
  engine.touch('move', 1, 130, 100);
  engine.step(0.016);
  // Far outside the board, which hears it nevertheless because it owns the finger.
  engine.touch('move', 1, 900, 100);
  engine.touch('move', 2, 95, 100);
  engine.step(0.016);
  expect(seen).toEqual([
    [1, 130, 100, 100],
    [1, 900, 130, 100],
    [2, 95, 90, 90],
  ]);
});

describe('a touch under way', () => {
  test('can be captured: the others hear a cancel, the captor hears the rest', () => {
    const list = pad('list', 100, 100, engine.canvas, ['end', 'cancel']);
    pad('item', 100, 100, list);
    // Only `item` owns the touch and `list` hears the move as its parent. After the capture the
    // cancel for `item` stops below `list`, so no `list cancel` appears.
    list.on('touchmove', (event: TouchEvent) => event.capture(list));
    engine.touch('start', 1, 100, 100);
    engine.touch('move', 1, 100, 120);
    engine.touch('end', 1, 100, 130);
    engine.step(0.016);
    expect(heard).toEqual(['item start', 'item cancel', 'list end']);
  });

  test('is cancelled when its node is hidden, and forgotten when it is destroyed', () => {
    const gear = pad('gear', 100, 100);
    const lost = pad('lost', 300, 100);
    engine.touch('start', 1, 100, 100);
    engine.touch('start', 2, 300, 100);
    engine.step(0.016);
    gear.active = false;
    lost.destroy();
    // An end for an inactive owner is sent as a cancel, which `gear` hears; `lost` is no longer
    // valid and is skipped.
    for (const id of [1, 2]) engine.touch('end', id, 100, 100);
    engine.step(0.016);
    expect(heard).toEqual(['gear start', 'lost start', 'gear cancel']);
  });

  test.each([
    ['has gone', (cover: Node) => cover.destroy()],
    ['lets touches pass again', (cover: Node) => Object.assign(cover, { swallowTouches: false })],
    ['had to let go', (cover: Node) => [engine.releaseTouches(), cover.removeFromParent()]],
  ])('is taken by what steers, not by a button, when its holder %s', (_, uncover) => {
    // Lies under finger 1 but does not steer, so it must stay silent to the end.
    pad('button', 100, 100);
    pad('field', 300, 100).steers = true;
    // Reaches from 0 to 400 and takes both fingers. Listening to the start alone keeps its cancels
    // out of the log.
    const cover = pad('cover', 200, 100, engine.canvas, ['start']);
    cover.setSize(400, 100);
    engine.touch('start', 1, 100, 100);
    engine.touch('start', 2, 300, 100);
    engine.step(0.016);
    expect(heard.splice(0)).toEqual(['cover start', 'cover start']);
    uncover(cover);
    // While the engine is paused no finger changes hands; `field` gets its start only in the step
    // after resume().
    engine.pause();
    engine.step(0.016);
    expect(heard).toEqual([]);
    engine.resume();
    engine.step(0.016);
    for (const id of [1, 2]) engine.touch('end', id, 300, 100);
    engine.step(0.016);
    expect(heard).toEqual(['field start', 'field end']);
  });
});

test('paused nodes hear nothing, and still cover what lies below', () => {
  pad('low', 100, 100);
  const panel = pad('panel', 100, 100);
  const button = pad('button', 100, 100, panel);
  button.pauseTouches();
  // A paused node still owns the touch, but send() drops it and what lies below it from the line,
  // so only `panel` hears. With `panel` paused as well nobody does, and `low` stays covered.
  expect(tap(100, 100)).toEqual(['panel start', 'panel end']);
  panel.pauseTouches();
  expect(tap(100, 100)).toEqual([]);
  panel.resumeTouches();
  button.resumeTouches();
  expect(tap(100, 100)).toHaveLength(4);
});

test('touches go on while the engine is paused; the canvas covers persistent roots', () => {
  const root = new Node('uiRoot');
  engine.addPersistRoot(root);
  pad('screen', 100, 100, root);
  engine.pause();
  // The pause does not hold back this tap, though a finger already down is not handed on during
  // one.
  expect(tap(100, 100)).toEqual(['screen start', 'screen end']);
  const blocker = engine.canvas.addChild(new Node());
  blocker.setSize(750, 1334);
  blocker.addComponent(BlockInput);
  expect(tap(100, 100)).toEqual([]);
});

test('touches follow the camera of their group, and masks hide what they cut off', () => {
  const field = pad('field', 375, 267);
  const hud = pad('hud', 375, 667);
  hud.group = 'hud';
  const camera = engine.scene.addChild(new Node()).addComponent(Camera);
  camera.node.setPosition(375, 267);
  // `hud` belongs to a group of its own, so the camera does not shift its touches.
  expect(tap(375, 667)).toEqual(['hud start', 'hud end']);
  hud.active = false;
  // The camera's origin moves the window's 667 down to where `field` lies, around 267. Once the
  // camera is inactive the same tap misses.
  expect(tap(375, 667)).toEqual(['field start', 'field end']);
  camera.node.active = false;
  expect(tap(375, 667)).toEqual([]);
  const view = new Node('view');
  view.setSize(100, 50);
  view.parent = engine.canvas;
  view.worldPosition = { x: 375, y: 267 };
  field.setParentKeepWorld(view);
  view.addComponent(Mask);
  // `view` is 50 high and reaches from 242 to 292. 300 would still hit `field`, which ends at 317,
  // but the mask cuts it off there.
  expect([tap(375, 267).length, tap(375, 300).length]).toEqual([2, 0]);
});
