import { hand, kitPicture, text } from '@content/interface/kit';
import { at, type NodeDesc, node, part, pic, prefabRef, Skeleton, Sprite, skel } from '@/engine';
import { CoronaCtrl } from '@/games/swords/CoronaCtrl';
import { RoleCtrl } from '@/games/swords/RoleCtrl';
import { SIZES } from '@/games/swords/rules/sizes';
import { WalkCtrl } from '@/games/swords/WalkCtrl';
import { Weapon } from '@/games/swords/Weapon';
import { WeaponCtrl } from '@/games/swords/WeaponCtrl';
import { image, plays } from './basics';

const item = (name: string) => prefabRef('rsd_prefabs', `item/${name}`);

/** Seen from the node's middle, which is that of the ring. */
const SOLES = -54;

export const child = (): NodeDesc =>
  node(
    'player',
    {},
    part(RoleCtrl, {
      body: at('size/body'),
      hpNode: at('hp/fill'),
      levelUPNode: at('levelUp'),
      hurt: at('../../UI/hurt'),
    }),
    node(
      'size',
      { scale: 0.76 },
      node('body', { y: SOLES }, part(Skeleton, { data: skel('rsd_prefabs', 'child'), autoplay: 'idle' })),
    ),
    // The game writes the width of the strip: 6 for each point.
    node(
      'hp',
      { y: 94, w: 112, h: 20, active: false },
      part(Sprite, { frame: kitPicture('bar/track-11'), type: 'sliced', sizeMode: 'custom' }),
      node(
        'fill',
        { x: -50, ax: 0, w: 600, h: 11, scaleX: 1 / 6 },
        part(Sprite, { frame: kitPicture('bar/green-24'), sizeMode: 'custom' }),
      ),
      node(
        'rim',
        { w: 108, h: 17 },
        part(Sprite, { frame: kitPicture('bar/rim-11'), type: 'sliced', sizeMode: 'custom' }),
      ),
    ),
    node('levelUp', { active: false }, part(Skeleton, { data: skel('rsd_prefabs', 'levelUp') })),
    addedSwords(),
  );

export const ring = (): NodeDesc =>
  node(
    'swords',
    {},
    part(WeaponCtrl, {
      weapon: item('weapon'),
      hit: item('hit'),
      hit_light: item('hit_light'),
      weaponLayout: at('ring'),
      addWeaponNode: at('../player/added'),
    }),
    node('ring', { scale: SIZES.ring }),
  );
export const sword = (): NodeDesc =>
  node(
    'weapon',
    {},
    part(Weapon, {
      hit: at('hit'),
      look: at('look', Sprite),
      ranks: [0, 1, 2, 3].map((rank) => pic('rsd_prefabs', `sword${rank}`)),
    }),
    image('look', 'sword0'),
    image('hit', 'hit/spark', { y: 150, opacity: 0 }, plays('hit')),
  );
export const spark = (): NodeDesc => image('hit_light', 'hit/spark', {}, plays('hit', true));
export const brokenSword = (): NodeDesc => image('hit', 'sword/splinter');

/** "+3", over the child's head. */
const addedSwords = (): NodeDesc =>
  node(
    'added',
    { opacity: 0 },
    plays('added'),
    image('look', 'sword/alone', { x: -30, angle: -36, scale: 0.5 }),
    text({ name: 'num', text: '+1', size: 44, x: 24, colour: 0xffe04a, digits: true }),
  );

/** The finger may go down anywhere; the ring comes there, and the knob stays inside. */
export const joystick = (): NodeDesc =>
  node(
    'joystick',
    { w: 750, h: 3000 },
    part(WalkCtrl, { corona: at('corona'), handle: at('corona/handle'), invitation: at('invitation') }),
    // Until somebody plays, it shows how.
    node(
      'invitation',
      { y: -330 },
      plays('invite', true),
      image('ring', 'stick/ring'),
      node('finger', {}, image('knob', 'stick/knob'), hand({ scale: 0.6 })),
    ),
    node(
      'corona',
      { w: 216, h: 216, active: false },
      part(CoronaCtrl, { handle: at('handle') }),
      image('look', 'stick/ring'),
      node('handle', { w: 96, h: 96 }, image('look', 'stick/knob')),
    ),
  );

/** Lids that fall shut for a moment: one more hug, and one is asleep. */
export const sleepy = (): NodeDesc =>
  node(
    'hurt',
    { w: 750, h: 1334, active: false },
    plays('sleepy'),
    image('upper', 'lid', { y: 960 }),
    image('lower', 'lid', { y: -960, scaleY: -1 }),
  );
