/*
 * Runs the shared engine on a headless host and checks frames, pauses, scene changes, random
 * numbers and sound. Callbacks write into one log, so a test can compare both what ran and in
 * which order. Some tests step the engine themselves, while those that load or play something
 * await headless time. The engine and the log are cleared before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { AudioClip, AudioSource, Component, engine, Node, node, part, prefab, type Renderer, tween } from '.';

const log: string[] = [];

class Phases extends Component {
  override update(): void {
    log.push('update');
    // Destroying its node in mid-frame shows that onDestroy waits until the late updates are over.
    this.node.destroy();
  }
  override onDestroy(): void {
    log.push('destroy');
  }
}
class Late extends Component {
  override lateUpdate(): void {
    log.push('late');
  }
}
class Main extends Component {
  override onLoad(): void {
    log.push(`main in ${this.node.path()}`);
  }
}

beforeEach(() => {
  engine.reset();
  log.length = 0;
});

test('a frame: touches, timers, tweens, update, late update, destruction, drawing', () => {
  const renderer: Renderer = { draw: () => log.push('draw'), resize: vi.fn(), destroy: vi.fn() };
  engine.start(new HeadlessHost({ height: 1500 }), { renderer });
  expect(renderer.resize).toHaveBeenCalledWith(750, 1500);
  engine.canvas.on('touchstart', () => log.push('touch'));
  tween(new Node())
    .call(() => log.push('tween'))
    .start();
  engine.scheduler.scheduleOnce(() => log.push('timer'), {});
  // Added before the component that updates, yet logged after it: the phase decides, not the order
  // of adding.
  engine.canvas.addChild(new Node()).addComponent(Late);
  engine.canvas.addChild(new Node()).addComponent(Phases);
  // Only queued here; the listener runs inside the next step.
  engine.touch('start', 1, 9, 9);
  engine.step(1 / 60);
  expect(log).toEqual(['touch', 'timer', 'tween', 'update', 'late', 'destroy', 'draw']);
});

test('a pause stops engine time and updates, not touches, host timers and drawing', () => {
  const host = new HeadlessHost();
  engine.start(host);
  engine.canvas.addChild(new Node()).addComponent(Late);
  engine.canvas.on('touchstart', () => log.push('touch'));
  // The host's clock is advanced in every step, paused or not, so the ten steps of 0.01 s below
  // pass these 50 ms.
  host.setTimeout(() => log.push('wall clock'), 50);
  tween(new Node())
    .call(() => log.push('tween'))
    .start();
  engine.pause();
  engine.touch('start', 1, 9, 9);
  for (let i = 0; i < 10; i++) engine.step(0.01);
  expect([log, engine.time]).toEqual([['touch', 'wall clock'], 0]);
  engine.resume();
  // The tween started before the pause has kept waiting and runs in the first frame after it.
  engine.step(0.01);
  expect(log.slice(2)).toEqual(['tween', 'late']);
});

test('a new scene replaces the old one under the persistent roots; a missing one leaves it', async () => {
  engine.log.level = 'off';
  const scene = prefab(() => node('Main', {}, node('Canvas', {}, part(Main)), node('extra')));
  engine.start(new HeadlessHost({ height: 1400, content: { scenes: { prefabs: { Main: scene } } } }));
  const root = new Node('uiRoot');
  engine.addPersistRoot(root);
  const old = engine.canvas;
  const answers: (string | undefined)[] = [];
  // A failed load still calls back, with an error, and the old canvas stays valid.
  engine.loadScene('none', (error) => answers.push(error?.message));
  await runHeadless(0.1);
  expect([answers.length, old.isValid]).toEqual([1, true]);
  engine.loadScene('Main', () => log.push(engine.canvas.name));
  await runHeadless(0.1);
  engine.log.level = 'info';
  // onLoad already sees the canvas under the scene, and the callback comes after the new scene has
  // been entered.
  expect(log).toEqual(['main in scene/Canvas', 'Canvas']);
  expect(old.isValid).toBe(false);
  // The persistent root was put at index 0, so the new nodes line up behind it.
  expect(engine.scene.children.map(({ name }) => name)).toEqual(['uiRoot', 'Canvas', 'extra']);
  // Roots stand at half the window's size: 750 by 1400 gives 375 and 700.
  expect([engine.canvas.position, root.position, root.height]).toEqual([{ x: 375, y: 700 }, { x: 375, y: 700 }, 1400]);
});

test('a seed makes the same numbers, evenly spread', () => {
  const draw = (seed: number): number[] => {
    engine.seed(seed);
    return Array.from({ length: 2000 }, () => engine.random());
  };
  expect(draw(7)).toEqual(draw(7));
  expect(draw(7)).not.toEqual(draw(8));
  const mean = draw(1).reduce((sum, value) => sum + value) / 2000;
  // One decimal place allows a difference of up to 0.05.
  expect(mean).toBeCloseTo(0.5, 1);
});

test('a sound plays until its end, can wait, and cuts itself when played anew', async () => {
  engine.start(new HeadlessHost());
  const source = new AudioSource();
  source.play();
  expect(source.playing).toBe(false);
  source.clip = Object.assign(new AudioClip('click'), { duration: 0.2 });
  source.onEnded = () => log.push('end');
  source.play();
  await runHeadless(0.1);
  source.play();
  // 0.25 s after the first play, the cut sound's 0.2 s are over, but its end must not be reported;
  // the new one has 0.05 s left.
  await runHeadless(0.15);
  expect(source.playing).toBe(true);
  source.pause();
  await runHeadless(1);
  expect([source.playing, log]).toEqual([false, []]);
  source.resume();
  await runHeadless(0.1);
  expect([source.playing, log]).toEqual([false, ['end']]);
  source.loop = true;
  // Looping is read when play is called, so it has to be set before.
  source.play();
  await runHeadless(1);
  expect(source.playing).toBe(true);
  source.stop();
  // Stopping is not an end by itself, so the log gets no second entry.
  expect([source.playing, log]).toEqual([false, ['end']]);
});
