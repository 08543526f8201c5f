import { party } from '@content/games/shared/shooters/parts/party';
import { gameResult } from '@content/games/shared/smallgames/parts/result';
import { node, part, prefab, Skeleton, skel } from '@/engine';
import { HUGE_UIResult } from '@/games/boss/HUGE_UIResult';

/** The panel lies low, so that one sees the king and his plate. */
const LOW = -300;
const SCENE = -96;
const heroes = (y: number, scale: number, step: number) =>
  party({ y: y - LOW - SCENE, step }, (name) =>
    node(name, { scale }, part(Skeleton, { data: skel('shooters', `hero/${name}`), autoplay: 'animation' })),
  );

export default prefab(() =>
  gameResult('HUGE_UIResult', HUGE_UIResult, {
    ...{ h: 170, y: LOW, darkness: 60 },
    won: { line: '国王吃撑了', scene: heroes(-152, 0.7, 94) },
    // Served.
    lost: { line: '被当成晚饭了', scene: heroes(10, 0.58, 52) },
  }),
);
