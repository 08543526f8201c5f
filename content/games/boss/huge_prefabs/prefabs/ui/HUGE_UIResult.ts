import { HERO_NAMES } from '@content/games/shared/shooters/names';
import { gameResult } from '@content/games/shared/smallgames/parts/result';
import { node, part, prefab, Skeleton, skel } from '@/engine';
import { HUGE_UIResult } from '@/games/boss/HUGE_UIResult';

/** The panel lies low, so that one sees the king and his plate. */
const LOW = -300;
const SCENE = -96;
/** All heroes; the screen shows those who were there. */
const party = (y: number, scale: number) =>
  Object.values(HERO_NAMES).map((name) =>
    node(
      name,
      { y: y - LOW - SCENE, scale },
      part(Skeleton, { data: skel('shooters', `hero/${name}`), autoplay: 'animation' }),
    ),
  );

export default prefab(() =>
  gameResult('HUGE_UIResult', HUGE_UIResult, {
    ...{ h: 170, y: LOW, darkness: 60 },
    won: { line: '国王吃撑了', scene: party(-152, 0.7) },
    // Served.
    lost: { line: '被当成晚饭了', scene: party(10, 0.58) },
  }),
);
