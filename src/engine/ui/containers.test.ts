/*
 * Runs layouts, widgets, scroll views and virtual lists against a real engine on a headless host,
 * with no window. Descriptions become node trees through `make`, and `show` also hangs them on the
 * canvas, so a test can compare results before and after a first showing. Touches go in through
 * the engine and are followed by a frame, while longer motion is played with `runHeadless`. The
 * engine is shared by the tests, so it is reset and started anew before each of them. Expected
 * numbers are positions with y up, measured from the middle of a node unless its anchor is set
 * otherwise.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  at,
  Button,
  engine,
  type Fields,
  instantiate,
  Label,
  Layout,
  ListDirection,
  Mask,
  type Node,
  type NodeDesc,
  node,
  part,
  prefab,
  ScrollView,
  type TouchPhase,
  VirtualList,
  Widget,
} from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';

const FRAME = 1 / 60;

/**
 * Takes a point measured from the centre of a window of 750 by 1334, hence 375 and 667. A frame is
 * played after the event, so what reacts during a step has run before the next line of a test.
 */
function touch(phase: TouchPhase, x: number, y: number): void {
  engine.touch(phase, 1, 375 + x, 667 + y);
  engine.step(FRAME);
}

/** A finger that moves in ten steps. */
function drag(x: number, y: number, toX: number, toY: number): void {
  touch('start', x, y);
  // The tenth step lands exactly on the target, so the lift that follows adds no movement of its
  // own. Ten separate moves give a scroll view both a point at which to start scrolling and a
  // speed to run on with.
  for (let i = 1; i <= 10; i++) touch('move', x + ((toX - x) * i) / 10, y + ((toY - y) * i) / 10);
  touch('end', toX, toY);
}

/**
 * The tree has no parent here and has not been shown. Tests that read sizes straight after this
 * call prove that a component needs no showing to do its work.
 */
function make(desc: NodeDesc): Node {
  return instantiate(prefab(() => desc));
}

const show = (desc: NodeDesc): Node => engine.canvas.addChild(make(desc));
const xs = (owner: Node): number[] => owner.children.map((child) => child.x);
const ys = (owner: Node): number[] => owner.children.map((child) => child.y);

beforeEach(() => {
  // The reset has to come first: some tests give the canvas a height of 1600, and `touch` counts
  // on the centre of the original size.
  engine.reset();
  engine.start(new HeadlessHost());
});

describe('Layout', () => {
  const box = (w: number, h = w) => node('box', { w, h });

  it('sets children side by side before it was ever shown, and takes their size', () => {
    const row = make(
      node(
        'row',
        { h: 50 },
        part(Layout, { spacingX: 10, padLeft: 5, padRight: 5, resize: 'container' }),
        box(40),
        box(20),
      ),
    );
    // The width is 5 + 40 + 10 + 20 + 5 = 80. The row then starts at -40, so the first box lies
    // from -35 to 5 with its centre at -15, and the second from 15 to 35 with its centre at 25.
    expect(row.width).toBe(80);
    expect(xs(row)).toEqual([-15, 25]);
  });

  it('closes up at once when a child hides, comes, goes or grows, also below another layout', () => {
    const outer = show(
      node(
        'outer',
        {},
        part(Layout, { resize: 'container' }),
        node(
          'price',
          { h: 50 },
          part(Layout, { spacingX: 10, resize: 'container' }),
          box(40),
          node('text', {}, part(Label, { text: '齿', size: 20 })),
        ),
        box(100),
      ),
    );
    const price = outer.children[0];
    // One character of size 20 is 20 wide here, so the inner row has 40 + 10 + 20 = 70 and the
    // outer one 70 + 100 = 170. Sizes are read without a frame in between, so a change must reach
    // both layouts at once.
    expect([price.width, outer.width]).toEqual([70, 170]);
    price.children[1].getComponent(Label)!.text = '齿轮';
    expect([price.width, outer.width]).toEqual([90, 190]);
    // A hidden child gives up its gap as well as its width: 90 becomes 40, not 50.
    price.children[0].active = false;
    expect([price.width, outer.width]).toEqual([40, 140]);
    price.addChild(make(box(30)));
    expect(price.width).toBe(80);
    price.children[2].destroy();
    expect(price.width).toBe(40);
    // Adding the label to the canvas takes it out of the row. What is left there is the hidden
    // box, so the width falls to 0 with no stray gap.
    engine.canvas.addChild(price.children[1]);
    expect(price.width).toBe(0);
  });

  // The two boxes and their gap take 20 + 5 + 30 = 55 of 200. At the start the stack begins at
  // 100, which gives centres 90 and 60; centred it begins at 27.5; at the end it begins at -45, so
  // that its lower edge meets -100.
  it.each([
    ['start', [90, 60]],
    ['center', [17.5, -12.5]],
    ['end', [-55, -85]],
  ] as const)('stacks downwards (%s)', (align, expected) => {
    const column = make(
      node('column', { w: 50, h: 200 }, part(Layout, { type: 'vertical', spacingY: 5, align }), box(20), box(30)),
    );
    expect(ys(column)).toEqual(expected);
  });

  // Two boxes and a gap fill the width of 110 exactly, so an exact fit must not wrap. The third
  // box opens a second row, where it is centred at 0, and the height becomes 50 + 10 + 50 = 110.
  it('fills rows as wide as the node and centres the last one', () => {
    const grid = make(
      node(
        'grid',
        { w: 110 },
        part(Layout, { type: 'grid', spacingX: 10, spacingY: 10, resize: 'container', align: 'center' }),
        box(50),
        box(50),
        box(50),
      ),
    );
    expect(grid.height).toBe(110);
    expect([xs(grid), ys(grid)]).toEqual([
      [-30, 30, 0],
      [30, 30, -30],
    ]);
  });
});

