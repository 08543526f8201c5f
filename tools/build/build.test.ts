/*
 * Runs the real build on a small bundle written to a folder of its own. The tests share that
 * folder and depend on their order: the first builds the bundle, the second reads its puppet, and
 * the later ones change sources and compare with what was built before.
 */
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { buildContent } from './build';
import { HOME, readJson } from './files';
import type { BuiltSkeleton, BundleIndex } from './types';

/**
 * The process id keeps test runs at the same time apart.
 */
const DIR = join(HOME, `.build/test-${process.pid}`);
const content = join(DIR, 'content');
/**
 * With `only`, the build leaves out the fonts, which would need the tables of all bundles.
 */
const options = { content, out: DIR, only: ['toys'] };

/**
 * Also overwrites, which is how the later tests change a source.
 */
const source = (file: string, text: string) => {
  mkdirSync(dirname(join(content, file)), { recursive: true });
  writeFileSync(join(content, file), text);
};
/**
 * Read anew at each call, because a build replaces the file.
 */
const index = () => readJson<BundleIndex>(join(DIR, 'content/toys/index.json'))!;

beforeAll(() => {
  source('shared/colour.ts', `export const RED = '#ff0000';`);
  // `same/ball` is the ball inside its own svg element, and `far` adds shapes far outside the
  // picture's 40 by 30. Both must come out with the same visible pixels as `ball`.
  source(
    'toys/pictures/toys.ts',
    `import { RED } from '../../shared/colour';
     const ball = '<circle cx="20" cy="12" r="6" fill="' + RED + '"/>';
     export default {
       ball: { svg: ball, w: 40, h: 30, grey: true },
       'same/ball': { svg: '<svg viewBox="0 0 40 30">' + ball + '</svg>', w: 40, h: 30 },
       far: { svg: '<g opacity="0.5"><path d="M-900 0h9v9"/><path d="M-900 0h9v9"/></g>' + ball, w: 40, h: 30 },
       tile: { svg: '<rect width="9" height="9" fill="' + RED + '"/>', w: 9, h: 9, slice: [3, 3, 3, 3] },
     };`,
  );
  source('toys/pictures/plain/star.svg', '<svg width="10" height="20"><rect width="10" height="20"/></svg>');
  source('toys/tables/toys.ts', 'export default { list: () => ({ ToyCfg: [{ id: 1 }] }) };');
  source(
    'toys/puppets/arm.ts',
    `export default { 'arm/arm': {
       pictures: { hand: { svg: '<rect x="-5" y="-5" width="10" height="10"/>' } },
       bones: [
         { name: 'root', parent: null, x: 0, y: 100, angle: 0 },
         { name: 'hand', parent: 'root', x: 30, y: 0, angle: 0 },
       ],
       slots: [{ name: 'hand', bone: 'hand', picture: 'hand' }],
       clips: { turn: { duration: 1, bones: { root: (t) => ({ angle: 90 * t }) }, events: [{ t: 0.5, name: 'hit' }] } },
     } };`,
  );
});
afterAll(() => rmSync(DIR, { recursive: true, force: true }));

test('pictures are trimmed, and equal ones are stored once', async () => {
  expect(await buildContent(options)).toEqual({ built: ['toys'], faults: [] });
  const { frames, textures } = index();
  expect(Object.keys(frames).sort()).toEqual(['ball', 'far', 'plain/star', 'same/ball', 'tile']);
  const { ball, tile } = frames;
  // The circle around (20, 12) with radius 6 covers 14 to 26 across and 6 to 18 down. At scale 2
  // that is left 28, top 12 and 24 pixels each way. Width and height keep the untrimmed size.
  expect(ball).toMatchObject({ scale: 2, width: 40, height: 30, left: 28, top: 12, w: 24, h: 24 });
  // The same place in the texture shows that nothing was stored twice.
  for (const same of ['same/ball', 'far']) expect(frames[same]).toMatchObject({ x: ball!.x, y: ball!.y });
  expect(tile).toMatchObject({ slice: [3, 3, 3, 3], left: 0, top: 0, w: 18, h: 18 });

  const [texture] = textures;
  const page = sharp(join(DIR, 'content/toys', texture!.file));
  const pixel = async (x: number, y: number) => [
    ...(await page.clone().ensureAlpha().extract({ left: x, top: y, width: 1, height: 1 }).raw().toBuffer()),
  ];
  // 12 pixels in from the corner is the middle of the trimmed ball, so its edges do not matter.
  const [red, , , opaque] = await pixel(ball!.x + 12, ball!.y + 12);
  expect(red).toBeGreaterThan(240);
  expect(opaque).toBe(255);
  // Items 1 and 2 of `grey` are the place of the grey copy. Red and green are nearly equal there,
  // while in the red ball they are far apart.
  const [grey, same] = await pixel(ball!.grey![1] + 12, ball!.grey![2] + 12);
  expect(Math.abs(grey! - same!)).toBeLessThan(6);
});

test('a puppet is sampled with its parents', () => {
  const skeleton = readJson<BuiltSkeleton>(join(DIR, 'content/toys', index().skeletons['arm/arm']!.file))!;
  const { frames, poses, events } = skeleton.clips.turn!;
  expect(frames).toBe(31);
  expect(events).toEqual([{ t: 0.5, name: 'hit' }]);
  // Channels hold changes from frame to frame, so their sum is the value in the last frame. The
  // height is the root's 100 plus the hand's 30, in sixteenths.
  const last = poses[0]!.map((channel) => channel.reduce((sum, value) => sum + value, 0));
  // Turned by 90 degrees, the hand stands above the root.
  expect([last[0], last[1], last[4], last[5], last[6]]).toEqual([0, 4096, 0, 130 * 16, 255]);
});

test('only what changed is built again, also through a shared source', async () => {
  expect((await buildContent(options)).built).toEqual([]);
  const before = index();
  // The file's bytes differ but its meaning does not, so the bundle's key has to stay the same.
  source('shared/colour.ts', `// a comment changes nothing\nexport const RED = '#ff0000';`);
  expect((await buildContent(options)).built).toEqual([]);

  source('shared/colour.ts', `export const RED = '#0000ff';`);
  expect((await buildContent(options)).built).toEqual(['toys']);
  // File names contain a digest of the content: the new colour gives another texture, while the
  // untouched table keeps its name.
  expect(index().textures[0]!.file).not.toBe(before.textures[0]!.file);
  expect(index().tables).toEqual(before.tables);
});

test('a broken source names itself, and what was built before stays', async () => {
  const before = readFileSync(join(DIR, 'content/toys/index.json'), 'utf8');
  source('toys/pictures/broken.ts', `export default { hole: { svg: '<rect', w: 10, h: 10 } };`);
  const { faults } = await buildContent(options);
  // The fault is returned instead of thrown. Drawing fails before the index is written, so the old
  // one stays byte for byte.
  expect(faults).toHaveLength(1);
  expect(faults[0]).toContain('picture "hole"');
  expect(readFileSync(join(DIR, 'content/toys/index.json'), 'utf8')).toBe(before);
});
