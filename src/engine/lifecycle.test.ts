/*
 * Pins down the order in which components hear of their life. A spy writes each hook with its
 * node's name into one shared list, and the tests compare that list after changing the tree or
 * stepping the engine. `taken` empties the list, so each check sees only what happened since the
 * last one. The engine is shared as well and is reset before each test.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { Component, engine, instantiate, Node, node, part } from '.';

let calls: string[] = [];

class Spy extends Component {
  /** Runs inside the hook of that name. */
  act: Record<string, () => void> = {};

  private log(hook: string): void {
    // Noted before `act` runs, so whatever the action sets off comes later in the list.
    calls.push(`${hook} ${this.node.name}`);
    this.act[hook]?.();
  }
  override onLoad = () => this.log('load');
  override onEnable = () => this.log('enable');
  override start = () => this.log('start');
  override onDisable = () => this.log('disable');
  override onDestroy = () => this.log('destroy');
  override update(): void {
    this.log('update');
  }
  override lateUpdate(): void {
    this.log('late');
  }
}

/** A parent 'a' with the child 'b', both with a spy, not in the scene. */
function family(): Node {
  return instantiate(node('a', {}, part(Spy), node('b', {}, part(Spy))));
}

const taken = (): string[] => calls.splice(0);

beforeEach(() => {
  engine.reset();
  calls = [];
});

describe('activation', () => {
  test('runs inside the call, parent before children; start waits for the frame', () => {
    const a = family();
    // Building a tree runs no hooks; they wait until it joins the scene.
    expect(taken()).toEqual([]);
    engine.canvas.addChild(a);
    expect(taken()).toEqual(['load a', 'load b', 'enable a', 'enable b']);
    engine.step(0.016);
    expect(taken()).toEqual(['start a', 'start b', 'update a', 'update b', 'late a', 'late b']);
    a.active = false;
    expect(taken()).toEqual(['disable a', 'disable b']);
    engine.step(0.016);
    a.active = true;
    engine.step(0.016);
    // Neither 'load' nor 'start' comes again: both happen once in a component's life.
    expect(taken()).toEqual(['enable a', 'enable b', 'update a', 'update b', 'late a', 'late b']);
  });

  test('children added while loading load at once, but start after their parent', () => {
    const a = instantiate(node('a', {}, part(Spy)));
    a.getComponent(Spy)!.act.load = () => {
      a.addChild(instantiate(node('late', {}, part(Spy))));
      calls.push('added');
    };
    engine.canvas.addChild(a);
    // The new child goes through its own activation inside `a`'s `onLoad`, whereas `a` is enabled
    // only after its whole batch has loaded.
    expect(taken()).toEqual(['load a', 'load late', 'enable late', 'added', 'enable a']);
    engine.step(0.016);
    // `a` took its place in the lists before its `onLoad` ran, so the child lines up behind it.
    expect(taken().slice(0, 4)).toEqual(['start a', 'start late', 'update a', 'update late']);
  });

  test('a child that its parent hides in time neither loads nor starts until it is shown', () => {
    const a = family();
    const b = a.getChildByName('b')!;
    a.getComponent(Spy)!.act = {
      load: () => {
        b.active = false;
      },
      update: () => {
        b.active = true;
      },
    };
    engine.canvas.addChild(a);
    engine.step(0.016);
    // `b` was collected with `a`, but its node is no longer live when its turn to load comes.
    // Shown during the update, it loads and is enabled at once; its start has to wait for the next
    // frame, and so do its updates.
    expect(taken()).toEqual(['load a', 'enable a', 'start a', 'update a', 'load b', 'enable b', 'late a']);
    engine.step(0.016);
    expect(taken()).toEqual(['start b', 'update a', 'update b', 'late a', 'late b']);
  });

  test('a component that is switched off and on again keeps its place before its children', () => {
    const a = family();
    a.getComponent(Spy)!.enabled = false;
    engine.canvas.addChild(a);
    engine.step(0.016);
    // The switch holds back `onEnable` and what follows, not `onLoad`.
    expect(taken()).toEqual(['load a', 'load b', 'enable b', 'start b', 'update b', 'late b']);
    a.getComponent(Spy)!.enabled = true;
    engine.step(0.016);
    // The place taken on activation was kept while `a` was off, so it still updates before `b`.
    expect(taken()).toEqual(['enable a', 'start a', 'update a', 'update b', 'late a', 'late b']);
  });

  test('moving within the scene runs no hooks, leaving it does', () => {
    const a = family();
    const other = engine.canvas.addChild(new Node());
    engine.canvas.addChild(a);
    taken();
    a.parent = other;
    expect(taken()).toEqual([]);
    a.removeFromParent();
    expect(taken()).toEqual(['disable a', 'disable b']);
  });
});