describe('Widget', () => {
  it('aligns to the parent, stretches between opposite edges, and follows the window', () => {
    const root = show(
      node(
        'root',
        { w: 750, h: 1334 },
        part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
        node('bar', { w: 100, h: 40, scale: 2 }, part(Widget, { top: 10, centerX: 5 })),
        node('once', { w: 100, h: 40 }, part(Widget, { bottom: 0, mode: 'load' })),
      ),
    );
    const [bar, once] = root.children;
    // The scale of 2 makes the bar 80 high on screen, so its centre lies 40 below its upper edge:
    // 667 - 10 - 40 = 617. `centerX` moves the centre itself, whatever the width.
    expect(bar).toMatchObject({ x: 5, y: 667 - 10 - 40 });
    expect(once.y).toBe(-647);
    // Root follows the canvas and the bar follows root, one size change setting off the next. The
    // `load` node keeps -647, although the new lower edge would put it at -780.
    engine.canvas.setSize(750, 1600);
    expect(root.height).toBe(1600);
    expect(bar.y).toBe(800 - 10 - 40);
    expect(once.y).toBe(-647);
  });

  it('can be applied at once, before it or anything above it was ever shown', () => {
    engine.canvas.setSize(750, 1600);
    const root = make(
      node(
        'root',
        { w: 750, h: 1334, active: false },
        part(Widget, { top: 0, bottom: 0 }),
        node('a', { w: 10, h: 10 }, part(Widget, { top: 100 })),
      ),
    );
    // Root is inactive, so adding it does not align it, and it still has its height of 1334.
    engine.canvas.addChild(root);
    // The first `apply` aligns the ancestors before the node itself. Root therefore grows to 1600
    // first, and the child lands at 800 - 100 - 5 = 695; with the old height it would be 562.
    root.children[0].getComponent(Widget)!.apply();
    expect(root.children[0].y).toBe(800 - 100 - 5);
  });

  it('catches up with a window that changed while its screen was put away', () => {
    const root = show(node('root', { w: 750, h: 1334 }, part(Widget, { top: 0, bottom: 0 })));
    // Without a parent `apply` returns early, so the new window size cannot reach root now. When
    // root comes back, `onEnable` compares the canvas with the size remembered from the last
    // alignment and aligns again.
    root.removeFromParent();
    engine.canvas.setSize(750, 1600);
    engine.canvas.addChild(root);
    expect(root.height).toBe(1600);
  });
});

