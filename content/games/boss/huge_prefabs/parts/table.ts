import { box, icon, kitPicture, picture, stretched, text } from '@content/interface/kit';
import {
  at,
  ClipPlayer,
  clip,
  type Item,
  Label,
  Mask,
  type NodeDesc,
  type NodeProps,
  node,
  type PartDesc,
  part,
  pic,
  Skeleton,
  Sprite,
  skel,
} from '@/engine';
import { FeastShow } from '@/games/boss/FeastShow';
import { HUGE_EffectCtrl } from '@/games/boss/HUGE_EffectCtrl';
import { HUGE_UIGameView } from '@/games/boss/HUGE_UIGameView';
import { KingBar } from '@/games/boss/KingBar';
import { PartyBar } from '@/games/boss/PartyBar';
import { LINE, TABLE } from '@/games/boss/rules/layout';
import { king } from './king';

const own = (path: string) => pic('huge_prefabs', path);
const clips = (names: readonly string[], autoplay = false): PartDesc =>
  part(ClipPlayer, {
    clips: names.map((name) => clip('huge_prefabs', name)),
    autoplay,
  });
const sprite = (name: string, path: string, props: NodeProps = {}, ...items: Item[]): NodeDesc =>
  node(name, props, part(Sprite, { frame: own(path) }), ...items);
const puppet = (name: string, y: number): NodeDesc =>
  node(name, { y, active: false }, part(Skeleton, { data: skel('huge_prefabs', name) }));

/** Seen from the window's middle: the far edge of the table, where the fork sticks in the cloth, the party and its bar. */
const PLACES = { edge: 50, blow: -205, party: TABLE.party + LINE, bar: -518 };

/** The king behind his table, and what his roar looks like. */
export const hall = (): NodeDesc[] => [
  sprite('skyBG', 'field/sky', { y: 260 }),
  sprite(
    'ground',
    'field/table',
    { y: PLACES.edge - 470 },
    // The tallest windows look further: there it goes on mirrored.
    sprite('beyond', 'field/table', { y: -939, scaleY: -1 }),
  ),
  sprite('lieheng', 'blow/crack', { y: PLACES.blow, active: false }),
  node(
    'pic',
    { y: PLACES.edge, scale: 3.35 },
    clips(['idle30', 'idle30mad', 'idle80', 'idle80mad']),
    part(HUGE_EffectCtrl, {
      ani: at('', ClipPlayer),
      hand_ani: at('../field/blows/hand_ani', ClipPlayer),
      over: at('../field/blows/hand_ani/over'),
      effects: at('../field/blows/effects'),
      lieheng: at('../lieheng'),
      paoxiao1: at('../paoxiao1', Skeleton),
      paoxiao2: at('../paoxiao2', Skeleton),
      paoxiao3: at('../paoxiao3', Skeleton),
      skyBG: at('../skyBG'),
    }),
    king(),
  ),
  puppet('paoxiao2', 330),
  puppet('paoxiao1', 250),
  puppet('paoxiao3', 210),
];

/** What the clips of the hands and of the blows move, in front of the party. */
export const blows = (): NodeDesc =>
  box(
    'blows',
    { y: -LINE },
    node(
      'hand_ani',
      {},
      clips(['attack1_hand', 'attack2_hand']),
      sprite('pepper', 'blow/pepperDust', { active: false }),
      box(
        'over',
        {},
        sprite('shadow', 'blow/shadow', { y: PLACES.party, active: false }),
        sprite('fork', 'blow/fork', { active: false }),
      ),
    ),
    box(
      'effects',
      { y: PLACES.blow },
      node(
        'attack1',
        { active: false },
        clips(['attack1']),
        sprite('ring', 'blow/ring'),
        sprite('bang', 'blow/bang'),
        sprite('crumbs', 'blow/crumbs'),
      ),
      node(
        'attack2',
        { active: false },
        clips(['attack2']),
        sprite('gust', 'blow/gust'),
        sprite('pepper', 'blow/pepper'),
      ),
    ),
  );

/** Template of a chest with wings, in its layer. */
export const chests = (): NodeDesc =>
  box(
    'flyBoxNode',
    {},
    node(
      'flyBox',
      { w: 100, h: 100, active: false },
      clips(['fly'], true),
      sprite('wingL', 'box/wing', { x: -34, y: 14, scaleX: -1, angle: -12 }),
      sprite('wingR', 'box/wing', { x: 34, y: 14, angle: 12 }),
      node(
        'guest',
        { y: 30, active: false },
        sprite('arm', 'box/arm', { x: 40, y: -8, scale: 0.8 }),
        node('face', { x: -6, y: 42, w: 96, h: 113 }, part(Sprite, { sizeMode: 'custom' })),
      ),
      sprite('chest', 'box/chest'),
      stretched('plate/ink', { name: 'plate', w: 78, h: 30, y: -54 }),
      text({ name: 'hpText', size: 22, style: 'plain', y: -54, w: 66, digits: true }),
    ),
  );

