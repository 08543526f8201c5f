import { party } from '@content/games/shared/shooters/parts/party';
import { gameResult } from '@content/games/shared/smallgames/parts/result';
import { node, part, pic, prefab, Skeleton, Sprite, skel } from '@/engine';
import { BALL_UIResult } from '@/games/serpent/BALL_UIResult';

const portrait = (name: string) =>
  node(name, { w: 150, h: 176 }, part(Sprite, { frame: pic('ball_imgs', `js_b/${name}`), sizeMode: 'custom' }));
const serpent = (clip: string, x: number, scale: number) =>
  node('serpent', { x, y: 70, scale }, part(Skeleton, { data: skel('shooters', 'serpent/head'), autoplay: clip }));

export default prefab(() =>
  gameResult('BALL_UIResult', BALL_UIResult, {
    won: { line: '巨蟒夹着尾巴逃走了！', scene: party({ y: 80, step: 170, hop: 26 }, portrait) },
    lost: { line: '它只是想进来坐坐……', scene: serpent('idle', 0, 1.5) },
  }),
);