describe('ScrollView', () => {
  // With the anchor at its top the content grows downwards, and 1000 in a view of 300 leaves a
  // range of 700. The item reaches from 10 to 290 below the content's top, so at offset 0 it lies
  // under the middle of the view, where the touches begin.
  const build = (fields: Fields<ScrollView> = {}, height = 1000) =>
    show(
      node(
        'scroll',
        { w: 200, h: 300 },
        part(Mask),
        part(ScrollView, { content: at('content'), ...fields }),
        node('content', { w: 200, h: height, ay: 1 }, node('item', { w: 200, h: 280, y: -150 }, part(Button))),
      ),
    );

  it('takes the touch from the item below as soon as it scrolls', () => {
    const root = build();
    const item = root.getChildByPath('content/item')!;
    const heard: string[] = [];
    for (const type of ['click', 'touchend', 'touchcancel']) item.on(type, () => heard.push(type));
    drag(0, -50, 0, 50);
    // Once the scroll takes over, the item hears a cancel in place of an end, so no click can
    // follow. The finger moves 100, and the test asks for more than 80 of that rather than an
    // exact way.
    expect(heard).toEqual(['touchcancel']);
    expect(root.getComponent(ScrollView)!.offset.y).toBeGreaterThan(80);
    heard.length = 0;
    root.getComponent(ScrollView)!.scrollToOffset({ y: 0 });
    touch('start', 0, 0);
    // A finger is seldom quite still: a move this small must remain a tap and reach the item as
    // usual.
    touch('move', 3, 5);
    touch('end', 3, 5);
    expect(heard).toEqual(['click', 'touchend']);
  });

  it('hears the next finger after one that was lifted beside it', () => {
    const view = build().getComponent(ScrollView)!;
    // The view ends 150 above its centre, so this finger is lifted outside of it. If the view went
    // on waiting for that finger, the next drag would not scroll.
    drag(0, 0, 0, 200);
    view.scrollToOffset({ y: 0 });
    drag(0, -50, 0, 50);
    expect(view.offset.y).toBeGreaterThan(80);
  });

  it('leaves taps alone when there is nothing to scroll', () => {
    const clicked = vi.fn();
    // The content is as high as the view, so the range is 0. The finger moves 100 but stays on the
    // item, and the click must come through.
    build({}, 300).getChildByPath('content/item')!.on('click', clicked);
    drag(0, -50, 0, 50);
    expect(clicked).toHaveBeenCalled();
  });

  it('runs on after the finger has left, springs back from its end and says when it rests', async () => {
    const root = build();
    const view = root.getComponent(ScrollView)!;
    const ended = vi.fn();
    root.on('scroll-ended', ended);
    drag(0, 0, 0, 100);
    const atRelease = view.offset.y;
    await runHeadless(0.1);
    expect(view.offset.y).toBeGreaterThan(atRelease + 10);
    await runHeadless(4);
    // Four seconds are enough for the motion to die down, and the end is told once, not again in
    // the frames after it.
    expect(ended).toHaveBeenCalledTimes(1);
    view.scrollToOffset({ y: 0 });
    touch('start', 0, 100);
    // Pulls downwards from offset 0, past the start of the content. While the finger holds, the
    // offset may be negative; after the lift it has to return to exactly 0.
    for (let y = 90; y >= -100; y -= 10) touch('move', 0, y);
    expect(view.offset.y).toBeLessThan(-30);
    touch('end', 0, -100);
    await runHeadless(2);
    expect(view.offset.y).toBe(0);
  });

  it('scrolls to an offset at once or over time, within its range', async () => {
    const root = build();
    const view = root.getComponent(ScrollView)!;
    const { y } = view.content;
    view.scrollToOffset({ y: 100 });
    expect([view.offset.y, view.content.y - y]).toEqual([100, 100]);
    // With `false` as the third argument the way is covered evenly: half of the second takes the
    // offset from 100 to 200, halfway to 300.
    view.scrollToOffset({ y: 300 }, 1, false);
    await runHeadless(0.5);
    expect(view.offset.y).toBeCloseTo(200, 0);
    // Infinity is a handy way to ask for the end, as the offset is cut to the range: 1000 - 300 =
    // 700.
    view.scrollToOffset({ y: Number.POSITIVE_INFINITY }, 0.1);
    await runHeadless(0.2);
    expect(view.offset).toEqual(view.maxOffset);
    expect(view.maxOffset.y).toBe(700);
  });

  it('keeps its place when the content grows, and its range when it shrinks', () => {
    const view = build().getComponent(ScrollView)!;
    // With a central anchor, content that grows moves its upper edge too. The view has to make up
    // for that, or the offset of 500 would shift.
    view.content.setAnchor(0.5, 0.5);
    view.scrollToOffset({ y: 500 });
    view.content.height = 2000;
    expect(view.offset.y).toBe(500);
    view.content.height = 400;
    // Content of 400 leaves a range of 400 - 300 = 100, so the offset of 500 is cut to that. The
    // lower edges of content and view then coincide.
    expect(view.offset.y).toBe(100);
    expect(view.content.worldRect().y).toBe(view.node.worldRect().y);
  });

  it('inside another one, each takes its own direction', () => {
    const root = show(
      node(
        'outer',
        { w: 300, h: 300 },
        part(ScrollView, { content: at('content') }),
        node(
          'content',
          { w: 300, h: 900, ay: 1 },
          node(
            'inner',
            { w: 300, h: 200, y: -150 },
            part(ScrollView, { content: at('row'), horizontal: true, vertical: false }),
            node('row', { w: 900, h: 200 }),
          ),
        ),
      ),
    );
    const outer = root.getComponent(ScrollView)!;
    const inner = root.getChildByPath('content/inner')!.getComponent(ScrollView)!;
    drag(50, 0, -50, 0);
    expect([inner.offset.x > 50, outer.offset.y]).toEqual([true, 0]);
    // The inner view stands at its end, and the upward drag begins on it. Its offset must stay the
    // very same number while the outer view takes the whole movement.
    const x = inner.maxOffset.x;
    inner.scrollToOffset({ x: Number.POSITIVE_INFINITY });
    drag(0, 0, 0, 80);
    expect([inner.offset.x, outer.offset.y > 50]).toEqual([x, true]);
  });
});

