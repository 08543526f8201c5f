/*
 * Exercises the physics components through the running engine: small scenes of nodes are built,
 * the engine is stepped in frames, and node places or logged contacts are compared with
 * hand-computed motion. Helpers make a round body, a wide static floor and a run of frames. Since
 * a node is shown between the last two steps of its body, many expected places lie one step behind
 * the full distance. The cutting of outlines is tested directly, without a scene.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { BoxCollider, CircleCollider, type Collider, engine, Node, PolygonCollider, type Vec2, v2 } from '..';
import { type BodyType, physics, RigidBody, RopeJoint } from '.';
import { convexPieces } from './convex';

/**
 * Rounding matters because a quotient a hair above 12 would otherwise run a thirteenth frame.
 */
const steps = (seconds: number, dt = 1 / 60): void => {
  for (let i = 0; i < Math.round(seconds / dt); i++) engine.step(dt);
};

/**
 * `x` and `y` count in the space of `parent`. The circle of radius 20 decides the resting heights
 * expected below.
 */
function body(name: string, x: number, y: number, type: BodyType = 'dynamic', parent = engine.scene): Node {
  const node = new Node(name);
  node.setPosition(x, y);
  node.parent = parent;
  node.addComponent(CircleCollider).radius = 20;
  node.addComponent(RigidBody).type = type;
  return node;
}

/**
 * The circle from `body` gives way to a box 20 high, so the surface is at `y` + 10 and a ball of
 * radius 20 rests at `y` + 30.
 */
function floor(y: number): Node {
  const node = body('floor', 0, y, 'static');
  node.getComponent(CircleCollider)!.destroy();
  node.addComponent(BoxCollider).size = v2(2000, 20);
  node.group = 'land';
  return node;
}

const distance = (a: Vec2, b: Vec2): number => Math.hypot(a.x - b.x, a.y - b.y);

beforeEach(() => {
  engine.reset();
  physics.gravity = v2(0, -320);
});

describe('bodies and nodes', () => {
  test('a body falls, lies on the floor, and moves smoothly between long steps', () => {
    // Three frames share one step, so without blending the ball would stand still for two frames
    // and then jump.
    physics.fixedStep = 0.05;
    floor(0);
    const ball = body('ball', 0, 190);
    const heights: number[] = [];
    for (let i = 0; i < 60; i++) {
      engine.step(1 / 60);
      heights.push(ball.y);
    }
    // Drop per frame, previous height minus the current one. The 160 pixels to rest take one
    // second at 320, so these frames are all free fall, and the speed by then, about 240 pixels
    // per second, gives about 4 pixels a frame.
    const falls = heights.slice(5, 45).map((y, i) => heights[i + 4] - y);
    expect(Math.min(...falls)).toBeGreaterThan(0);
    expect(Math.max(...falls)).toBeLessThan(6);
    steps(2);
    expect(ball.y).toBeCloseTo(30, 0);
  });

  test('moving the node moves the body; velocities given before it is shown count', () => {
    physics.gravity = v2(0, 0);
    const ball = new Node('ball');
    const rigid = ball.addComponent(RigidBody);
    // No native body exists yet, so both velocities are kept in the component and handed over when
    // the node enters the scene.
    rigid.velocity = v2(60, 0);
    rigid.angularVelocity = 90;
    ball.addComponent(CircleCollider);
    engine.scene.addChild(ball);
    steps(1);
    // Sixty steps of 1 pixel and 1.5 degrees, shown one step late: 59 and 88.5.
    expect([ball.x, ball.angle]).toEqual([expect.closeTo(59, 1), expect.closeTo(88.5, 1)]);
    // The jump also resets the remembered place, so the node doesn't slide from 59 to 500. The
    // velocity survives it.
    ball.x = 500;
    engine.step(1 / 60);
    expect(ball.x).toBeCloseTo(500, 3);
    steps(0.5);
    expect(ball.x).toBeCloseTo(530, 0);
    expect(rigid.velocity.x).toBeCloseTo(60);
  });

  test('a body below another one keeps its own place in the world, also under a mirrored parent', () => {
    physics.gravity = v2(0, 0);
    const climber = body('climber', 100, 100);
    climber.scaleX = -1;
    const hammer = body('hammer', 50, 0, 'dynamic', climber);
    expect(hammer.worldX).toBeCloseTo(50);
    climber.getComponent(RigidBody)!.velocity = v2(30, 0);
    hammer.getComponent(RigidBody)!.velocity = v2(0, 30);
    hammer.getComponent(RigidBody)!.angularVelocity = 60;
    steps(1);
    expect([climber.x, hammer.worldX, hammer.worldY]).toEqual([129.5, 50, 129.5].map((n) => expect.closeTo(n, 3)));
    expect(hammer.x).toBeCloseTo(79.5, 3);
    // 59 degrees turned in the world count backwards under the mirrored parent.
    expect(hammer.angle).toBeCloseTo(-59, 3);
    hammer.angle = 10;
    steps(0.5);
    expect(hammer.worldY).toBeCloseTo(144.5, 0);
    // From 10, thirty steps of one degree shown one step late: 10 - 29 = -19.
    expect(hammer.angle).toBeCloseTo(-19, 3);
  });

  test('an inactive node is out of the world, and comes back where it is put', () => {
    const ball = body('ball', 0, 0);
    ball.active = false;
    steps(1);
    expect(ball.y).toBe(0);
    ball.y = 1000;
    ball.active = true;
    engine.step(1 / 60);
    // The first frame still shows the place before its step, so a fall only becomes visible in the
    // second.
    engine.step(1 / 60);
    expect(ball.y).toBeLessThan(1000);
    expect(ball.y).toBeGreaterThan(999);
  });
});

