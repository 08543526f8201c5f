import { beforeEach, expect, test } from 'vitest';
import {
  type Component,
  engine,
  instantiate,
  Label,
  type Node,
  type NodeDesc,
  node,
  prefab,
  Sprite,
  Toggle,
  VirtualList,
} from '@/engine';
import { HeadlessHost } from '@/host/HeadlessHost';
import * as kit from '../kit';
import bars from '../pictures/bars';
import buttons from '../pictures/buttons';
import cards from '../pictures/cards';
import effects from '../pictures/effects';
import icons from '../pictures/icons';
import machine from '../pictures/machine';
import panels from '../pictures/panels';
import tabs from '../pictures/tabs';

const pictures = { ...bars, ...buttons, ...cards, ...effects, ...icons, ...machine, ...panels, ...tabs };

/** Shows the nodes under one root, a few levels down, with stand-ins for their pictures. */
function show(...items: NodeDesc[]): Node {
  const desc = prefab(() => node('root', { w: 750, h: 1334 }, node('deep', {}, node('deeper', {}, ...items))));
  for (const ref of desc.refs()) ref.asset = { path: ref.path } as never;
  const root = instantiate(desc);
  engine.canvas.addChild(root);
  return root.getChildByPath('deep/deeper')!;
}
const pathOf = (sprite: Component | null) => (sprite as Sprite).frame?.path;

beforeEach(() => {
  engine.reset();
  engine.start(new HeadlessHost({}));
});

test('every picture that a factory asks for is drawn', () => {
  const place = { name: 'a', w: 200 };
  const everything = [
    ([56, 84, 104] as const).flatMap((height) =>
      (['green', 'yellow', 'blue', 'purple'] as const).map((colour) =>
        kit.button({ ...place, colour, height, icon: 'video', text: '1' }),
      ),
    ),
    (['yellow', 'purple'] as const).map((colour) => kit.button({ ...place, colour, height: 120 })),
    [kit.button({ ...place, colour: 'grey', height: 56 }), kit.button({ ...place, colour: 'red' })],
    kit.iconButton({ name: 'a', icon: 'pause', red: 'red' }),
    [kit.stepButton({ name: 'a' }), kit.hand(), kit.rays({ size: 200 })],
    (['blue', 'green', 'red', 'grey'] as const).map((colour) =>
      kit.iconButton({ name: 'a', icon: 'info', colour, size: 66 }),
    ),
    kit.tileButton({ name: 'a', icon: 'gift' }),
    ([34, 24, 16, 11] as const).map((height) => kit.bar({ w: 100, height, colour: 'blue', ghost: true })),
    [true, false].map((small) => kit.counter({ ...place, icon: 'coin', small, plus: 'plus' })),
    (['blue', 'red'] as const).map((colour) => kit.ribbon({ w: 300, colour, height: 112 })),
    kit.ribbon({ w: 300 }),
    (['cream', 'sand', 'gold', 'green'] as const).map((colour) => kit.row({ w: 300, h: 100, colour })),
    (['ink', 'own', 'gold', 'counter', 'counter-small', 'sign'] as const).map((look) => kit.plate({ w: 150, look })),
    (['red', 'gold'] as const).map((colour) => kit.badge({ colour })),
    (['common', 'rare', 'epic', 'legendary', 'empty', 'locked', 'back'] as const).map((look) =>
      kit.card({ look, copies: true }),
    ),
    [kit.blueprint, kit.foot, kit.paper, kit.well].map((make) => make({ w: 300, h: 100 })),
    [kit.slider(place), kit.toggle(place), kit.editBox(place), kit.timer(), kit.toast({ icon: 'meat' })],
    [
      kit.bubble({ w: 200 }),
      kit.reward({ ...place, icon: 'gem' }),
      kit.pageTab(place),
      kit.tab({ name: 'a', icon: 'home' }),
    ],
    [true, false].map((bolts) => kit.popup('a', { w: 500, h: 500, title: 'a', bolts }, null)),
  ];
  const refs = prefab(() => node('root', {}, ...everything)).refs();
  expect(refs.length).toBeGreaterThan(200);
  expect(refs.filter(({ bundle, path }) => bundle !== 'interface' || !pictures[path]).map(({ path }) => path)).toEqual(
    [],
  );
});

test('a button shows what is done with it', () => {
  const button = show(kit.button({ name: 'btn', w: 200, icon: 'coin', text: '5' })).children[0]!;
  const key = button.getComponent(kit.KeyButton)!;
  const label = button.getChildByPath('layout/text')!.getComponent(Label)!;
  const face = button.getComponent(Sprite);
  const { x, y } = button.worldPosition;
  const touch = (type: string) => button.emit(type, { x, y, stopPropagation() {} });
  const ink = label.outline;
  let clicks = 0;
  button.on('click', () => clicks++);

  touch('touchstart');
  expect(pathOf(face)).toBe('button/green-84-pressed');
  touch('touchend');
  expect([pathOf(face), clicks]).toEqual(['button/green-84', 1]);

  key.interactable = false;
  expect(pathOf(face)).toBe('button/disabled-84');
  expect(label.outline).not.toBe(ink);
  touch('touchstart');
  touch('touchend');
  expect([pathOf(face), clicks]).toEqual(['button/disabled-84', 1]);

  key.interactable = true;
  label.color = 0xf85454;
  key.interactable = false;
  expect(label.outline).toBe(ink);

  // A row copied from one that can't be paid.
  const copy = button.clone();
  copy.getComponent(kit.KeyButton)!.interactable = true;
  expect(pathOf(copy.getComponent(Sprite))).toBe('button/green-84');
  expect(copy.getChildByPath('layout/text')!.getComponent(Label)!.outline).toBe(ink);
});

test('words and icon that are too wide for a button get smaller together', () => {
  const button = show(kit.button({ name: 'btn', w: 200, icon: 'video', text: 'Double' })).children[0]!;
  const layout = button.getChildByName('layout')!;
  expect(layout.scaleX).toBe(1);
  layout.getChildByName('text')!.getComponent(Label)!.text = 'Collect twice as much';
  expect(layout.width * layout.scaleX).toBeCloseTo(166);
});

test('parts find their pieces wherever they stand', () => {
  const parent = show(
    kit.toggle({ name: 'sound', checked: true }),
    kit.bar({ name: 'task', w: 100, progress: 0.25 }),
    kit.slider({ name: 'music', w: 100, progress: 0.5 }),
    kit.listView({ name: 'list', w: 300, h: 300 }, kit.row({ w: 280, h: 91 }, kit.text({ name: 'name' }))),
  );
  const toggle = parent.getChildByPath('sound')!;
  expect(toggle.getChildByName('checkmark')!.active).toBe(true);
  toggle.getComponent(Toggle)!.isChecked = false;
  expect([toggle.getChildByName('checkmark')!.active, toggle.getChildByName('Background')!.active]).toEqual([
    false,
    true,
  ]);
  expect(parent.getChildByPath('task/bar')!.getComponent(Sprite)!.fillRange).toBe(0.25);
  expect(parent.getChildByPath('music/handle')!.x).toBe(0);

  const list = parent.getChildByPath('list')!.getComponent(VirtualList)!;
  const drawn: number[] = [];
  list.renderItem = (_item, index) => drawn.push(index);
  list.numItems = 50;
  expect(drawn.length).toBeGreaterThan(2);
  expect(drawn.length).toBeLessThan(10);
});
