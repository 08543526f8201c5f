/*
 * Checks how prefab descriptions become live trees, how live trees are copied, and how components
 * are found by class. Most tests instantiate the `shop` description below, whose panel holds an
 * inactive title and a slot, then read the bound fields or change the live tree and clone it. They
 * share one engine, which is reset before each test, so a tree added to the canvas belongs to one
 * test.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { at, Component, engine, instantiate, Node, node, part } from '.';

class Slot extends Component {
  static override readonly props: readonly string[] = ['level'];
  level = 0;
  private loads = 0;
  override onLoad(): void {
    // Counts loads, so that a test can tell a component that is merely built (0) from one that has
    // become active (1).
    this.loads++;
  }
  get timesLoaded(): number {
    return this.loads;
  }
}

class GearSlot extends Slot {
  /**
   * `teeth` is bound by no part in `shop`, so the clone test relies on this list for its value 12
   * to be carried over.
   */
  static override readonly props = ['teeth'];
  teeth = 8;
}

class Shop extends Component {
  title!: Node;
  slots: Slot[] = [];
  prices: { base: number; steps: number[] } = { base: 0, steps: [] };
  outside: Node | null = null;
  extra = 0;
}

/**
 * Both `slots` entries name the same place, once by base class and once by derived class, and
 * `false` stands where a conditional child would be left out.
 */
const shop = node(
  'shop',
  { w: 300, h: 200, ay: 1, opacity: 128, z: 3 },
  part(Shop, {
    title: at('panel/title'),
    slots: [at('panel/slot', Slot), at('panel/slot', GearSlot)],
    prices: { base: 10, steps: [1, 2] },
  }),
  node('panel', { x: 5, y: -5 }, [
    node('title', { active: false }),
    false,
    node('slot', { tint: 0xff0000 }, part(GearSlot, { level: 4 })),
  ]),
);

beforeEach(() => engine.reset());

test('fields are bound before anything is active, and shared by no two instances', () => {
  const [one, two] = [instantiate(shop), instantiate(shop)];
  const { title, slots, prices } = one.getComponent(Shop)!;
  expect(title).toBe(one.getChildByPath('panel/title'));
  expect(slots[0]).toBe(slots[1]);
  expect([slots[0].level, slots[0].timesLoaded, title.active]).toEqual([4, 0, false]);
  expect([one.width, one.anchorY, one.opacity, one.zIndex]).toEqual([300, 1, 128, 3]);
  // Changes one instance after both were made: a shared array would show the 3 in the other
  // instance too.
  prices.steps.push(3);
  expect(two.getComponent(Shop)!.prices).toEqual({ base: 10, steps: [1, 2] });
});

test('paths begin at the node of the component, so that a part can stand in any prefab', () => {
  // `title` starts from the panel itself, while `../slot` climbs to `b` first and finds the
  // panel's sibling.
  const panel = node('panel', {}, part(Shop, { title: at('title'), slots: [at('../slot', Slot)] }), node('title'));
  const made = instantiate(node('a', {}, node('b', {}, panel, node('slot', {}, part(Slot)))));
  const { title, slots } = made.getComponentInChildren(Shop)!;
  expect([title.path(), slots[0]!.node.path()]).toEqual(['a/b/panel/title', 'a/b/slot']);
});

test('a field that names nothing is reported', () => {
  // Silences the expected message; the error must still be recorded in `engine.errors`.
  engine.log.level = 'off';
  const made = instantiate(node('broken', {}, part(Shop, { title: at('nowhere') })));
  engine.log.level = 'info';
  expect(made.getComponent(Shop)!.title).toBeNull();
  expect(engine.errors[0]).toMatch(/'broken'.*'nowhere'/);
});

describe('a copy of a live node', () => {
  test('has its own children, components and bound fields, as they are now', () => {
    const original = engine.canvas.addChild(instantiate(shop));
    const live = original.getComponent(Shop)!;
    live.outside = engine.canvas;
    live.prices.base = 50;
    live.slots[0].level = 9;
    (live.slots[0] as GearSlot).teeth = 12;
    live.title.parent!.y = 77;
    live.title.parent!.addComponent(Slot).level = 2;
    const copy = original.clone();
    const shopCopy = copy.getComponent(Shop)!;
    const slot = copy.getChildByPath('panel/slot')!.getComponent(GearSlot)!;
    expect(shopCopy.title).toBe(copy.getChildByPath('panel/title'));
    expect(shopCopy.slots).toEqual([slot, slot]);
    expect([slot.level, slot.teeth, slot.node.tint]).toEqual([9, 12, 0xff0000]);
    expect(copy.getChildByName('panel')!.y).toBe(77);
    expect(copy.getChildByName('panel')!.getComponent(Slot)!.level).toBe(2);
    // Emptied after cloning, so the copy keeps `[1, 2]` only if nested arrays were copied too.
    live.prices.steps.length = 0;
    expect(shopCopy.prices).toEqual({ base: 50, steps: [1, 2] });
  });

  test('leaves run-time state behind: listeners, timers, values, and that it was loaded', () => {
    const original = engine.canvas.addChild(instantiate(shop));
    let calls = 0;
    original.on('touchend', () => calls++);
    original.getComponent(Shop)!.schedule(() => calls++);
    original.getComponent(Shop)!.extra = 5;
    original.data.price = 100;
    const copy = original.clone().clone();
    // With the original gone before the event and the step, any call counted would have to come
    // from the copy.
    original.destroy();
    copy.emit('touchend');
    engine.step(0.016);
    expect([calls, copy.data, copy.getComponent(Shop)!.extra]).toEqual([0, {}, 0]);
    const slot = copy.getComponentInChildren(Slot)!;
    expect(slot.timesLoaded).toBe(0);
    engine.canvas.addChild(copy);
    expect(slot.timesLoaded).toBe(1);
  });

  test('points to what lies outside of it as the original does', () => {
    // `at('')` binds `outside` to the node itself at first; it makes the field a bound one, which
    // the next line then points elsewhere.
    const original = instantiate(node('a', {}, part(Shop, { outside: at('') })));
    original.getComponent(Shop)!.outside = engine.canvas;
    expect(instantiate(original).getComponent(Shop)!.outside).toBe(engine.canvas);
  });
});

test('a derived class is found by its base, in order', () => {
  const tree = instantiate(shop);
  const panel = tree.getChildByName('panel')!;
  expect(tree.getComponent(Slot)).toBeNull();
  expect(panel.getChildByName('slot')!.getComponent(Slot)).toBeInstanceOf(GearSlot);
  // Parents come before their children: Shop on the root, then GearSlot two levels down.
  expect(tree.getComponentsInChildren(Component).map((part) => part.constructor)).toEqual([Shop, GearSlot]);
  expect(new Node().getComponentInChildren(Slot)).toBeNull();
});
