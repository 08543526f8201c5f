import { type Place, plate, stretched } from '@content/interface/kit';
import { at, Label, type NodeDesc, node, part, Sprite } from '@/engine';
import { AgeView } from '@/worlds/shared/soldiers/AgeView';

export interface AgeViewOptions extends Place {
  name: string;
  w: number;
  /** Own: blue; the age to come: gold. */
  look?: 'own' | 'gold';
  /** Letters of the name. */
  size?: number;
}
const POSTCARD = 0.8;
/** Of the picture of a base, which is 260 x 290. */
const BASE = 0.86;
const RING = 9;

/** A framed age: "view", "sprIcon" in it, and its name on a plate. */
export function ageView({ name, w, look = 'own', size = 24, ...place }: AgeViewOptions): NodeDesc {
  const h = w * POSTCARD;
  const inner = { w: w - 2 * RING + 2, h: h - 2 * RING + 2 };
  const base = { w: BASE * inner.h * (260 / 290), h: BASE * inner.h };
  return node(
    name,
    { ...place, w, h },
    node('view', inner, part(Sprite, { sizeMode: 'custom' })),
    node('sprIcon', { ...base, y: -inner.h * 0.32, ay: 0.05 }, part(Sprite, { sizeMode: 'custom' })),
    stretched(`frame/ring-${look}`, { name: 'ring', w: w + 10, h: h + 10 }),
    plate({ look, textName: 'labName', w: w - 30, h: size * 1.9, size, y: -h / 2 + 4 }),
    part(AgeView, {
      view: at('view', Sprite),
      sprIcon: at('sprIcon', Sprite),
      labName: at('plate/labName', Label),
    }),
  );
}
