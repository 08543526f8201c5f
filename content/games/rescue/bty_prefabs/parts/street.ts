import { bar, box, bubble, icon, picture, text } from '@content/interface/kit';
import {
  at,
  ClipPlayer,
  clip,
  type Item,
  Label,
  type NodeDesc,
  type NodeProps,
  node,
  type PartDesc,
  ProgressBar,
  part,
  pic,
  Skeleton,
  Sprite,
  skel,
} from '@/engine';
import { CarLook } from '@/games/rescue/CarLook';
import { EnemyLook } from '@/games/rescue/EnemyLook';
import { Menace } from '@/games/rescue/Menace';
import { STREET } from '@/games/rescue/rules/layout';
import { StreetShow } from '@/games/rescue/StreetShow';

const own = (path: string) => pic('bty_prefabs', path);

export const sprite = (name: string, path: string, props: NodeProps = {}, ...items: Item[]): NodeDesc =>
  node(name, props, part(Sprite, { frame: own(path) }), ...items);
const puppet = (name: string, path: string, props: NodeProps = {}, autoplay = ''): NodeDesc =>
  node(name, props, part(Skeleton, { data: skel('bty_prefabs', path), autoplay }));

/** From the middle of a body to its soles. */
const SOLES = -60;
const STRIDE = 18;

/** Template of one of the gang. */
const enemy = (): NodeDesc =>
  node(
    'enemy',
    { w: 120, h: 130, active: false },
    part(ClipPlayer, { clips: ['kzr_enemy_move', 'kzr_enemy_attack'].map((name) => clip('bty_prefabs', name)) }),
    part(EnemyLook, {
      ske_die: at('ske_die', Skeleton),
      ani: at('', ClipPlayer),
      ndShadow: at('ndShadow'),
      spIcon: at('spIcon'),
      bubble: at('bubble'),
      lblHP: at('lblHP', Label),
      spArr: [1, 2, 3, 4, 5].map((kind) => own(`gang/${kind}`)),
    }),
    node('ndShadow', { y: SOLES }, picture('effect/shadow', { w: 94, h: 20 })),
    node(
      'spIcon',
      { y: SOLES },
      part(Sprite),
      sprite('bootL', 'gang/boot', { x: -STRIDE, y: 3, scaleX: -1 }),
      sprite('bootR', 'gang/boot', { x: STRIDE, y: 3 }),
    ),
    puppet('ske_die', 'gang', { y: SOLES, active: false }),
    text({ name: 'lblHP', size: 26, digits: true }),
    sprite('bubble', 'gang/bubble'),
  );

const car = (): NodeDesc =>
  node(
    'vehicle',
    { x: STREET.road.x, w: 230, h: 200 },
    part(CarLook, {
      body: at('body', Skeleton),
      armour: at('armour', Skeleton),
      hpProgress: at('hpProgress'),
      lblHp: at('lblHp', Label),
    }),
    part(Menace, { lights: at('lights'), cake: at('../beautyNode/cake') }),
    puppet('body', 'car', {}, 'drive'),
    sprite('lights', 'car/lights', { active: false }),
    puppet('armour', 'armour', { active: false }),
    bar({ name: 'hpProgress', w: 150, height: 24, colour: 'red' }),
    text({ name: 'lblHp', size: 25, digits: true }),
  );

const girl = (): NodeDesc =>
  node(
    'beautyNode',
    STREET.girl,
    sprite('cake', 'field/cake', { x: -112, y: -62, scale: 0.92 }),
    node('disc', { y: -62 }, picture('effect/disc-own', { w: 78, h: 24 })),
    puppet('body', 'amy', { y: -62, scaleX: -0.82, scaleY: 0.82 }, 'idle'),
  );

/** What Amy says. */
export const words = (): NodeDesc =>
  bubble({
    name: 'words',
    w: 250,
    h: 86,
    tail: 76,
    x: STREET.girl.x - 58,
    y: STREET.girl.y + 164,
    textName: 'label',
    active: false,
  });

const barricade = (): NodeDesc =>
  node(
    'wall',
    { x: -180, y: STREET.wall - 78 },
    sprite('look', 'wall/0'),
    box(
      'hp',
      { y: 24 },
      bar({ name: 'hpProgress', w: 260, height: 24, colour: 'blue' }),
      icon('shield', { size: 46, x: -132 }),
    ),
  );

/** Who comes, below the shots, and what they want, above them. */
export const comers = (): NodeDesc[] => [box('gang', {}, enemy()), car()];
export const cakeSide = (): NodeDesc[] => [barricade(), girl()];

/** For the node with all this. */
export const street = (): PartDesc =>
  part(StreetShow, {
    gang: at('gang'),
    enemy: at('gang/enemy'),
    vehicle: at('vehicle', CarLook),
    wall: at('wall/look', Sprite),
    wallArr: [0, 1, 2].map((damage) => own(`wall/${damage}`)),
    wallHp: at('wall/hp/hpProgress', ProgressBar),
    menace: at('vehicle', Menace),
    girl: at('beautyNode/body', Skeleton),
    banner: at('words'),
    label: at('words/label', Label),
    ndWarn: at('../ndWarn'),
  });
