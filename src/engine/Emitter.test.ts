/*
 * Pins down who hears an event when listeners come, go, fail or are destroyed around it. The
 * listeners write their names into a shared list, whose order is then compared. That list is
 * renewed and the engine reset before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component, Emitter, engine, Node } from '.';

let heard: string[] = [];
/**
 * Every call makes a new function, so a listener to be removed must be kept in a variable.
 */
const listener = (name: string) => () => void heard.push(name);

beforeEach(() => {
  engine.reset();
  heard = [];
});

test('delivers in order to those who listened when the event began, whatever they do meanwhile', () => {
  const emitter = new Emitter();
  const second = listener('second');
  emitter.on('go', () => {
    heard.push('first');
    emitter.off('go', second);
    emitter.on('go', listener('late'));
  });
  emitter.on('go', second);
  // The same function with the same target counts once.
  emitter.on('go', second);
  emitter.once('go', () => {
    heard.push('once');
    // Hears the changed list: first and late, without second and without this listener, which was
    // removed before it ran.
    emitter.emit('go');
  });
  emitter.emit('go');
  expect(heard).toEqual(['first', 'second', 'once', 'first', 'late']);
});

test('a listener that fails is logged, and the rest still hear', () => {
  engine.log.level = 'off';
  const emitter = new Emitter();
  emitter.on('go', () => {
    throw new Error('broken');
  });
  emitter.on('go', listener('next'));
  emitter.emit('go');
  engine.log.level = 'info';
  expect(heard).toEqual(['next']);
  expect(engine.errors[0]).toContain('broken');
});

test("clearing a node's listeners leaves a component's own", () => {
  class Press extends Component {
    override onLoad(): void {
      this.listen('touchend', listener('own'));
    }
  }
  const node = engine.canvas.addChild(new Node());
  const press = node.addComponent(Press);
  // Has the component as its target and still goes with off, which spares only what was set
  // through listen.
  node.on('touchend', listener('game'), press);
  node.off('touchend');
  node.on('touchend', listener('new'));
  node.emit('touchend');
  expect(heard).toEqual(['own', 'new']);
  press.destroy();
  // A destroyed component hears events until the frame ends.
  engine.step(0.016);
  node.emit('touchend');
  expect(heard).toEqual(['own', 'new', 'new']);
});

test('offTarget removes all of a target, off with a target only those', () => {
  const emitter = new Emitter();
  const [one, two] = [{}, {}];
  for (const type of ['a', 'b']) {
    emitter.on(type, listener(`${type}1`), one);
    emitter.on(type, listener(`${type}2`), two);
  }
  emitter.off('a', undefined, two);
  emitter.offTarget(one);
  emitter.emit('a');
  emitter.emit('b');
  expect(heard).toEqual(['b2']);
});