const BAR = { w: 500, h: 34 };
const strip = (name: string, path: string): NodeDesc =>
  node(name, BAR, part(Sprite, { frame: kitPicture(path), type: 'filled', sizeMode: 'custom', fillRange: 1 }));

/** Template of a marker: chests hang below the bar, hearts stand above it. */
const marker = (name: string, kind: 'chest' | 'heart'): NodeDesc => {
  const side = kind === 'heart' ? 1 : -1;
  return node(
    name,
    { active: false },
    sprite('triangle', kind === 'heart' ? 'marker/down' : 'marker/up', { y: -3 * side }),
    sprite('icon', `marker/${kind}`, { y: 32 * side, scale: 0.88 }),
  );
};

export const kingBar = (): NodeDesc =>
  node(
    'exps',
    {},
    part(KingBar, {
      hp1: at('barbg/hp1', Sprite),
      hp2: at('barbg/hp2', Sprite),
      hpTemp: at('barbg/hpTemp', Sprite),
      lifenumText: at('lifenumText', Label),
      boxList: at('boxList'),
      medicineList: at('medicineList'),
      boxIcon: at('boxList/boxIcon'),
      medIcon: at('medicineList/medIcon'),
      light: at('light'),
      rubbish: at('../rubbish'),
    }),
    stretched(
      'bar/track-34',
      { name: 'barbg', w: BAR.w + 10, h: BAR.h + 10 },
      strip('hp1', 'bar/yellow-34'),
      strip('hpTemp', 'bar/white'),
      strip('hp2', 'bar/red-34'),
    ),
    stretched('bar/rim-34', { name: 'rim', w: BAR.w + 10, h: BAR.h + 10 }),
    node('boxList', { x: -BAR.w / 2, y: -BAR.h / 2 - 3, w: BAR.w, ax: 0 }, marker('boxIcon', 'chest')),
    node('medicineList', { x: -BAR.w / 2, y: BAR.h / 2 + 3, w: BAR.w, ax: 0 }, marker('medIcon', 'heart')),
    node(
      'light',
      { x: -BAR.w / 2 - 34, active: false },
      clips(['light'], true),
      picture('effect/rays', { w: 170, h: 170, tint: 0xff5a4d, opacity: 230 }),
    ),
    picture(
      'round/red-66',
      { name: 'portrait', x: -BAR.w / 2 - 34, w: 84, h: 84 },
      node('head', { w: 62, h: 62, y: 4 }, part(Sprite, { frame: pic('icon', 'boss/boss1'), sizeMode: 'custom' })),
    ),
    text({ name: 'lifenumText', size: 38, x: BAR.w / 2 + 42 }),
  );

const FULL = 600;
/** The fight sets the width of "roleHPBar", tints its first child, and scales "now" around 0.1: that label is written large. */
export const partyBar = (): NodeDesc =>
  node(
    'roleHP',
    { y: PLACES.bar },
    part(PartyBar, {
      roleHPBar: at('roleHPBar'),
      now: at('roleText/now', Label),
      max: at('roleText/max', Label),
      bloodMaxUp: at('bloodMaxUp', ClipPlayer),
      warn: at('../ndWarn'),
    }),
    stretched('bar/track-34', { name: 'track', w: FULL + 10, h: BAR.h + 10 }),
    node(
      'roleHPBar',
      { x: -FULL / 2, w: FULL, h: BAR.h, ax: 0 },
      part(Mask),
      sprite('fill', 'bar/party', { x: FULL / 2, scaleX: FULL / 8, tint: 0x38ff38 }),
    ),
    stretched('bar/rim-34', { name: 'rim', w: FULL + 10, h: BAR.h + 10 }),
    icon('heart', { size: 58, x: -FULL / 2 }),
    box(
      'roleText',
      {},
      text({ name: 'now', size: 270, scale: 0.1, x: -6, align: 'right' }),
      text({ name: 'max', size: 27, x: 2, align: 'left' }),
    ),
    node(
      'bloodMaxUp',
      { x: -FULL / 2, opacity: 0 },
      clips(['bloodMaxUp']),
      icon('heart', { size: 76 }),
      icon('up', { size: 48, x: 30, y: 22 }),
    ),
  );

/** A word that hops up over the party when a blow goes wide. */
export const missed = (): NodeDesc =>
  box(
    'missNode',
    { y: PLACES.party + 70 },
    node('miss', { opacity: 0 }, clips(['miss']), text({ key: '闪避', size: 48, colour: 0x9fe4ff })),
  );

/** For the screen's root. */
export const feast = (): PartDesc =>
  part(FeastShow, {
    king: at('pic', HUGE_EffectCtrl),
    kingBar: at('exps', KingBar),
    partyBar: at('roleHP', PartyBar),
    guests: at('', HUGE_UIGameView),
    missNode: at('missNode'),
    miss: at('missNode/miss', ClipPlayer),
    flyBoxNode: at('field/flyBoxNode'),
    flyBox: at('field/flyBoxNode/flyBox'),
  });
