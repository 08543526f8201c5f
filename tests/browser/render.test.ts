/*
 * Builds small scenes in a page and compares the colours at chosen points with what should be
 * drawn there. One page serves the whole run, so the stage is cleared before each test. Points are
 * in units from the middle of the stage, with y upwards. The usual picture is 100 units wide and
 * has four quarters: red and green above, blue and yellow below, so a single point tells which
 * part is shown and whether it is turned.
 */
import type { Page } from 'playwright-core';
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { fixture } from './fixture';
import type { Stage } from './stage';

declare const stage: Stage;

const [RED, GREEN, BLUE, YELLOW, GROUND] = ['#ff0000', '#00ff00', '#0000ff', '#ffff00', '#2a1a10'];
const site = fixture('stage.html');
let page: Page;

beforeAll(async () => {
  page = await site.browser.newPage({ viewport: { width: 375, height: 667 } });
  await page.goto(site.url);
  await page.waitForFunction(() => 'stage' in window);
});

beforeEach(() => page.evaluate(() => stage.clear()));

test('draws by z, fades with the parent, and keeps a tint to itself', async () => {
  const seen = await page.evaluate(() => {
    const { add, frame, Sprite, colors } = stage;
    const back = add(Sprite, { frame });
    const front = add(Sprite, { frame });
    front.node.scale = 0.5;
    // The front picture, at half size, covers 25 units each way: the first point hits it, the
    // second the picture behind. Both are red until the turn by 180 degrees brings yellow to the
    // first point.
    const first = colors([-10, 10], [-40, 40]);
    front.node.angle = 180;
    const turned = colors([-10, 10]);
    front.node.zIndex = -1;
    const below = colors([-10, 10]);
    // With the child 100 to the right, (60, 40) is its own (−40, 40), the red quarter. The
    // parent's cyan tint turns the parent's red black but leaves the child red; the parent's
    // opacity, however, hides both.
    const child = add(Sprite, { frame }, back.node);
    child.node.setPosition(100, 0);
    back.node.tint = 0x00ffff;
    const tinted = colors([-40, 40], [60, 40]);
    back.node.opacity = 0;
    return [first, turned, below, tinted, colors([60, 40])];
  });
  expect(seen).toEqual([[RED, RED], [YELLOW], [RED], ['#000000', RED], [GROUND]]);
});

test('masks show what is inside, or all but it', async () => {
  const seen = await page.evaluate(() => {
    const { add, frame, Mask, Sprite, colors } = stage;
    const mask = add(Mask);
    // Sixty units wide reaches 30 to each side, so the points at 25 lie inside and those at 45
    // outside.
    mask.node.setSize(60, 200);
    add(Sprite, { frame }, mask.node);
    const look = () => colors([-25, 25], [25, 25], [-45, 25], [45, 25]);
    const inside = look();
    mask.inverted = true;
    const outside = look();
    // Mask and child move in opposite directions, so the picture stays where it was. The inverted
    // mask now hides a place far away, and all four points show.
    mask.node.x = 1000;
    mask.node.children[0]!.x = -1000;
    return [inside, outside, look()];
  });
  expect(seen).toEqual([
    [RED, GREEN, GROUND, GROUND],
    [GROUND, GROUND, RED, GREEN],
    [RED, GREEN, RED, GREEN],
  ]);
});

test.each([
  ['the left half', { fillDir: 'horizontal', fillRange: 0.5 }, [RED, GROUND, BLUE, GROUND]],
  [
    'the right half backwards',
    { fillDir: 'horizontal', fillStart: 1, fillRange: -0.5 },
    [GROUND, GREEN, GROUND, YELLOW],
  ],
  ['the lower half', { fillDir: 'vertical', fillRange: 0.5 }, [GROUND, GROUND, BLUE, YELLOW]],
  ['a quarter turn', { fillDir: 'radial', fillRange: 0.25 }, [GROUND, GREEN, GROUND, GROUND]],
] as const)('fills %s', async (_, fields, expected) => {
  const seen = await page.evaluate((fill) => {
    const { add, frame, Sprite, colors } = stage;
    add(Sprite, { frame, type: 'filled', ...fill });
    return colors([-25, 25], [25, 25], [-25, -25], [25, -25]);
  }, fields);
  expect(seen).toEqual(expected);
});

