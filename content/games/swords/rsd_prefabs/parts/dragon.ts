import { text } from '@content/interface/kit';
import { at, Label, type NodeDesc, node, part, pic, Skeleton, Sprite, skel } from '@/engine';
import { DragonBody } from '@/games/swords/DragonBody';
import { DragonHpCtrl } from '@/games/swords/DragonHpCtrl';
import { HitNumber } from '@/games/swords/HitNumber';
import { image } from './basics';

const CLOTHS = 6;
const DIGITS = Array.from({ length: 10 }, (_, digit) => digit);

/** The game gives him a scale of 0.8; his look takes that back. */
export const dragonHead = (): NodeDesc =>
  node(
    'dragon_t',
    { scale: 0.8 },
    node('look', { scale: 1.2 }, part(Skeleton, { data: skel('rsd_prefabs', 'head'), autoplay: 'idle' })),
  );
export const dragonBody = (): NodeDesc =>
  image(
    'body',
    'sleeve0',
    {},
    part(DragonBody, { bodyArr: Array.from({ length: CLOTHS }, (_, i) => pic('rsd_prefabs', `sleeve${i}`)) }),
  );
export const dragonTail = (): NodeDesc => node('dragonTail', { scale: 0.8 }, image('look', 'tail', { scale: 1.2 }));

/** The first child turns with the dragon, the number doesn't. */
export const pillow = (kind: 'hp' | 'box'): NodeDesc =>
  node(
    kind,
    {},
    part(DragonHpCtrl, { hpLabel: at('hpLabel', Label) }),
    image('piece', kind === 'box' ? 'pillow/gift' : 'pillow'),
    text({ name: 'hpLabel', text: '60', size: 31, digits: true, w: 78 }),
  );

/** One of nine, where the nine segments were. */
export const burst = (): NodeDesc => node('burst', {}, part(Skeleton, { data: skel('rsd_prefabs', 'burst') }));

export const hitNumber = (): NodeDesc =>
  node(
    'hit_num',
    {},
    part(HitNumber, {
      numSprites: DIGITS.map((digit) => pic('rsd_picture', `hurt_num/${digit}`)),
      baojiSprites: DIGITS.map((digit) => pic('rsd_picture', `hurt_num_baoji/${digit}`)),
      num: at('num'),
      icon: at('icon'),
    }),
    image('icon', 'hit/lucky', { active: false }),
    node('num', { active: false }, part(Sprite, { sizeMode: 'raw' })),
  );
