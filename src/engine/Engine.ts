import { assets, type Done, Prefab } from './assets';
import { changes } from './changes';
import { Emitter } from './Emitter';
import { FrameCap } from './FrameCap';
import type { AudioOut, Host, Renderer } from './Host';
import { activate, freeDoomed, onFreed, resetLifecycle, runLateUpdates, runStarts, runUpdates } from './lifecycle';
import { log } from './log';
import { Node } from './Node';
import { instantiate } from './prefab';
import { seededRandom } from './random';
import { scheduler } from './Scheduler';
import { stopTweens, tweens } from './Tween';
import { type TouchPhase, touches } from './touches';
import { DESIGN_HEIGHT, DESIGN_WIDTH, view } from './view';

/** A scene is a prefab of this bundle. Its children become the top of the tree; 'Canvas' is the scene's canvas. */
const SCENES = 'scenes';

/** Something that takes part in each frame, between `update` and `lateUpdate`. */
export interface System {
  step(dt: number): void;
  reset(): void;
}

/** The running game: its frames, its scene, its window. There is one. */
class Engine extends Emitter {
  readonly scheduler = scheduler;
  readonly log = log;
  readonly view = view;
  /** Frames per second at most. */
  frameRate = 60;
  frameCount = 0;
  /** Seconds of engine time; stands still while the engine is paused. */
  time = 0;
  /** Wall clock of the player's last touch. */
  touchedAt = 0;
  /** The top of the tree. Persistent roots come first, so that everything else is drawn above them. */
  scene!: Node;
  /** The scene's node of the window's size, its origin at the window's centre. */
  canvas!: Node;
  renderer: Renderer | null = null;
  readonly systems: System[] = [];

  private running: Host | null = null;
  private persistent: Node[] = [];
  /** Stand at the window's centre and have its size. */
  private roots: Node[] = [];
  private halted = false;
  private cap = new FrameCap();
  private source: () => number = Math.random;

  constructor() {
    super();
    this.makeScene();
  }

  get host(): Host {
    if (!this.running) throw new Error('the engine has no host yet');
    return this.running;
  }

  get audio(): AudioOut {
    return this.host.audio;
  }

  get errors(): string[] {
    return log.errors;
  }

  get paused(): boolean {
    return this.halted;
  }

  start(host: Host, { renderer }: { renderer?: Renderer } = {}): void {
    this.running = host;
    this.renderer = renderer ?? null;
    changes.on = renderer !== undefined;
    assets.use(host.content);
    if (host.random) this.source = () => host.random!();
    this.resize();
    host.frames?.((timestamp) => this.tick(timestamp));
  }

  /** A refresh of the display. */
  tick(timestamp: number): void {
    const dt = this.cap.next(timestamp, this.frameRate);
    if (dt > 0) this.step(dt);
  }

  /** One frame. */
  step(dt: number): void {
    this.frameCount++;
    this.running?.advance?.(dt);
    if (!this.halted) this.time += dt;
    scheduler.begin(this.time, this.frameCount);
    tweens.begin(this.frameCount);
    // Before the touches: what one of them asks for is answered in the next frame.
    assets.deliver();
    touches.deliver(this.scene);
    if (!this.halted) {
      touches.steer(this.scene);
      scheduler.run();
      tweens.run(dt);
      runStarts();
      runUpdates(dt);
      this.runSystems(dt);
      runLateUpdates(dt);
    }
    freeDoomed();
    this.renderer?.draw();
  }

  /** Stops updates, timers, tweens and skeletons; touches and drawing go on. */
  pause(): void {
    this.halted = true;
  }

  resume(): void {
    this.halted = false;
  }

  /** The host reports fingers in the window's units, y up. */
  touch(phase: TouchPhase, id: number, x: number, y: number): void {
    this.touchedAt = this.now();
    touches.push(phase, id, x, y);
  }

  /** Takes all fingers off what they hold. */
  releaseTouches(): void {
    touches.release();
  }

  /** Wall clock in milliseconds. */
  now(): number {
    return this.running ? this.running.now() : Date.now();
  }

  /** From 0 up to, but not including, 1. */
  random(): number {
    return this.source();
  }

  seed(seed: number): void {
    this.source = seededRandom(seed);
  }

  /** The host calls this when the window has changed. */
  resize(): void {
    if (this.running) Object.assign(this.view, this.running.view());
    this.roots = this.roots.filter((root) => root.isValid);
    for (const root of this.roots) this.fit(root);
    this.renderer?.resize(this.view.width, this.view.height);
    this.emit('resize');
  }

  /** Replaces everything but the persistent roots. */
  loadScene(name: string, done?: (error: Error | null) => void): void {
    this.fetchScene(name, (error, prefab) => {
      if (prefab) this.enter(instantiate(prefab));
      else log.error(`scene '${name}' can't be loaded:`, error);
      done?.(error);
    });
  }

  preloadScene(name: string, done?: (error: Error | null) => void): void {
    this.fetchScene(name, (error) => done?.(error));
  }

  /** Keeps a top-level node over scene changes. */
  addPersistRoot(node: Node): void {
    if (this.persistent.includes(node)) return;
    this.persistent = this.persistent.filter((root) => root.isValid);
    this.addRoot(node);
    node.setSiblingIndex(this.persistent.length);
    this.persistent.push(node);
  }

  /** A clean engine, for tests. */
  reset(): void {
    this.clearListeners();
    scheduler.clear();
    this.scene.destroyAllChildren();
    freeDoomed();
    resetLifecycle();
    for (const system of this.systems) system.reset();
    scheduler.clear();
    tweens.clear();
    touches.clear();
    changes.on = false;
    changes.list.length = 0;
    assets.use(null);
    log.errors.length = 0;
    this.running = this.renderer = null;
    this.persistent = [];
    this.roots = [];
    this.halted = false;
    this.frameCount = this.time = this.touchedAt = 0;
    this.frameRate = 60;
    this.source = Math.random;
    Object.assign(this.view, { width: DESIGN_WIDTH, height: DESIGN_HEIGHT });
    this.makeScene();
  }

  private runSystems(dt: number): void {
    for (const system of this.systems) {
      try {
        system.step(dt);
      } catch (error) {
        log.error('a part of the engine failed:', error);
      }
    }
  }

  private fetchScene(name: string, done: Done<Prefab>): void {
    assets.loadBundle(SCENES, (error, bundle) => {
      if (bundle) bundle.load(name, Prefab, done);
      else done(error, null);
    });
  }

  private enter(content: Node): void {
    for (const node of [...this.scene.children]) if (!this.persistent.includes(node)) node.destroy();
    const nodes = [...content.children];
    this.canvas = nodes.find((node) => node.name === 'Canvas') ?? new Node('Canvas');
    if (!nodes.includes(this.canvas)) nodes.push(this.canvas);
    for (const node of nodes) this.addRoot(node);
  }

  private makeScene(): void {
    this.scene = new Node('scene');
    activate(this.scene);
    this.canvas = new Node('Canvas');
    this.addRoot(this.canvas);
  }

  private addRoot(node: Node): void {
    if (!this.roots.includes(node)) this.roots.push(node);
    this.fit(node);
    node.parent = this.scene;
  }

  private fit(node: Node): void {
    node.setPosition(this.view.width / 2, this.view.height / 2);
    node.setSize(this.view.width, this.view.height);
  }
}

onFreed((owner) => {
  scheduler.unscheduleAll(owner);
  stopTweens(owner);
});

export const engine = new Engine();
