import type { Component } from './Component';
import { Dirty } from './changes';
import { log } from './log';
import type { Node } from './Node';

/** Where a component stands in its life. Kept apart, so that no subclass can step on it. */
export class Life {
  loaded = false;
  /** Between `onEnable` and `onDisable`. */
  on = false;
  started = false;
  /** On and started: takes part in each frame. */
  runs = false;
  /** Waits for its `start`. */
  queued = false;
  enabled = true;
  destroyed = false;
  freed = false;
  updateSlot = -1;
  lateSlot = -1;
  /** Fields that a prefab bound; clones copy them. */
  bound: readonly string[] | null = null;

  constructor(
    readonly component: Component,
    readonly updates: boolean,
    readonly lateUpdates: boolean,
  ) {}
}

/**
 * The components that run each frame, in the order of their activation (parent before children). Removal leaves a hole,
 * so that the list may change while it is walked.
 */
class HookList {
  private items: (Life | null)[] = [];
  private holes = 0;

  constructor(
    private readonly slot: 'updateSlot' | 'lateSlot',
    private readonly hook: 'update' | 'lateUpdate',
  ) {}

  add(life: Life): void {
    if (life[this.slot] >= 0) return;
    life[this.slot] = this.items.length;
    this.items.push(life);
  }

  remove(life: Life): void {
    const index = life[this.slot];
    if (index < 0) return;
    this.items[index] = null;
    life[this.slot] = -1;
    this.holes++;
  }

  run(dt: number): void {
    const { items, hook } = this;
    const count = items.length;
    let life: Life | null = null;
    for (let i = 0; i < count; i++) {
      try {
        for (; i < count; i++) {
          life = items[i];
          if (life?.runs) life.component[hook](dt);
        }
      } catch (error) {
        report(life!.component, hook, error);
      }
    }
    if (this.holes * 4 > items.length) this.compact();
  }

  clear(): void {
    for (const life of this.items) if (life) life[this.slot] = -1;
    this.items = [];
    this.holes = 0;
  }

  private compact(): void {
    let kept = 0;
    for (const life of this.items) {
      if (!life) continue;
      life[this.slot] = kept;
      this.items[kept++] = life;
    }
    this.items.length = kept;
    this.holes = 0;
  }
}

const updates = new HookList('updateSlot', 'update');
const lateUpdates = new HookList('lateSlot', 'lateUpdate');
const starting: Life[] = [];
const freed: ((owner: object) => void)[] = [];
let doomed: (Node | Component)[] = [];

function report(component: Component, hook: string, error: unknown): void {
  log.error(`${component.constructor.name}.${hook} failed at '${component.node.path()}':`, error);
}

function call(component: Component, hook: 'onLoad' | 'onEnable' | 'start' | 'onDisable' | 'onDestroy'): void {
  try {
    component[hook]();
  } catch (error) {
    report(component, hook, error);
  }
}

/** Places in the lists are taken before any hook runs, so that what a hook adds comes after its parent. */
function enlist(life: Life): void {
  if (life.updates) updates.add(life);
  if (life.lateUpdates) lateUpdates.add(life);
  if (!life.started && !life.queued) {
    life.queued = true;
    starting.push(life);
  }
}

function delist(life: Life): void {
  updates.remove(life);
  lateUpdates.remove(life);
}

function load(component: Component): void {
  if (component._life.loaded || !component.isValid || !component.node.live) return;
  component._life.loaded = true;
  call(component, 'onLoad');
}

/** Brings a component in line with its node and its own switch. */
export function refresh(component: Component): void {
  const life = component._life;
  const on = life.enabled && life.loaded && component.isValid && component.node.live;
  if (on === life.on) return;
  life.on = on;
  life.runs = on && life.started;
  if (on) enlist(life);
  call(component, on ? 'onEnable' : 'onDisable');
}

function collectActivated(node: Node, batch: Component[]): void {
  node.live = true;
  for (const component of node.components) {
    enlist(component._life);
    batch.push(component);
  }
  for (const child of node.children) if (child.active && !child.live) collectActivated(child, batch);
}

/** `node` has become active in the hierarchy: all `onLoad`s, then all `onEnable`s, in tree order. */
export function activate(node: Node): void {
  const batch: Component[] = [];
  collectActivated(node, batch);
  for (const component of batch) load(component);
  for (const component of batch) refresh(component);
}

function collectDeactivated(node: Node, batch: Component[]): void {
  node.live = false;
  for (const component of node.components) {
    delist(component._life);
    if (component._life.on) batch.push(component);
  }
  for (const child of node.children) if (child.live) collectDeactivated(child, batch);
}

export function deactivate(node: Node): void {
  const batch: Component[] = [];
  collectDeactivated(node, batch);
  for (const component of batch) refresh(component);
}

/** A component that was added by code. */
export function attach(component: Component): void {
  if (!component.node.live) return;
  enlist(component._life);
  load(component);
  refresh(component);
}

export function runStarts(): void {
  for (const life of starting) {
    life.queued = false;
    if (!life.on || life.started) continue;
    life.started = true;
    life.runs = true;
    call(life.component, 'start');
  }
  starting.length = 0;
}

export const runUpdates = (dt: number): void => updates.run(dt);
export const runLateUpdates = (dt: number): void => lateUpdates.run(dt);

/** `what` is freed at the end of the frame. */
export function doom(what: Node | Component): void {
  doomed.push(what);
}

/** Called with each node and component that is freed: timers and tweens let go of it. */
export function onFreed(fn: (owner: object) => void): void {
  freed.push(fn);
}

function freeComponent(component: Component): void {
  const life = component._life;
  if (life.freed) return;
  delist(life);
  if (life.loaded) call(component, 'onDestroy');
  life.freed = true;
  for (const fn of freed) fn(component);
}

function freeNode(node: Node): void {
  if (node.isFreed) return;
  for (const child of [...node.children]) freeNode(child);
  for (const component of [...node.components]) freeComponent(component);
  node.release();
  for (const fn of freed) fn(node);
  node.mark(Dirty.Freed);
}

/** The end of the frame: whatever was destroyed goes, and what its `onDestroy` destroys too. */
export function freeDoomed(): void {
  while (doomed.length) {
    const batch = doomed;
    doomed = [];
    for (const what of batch) {
      if ('node' in what) freeComponent(what);
      else freeNode(what);
    }
  }
}

export function resetLifecycle(): void {
  updates.clear();
  lateUpdates.clear();
  starting.length = 0;
  doomed = [];
}
