/*
 * Builds small trees with `make` and checks what Node works out from them: world places, hits,
 * drawing order, look-ups and the changes noted for a renderer. Some tests read a value, change a
 * node and read again, so that a matrix or order kept too long would show. The engine, whose
 * canvas and error list some tests use, is reset before each one.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { changes, Dirty, engine, Node, type Vec2 } from '.';

function make(values: Partial<Node> = {}, parent?: Node): Node {
  const node = Object.assign(new Node(), values);
  if (parent) node.parent = parent;
  return node;
}

const near = (point: Vec2, x: number, y: number): void => {
  expect(point.x).toBeCloseTo(x, 6);
  expect(point.y).toBeCloseTo(y, 6);
};

beforeEach(() => engine.reset());

describe('space', () => {
  test('y up, degrees counter-clockwise, relative to the parent, always up to date', () => {
    const arm = make({ x: 100, y: 50, angle: 90, scale: 2 });
    const hand = make({ x: 10 }, arm);
    // The arm doubles the 10 and turns it upwards: 50 + 20 = 70.
    near(hand.worldPosition, 100, 70);
    near(hand.toLocal({ x: 100, y: 90 }), 10, 0);
    // The hand's matrix has just been computed and kept; turning the arm must make it stale.
    arm.angle = 0;
    near(hand.worldPosition, 120, 50);
    arm.x = 0;
    near(hand.toWorld({ x: 1, y: 1 }), 22, 52);
    hand.worldPosition = { x: 40, y: 50 };
    near(hand.position, 20, 0);
  });

  test('a node scaled to nothing still answers', () => {
    const flat = make({ x: 5, y: 6, scaleX: 0 });
    near(flat.toLocal({ x: 100, y: 100 }), 0, 0);
    expect(flat.hits(5, 6)).toBe(false);
  });

  test('rectangles and hits follow anchor, size and turn', () => {
    const card = make({ x: 100, y: 100, width: 40, height: 20, anchorX: 0, anchorY: 0.5 });
    expect(card.worldRect()).toEqual({ x: 100, y: 90, width: 40, height: 20 });
    expect([card.hits(139, 109), card.hits(99, 100)]).toEqual([true, false]);
    // The turn is about the anchor at the left edge, so x 100 to 140, y 90 to 110 becomes x 90 to
    // 110, y 100 to 140.
    card.angle = 90;
    const rect = card.worldRect();
    near(rect, 90, 100);
    near({ x: rect.width, y: rect.height }, 20, 40);
    expect([card.hits(95, 139), card.hits(139, 100)]).toEqual([true, false]);
  });

  test.each([
    ['turned', { angle: 30 }, { angle: -75, x: 12 }],
    ['mirrored', { scaleX: -1, x: 200 }, { angle: 20, scale: 0.5 }],
    ['child mirrored as well', { scaleX: -1, angle: 15 }, { scaleX: -1, scaleY: 1 }],
  ])('changing to a parent that is %s keeps the place on the screen', (_name, values, own) => {
    const parent = make(values);
    // The scales above are equal in size on both axes; uneven ones could skew the gear, which an
    // angle and two scales can't express.
    const gear = make(own, make({ x: 30, angle: 10 }));
    const before = [...gear.worldMatrix()];
    gear.setParentKeepWorld(parent);
    expect([...gear.worldMatrix()]).toEqual(before.map((value) => expect.closeTo(value, 6)));
  });

  test('an unturned child of a mirrored unit leaves it unturned', () => {
    const bar = make({}, make({ scaleX: -1 }));
    bar.setParentKeepWorld(make());
    // A half turn with scales 1 and -1 would look the same; the mirror has to stay in `scaleX`.
    expect([bar.angle, bar.scaleX, bar.scaleY]).toEqual([0, -1, 1]);
  });
});

describe('order', () => {
  test('z decides what is drawn above, the child list stays as it was', () => {
    const layer = make();
    const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((name) => make({ name }, layer));
    const drawn = (): string => layer.drawOrder.map(({ name }) => name).join('');
    a.zIndex = 3;
    c.zIndex = -1;
    // b and d share z 0 and keep their child order between c at -1 and a at 3.
    expect(drawn()).toBe('cbda');
    expect(layer.children).toEqual([a, b, c, d]);
    a.zIndex = c.zIndex = 0;
    // 99 is cut to the last place, which gives bcda before d goes to the front.
    a.setSiblingIndex(99);
    d.setSiblingIndex(0);
    expect(drawn()).toBe('dbca');
    layer.sortChildren((one, other) => one.name.localeCompare(other.name));
    expect(drawn()).toBe('abcd');
  });

  test('a node never becomes its own descendant', () => {
    engine.log.level = 'off';
    const top = make({ name: 'top' });
    const below = make({}, make({}, top));
    // Refused because `top` contains `below`; the error is still collected with the log off.
    below.addChild(top);
    engine.log.level = 'info';
    expect(top.parent).toBeNull();
    expect(engine.errors).toHaveLength(1);
  });

  test('finds children by name and by path', () => {
    const screen = make({ name: 'screen' });
    const table = make({ name: 'table' }, make({ name: 'root' }, screen));
    expect(screen.getChildByPath('root/table')).toBe(table);
    // Empty names in a path are skipped, so the search ends where it began.
    expect(screen.getChildByPath('')).toBe(screen);
    expect(screen.getChildByPath('root/chair/leg')).toBeNull();
  });
});

test('changes are noted once per node, and only while somebody draws', () => {
  const node = make({}, engine.canvas);
  node.opacity = 100;
  expect(changes.list).toEqual([]);
  changes.on = true;
  node.opacity = 100;
  expect(changes.list).toEqual([]);
  // Cut to 255, which still differs from 100 and so counts as a change.
  node.opacity = 300;
  node.setSize(5, 5);
  expect(changes.list).toEqual([node]);
  expect(node.dirty).toBe(Dirty.Opacity | Dirty.Content);
});
