import { gameResult } from '@content/games/shared/smallgames/parts/result';
import { node, part, prefab, Skeleton, skel } from '@/engine';
import { RuvuZerevu_UIResult } from '@/games/geardragon/RuvuZerevu_UIResult';

const soldier = (role: number, x: number) =>
  node(
    'soldier',
    { x },
    part(Skeleton, { data: skel('TroopAni', `TimeLine1/role${role}/role${role}`), autoplay: 'attack' }),
  );
const serpent = node(
  'serpent',
  { y: 70, scale: 1.5 },
  part(Skeleton, { data: skel('shooters', 'serpent/head'), autoplay: 'idle' }),
);

export default prefab(() =>
  gameResult('RuvuZerevu_UIResult', RuvuZerevu_UIResult, {
    won: { line: '齿轮比尾巴更长久！', scene: [soldier(1, -180), soldier(12, 0), soldier(7, 180)] },
    lost: { line: '它只是想进来坐坐……', scene: serpent },
  }),
);
