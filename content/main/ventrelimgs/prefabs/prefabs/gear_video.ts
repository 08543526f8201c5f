import { icon, inLine, picture, text } from '@content/interface/kit';
import { node, prefab } from '@/engine';

/** Over a gear that a video frees; the whole gear can be tapped. */
export default prefab(() =>
  node(
    'gear_video',
    { w: 106, h: 106 },
    picture(
      'gear/video-flag',
      { w: 134, h: 78, y: 26, scale: 0.84 },
      inLine({ y: 9, gap: 4 }, icon('video', { size: 38 }), text({ key: '免费', size: 25, w: 66 })),
    ),
  ),
);
