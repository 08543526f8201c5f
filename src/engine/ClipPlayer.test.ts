/*
 * Plays clips on a small boss tree, steps the engine by hand and reads back what changed. The boss
 * records the calls it gets, and a listener on its node collects the names of finished clips.
 * Every test begins with a reset engine and a new tree, since the engine and that list are shared.
 */
import { beforeEach, expect, test } from 'vitest';
import { ClipAsset, ClipPlayer, Component, engine, Node } from '.';

class Boss extends Component {
  blows: unknown[] = [];
  playAttack1(strength: number): void {
    this.blows.push(strength);
  }
}

const roar = Object.assign(new ClipAsset('roar'), {
  clip: {
    duration: 1,
    tracks: {
      '': {
        y: [
          [0, 0, 'quadIn'],
          [1, 100],
        ],
      },
      'body/eye': {
        active: [
          [0, 0],
          [0.5, 0],
          [0.5, 1],
        ],
        x: [[0.25, 5]],
      },
    },
    events: [{ t: 0.5, name: 'playAttack1', args: [7] }],
  },
});
const idle = Object.assign(new ClipAsset('idle'), { clip: { duration: 0.1, loop: true, tracks: {} } });

let player: ClipPlayer;
let eye: Node;
const finished: string[] = [];
const steps = (count: number): void => {
  for (let i = 0; i < count; i++) engine.step(1 / 60);
};

beforeEach(() => {
  engine.reset();
  finished.length = 0;
  const boss = engine.canvas.addChild(new Node('boss'));
  boss.addComponent(Boss);
  eye = boss.addChild(new Node('body')).addChild(new Node('eye'));
  player = boss.addComponent(ClipPlayer);
  player.clips = [roar, idle];
  boss.on('finished', (name: string) => finished.push(name));
});

test('moves fields by their keys, calls methods by name and tells its end once', () => {
  player.play();
  expect(eye.active).toBe(false);
  steps(28);
  expect(player.node.getComponent(Boss)!.blows).toEqual([]);
  steps(3);
  // 31 frames reach 0.517 s, which quadIn squares to 0.267 of the way to 100.
  expect(player.node.y).toBeCloseTo(26.7, 1);
  // Of the two keys at 0.5 the later one holds from then on, so the eye switches without a blend.
  expect([eye.x, eye.active]).toEqual([5, true]);
  steps(60);
  expect([player.node.y, finished, player.current]).toEqual([100, ['roar'], '']);
  expect(player.node.getComponent(Boss)!.blows).toEqual([7]);
});

test('pauses, runs at its own speed, loops without an end, and may go on from its end', () => {
  player.speed = 0.5;
  player.play('roar');
  steps(30);
  player.pause();
  steps(90);
  // 30 frames at half speed reach 0.25 s: 0.25 squared, times 100, is 6.25.
  expect(player.node.y).toBeCloseTo(100 / 16);
  player.resume();
  // The player lets go of the ended clip before it emits, so one started here stays.
  player.node.once('finished', () => player.play('idle'));
  steps(200);
  expect([finished, player.current]).toEqual([['roar'], 'idle']);
  engine.log.level = 'off';
  expect(player.play('none')).toBe(false);
  engine.log.level = 'info';
  expect(player.current).toBe('idle');
});
