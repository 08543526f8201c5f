import { iconPath, kitPicture } from '@content/interface/kit';
import { node, Particles, part, prefab } from '@/engine';

/** Small bolts leap from the speed gear while it works. */
export default prefab(() =>
  node(
    'gear_lightning',
    {},
    part(Particles, {
      frame: kitPicture(iconPath('bolt')),
      rate: 14,
      capacity: 10,
      life: [0.25, 0.45],
      speed: [60, 150],
      direction: [0, 360],
      spin: [-120, 120],
      scale: [0.55, 0.2],
      alpha: [1, 0],
      area: { x: 60, y: 60 },
    }),
  ),
);
