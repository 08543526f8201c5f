import { box, icon, kitPicture, picture } from '@content/interface/kit';
import { at, Graphics, type NodeDesc, type NodeProps, node, Particles, part, Skeleton } from '@/engine';
import { ResultScene } from '@/worlds/shared/result/ResultScene';

/** Reaches into every corner, also while it turns. */
const REACH = 1150;
const RAYS = 12;
const LIGHT = 0xffe9a0;
const COLOURS = [0xffc933, 0x3fa7ff, 0xff5a4d, 0x6ad13c, 0xa86bff, 0xffffff];

/** Every second wedge of a circle. */
const wedges = Array.from({ length: RAYS }, (_, i) => {
  const [a, b] = [i, i + 0.5].map((step) => (step / RAYS) * 2 * Math.PI) as [number, number];
  const points = [0, 0, REACH * Math.cos(a), REACH * Math.sin(a), REACH * Math.cos(b), REACH * Math.sin(b)];
  return { kind: 'poly' as const, points, closed: true };
});

/** Light behind good news, for code that turns it. */
export const sunbeams = (options: NodeProps): NodeDesc =>
  node(
    'rays',
    { opacity: 62, ...options },
    part(Graphics, { paths: [{ shapes: wedges, fill: { color: LIGHT, alpha: 1 }, stroke: null }] }),
  );

export const confetti = (name: string, options: Partial<Particles>): NodeDesc =>
  node(
    name,
    { y: 500 },
    part(Particles, {
      frame: kitPicture('confetti/white'),
      autoPlay: true,
      capacity: 70,
      life: [3.2, 5],
      spin: [-260, 260],
      scale: [1, 1],
      alpha: [1, 1],
      colors: COLOURS,
      area: { x: 760, y: 40 },
      gravity: { x: 0, y: -40 },
      direction: [255, 285],
      speed: [110, 230],
      ...options,
    }),
  );

const hero = (name: string, x: number, scale: number, turned = false): NodeDesc =>
  node(name, { x, scaleX: turned ? -scale : scale, scaleY: scale }, part(Skeleton));

/**
 * "scene": the light, and the soldiers of the present age. Its place is the ground under their feet.
 */
export function resultScene(y: number): NodeDesc {
  const child = (name: string) => at(name);
  const skeleton = (name: string) => at(name, Skeleton);
  return box(
    'scene',
    { y },
    node(
      'rays',
      { y: 90, opacity: 46 },
      part(Graphics, { paths: [{ shapes: wedges, fill: { color: LIGHT, alpha: 1 }, stroke: null }] }),
    ),
    picture('effect/glow', { w: 760, h: 760, y: 90 }),
    confetti('shower', { rate: 11 }),
    confetti('burst', {
      burst: 26,
      duration: 0.1,
      life: [1.6, 2.6],
      speed: [260, 620],
      direction: [30, 150],
      gravity: { x: 0, y: -620 },
      area: { x: 300, y: 20 },
    }),
    hero('left', -158, 1.05),
    hero('right', 158, 1.05, true),
    hero('middle', 0, 1.3),
    box(
      'stars',
      { x: -176, y: 132 },
      [0, 1, 2].map(() => icon('star', { size: 30 })),
    ),
    part(ResultScene, {
      heroes: ['middle', 'left', 'right'].map(skeleton),
      joy: ['rays', 'glow', 'shower', 'burst', 'left', 'right'].map(child),
      rays: child('rays'),
      stars: child('stars'),
    }),
  );
}