test('a greyed picture loses its colours, a moved camera shifts its group only', async () => {
  const seen = await page.evaluate(() => {
    const { add, frame, Sprite, Camera, colors } = stage;
    const field = add(Sprite, { frame, grey: true });
    const camera = add(Camera, { groups: ['field'] });
    // The picture isn't in the camera's group yet, so `still` finds it in place. Once it is, the
    // camera at 100 shows it 100 further left: the red from −25 appears at −125, and −25 is bare.
    // Grey red is 0.299 × 255 ≈ 76, or 4c.
    camera.node.x = 100;
    const still = colors([-25, 25]);
    field.grey = false;
    field.node.group = 'field';
    return [still, colors([-25, 25], [-125, 25])];
  });
  expect(seen).toEqual([['#4c4c4c'], [GROUND, RED]]);
});

test('texts and shapes appear in their colours', async () => {
  const seen = await page.evaluate(() => {
    const { add, Graphics, Label, colors, engine } = stage;
    // A line of 20 on a radius of 50 covers 40 to 60, so 50 is green and 70 already ground.
    add(Graphics).circle(0, 0, 50).fill(0xff0000).stroke(0x00ff00, 20);
    const shapes = colors([0, 0], [50, 0], [70, 0]);
    stage.clear();
    // Full blocks leave no gaps between strokes, so the middle has the plain text colour in
    // whatever font is used.
    const label = add(Label, { text: '████', size: 100, color: 0x0000ff });
    const text = colors([0, 0]);
    Object.assign(label, { digits: true, text: '█ █' });
    engine.step(1 / 60);
    return [shapes, text];
  });
  expect(seen).toEqual([[RED, GREEN, GROUND], [BLUE]]);
});

test('what was written before doesn’t shine through beside a new text', async () => {
  const isLit = await page.evaluate(() => {
    const { add, Label, canvas, engine, renderer } = stage;
    const show = (...texts: string[]) => {
      stage.clear();
      // Texts beginning with `i` are black, the fillers white. Any bright spot around a black text
      // must therefore be left from a filler.
      const labels = texts.map((text) => add(Label, { text, size: 100, color: text[0] === 'i' ? 0 : 0xffffff }));
      for (const { node } of labels) node.scale = 1.25;
      engine.step(1 / 60);
      renderer.draw();
    };
    // More than the texts' page holds.
    for (let i = 100; i < 500; i += 20) show(...Array.from({ length: 20 }, (_, j) => `█${i + j}`));
    // Different lengths end at different places, so the edge of the text is tried in three spots.
    return [6, 7, 8].some((count) => {
      show('ill'.repeat(count));
      const pen = new OffscreenCanvas(canvas.width, canvas.height).getContext('2d')!;
      // Copied in the same task as the drawing, before the browser may clear the WebGL buffer.
      pen.drawImage(canvas, 0, 0);
      const { data } = pen.getImageData(0, 0, canvas.width, canvas.height);
      // Every fourth byte is a red value. The ground has 2a there, below the limit of 40, so
      // neither it nor black text counts as lit.
      return data.some((value, i) => i % 4 === 0 && value > 0x40);
    });
  });
  expect(isLit).toBe(false);
});

test('a puppet stands as its animation says, and shows its skin', async () => {
  const seen = await page.evaluate(() => {
    const { add, frame, Skeleton, SkeletonClip, SkeletonData, colors, engine } = stage;
    const one = 4096;
    // Slides 100 units to the right, upside down at the end.
    const channels = [[one, -2 * one], [0], [0], [one, -2 * one], [0, 1600], [0], [255]];
    const clip = { duration: 1, loop: false, frames: 2, poses: [channels], swaps: [], events: [] };
    const data = Object.assign(new SkeletonData('puppet'), {
      clips: { go: new SkeletonClip('go', clip) },
      slots: [{ name: 'body', picture: -1 }],
      skins: { own: { 0: 0 } },
      pictures: [frame],
    });
    const puppet = add(Skeleton, { data });
    puppet.setAnimation(0, 'go');
    // The slot has no picture of its own, so nothing shows until the skin gives it one.
    const bare = colors([-25, 25]);
    puppet.skin = 'own';
    const start = colors([-25, 25]);
    // Seventy steps are more than the clip's one second, and without a loop the last pose stays.
    // The puppet then stands at 100, upside down, so the point 25 left and 25 above its middle
    // shows yellow.
    for (let i = 0; i < 70; i++) engine.step(1 / 60);
    return [bare, start, colors([75, 25], [-25, 25])];
  });
  expect(seen).toEqual([[GROUND], [RED], [YELLOW, GROUND]]);
});

