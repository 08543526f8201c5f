/*
 * Tests helpers for texts, numbers, nodes, taps, a card carousel, event counting and debug panels.
 * Plain helpers are checked by their results, while the tap and the carousel need nodes on the
 * canvas of a freshly started engine. The counting test puts its own function into the shared
 * services object to see what is sent.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine, Label, Node } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { services } from '../services';
import { AutoAIMgr } from './AutoAIMgr';
import { mathLib } from './mathLib';
import { NodeLib } from './NodeLib';
import { emOVDebugInfoList, OVCMDebug } from './OVCMDebug';
import { OVCMUIGenerate } from './OVCMUIGenerate';
import { richTextLib } from './richTextLib';
import { ScrollCard } from './ScrollCard';
import { stringLib } from './stringLib';
import { TrackDataBase } from './TrackDataBase';

beforeEach(() => {
  engine.reset();
  engine.start(new HeadlessHost());
});

it('inserts, breaks lines and colours', () => {
  // Negative positions count from the end, so -1 appends and 0 puts the text in front.
  expect([stringLib.insertStr('ab', -1, 'x'), stringLib.insertStr('ab', 0, 'x')]).toEqual(['abx', 'xab']);
  for (const position of [3, -4])
    expect(() => stringLib.insertStr('ab', position, 'x')).toThrow('insert position is error');
  // stringLib also breaks the line after the last mark, while richTextLib leaves the end of the
  // text without a break.
  expect([stringLib.formatString('一，二。'), richTextLib.formatString('一，二，')]).toEqual([
    '一，\n二。\n',
    '一，\n二，',
  ]);
  expect(stringLib.getRichText('a{0}b', 5)).toBe('<color=#454443>a</c><color=#f2ac44>5</c><color=#454443>b</c>');
});

it('splits a total, if that is possible', () => {
  // Three values of at most 3 reach 9, so a total of 10 is impossible and gives null.
  expect(mathLib.generateValues(1, 3, 10, 3)).toBeNull();
  const values = mathLib.generateValues(1, 3, 6, 3)!;
  // Checked by count, sum and range, since several splits of 6 are valid.
  expect([values.length, values.reduce((a, b) => a + b), values.every((n) => n >= 1 && n <= 3)]).toEqual([3, 6, true]);
});

it('finds a grandchild before it looks into the next child', () => {
  const root = new Node('root');
  const deep = root.addChild(new Node('first')).addChild(new Node('wanted'));
  root.addChild(new Node('second')).addChild(new Node('wanted'));
  // Only the node under the first child gets a Label, so a label found by name below proves that
  // the search took that branch.
  deep.addComponent(Label);
  expect(NodeLib.findChildByName(root, 'wanted')).toBe(deep);
  expect([NodeLib.getChildLabel(root, 'wanted') !== null, NodeLib.getChildSprite(root, 'wanted')]).toEqual([
    true,
    null,
  ]);
});

it('taps for 0.2 s', async () => {
  const button = engine.canvas.addChild(new Node('button'));
  button.setSize(50, 50);
  const heard: number[] = [];
  button.on('touchstart', () => heard.push(engine.time));
  button.on('touchend', () => heard.push(engine.time));
  AutoAIMgr.instance.touch(375, 667);
  // touch sends the start at once and the end from a timer of 200 ms, so time has to pass before
  // both are heard.
  await runHeadless(0.5);
  // One decimal tolerates a difference below 0.05 s, which leaves room for the length of a frame.
  expect(heard[1] - heard[0]).toBeCloseTo(0.2, 1);
});

it('brings a card that left at one end back at the other', () => {
  const row = new Node('row');
  row.setSize(240, 100);
  const cards = [-110, 0, 110].map((x) => {
    const card = row.addChild(new Node('card'));
    card.setSize(100, 100);
    card.x = x;
    return card;
  });
  const carousel = row.addComponent(ScrollCard);
  // The cards are handed over before the row joins the canvas, so the carousel has them when it
  // comes alive.
  Object.assign(carousel, { item: cards, itemOffset: 10, scaleMin: 0.5 });
  engine.canvas.addChild(row);
  carousel.scrollOffset(-20);
  // The first card would stand at -130, outside the row, and returns behind the last one: 90 + 100
  // for a card's width + 10 for the gap = 200.
  expect(cards.map((card) => card.x)).toEqual([200, -20, 90]);
  expect(cards[0].scale).toBe(0.5);
  // Cards shrink with their distance from the middle, so the one at -20 is larger than the one at
  // 90.
  expect(cards[1].scale).toBeGreaterThan(cards[2].scale);
});

describe('TrackDataBase', () => {
  class Counters extends TrackDataBase {
    gameKey = 'counters';
    /**
     * maxNum limits the number of reports, onlyOne allows one for each suffix, and preEvent names
     * the alias of an event that must have been reported before with the same suffix.
     */
    eventCF = {
      capped: { eventKey: 'k', eventValue: 'v', maxNum: 2 },
      once: { eventKey: 'k', eventValue: 'once', alias: 'o', onlyOne: true },
      after: { eventKey: 'k', eventValue: 'after', preEvent: 'o_' },
    };
  }

  it('reports an event as often as its rules allow', () => {
    const sent: string[] = [];
    services.platform.track = (_key, _group, value) => void sent.push(value);
    const counters = new Counters();
    counters.getData();
    counters.youmengTrack('after', 1);
    for (let i = 0; i < 4; i++) counters.youmengTrack('capped');
    for (const suffix of [1, 1, 2]) counters.youmengTrack('once', suffix);
    counters.youmengTrack('after', 1);
    // The first 'after' is dropped because 'once' has not been reported with suffix 1 yet. Of four
    // 'capped' two pass, the repeated 'once' 1 is dropped, and then 'after' 1 goes through.
    expect(sent).toEqual(['_v', '_v', '_once1', '_once2', '_after1']);
  });
});

it('builds panels, and keeps a table of values', () => {
  const row = OVCMUIGenerate.createInputItem('gold', 'type here', null, 300, 100);
  expect([row.name, row.getChildByName('edit_box')!.height]).toEqual(['gold', 100]);
  const titled = OVCMUIGenerate.createInputItem('gold', 'type here', 'Gold', 300, 100);
  expect(titled.getChildByPath('edit_box')).toMatchObject({ height: 70, y: -15 });
  const table = OVCMDebug.inst;
  table.getItem(emOVDebugInfoList.InputGoldNum)!.desc = '# and #';
  // Only the first # is filled in, and asking for 7 gives an empty text and 0 instead of an error.
  expect([table.getItemDesc(1), table.getItemDesc(7), table.getItemValue(7)]).toEqual(['1 and #', '', 0]);
});
