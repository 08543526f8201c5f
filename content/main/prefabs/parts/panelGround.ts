import { box } from '@content/interface/kit';
import { cloud, sky } from '@content/main/load/ageWheel';
import { BlockInput, type NodeDesc, node, part } from '@/engine';

/** The quiet ground of the panels; it covers the home screen and keeps touches from it. */
export const panelGround = (): NodeDesc =>
  node(
    'ground',
    { w: 750, h: 3000 },
    box('air', { y: -300, scale: 1.5 }, sky()),
    box('clouds', { opacity: 120 }, cloud('cloud', -290, 500, 0.9), cloud('cloud', 270, 560, 1.1)),
    part(BlockInput),
  );
