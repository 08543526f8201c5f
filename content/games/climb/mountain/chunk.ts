import { at, BoxCollider, type Item, type NodeDesc, node, PolygonCollider, part, pic, Sprite } from '@/engine';
import { RigidBody } from '@/engine/physics';
import { Rack } from '@/games/climb/Rack';
import { outlineOf } from './outline';
import { type ChunkName, SHAPES } from './shapes';

const BUNDLE = 'VudUzMountainScenePrefabs';
/** Nobody gets past it, however high she hops. */
const GATE = { x: 70, y: 560 };

const look = (bundle: string, name: string) => part(Sprite, { frame: pic(bundle, name), sizeMode: 'raw' });

/** A rock of the mountain. The node's group tells the hammer whether it finds a hold. */
export function chunk(name: ChunkName): NodeDesc {
  const { w, h, solid, group, friction } = SHAPES[name];
  return node(
    name,
    { w, h, group },
    look(BUNDLE, name),
    part(PolygonCollider, { points: outlineOf(solid), friction }),
    part(RigidBody, { type: 'static' }),
  );
}

/** Stands with its foot on the ground and is in nobody's way. */
export const sign = (name: string): NodeDesc => node(name, { ay: 0 }, look(BUNDLE, name));

/** Where the world ends. Nothing is seen of it. */
export const edge = (): NodeDesc =>
  node(
    'edge',
    { group: 'wall' },
    part(BoxCollider, { size: { x: 60, y: 3000 }, friction: 0 }),
    part(RigidBody, { type: 'static' }),
  );

/** Tells when the climber passes; the game knows it by its name. */
export const checkPoint = (name: string, ...items: Item[]): NodeDesc =>
  node(
    name,
    { ay: 0, group: 'checkPoint' },
    items.length ? items : look(BUNDLE, name),
    part(BoxCollider, { size: GATE, offset: { x: 0, y: GATE.y / 2 }, sensor: true }),
    part(RigidBody, { type: 'static' }),
  );

/** New clothes: whoever passes wears them. */
export const rack = (skin: number): NodeDesc => {
  const name = `checkPoint${skin}`;
  return checkPoint(
    name,
    look(BUNDLE, 'rack'),
    part(Rack, { skin, clothes: at('clothes') }),
    node('clothes', { ay: 0 }, look(BUNDLE, name)),
  );
};

/** What is seen behind the rocks of one flight. */
export const view = (name: string): NodeDesc => node(name, {}, look('VudUzMountainBgMapPrefabs', name));
