import { text } from '@content/interface/kit';
import {
  at,
  CircleCollider,
  Label,
  type NodeDesc,
  type NodeProps,
  node,
  Particles,
  part,
  pic,
  Skeleton,
  Sprite,
  skel,
} from '@/engine';
import { RigidBody, RopeJoint } from '@/engine/physics';
import { ClimbedWay } from '@/games/climb/ClimbedWay';
import { Tumble } from '@/games/climb/Tumble';
import { VudUzHand } from '@/games/climb/VudUzHand';
import { VudUzHead } from '@/games/climb/VudUzHead';
import { VudUzHopControl } from '@/games/climb/VudUzHopControl';
import { VudUzPlayerControl } from '@/games/climb/VudUzPlayerControl';

import { FLIGHTS, FOOT, STEP } from './mountain';

const METRE = 32;
/** Kilograms that a round body of this radius is meant to have. */
const densityOf = (mass: number, radius: number) => mass / (Math.PI * (radius / METRE) ** 2);

/**
 * Proven by climbing: lighter, and she bounces off her own hammer; heavier, and she lags behind the finger. The head is
 * heavy so that it slips on steep rock, and the rope is so short that it can't stay below a floor she stands on.
 */
export const BODY = { radius: 42, mass: 120, damping: 10, friction: 0.2 };
export const HEAD = { radius: 18, mass: 4, friction: 1, weight: 13, rope: 172 };

const SHOULDER = { x: 20, y: -18 };

const round = ({ radius, mass, friction }: { radius: number; mass: number; friction: number }) =>
  part(CircleCollider, { radius, friction, density: densityOf(mass, radius) });

const skin = (path: string) => part(Sprite, { frame: pic('VudUzSkinImg', path), sizeMode: 'raw' });

const hop = at('../HammerHead');
const faces = Object.fromEntries(
  Array.from({ length: 8 }, (_, i) => [`headSp${i + 1}`, pic('VudUzCommonPrefab', `head${i + 1}`)]),
);
/** The game puts her arms at 1 and 3: one hand behind the handle, one before it, and both behind her face. */
const hand = (name: string, isRight: boolean): NodeDesc =>
  node(
    name,
    { x: isRight ? SHOULDER.x : -SHOULDER.x, y: SHOULDER.y, z: isRight ? 3 : 1 },
    skin('hand1/down_3'),
    part(VudUzHand, { hopNode: hop, isRight }),
  );

/** All at once, and they stay where they were when she moves on. */
const burst = (name: string, picture: string, options: Partial<Particles>, place: NodeProps = {}): NodeDesc =>
  node(
    name,
    place,
    part(Particles, {
      frame: pic('VudUzCommonPrefab', picture),
      ...{ autoPlay: false, rate: 0, duration: 0.1, worldSpace: true },
      ...{ direction: [0, 360], spin: [0, 0], colors: [0xffffff] },
      ...{ gravity: { x: 0, y: 0 }, ...options },
    }),
  );

/** For each new terrace. */
const praise = (): NodeDesc =>
  node(
    'way',
    { z: 7 },
    part(ClimbedWay, {
      ...{ foot: FOOT, step: STEP, terraces: FLIGHTS.length },
      ...{ stars: at('stars', Particles), words: at('words', Label) },
    }),
    burst('stars', 'star', {
      ...{ burst: 18, life: [0.7, 1.2], area: { x: 40, y: 40 }, speed: [200, 420], direction: [30, 150] },
      ...{ gravity: { x: 0, y: -700 }, spin: [-300, 300], scale: [1.4, 0.6], alpha: [1, 0.3] },
    }),
    text({ name: 'words', text: '1 / 16', size: 46, colour: 0xffe04a, digits: true, active: false }),
  );

export const player = (): NodeDesc =>
  node(
    'VudUzPlayer',
    { group: 'climber' },
    round(BODY),
    part(RigidBody, { fixedRotation: true, linearDamping: BODY.damping }),
    part(VudUzPlayerControl),
    part(Tumble, {
      body: at('SpBody'),
      head: at('SpHead', VudUzHead),
      fear: pic('VudUzCommonPrefab', 'fear'),
      dizzy: pic('VudUzCommonPrefab', 'dizzy'),
      puffs: at('puffs', Particles),
    }),
    node('SpBody', { z: 4 }, skin('body1')),
    node(
      'SpHead',
      { z: 5 },
      part(Sprite, { frame: pic('VudUzCommonPrefab', 'head1'), sizeMode: 'raw' }),
      part(VudUzHead, { hopNode: hop, ...faces }),
    ),
    hand('SpLeftHand', false),
    hand('SpRightHand', true),
    node(
      'HammerHead',
      { y: -88, z: 2 },
      round(HEAD),
      part(RigidBody, { fixedRotation: true, gravityScale: HEAD.weight, bullet: true }),
      part(RopeJoint, { connected: at('..', RigidBody), maxLength: HEAD.rope }),
      part(VudUzHopControl, { dust: at('dust', Particles) }),
      node('SpHop', {}, skin('tool1')),
      burst('dust', 'dust', {
        ...{ burst: 7, life: [0.2, 0.4], area: { x: 16, y: 16 }, speed: [60, 190], scale: [1, 0.3], alpha: [0.9, 0] },
      }),
    ),
    burst(
      'puffs',
      'dust',
      {
        ...{ burst: 14, life: [0.3, 0.7], area: { x: 70, y: 30 }, speed: [70, 240], direction: [-10, 190] },
        ...{ scale: [2, 0.6], alpha: [0.9, 0] },
      },
      { y: -34 },
    ),
    praise(),
    node('evoEff', { z: 6, active: false }, part(Skeleton, { data: skel('VudUzCommonPrefab', 'evoEff') })),
  );
