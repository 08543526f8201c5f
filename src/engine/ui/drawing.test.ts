/*
 * Checks what drawable components work out for the renderer: node sizes, text runs, clip modes,
 * camera origins, particles and ribbons. Nothing is painted; the tests read the data that the
 * components hold or return. `make` creates a bare node with one component, so many results are
 * taken before anything is on the canvas. Letter widths are fixed before each test and taken back
 * afterwards, which makes text sizes simple sums.
 */
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import {
  Camera,
  changes,
  Dirty,
  engine,
  instantiate,
  Label,
  Mask,
  Node,
  node,
  Particles,
  part,
  prefab,
  RichText,
  Sprite,
  SpriteFrame,
  setFontMetrics,
  Trail,
} from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';

/**
 * Carries a size and no picture, which is enough for anything that measures.
 */
function frame(width: number, height: number): SpriteFrame {
  return Object.assign(new SpriteFrame('f', 'f', 'b'), { width, height });
}

/** A node of this size with the component on it; nothing of it has been active. */
function make<T extends Parameters<typeof part>[0]>(type: T, size: [number, number] = [0, 0]): InstanceType<T> {
  const owner = new Node();
  owner.setSize(...size);
  return owner.addComponent(type) as InstanceType<T>;
}

beforeEach(() => {
  engine.reset();
  engine.start(new HeadlessHost());
  // Every Latin letter half an em wide.
  const widths = Object.fromEntries(Array.from({ length: 95 }, (_, i) => [String.fromCharCode(32 + i), 0.5]));
  // The table covers the 95 characters from the space, code 32, to code 126. A letter is half its
  // size wide, so 'abcd' at size 20 takes 4 * 0.5 * 20 = 40.
  setFontMetrics({ ascent: 0.9, descent: 0.1, widths });
});
afterEach(() => setFontMetrics(null));

describe('Sprite', () => {
  it('takes the size of each frame until its node is given another one', () => {
    const sprite = make(Sprite);
    sprite.frame = frame(40, 30);
    expect(sprite.node).toMatchObject({ width: 40, height: 30 });
    sprite.frame = frame(50, 60);
    expect(sprite.node).toMatchObject({ width: 50, height: 60 });
    // The clone has to inherit that its size came from a frame, not from a hand; otherwise it
    // would keep 50 when given the new frame.
    const copy = sprite.node.clone().getComponent(Sprite)!;
    copy.frame = frame(10, 10);
    expect(copy.node.width).toBe(10);
    // A width set by hand ends the following for both directions: the next frame leaves the height
    // at 60 too.
    sprite.node.width = 99;
    sprite.frame = frame(20, 20);
    expect(sprite.node).toMatchObject({ width: 99, height: 60 });
  });

  it("keeps the size that a prefab gives, unless it asks for the frame's", () => {
    // With no argument the spread adds nothing, so the field is truly absent from the description
    // instead of being present as `undefined`.
    const make = (sizeMode?: 'raw') =>
      instantiate(
        prefab(() =>
          node('a', { w: 200, h: 50 }, part(Sprite, { frame: frame(40, 30), ...(sizeMode && { sizeMode }) })),
        ),
      );
    expect(make().width).toBe(200);
    expect(make('raw').width).toBe(40);
  });
});