test('a mesh has colours of its own, particles fly', async () => {
  const seen = await page.evaluate(() => {
    const { add, frame, MeshSprite, Particles, colors, engine } = stage;
    const square = { vertices: [0, 0, 100, 0, 100, 100, 0, 100], indices: [0, 1, 2, 0, 2, 3] };
    // The whole mesh shows the red quarter.
    add(MeshSprite, {
      frame,
      ...square,
      uvs: [0.1, 0.1, 0.2, 0.1, 0.2, 0.2, 0.1, 0.2],
      colors: Array(4).fill(0x800000),
    });
    // Red multiplied by the mesh's own 800000 gives the darker red; without those colours it would
    // be ff0000.
    const mesh = colors([50, 50]);
    stage.clear();
    const sparks = add(Particles, {
      frame,
      burst: 1,
      rate: 0,
      speed: [200, 200],
      direction: [0, 0],
      scale: [1, 1],
      life: [9, 9],
    });
    sparks.restart();
    // At 200 units a second, 62 steps carry the single particle a little over 200 to the right.
    // The point at 175 then lies in its upper left quarter, and its starting place is empty.
    for (let i = 0; i < 62; i++) engine.step(1 / 60);
    return [mesh, colors([175, 25], [0, 0])];
  });
  expect(seen).toEqual([['#800000'], [RED, GROUND]]);
});

test('a component that cannot be drawn is reported, and the rest is drawn', async () => {
  const seen = await page.evaluate(() => {
    const { add, frame, Graphics, Sprite, colors, engine } = stage;
    const broken = add(Graphics).rect(0, 0, 10, 10).fill(0);
    // An entry without any content makes the drawing fail; `changed` has the shape drawn anew
    // instead of as before.
    broken.paths = [{}] as never;
    broken.changed();
    add(Sprite, { frame });
    const shown = colors([-25, 25]);
    // Taking the errors out keeps them from later tests, which use the same page. The first 40
    // characters end just before the browser's own message.
    return [shown, engine.errors.splice(0).map((error) => error.slice(0, 40))];
  });
  expect(seen).toEqual([[RED], ["'scene/Canvas/Graphics' can't be drawn: "]]);
});

test('a picture is shown although the phone had no memory for it at first', async () => {
  const seen = await page.evaluate(async () => {
    const { add, frame, Sprite, SpriteFrame, colors, engine } = stage;
    const file = frame.texture as { decode(): Promise<ImageBitmap> };
    let tries = 0;
    const decode = async () => {
      if (++tries === 1) throw new Error('no memory');
      return file.decode();
    };
    // A copy without a bitmap has to be decoded anew. The real `decode` is still called on the
    // original, which keeps its `this`.
    const texture = { ...file, bitmap: null, decode };
    add(Sprite, { frame: Object.assign(new SpriteFrame(), frame, { texture }) });
    const before = colors([-25, 25]);
    // Looks again every 100 ms, for about three seconds at most, until the second attempt has
    // brought the picture.
    for (let i = 0; i < 30 && colors([-25, 25])[0] === before[0]; i++) await new Promise((r) => setTimeout(r, 100));
    engine.errors.length = 0;
    return [before, colors([-25, 25])];
  });
  expect(seen).toEqual([[GROUND], [RED]]);
});

test('everything is back after the drawing context was lost', async () => {
  const seen = await page.evaluate(async () => {
    const { add, canvas, frame, Label, Sprite, colors } = stage;
    add(Sprite, { frame });
    add(Label, { text: '█', size: 60, color: 0x00ffff }).node.setPosition(0, 200);
    const before = colors([-25, 25], [0, 200]);
    const loss = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
    const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
    const heard = async (type: string) => {
      await new Promise((resolve) => canvas.addEventListener(type, resolve, { once: true }));
      await pause(0);
    };
    // Listening starts before the loss is caused. The extra turn of the event loop in `heard` lets
    // the event's other listeners finish before the context is asked back.
    const lost = heard('webglcontextlost');
    loss.loseContext();
    await lost;
    // Drawing without a context has to pass without an exception, since frames may go on in the
    // meantime.
    stage.renderer.draw();
    const back = heard('webglcontextrestored');
    loss.restoreContext();
    await back;
    colors([0, 0]);
    await pause(100);
    return [before, colors([-25, 25], [0, 200])];
  });
  expect(seen).toEqual([
    [RED, '#00ffff'],
    [RED, '#00ffff'],
  ]);
});
