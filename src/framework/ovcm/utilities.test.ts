/*
 * Tests small helpers for texts, numbers, random draws, curves and dictionaries, then those that
 * work on live nodes. The former compare plain results; the latter put nodes on the canvas and let
 * time pass with runHeadless before they look at the tree. The engine is reset, started and seeded
 * before each test, so no nodes carry over from one test to the next.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine, Node, Sprite, SpriteFrame } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { OVCMArray } from './OVCMArray';
import { OVCMDict } from './OVCMDict';
import { OVCMEaseing } from './OVCMEaseing';
import { OVCMFontNumberLabel } from './OVCMFontNumberLabel';
import { OVCMMath } from './OVCMMath';
import { OVCMNodePosMgr } from './OVCMNodePosMgr';
import { OVCMRandom } from './OVCMRandom';
import { OVCMResMgrBase } from './OVCMResMgrBase';
import { OVCMString } from './OVCMString';
import { OVCMTimeDate } from './OVCMTimeDate';

beforeEach(() => {
  engine.reset();
  engine.start(new HeadlessHost());
  // The seed comes after the start and is the same for each test, so that draws from the engine
  // repeat from run to run.
  engine.seed(5);
});

// The cases cover the irregular spots: a leading 一 is dropped in 十二 but kept inside 一千零一十, a run
// of zeros gives a single 零, and digits are grouped by four, so 1200000 is 120 times 万.
it.each([
  [0, '零'],
  [1, '一'],
  [10, '十'],
  [12, '十二'],
  [20, '二十'],
  [105, '一百零五'],
  [1010, '一千零一十'],
  [30004, '三万零四'],
  [120_0000, '一百二十万'],
  [1_0000_0001, '一亿零一'],
])('writes %d as %s', (value, text) => expect(OVCMString.numberToChinese(value)).toBe(text));

it('writes decimals, durations and texts', () => {
  // At most two decimals are kept, rounded, and zeros at the end are left out.
  expect([12.345, 12.5, 12].map((value) => OVCMString.formatNumber(value, 2))).toEqual(['12.35', '12.5', '12']);
  // Negative times count as zero and fractions are cut off: 309.7 becomes 5 minutes 9 seconds.
  // Hours appear only when there are some, as in 3909 = 3600 + 5 * 60 + 9.
  expect([-3, 309.7, 3909].map((seconds) => OVCMTimeDate.timeToStamp(seconds))).toEqual(['00:00', '05:09', '01:05:09']);
  // The sign before the placeholder stays with it, while the percent sign becomes a piece of its
  // own.
  expect(OVCMString.splitWithMatch('攻击+{0}%')).toEqual(['攻击', '+{0}', '%']);
  expect(OVCMString.dropRepeat('aabca')).toBe('abc');
  expect(['你好，世界', 'a你'].map(OVCMString.isChinese)).toEqual([true, false]);
});

it('draws and shuffles within bounds', () => {
  const draws = Array.from({ length: 100 }, () => OVCMRandom.randomInt(0, 3));
  // The upper bound 3 is never drawn, and a hundred draws are enough to meet each of the other
  // values.
  expect([...new Set(draws)].sort()).toEqual([0, 1, 2]);
  const list = OVCMArray.shuffle([1, 2, 3, 4, 5, 6, 7, 8]);
  expect(list).not.toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect([...list].sort()).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect([OVCMArray.from(new Set([1, 2]), (n) => n * 2), OVCMArray.createArr(3)]).toEqual([
    [2, 4],
    [0, 0, 0],
  ]);
});

describe('OVCMMath', () => {
  // A step stops at the target instead of passing it, so 9 + 2 gives 10. A step that points away
  // from the target, as from 9 to 10 by -2, lands on the target at once, and a step of 0 changes
  // nothing.
  it.each([
    [9, 10, 2, 10],
    [9, 5, -2, 7],
    [6, 5, -2, 5],
    [9, 10, -2, 10],
    [3, 10, 0, 3],
  ])('steps from %d towards %d by %d to %d', (value, target, step, next) => {
    expect(OVCMMath.upStep(value, target, step)).toBe(next);
  });

  it('finds the nearest point of a segment, and points of a circle', () => {
    // The foot of the perpendicular would be at x = 9, beyond the segment's end, so the end (4, 0)
    // is the answer.
    expect(OVCMMath.pointAtLineToPoint(9, 3, 0, 0, 4, 0)).toEqual({ x: 4, y: 0 });
    expect(OVCMMath.pointAtLineToPoint(1, 3, 0, 0, 4, 0)).toEqual({ x: 1, y: 0 });
    const circle = OVCMMath.calculateCircle3D({ x: 0, y: 0, z: 0 }, { x: 0, y: 0, z: 1 }, 1, 4);
    // atan2 gives negative angles for the lower half of the circle; clampDegrees turns -135 into
    // 225, so the four points can be compared in order.
    const degrees = circle.map(({ x, y }) =>
      Math.round(OVCMMath.clampDegrees(OVCMMath.radian2Angle(Math.atan2(y, x)))),
    );
    expect(degrees).toEqual([45, 135, 225, 315]);
  });
});

it.each([
  ['easeQuadIn', 0.25],
  ['easeQuadOut', 0.75],
  ['easeQuintIn', 0.03125],
  ['easeBackIn', -0.0877],
  ['easeBounceIn', 0.2344],
] as const)('%s is at %d half-way', (curve, value) => {
  expect(OVCMEaseing[curve](0.5)).toBeCloseTo(value, 4);
  // Rounding absorbs tiny errors of the curves at their two ends.
  expect([OVCMEaseing[curve](0), OVCMEaseing[curve](1)].map(Math.round)).toEqual([0, 1]);
});

it('keeps the places of nodes, which it follows if wanted, in the space of others', () => {
  const places = OVCMNodePosMgr.inst;
  const coin = engine.canvas.addChild(new Node('coin'));
  places.setPositionByNode('was', coin);
  // The third argument makes the entry follow the node: after the move 'is' gives the new place
  // and 'was' still the old one.
  places.setPositionByNode('is', coin, true);
  coin.setPosition(10, 20);
  const shown = (): unknown[] =>
    ['was', 'is', 'never'].map((name) => places.convertWorldPosToTarget(name, engine.canvas));
  const expected = [
    { x: 0, y: 0 },
    { x: 10, y: 20 },
    { x: 0, y: 0 },
  ];
  expect(shown()).toEqual(expected);
  coin.destroy();
  // The last place of a followed node must outlive the node.
  expect(shown()).toEqual(expected);
});

it('merges and empties dictionaries', () => {
  const target = { a: { x: 1, y: 1 }, b: 1 };
  OVCMDict.deepMerge(target, { a: { y: 2 }, b: { z: 3 }, c: 4 });
  expect(target).toEqual({ a: { x: 1, y: 2 }, b: { z: 3 }, c: 4 });
  // Kept before clearing, because target.a is gone afterwards; clear has to empty nested objects
  // too.
  const inner = target.a;
  OVCMDict.clear(target);
  expect([target, inner]).toEqual([{}, {}]);
});

describe('OVCMFontNumberLabel', () => {
  const make = async (): Promise<OVCMFontNumberLabel> => {
    const node = engine.canvas.addChild(new Node('number'));
    for (let i = 0; i < 2; i++) node.addChild(new Node('digit')).addComponent(Sprite);
    const label = node.addComponent(OVCMFontNumberLabel);
    // Each frame's name carries the character code of its digit, 48 for 0, which lets the tests
    // read the digits back from the sprites.
    label.numImgs = Array.from({ length: 10 }, (_, digit) => new SpriteFrame(`n_${48 + digit}`));
    await runHeadless(0.02);
    return label;
  };
  // Hidden children add nothing, so only the visible digits are joined: the frame 'n_50' reads as
  // 2.
  const shown = ({ node }: OVCMFontNumberLabel): string =>
    node.children
      .flatMap((child) => (child.active ? Number(child.getComponent(Sprite)!.frame!.name.slice(2)) - 48 : []))
      .join('');

  it('makes a digit for each character and hides the rest', async () => {
    const label = await make();
    label.show(1205);
    // Two digit nodes existed, so two more had to be made for 1205.
    expect([shown(label), label.node.children.length]).toEqual(['1205', 4]);
    label.show(7);
    expect(shown(label)).toBe('7');
  });

  it('counts up, also to a goal that moves on, and shows a lower number at once', async () => {
    const label = await make();
    label.show(7);
    label.showWithAnis(10);
    // The goal moves while the count to 10 is still running; the label must end at 12 and at its
    // normal scale.
    label.showWithAnis(12);
    await runHeadless(0.5);
    expect([shown(label), label.node.scale]).toEqual(['12', 1]);
    label.showWithAnis(3);
    expect(shown(label)).toBe('3');
  });
});

it('covers a panel for a while, and makes the icon root anew when it was destroyed', async () => {
  const shared = new OVCMResMgrBase();
  const panel = engine.canvas.addChild(new Node('panel'));
  shared.addBlockTouchEvent('cover', 2, panel);
  shared.addBlockTouchEvent('stays');
  // Just short of the 2 seconds the cover must still be there; 0.2 s later it must be gone.
  await runHeadless(1.9);
  expect(panel.children).toHaveLength(1);
  await runHeadless(0.2);
  expect([panel.children.length, engine.canvas.getChildByName('stays') !== null]).toEqual([0, true]);
  engine.host.view = () => ({ width: 750, height: 1700 });
  engine.resize();
  // The cover was made before the window grew, yet it must still take touches near the end of the
  // taller one.
  expect(engine.canvas.getChildByName('stays')!.hits(375, 65)).toBe(true);
  // The panel holds no such cover, and asking for its removal there must do no harm.
  shared.removeBlockTouchEvent('stays', panel);
  shared.removeBlockTouchEvent('stays');
  expect(engine.canvas.getChildByName('stays')).toBeNull();
  const root = shared.getIconFlyRoot();
  expect(shared.getIconFlyRoot()).toBe(root);
  root.destroy();
  expect(shared.getIconFlyRoot().isValid).toBe(true);
});