describe('Label', () => {
  it('gives its node the size of its text, before it was ever shown', () => {
    const label = make(Label);
    label.text = 'abcd';
    label.size = 20;
    // A line is 1.2 times the letter size high, 24 for 20. The run's x is its left edge, -20 for a
    // centred text 40 wide.
    expect(label.node).toMatchObject({ width: 40, height: 24 });
    expect(label.layoutRuns()).toMatchObject([{ text: 'abcd', x: -20, size: 20 }]);
  });

  it('shrinks letters into the node, in whatever order a prefab or code sets the fields', () => {
    const built = instantiate(
      prefab(() => node('a', { w: 50, h: 100 }, part(Label, { text: 'abcdefghij', size: 20, overflow: 'shrink' }))),
    );
    const coded = make(Label, [50, 100]);
    // The text arrives while the overflow still has its default, under which a label may size its
    // node. The width of 50 must nevertheless hold once `shrink` is set.
    coded.text = 'abcdefghij';
    coded.size = 20;
    coded.overflow = 'shrink';
    for (const label of [built.getComponent(Label)!, coded]) {
      expect(label.node.width).toBe(50);
      // Ten letters at size 20 need 100, so size 10 fits into 50. With eleven the limit is 50 /
      // 5.5, about 9.09, which gives 9.
      expect(label.layoutRuns()).toMatchObject([{ text: 'abcdefghij', size: 10, x: -25 }]);
      label.text = 'abcdefghijk';
      expect(label.layoutRuns()).toMatchObject([{ size: 9 }]);
    }
  });

  it('wraps, and lets a node without a height of its own grow', () => {
    const label = make(Label, [50, 0]);
    Object.assign(label, { size: 20, overflow: 'wrap', text: 'one two' });
    // The whole text needs 70 and the node is 50 wide, so it breaks into two lines of 24.
    expect(label.node).toMatchObject({ width: 50, height: 48 });
    label.text = 'one';
    expect(label.node.height).toBe(24);
    engine.canvas.addChild(label.node);
    // 'one' is 30 wide and has no space to break at, so at a width of 20 the word itself is split
    // over two lines.
    label.node.width = 20;
    expect(label.node.height).toBe(48);
    const fixed = make(Label, [50, 200]);
    Object.assign(fixed, { size: 20, overflow: 'wrap', valign: 'top', text: 'one two' });
    expect(fixed.node.height).toBe(200);
    // This node's height was given and stays. Its upper edge is at 100, so a first line above 70
    // stands at the top rather than around the middle.
    expect(fixed.layoutRuns()[0]!.y).toBeGreaterThan(70);
  });

  it("follows a change of its node's size", () => {
    const label = make(Label, [100, 40]);
    Object.assign(label, { size: 20, overflow: 'clamp', align: 'left', text: 'ab' });
    expect(label.layoutRuns()[0]!.x).toBe(-50);
    label.node.width = 60;
    // The left edge moves from -50 to -30 with the width, although nothing was set on the label
    // itself.
    expect(label.layoutRuns()[0]!.x).toBe(-30);
  });
});

describe('RichText', () => {
  it('lays out runs with their looks and loads pictures it names', async () => {
    engine.reset();
    // The picture has to be known to the host, so the engine is started again with content that
    // describes its frame.
    engine.start(new HeadlessHost({ content: { ui: { frames: { gold: { width: 50, height: 25 } } } } }));
    const text = make(RichText);
    engine.canvas.addChild(text.node);
    text.size = 20;
    text.text = "<b><outline color=#000000 width=4><color=#ffe314>ab</c></outline></b><img src='ui:gold'/>";
    // The letters take 20, and the picture, not loaded yet, holds a place of another 20. Once its
    // frame is there, 50 by 25 is scaled to the height of 20 and becomes 40 wide, which makes 60.
    expect(text.node.width).toBe(40);
    await runHeadless(0.1);
    expect(text.node.width).toBe(60);
    expect(text.layoutRuns()).toMatchObject([
      { text: 'ab', bold: true, color: 0xffe314, outline: 0, outlineWidth: 4, x: -30 },
      { text: '', frame: { path: 'gold' }, x: -10, width: 40, height: 20 },
    ]);
  });
});

