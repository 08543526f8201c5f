import { beforeEach, expect, it } from 'vitest';
import { engine, Node } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { OVCMArray } from './OVCMArray';
import { OVCMRandom } from './OVCMRandom';
import { OVCMResMgrBase } from './OVCMResMgrBase';
import { OVCMString } from './OVCMString';
import { OVCMTimeDate } from './OVCMTimeDate';

beforeEach(() => {
  engine.reset();
  engine.start(new HeadlessHost());
  engine.seed(5);
});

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

it('writes decimals and durations', () => {
  expect([12.345, 12.5, 12].map((value) => OVCMString.formatNumber(value, 2))).toEqual(['12.35', '12.5', '12']);
  expect([-3, 309.7, 3909].map((seconds) => OVCMTimeDate.timeToStamp(seconds))).toEqual(['00:00', '05:09', '01:05:09']);
});

it('draws and shuffles within bounds', () => {
  const draws = Array.from({ length: 100 }, () => OVCMRandom.randomInt(0, 3));
  expect([...new Set(draws)].sort()).toEqual([0, 1, 2]);
  const list = OVCMArray.shuffle([1, 2, 3, 4, 5, 6, 7, 8]);
  expect(list).not.toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect([...list].sort()).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
});

it('covers a panel for a while, or until it is told', async () => {
  const shared = new OVCMResMgrBase();
  const panel = engine.canvas.addChild(new Node('panel'));
  shared.addBlockTouchEvent('cover', 2, panel);
  shared.addBlockTouchEvent('stays');
  await runHeadless(1.9);
  expect(panel.children).toHaveLength(1);
  await runHeadless(0.2);
  expect([panel.children.length, engine.canvas.getChildByName('stays') !== null]).toEqual([0, true]);
  shared.removeBlockTouchEvent('stays', panel);
  shared.removeBlockTouchEvent('stays');
  expect(engine.canvas.getChildByName('stays')).toBeNull();
});
