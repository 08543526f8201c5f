import { node, part, prefab, Skeleton, skel } from '@/engine';
import { HUGE_UIResult } from '@/games/boss/HUGE_UIResult';
import { gameResult } from '../../../smallgames/parts/result';

/** The panel lies low, so that one sees the king and his plate. */
const LOW = -300;
const SCENE = -96;
const hero = (name: string, x: number, y: number, scale: number) =>
  node(
    name,
    { x, y: y - LOW - SCENE, scale },
    part(Skeleton, { data: skel('shooters', `hero/${name}`), autoplay: 'animation' }),
  );

export default prefab(() =>
  gameResult('HUGE_UIResult', HUGE_UIResult, {
    ...{ h: 170, y: LOW, darkness: 60 },
    won: {
      line: '国王吃撑了',
      scene: ['cog', 'bear', 'witch', 'rocket', 'farmer'].map((name, i) => hero(name, 94 * (i - 2) - 8, -152, 0.7)),
    },
    // Served.
    lost: {
      line: '被当成晚饭了',
      scene: ['cog', 'bear', 'witch'].map((name, i) => hero(name, 74 * (i - 1), 10 + 5 * Math.abs(i - 1), 0.6)),
    },
  }),
);