it('tells the renderer once, and only when something changed', () => {
  const sprite = make(Sprite);
  // Changes are collected only while this is on.
  changes.on = true;
  sprite.fillRange = 0.5;
  sprite.grey = true;
  // Two fields changed, but the node is listed once; its dirty bits say what kind of change it
  // was.
  expect(changes.list).toEqual([sprite.node]);
  expect(sprite.node.dirty & Dirty.Content).toBeTruthy();
  // Clears the list and the node's bits together, as if a frame had been drawn. With bits left
  // over, the empty list further down would prove nothing about setting an equal value.
  changes.list.length = sprite.node.dirty = 0;
  sprite.fillRange = 0.5;
  expect(changes.list).toEqual([]);
});

it('masks clip touches only while they are on', () => {
  const mask = make(Mask, [100, 100]);
  engine.canvas.addChild(mask.node);
  expect(mask.node.clip).toBe('inside');
  mask.inverted = true;
  expect(mask.node.clip).toBe('outside');
  // Disabling must lift the clip altogether, or a mask that is off would still cut off touches.
  mask.enabled = false;
  expect(mask.node.clip).toBe(null);
});

it('cameras show their groups from where they stand; other groups stay', () => {
  const main = make(Camera);
  const field = make(Camera);
  field.groups = ['field'];
  engine.canvas.addChild(main.node);
  engine.canvas.addChild(field.node);
  main.node.y = 10;
  field.node.setPosition(100, 0);
  expect(Camera.origin('default')).toMatchObject({ x: 0, y: 10 });
  expect(Camera.origin('field')).toMatchObject({ x: 100, y: 0 });
  // A group without an active camera falls back to the origin at 0, 0.
  main.node.active = false;
  expect(Camera.origin('default')).toMatchObject({ x: 0, y: 0 });
});

describe('effects', () => {
  it("particles come, fly and end without touching the game's random source", () => {
    const particles = make(Particles);
    Object.assign(particles, {
      rate: 0,
      burst: 5,
      life: [0.3, 0.3],
      speed: [100, 100],
      direction: [90, 90],
      duration: 0.05,
    });
    engine.canvas.addChild(particles.node);
    engine.seed(1);
    const expected = engine.random();
    // The same seed is set again, so the next number equals `expected` unless the particles drew
    // from this source in between.
    engine.seed(1);
    // `advance` takes a point in time, not a span. The burst starts at 1, and by 1.1 a speed of
    // 100 upwards has carried the particles 10.
    for (const time of [1, 1.1]) particles.advance(time);
    expect(particles.particles).toHaveLength(5);
    expect(particles.particles[0]!.y).toBeCloseTo(10);
    expect(engine.random()).toBe(expected);
    // At 1.4 the life of 0.3 has passed for the whole burst, and the emitter's duration of 0.05 is
    // long over, so nothing can follow.
    for (const time of [1.2, 1.3, 1.4]) particles.advance(time);
    expect(particles.alive).toBe(false);
    particles.restart();
    expect(particles.alive).toBe(true);
  });

  it('a trail follows its node, forgets old places and starts anew with each showing', () => {
    const trail = make(Trail);
    Object.assign(trail, { width: 10, life: 0.25 });
    engine.canvas.addChild(trail.node);
    for (let i = 0; i < 6; i++) {
      trail.node.x = i * 10;
      trail.advance(i * 0.1);
    }
    const { vertices, indices } = trail.ribbon();
    // The ribbon starts at the newest point and is given in the node's own space, so it begins at
    // 0 with half the width of 10 to either side. `|| 0` turns a rounded -0 into 0, which
    // `toEqual` tells apart.
    expect(vertices.slice(0, 4).map((value) => Math.round(value) || 0)).toEqual([0, -5, 0, 5]);
    // At time 0.5 the points from 0.3, 0.4 and 0.5 are younger than 0.25. A point has two corners
    // of two numbers, and the two stretches between three points take two triangles each, 12
    // indices.
    expect(vertices.length / 4).toBe(3);
    expect(indices).toHaveLength(12);
    trail.node.active = false;
    // Showing the node again must not draw a band from where it was before it was hidden.
    trail.node.active = true;
    expect(trail.ribbon().vertices).toEqual([]);
  });
});
