/*
 * Checks on a bus of its own, not the shared instance, who hears an event, in what order and with
 * which values. An Ear writes its name and the values into one list, which so shows both order and
 * content.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, Node } from '@/engine';
import { EventMgr } from './EventMgr';

let bus: EventMgr;
let heard: string[];
beforeEach(() => {
  engine.reset();
  engine.log.level = 'off';
  bus = new EventMgr();
  heard = [];
});

class Ear {
  constructor(readonly name: string) {}
  hear(...values: unknown[]): void {
    heard.push([this.name, ...values].join(' '));
  }
}

it('calls each listener once, in order, with the values, as a method of its target', () => {
  const [a, b] = [new Ear('a'), new Ear('b')];
  bus.on('x', a, a.hear);
  bus.on('x', b, b.hear);
  // The same target and handler again: ignored, so a hears the event once and keeps its first
  // place.
  bus.on('x', a, a.hear);
  bus.emit('x', 1, 'two');
  bus.off('x', a, a.hear);
  bus.emit('x');
  bus.emit('nobody listens');
  expect(heard).toEqual(['a 1 two', 'b 1 two', 'b']);
});

it('delivers to those who listened when the event was sent', () => {
  const [a, b, late] = [new Ear('a'), new Ear('b'), new Ear('late')];
  const once = (): void => {
    heard.push('once');
    // Replaces the list in the map, while the running delivery goes on over the old one: b is
    // still called, late only at the next event.
    bus.off('x', a, once);
    bus.on('x', late, late.hear);
  };
  bus.on('x', a, once);
  bus.on('x', b, b.hear);
  bus.emit('x');
  expect(heard).toEqual(['once', 'b']);
  bus.emit('x');
  expect(heard.slice(2)).toEqual(['b', 'late']);
});

it('goes on after a listener that throws, and skips targets that were destroyed meanwhile', () => {
  const node = new Node('doomed');
  const last = new Ear('last');
  bus.on('x', last, () => {
    // The node dies during the delivery, so its listener is skipped although the list still holds
    // it.
    node.destroy();
    throw new Error('broken');
  });
  bus.on('x', node, () => heard.push('ghost'));
  bus.on('x', last, last.hear);
  bus.emit('x');
  expect(heard).toEqual(['last']);
  expect(engine.errors[0]).toContain('broken');
});

it('ends all subscriptions of a target', () => {
  const [a, b] = [new Ear('a'), new Ear('b')];
  for (const name of ['x', 'y']) {
    bus.on(name, a, a.hear);
    bus.on(name, b, b.hear);
  }
  bus.offTarget(a);
  bus.emit('x');
  bus.emit('y');
  expect(heard).toEqual(['b', 'b']);
});
