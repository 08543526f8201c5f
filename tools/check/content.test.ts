/*
 * Writes two small bundles, `toys` and `interface`, to disk and runs `findFaults` over them with
 * hand-made code exports. One prefab fits, the other is broken in several ways, and the whole list
 * of faults is compared, order included.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { at, Component, instantiate, Label, log, type Node, node, part, pic, prefab, Sprite } from '@/engine';
import { HOME } from '../build/files';
import { BuiltContent } from './BuiltContent';
import { findFaults } from './content';

/**
 * The process id keeps test runs at the same time out of each other's folder.
 */
const DIR = join(HOME, `.build/check-${process.pid}`);
afterAll(() => rmSync(DIR, { recursive: true, force: true }));

/**
 * In `Bad`, `handle` points to a node that does not exist, which shows only when the prefab is
 * instantiated.
 */
class Door extends Component {
  declare handle: Node;
}

const frame = { texture: 0, x: 0, y: 0, w: 3000, h: 10, scale: 1, width: 3000, height: 10, left: 0, top: 0 };
const index = {
  frames: { wall: frame },
  textures: [{ file: 'a.webp', width: 3000, height: 10, bytes: 1 }],
  ...{ skeletons: {}, sounds: { click: { file: 'click.webm', bytes: 1 } }, clips: {}, prefabs: ['Bad', 'Good'] },
  tables: { texts: { file: 'texts.json', bytes: 1 } },
};
/**
 * The first row is complete; the second lacks only its jp, so it gives exactly one fault.
 */
const TextCfg = { 开始: { zh_tw: '開始', en: 'Start', jp: '開始' }, 结束: { zh_tw: '結束', en: 'End', jp: '' } };

test('names everything that does not fit together', async () => {
  mkdirSync(join(DIR, 'toys'), { recursive: true });
  writeFileSync(join(DIR, 'toys/index.json'), JSON.stringify(index));
  writeFileSync(join(DIR, 'toys/texts.json'), JSON.stringify({ TextCfg }));
  mkdirSync(join(DIR, 'interface'));
  // Without textures the wide frame is not too large here. `row` is shown by `Good` and covers
  // `row-pressed`, which leaves `plate` as the one unused picture.
  const kit = { ...index, textures: [], tables: {}, frames: { row: frame, 'row-pressed': frame, plate: frame } };
  writeFileSync(join(DIR, 'interface/index.json'), JSON.stringify(kit));

  const good = prefab(() =>
    node(
      'Good',
      {},
      part(Sprite, { frame: pic('toys', 'wall') }),
      node('text', {}, part(Label, { text: '开始' }), part(Sprite, { frame: pic('interface', 'row') })),
    ),
  );
  const bad = prefab(() =>
    node('Bad', {}, part(Sprite, { frame: pic('toys', 'door') }), part(Label, { text: '迷路' }), [
      part(Door, { handle: at('handle') }),
    ]),
  );
  // `findFaults` turns the shared log off, so its level is kept here and put back afterwards.
  const level = log.level;
  const faults = await findFaults(
    new BuiltContent(DIR),
    {
      prefabs: { toys: { Good: async () => ({ default: good }), Bad: async () => ({ default: bad }) } },
      checks: [
        { file: 'toys/tables/a.ts', checks: (content) => (content.has('frame', 'toys', 'roof') ? [] : ['no roof']) },
      ],
      names: [
        {
          file: 'src/Config.ts',
          exports: {
            Screens: {
              home: { prefab: 'Good', bundleName: 'toys' },
              shop: { prefab: 'ui/Shop', bundleName: 'toys' },
            },
            Sounds: { click: { path: 'click', bundle: 'toys' }, bang: { path: 'bang', bundle: 'toys' } },
            count: 3,
            none: null,
          },
        },
      ],
      instantiate: (desc) => instantiate(desc),
      log,
    },
    { zh: '', zh_tw: '', en: '', jp: '開' },
  );
  log.level = level;
  // The order is that of the checks in `findFaults`: textures, texts, characters, tables, names,
  // prefabs. Unused pictures come last, as they are known only after all prefabs.
  expect(faults).toEqual([
    'toys: picture "wall" is too large, 3000 × 10 pixels',
    'text "结束" has no jp',
    'no font has "開" for jp, as in "开始"',
    'toys/tables/a.ts: no roof',
    'src/Config.ts: screen "shop" has no prefab "toys:ui/Shop"',
    'src/Config.ts: there is no sound "toys:bang"',
    'toys/prefabs/Bad: there is no frame "toys:door"',
    'toys/prefabs/Bad: "迷路" is not translated',
    "toys/prefabs/Bad: 'Bad' has no node at 'handle'",
    'interface: no screen shows the picture "plate"',
  ]);
});