describe('contacts', () => {
  test('are told after the step to both sides, whose nodes may be destroyed there', () => {
    const land = floor(0);
    const log: string[] = [];
    // Both balls start one pixel above their resting height and land in the same step, yet the
    // first report destroys both, so a second must not follow.
    const balls = [-100, 100].map((x) => body(`ball${x}`, x, 31));
    for (const ball of balls) {
      ball.on('contactbegin', (own: Collider, other: Collider) => {
        log.push(`${own.node.name} on ${other.node.group}`);
        for (const each of balls) each.destroy();
        land.getComponent(RigidBody)!.type = 'dynamic';
      });
    }
    steps(0.5);
    expect(log).toHaveLength(1);
    expect(log[0]).toMatch(/ball-?100 on land/);
    expect(land.y).toBeLessThan(0);
  });

  test('begin and end once per pair, though an outline has many pieces, and when one is hidden', () => {
    physics.gravity = v2(0, 0);
    const log: string[] = [];
    const wall = body('wall', 0, 0, 'static');
    wall.getComponent(CircleCollider)!.destroy();
    const star = wall.addComponent(PolygonCollider);
    // Ten spikes, radius alternating between 100 and 60. Being concave, the outline becomes
    // several fixtures that the ball touches in turn.
    star.points = Array.from({ length: 20 }, (_, i) => {
      const angle = (i * Math.PI) / 10;
      return v2(Math.cos(angle) * (i % 2 ? 60 : 100), Math.sin(angle) * (i % 2 ? 60 : 100));
    });
    star.sensor = true;
    const ball = body('ball', -200, 0);
    ball.getComponent(RigidBody)!.velocity = v2(400, 0);
    ball.on('contactbegin', (_: Collider, other: Collider) => log.push(`on ${other.node.name}`));
    ball.on('contactend', () => log.push('end'));
    steps(1);
    expect(log).toEqual(['on wall', 'end']);
    ball.x = 0;
    steps(0.05);
    ball.active = false;
    body('other', 900, 900);
    steps(0.05);
    expect(log.slice(2)).toEqual(['on wall', 'end']);
  });

  test('need both colliders switched on', () => {
    floor(0);
    const [solid, hollow] = ['solid', 'hollow'].map((name, i) => body(name, i * 100, 100));
    // Switched off before the first step, so the body gets no fixture from it and falls past the
    // floor.
    hollow.getComponent(CircleCollider)!.enabled = false;
    steps(3);
    expect(solid.y).toBeCloseTo(30, 0);
    expect(hollow.y).toBeLessThan(-100);
  });
});

test('concave outlines are cut into convex pieces of the same area; lines and knots have none', () => {
  // Taking the absolute value makes the area independent of the direction of the outline.
  const size = (points: Vec2[]): number =>
    Math.abs(
      points.reduce(
        (sum, a, i) => sum + a.x * points[(i + 1) % points.length].y - a.y * points[(i + 1) % points.length].x,
        0,
      ),
    ) / 2;
  // Flat x, y pairs: a 30 by 30 square less a 20 by 10 notch, 700 in area.
  const horseshoe = [0, 0, 30, 0, 30, 10, 10, 10, 10, 20, 30, 20, 30, 30, 0, 30];
  const points = horseshoe.flatMap((x, i) => (i % 2 ? [] : [v2(x, horseshoe[i + 1])]));
  for (const outline of [points, [...points].reverse()]) {
    const pieces = convexPieces(outline);
    expect(pieces.length).toBeLessThanOrEqual(4);
    expect(pieces.reduce((sum, piece) => sum + size(piece), 0)).toBeCloseTo(size(points));
  }
  expect(convexPieces([v2(0, 0), v2(1, 0), v2(2, 0)])).toEqual([]);
});

test('a rope gives way up to its length; without it, or its other end, the body falls', () => {
  const hook = body('hook', 0, 0, 'static');
  const load = body('load', 60, 0);
  // As sensors the two circles can't push each other, so only the rope shapes the motion.
  for (const node of [hook, load]) node.getComponent(CircleCollider)!.sensor = true;
  const rope = load.addComponent(RopeJoint);
  rope.connected = hook.getComponent(RigidBody);
  steps(0.2);
  // In 0.2 seconds the load falls about 6 pixels, leaving it some 60 away: a slack rope doesn't
  // push it out to 100.
  expect(distance(hook, load)).toBeLessThan(70);
  steps(3);
  expect(distance(hook, load)).toBeCloseTo(100, 0);
  rope.enabled = false;
  steps(0.5);
  expect(distance(hook, load)).toBeGreaterThan(120);
  load.setPosition(0, -50);
  rope.enabled = true;
  steps(2);
  expect(distance(hook, load)).toBeCloseTo(100, 0);
  // The joint goes with the body. The rope must let go of it and stay idle without raising errors.
  hook.destroy();
  steps(0.5);
  expect(distance(v2(), load)).toBeGreaterThan(120);
  expect(engine.errors).toEqual([]);
});
