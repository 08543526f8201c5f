import { party } from '@content/games/shared/shooters/parts/party';
import { gameResult } from '@content/games/shared/smallgames/parts/result';
import { node, part, pic, prefab, Skeleton, Sprite, skel } from '@/engine';
import { BTY_UIResult } from '@/games/rescue/BTY_UIResult';
import { sprite } from '../../parts/street';

const portrait = (name: string) =>
  node(name, { w: 118, h: 138 }, part(Sprite, { frame: pic('bty_imgs', `js_b/${name}`), sizeMode: 'custom' }));
const amy = node(
  'amy',
  { x: 132, scaleX: -0.95, scaleY: 0.95 },
  part(Skeleton, { data: skel('bty_prefabs', 'amy'), autoplay: 'attack' }),
);

export default prefab(() =>
  gameResult('BTY_UIResult', BTY_UIResult, {
    won: {
      line: '人人有蛋糕！',
      scene: [
        sprite('cake', 'field/cake', { scale: 1.15 }),
        amy,
        party({ x: -146, y: 60, step: 80, hop: 20 }, portrait),
        sprite('guest', 'gang/1', { x: 226, scale: 0.8 }),
      ],
    },
    lost: {
      line: '蛋糕被吃光了……',
      scene: [
        sprite('bin', 'gang/2', { x: 10, y: 18, scale: 0.95 }),
        sprite('cook', 'gang/5', { x: -150, scale: 0.95 }),
        sprite('friends', 'gang/4', { x: 158, scale: 1.05 }),
        sprite('plate', 'field/crumbs', { y: -2, scale: 1.15 }),
      ],
    },
  }),
);
