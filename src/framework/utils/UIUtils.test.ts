/*
 * Runs timers and rolling labels against a headless host, where runHeadless lets a given number of
 * game seconds pass. A fresh engine before each test keeps timers and nodes of one test out of the
 * next. The tests start something, let time pass, and compare the counters or label texts at
 * chosen moments.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine, Label, Node } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { UIUtils } from './UIUtils';
import { Utils } from './Utils';

beforeEach(() => {
  engine.reset();
  engine.start(new HeadlessHost());
});

it('calls plain objects on time, until they are taken off', async () => {
  const clock = { ticks: 0, rings: 0 };
  const tick = function (this: typeof clock): void {
    this.ticks++;
  };
  const ring = (): number => clock.rings++;
  UIUtils.schedule(tick, clock, 1);
  UIUtils.scheduleOnce(ring, clock, 2);
  // The first tick needs a full interval, so 1.9 s hold one tick and not yet the ring that is due
  // at 2 s.
  await runHeadless(1.9);
  expect(clock).toEqual({ ticks: 1, rings: 0 });
  await runHeadless(2);
  UIUtils.unSchedule(tick, clock);
  // The ring has already gone off here, so this also checks that taking off a finished timer does
  // no harm. The last 2 s would otherwise bring a fourth and a fifth tick.
  UIUtils.unSchedule(ring, clock);
  await runHeadless(2);
  expect(clock).toEqual({ ticks: 3, rings: 1 });
});

describe('rolling numbers', () => {
  const labelWith = (text: string): Label => {
    const label = engine.canvas.addChild(new Node('label')).addComponent(Label);
    label.text = text;
    return label;
  };

  it('count two labels at once, each from its own amount', async () => {
    const [gold, gems] = [labelWith('100'), labelWith('50')];
    let done = 0;
    UIUtils.rollNumLabelAtlas(true, gold, 0, 200, () => done++);
    UIUtils.rollNumLabelAtlas(false, gems, 0, 0, null, 2);
    await runHeadless(0.6);
    // Dividing by ten before rounding leaves room for frame timing: 15 stands for 145 up to just
    // under 155, and 4 for 35 up to just under 45.
    expect([Number(gold.text) / 10, Number(gems.text) / 10].map(Math.round)).toEqual([15, 4]);
    await runHeadless(1.6);
    expect([gold.text, gems.text, done]).toEqual(['200', '0', 1]);
  });

  it('go on from the amount behind a text with units, also when a roll is cut short', async () => {
    const label = labelWith('14000');
    const write = (amount: number) => (): void => {
      label.text = Utils.numberFomat(amount);
    };
    UIUtils.rollNumLabelAtlas(true, label, 0, 15000, write(15000));
    await runHeadless(1.2);
    expect(label.text).toBe('1.5万');
    UIUtils.rollNumLabelAtlas(true, label, 0, 16000, write(16000));
    await runHeadless(0.6);
    expect(Number(label.text)).toBeGreaterThan(15000);
    // The roll to 16000 is still under way, so this one has to start from the number then on the
    // label, somewhere above 15000.
    UIUtils.rollNumLabelAtlas(true, label, 0, 30000, write(30000));
    await runHeadless(0.2);
    expect(Number(label.text)).toBeGreaterThan(15000);
    expect(Number(label.text)).toBeLessThan(20000);
    await runHeadless(1);
    expect(label.text).toBe('3万');
  });
});
