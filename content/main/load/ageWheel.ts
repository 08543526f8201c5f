import { type NodeDesc, type NodeProps, node, part, pic, Skeleton, Sprite, skel } from '@/engine';
import { WHEEL } from './sizes';

/** Shows a picture of the bundle "load" in its node's size. */
export const loadPicture = (path: string) => part(Sprite, { frame: pic('load', path), sizeMode: 'custom' });

/** Higher than any window. */
const ENDLESS = 2000;
export const sky = (): NodeDesc => node('sky', { w: 750, h: ENDLESS }, loadPicture('sky'));

export const cloud = (name: string, x: number, y: number, scale: number): NodeDesc =>
  node(name, { x, y, w: 220, h: 110, scale }, loadPicture('cloud'));

export const rays = (y: number, size: number): NodeDesc =>
  node('rays', { y, w: size, h: size, opacity: 70 }, loadPicture('rays'));

export const wheel = (y: number, radius = WHEEL): NodeDesc =>
  node('wheel', { y, w: 2 * radius, h: 2 * radius }, loadPicture('wheel'));

const GROUND = WHEEL - 10;
const AGES = 6;
/** Degrees between two marchers. */
const STEP = 9.4;

/** A soldier of an age, walking; he stands on his node's origin. */
export const marcher = (age: number, place: NodeProps): NodeDesc =>
  node(`marcher${age}`, place, part(Skeleton, { data: skel('load', `marcher${age}`), autoplay: 'move' }));

/** One soldier of each age on top of a wheel whose middle is at `y`, the oldest on the left. */
export const marchers = (y: number): NodeDesc[] =>
  Array.from({ length: AGES }, (_, i) => {
    const turn = (i - (AGES - 1) / 2) * STEP;
    const a = (turn * Math.PI) / 180;
    const place = { x: GROUND * Math.sin(a), y: y + GROUND * Math.cos(a), angle: -turn, scale: 0.86 };
    return marcher(i + 1, { ...place, active: false });
  });