describe('destruction', () => {
  test('detaches and invalidates at once, frees at the end of the frame, children first', () => {
    const a = engine.canvas.addChild(family());
    const spy = a.getComponent(Spy)!;
    taken();
    a.destroy();
    expect(taken()).toEqual(['disable a', 'disable b']);
    expect(engine.canvas.children).toHaveLength(0);
    // Only the destroyed node and its own components become invalid at once; the child does when
    // it's freed.
    expect([a.isValid, spy.isValid, a.getChildByName('b')!.isValid]).toEqual([false, false, true]);
    engine.step(0.016);
    expect(taken()).toEqual(['destroy b', 'destroy a']);
  });

  test('what is taken off a destroyed node in the same call lives on', () => {
    const a = engine.canvas.addChild(family());
    const b = a.getChildByName('b')!;
    a.destroy();
    // Freeing walks the children that are there at the end of the frame, so `b` is no longer
    // found.
    b.removeFromParent();
    engine.step(0.016);
    expect(b.isValid).toBe(true);
    taken();
    engine.canvas.addChild(b);
    // No second 'load': `b` keeps what it has been through.
    expect(taken()).toEqual(['enable b']);
  });

  test('a component hears events until it is freed, and what never loaded is not told of its end', () => {
    const heard: string[] = [];
    const shown = engine.canvas.addChild(family()).getComponent(Spy)!;
    const template = family();
    engine.on('game-over', () => heard.push('over'), shown);
    shown.node.destroy();
    template.destroy();
    engine.emit('game-over');
    taken();
    engine.step(0.016);
    engine.emit('game-over');
    // The first event comes after `destroy` but before the end of the frame and is still heard;
    // the second finds the listener gone.
    expect(heard).toEqual(['over']);
    // These two belong to the shown family. The template never loaded, so its spies stay silent.
    expect(taken()).toEqual(['destroy b', 'destroy a']);
  });

  test('lists may change while they are walked', () => {
    const nodes = ['1', '2', '3', '4'].map((name) => engine.canvas.addChild(instantiate(node(name, {}, part(Spy)))));
    engine.step(0.016);
    taken();
    nodes[1].getComponent(Spy)!.act.update = () => {
      // One node that has had its turn, one that is still to come, and a new one at the end of the
      // list.
      nodes[0].destroy();
      nodes[2].destroy();
      engine.canvas.addChild(instantiate(node('5', {}, part(Spy))));
      // Clears the action, so that the second frame changes nothing.
      nodes[1].getComponent(Spy)!.act = {};
    };
    engine.step(0.016);
    // '3' left a hole that the walk skips; '5' lies beyond the length taken at the start and
    // hasn't started yet.
    expect(taken().filter((call) => call.startsWith('update'))).toEqual(['update 1', 'update 2', 'update 4']);
    engine.step(0.016);
    expect(taken().filter((call) => call.startsWith('update'))).toEqual(['update 2', 'update 4', 'update 5']);
  });
});

test('a hook that fails is logged with its place, and the others still run', () => {
  // Keeps the expected error off the console; it's still recorded in `errors`.
  engine.log.level = 'off';
  const a = engine.canvas.addChild(family());
  a.getComponent(Spy)!.act.update = () => {
    throw new Error('no such gear');
  };
  taken();
  engine.step(0.016);
  engine.log.level = 'info';
  expect(taken()).toContain('update b');
  expect(engine.errors).toHaveLength(1);
  // The `s` flag lets the dots run across line breaks, which a stack trace contains.
  expect(engine.errors[0]).toMatch(/Spy\.update.*scene\/Canvas\/a.*no such gear/s);
});