describe('VirtualList', () => {
  function build(fields: Fields<VirtualList> = {}): VirtualList {
    const desc = node(
      'list',
      { w: 200, h: 300 },
      part(Mask),
      part(VirtualList, {
        content: at('content'),
        template: at('content/item'),
        gapY: 10,
        gapX: 10,
        padTop: 20,
        padBottom: 30,
        ...fields,
      }),
      node('content', {}, node('item', { w: 80, h: 90 }, part(Button))),
    );
    const list = make(desc).getComponent(VirtualList)!;
    // Names each item after its index, so that `shown` and the tests can tell what an item was
    // last drawn for, even after it was used again.
    list.renderItem = (item, index) => {
      item.name = `${index}`;
    };
    return list;
  }
  // Items out of use stay among the children but are inactive. The order of the children says
  // nothing after reuse, and names are compared as numbers because as text '10' would come before
  // '2'.
  const shown = (list: VirtualList): string[] =>
    list.content.children
      .filter((item) => item.active)
      .map((item) => item.name)
      .sort((a, b) => Number(a) - Number(b));

  it('makes only the visible items, before it was ever shown, and uses them again', () => {
    const list = build();
    list.numItems = 500;
    // Items begin 20, 120, 220 and 320 below the top. The view is 300 high, so the fourth is made
    // as well, although it starts just beyond the edge.
    expect(shown(list)).toEqual(['0', '1', '2', '3']);
    engine.canvas.addChild(list.node);
    // Jumps through the whole list in steps of 7, so hardly any item can stay in place. Fewer than
    // nine children afterwards means that items are reused rather than added.
    for (let i = 0; i < 500; i += 7) list.scrollToIndex(i);
    expect(list.content.children.length).toBeLessThan(9);
    list.scrollToIndex(100);
    expect(list.getItemByListId(100)!.name).toBe('100');
    expect(list.getItemByListId(0)).toBe(null);
    list.numItems = 2;
    expect(shown(list)).toEqual(['0', '1']);
    const copy = list.node.clone().getComponent(VirtualList)!;
    // A clone shows nothing until its own number is set, and it must then end up with as many
    // children as its source.
    expect(shown(copy)).toEqual([]);
    copy.numItems = 3;
    expect(copy.content.children.length).toBe(list.content.children.length);
  });

  it('draws items anew on demand and whenever the number is set', () => {
    const list = build();
    list.numItems = 3;
    const drawn: number[] = [];
    // Setting the function draws the items at once, which accounts for the first 0, 1, 2 in the
    // result. Then come the single 1, the number set again without a change, and `updateAll`.
    list.renderItem = (_, index) => drawn.push(index);
    list.updateItem(1);
    list.numItems = 3;
    list.updateAll();
    expect(drawn).toEqual([0, 1, 2, 1, 0, 1, 2, 0, 1, 2]);
  });

  it.each([
    [ListDirection.TopToBottom, { top: -120, bottom: -210, left: -40, right: 40 }, { x: 0, y: 100 }],
    [ListDirection.BottomToTop, { top: 220, bottom: 130, left: -40, right: 40 }, { x: 0, y: 640 }],
    [ListDirection.LeftToRight, { top: 50, bottom: -40, left: 90, right: 170 }, { x: 90, y: 0 }],
    [ListDirection.RightToLeft, { top: 50, bottom: -40, left: -170, right: -90 }, { x: 600, y: 0 }],
  ])('knows the places of its items (direction %i)', (alignCalcType, rect, offset) => {
    // Item 1 lies one item and one gap further than item 0: from the top 20 + 90 + 10 = 120, from
    // the bottom 30 + 90 + 10 = 130. Upwards the range is 1040 - 300 = 740, and item 1 is 100
    // before its end, hence 640. In the sideways lists the unequal paddings of 20 and 30 lift the
    // items by 5, from 45 to 50.
    const list = build({ alignCalcType });
    engine.canvas.addChild(list.node);
    list.numItems = 10;
    expect(shown(list)[0]).toBe('0');
    expect(list.getItemPos(1)).toEqual(rect);
    // Ten items have the indices 0 to 9, so 10 is the first without a place.
    expect(list.getItemPos(10)).toBe(null);
    list.scrollToIndex(1);
    expect(list.offset).toEqual(offset);
    // The item is where its rectangle says, at the edge gap from where the view begins.
    const item = list.getItemByListId(1)!;
    expect([item.x, item.y]).toEqual([(rect.left + rect.right) / 2, (rect.top + rect.bottom) / 2]);
    expect(list.node.worldRect()).toMatchObject({ width: 200 });
  });

  it('stands in columns', () => {
    const list = build({ columns: 2 });
    list.numItems = 5;
    // Two columns take 80 + 10 + 80 = 170 and are centred, so they start at -85 and 5. Index 2
    // opens the second row, and five items need three rows.
    expect([0, 1, 2].map((i) => list.getItemPos(i)!).map(({ left, top }) => [left, top])).toEqual([
      [-85, -20],
      [5, -20],
      [-85, -120],
    ]);
    expect(list.content.height).toBe(20 + 3 * 90 + 2 * 10 + 30);
  });

  it('chooses an item by a tap or by code, not by a scroll', () => {
    const list = build();
    engine.canvas.addChild(list.node);
    list.numItems = 20;
    const chosen: [string, number, number][] = [];
    list.selectItem = (item, index, previous) => chosen.push([item.name, index, previous]);
    drag(0, 0, 0, 50);
    list.scrollToOffset({ y: 0 });
    // The list's top is at 150 and item 0 reaches from 130 down to 40, so 80 hits it. The second
    // tap finds it already chosen and tells nothing.
    touch('start', 0, 80);
    touch('end', 0, 80);
    touch('start', 0, 80);
    touch('end', 0, 80);
    // Index 15 is far below the visible items, yet the callback receives an item that was drawn
    // for it. The last number is the index chosen before, -1 if there was none.
    list.selectedId = 15;
    expect(chosen).toEqual([
      ['0', 0, -1],
      ['15', 15, 0],
    ]);
  });
});
