import { text } from '@content/interface/kit';
import { cloud, loadPicture, marcher, rays, sky, wheel } from '@content/main/load/ageWheel';
import { LoadingSpin } from '@/app/LoadingSpin';
import { at, BlockInput, node, part, prefab, Widget } from '@/engine';

/** Lies over everything while another world comes. */
export default prefab(() =>
  node(
    'UIWorldLoading',
    { w: 750, h: 1334 },
    part(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
    part(BlockInput),
    sky(),
    rays(80, 1700),
    cloud('cloud1', -230, 520, 1.2),
    cloud('cloud2', 250, 410, 0.9),
    wheel(40, 250),
    node('hub', { y: 40, w: 90, h: 90 }, loadPicture('hub')),
    marcher(1, { y: 40 + 246, scale: 1.1 }),
    cloud('cloud3', -210, -140, 1.3),
    cloud('cloud4', 190, -190, 1.6),
    text({ key: '进入中...', size: 56, y: -330, w: 600 }),
    part(LoadingSpin, { wheel: at('wheel'), rays: at('rays'), speed: 24 }),
  ),
);
