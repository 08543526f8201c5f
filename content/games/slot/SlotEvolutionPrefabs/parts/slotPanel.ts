import { EDGE } from '@content/games/shared/lanegames/sizes';
import { box, counter, icon, iconButton, inLine, stretched, text } from '@content/interface/kit';
import {
  at,
  ClipPlayer,
  clip,
  Label,
  Mask,
  type NodeDesc,
  node,
  part,
  pic,
  Skeleton,
  Sprite,
  type SpriteFrame,
  skel,
} from '@/engine';
import { BaseButton } from '@/framework';
import { SlotEvolutionGameDownInfoCtrl } from '@/games/slot/SlotEvolutionGameDownInfoCtrl';
import { RotationAxis, SpriteFlipper } from '@/games/slot/SpriteFlipper';
import { MOUTH } from '../draw/tiger';

const BUNDLE = 'SlotEvolutionPrefabs';
const picture = (path: string): SpriteFrame => pic(BUNDLE, path);
const symbol = (path: string): SpriteFrame => pic('SlotEvolutionImgs', `reel/${path}`);
const image = (name: string, path: string, props: NodeDesc['props'] = {}): NodeDesc =>
  node(name, props, part(Sprite, { frame: picture(path), sizeMode: 'raw' }));
const puppet = (name: string, path: string, props: NodeDesc['props'] = {}): NodeDesc =>
  node(name, props, part(Skeleton, { data: skel(BUNDLE, path) }));

const CELL = 140;
const REEL_X = [-160, 0, 160] as const;
const REELS = [1, 2, 3] as const;
const CELLS = [1, 2, 3, 4] as const;
/** Where the pay line lies. */
const LINE = EDGE - MOUTH.y;
/** The drawings of the tiger hang from the lane's lower edge. */
const HANGING = EDGE + 60 - 320;

/** By their order code knows them. */
const troopSymbols = (): SpriteFrame[] => Array.from({ length: 18 }, (_, i) => symbol(`soldier${i + 1}`));
const homeSymbols = (): SpriteFrame[] => Array.from({ length: 5 }, (_, i) => symbol(`home${i + 1}`));
const mealPictures = (): SpriteFrame[] =>
  [1, 5, 10].flatMap((bet) => [picture(`bet/${bet}-flash`), picture(`bet/${bet}`)]);

/** Four cells; the second one rests on the pay line. */
const reel = (x: number, i: number): NodeDesc =>
  box(
    `reel${i + 1}`,
    { x },
    image('drum', 'reel/drum'),
    CELLS.map((cell) =>
      node(
        `cell${cell}`,
        { y: (2 - cell) * CELL },
        part(SpriteFlipper, { spriteFrame: symbol('soldier1'), rotationAxis: RotationAxis.X }),
      ),
    ),
  );

/** He hides in the leaves, as well as he can. */
const bush = (side: 1 | -1): NodeDesc =>
  image(side < 0 ? 'leafLeft' : 'leafRight', 'bush', {
    ...{ x: side * 352, y: -376, angle: side * -16 },
    ...{ scaleX: -side * 0.72, scaleY: 0.72 },
  });

const bet = (name: string, x: number, label: string): NodeDesc =>
  node(
    name,
    { x, y: -502, w: 128, h: 88 },
    stretched('button/blue-56', { name: 'face', w: 128, h: 66 }),
    stretched('button/yellow-56', { name: 'chosen', w: 128, h: 66, active: false }),
    icon('meat', { size: 42, x: -30, y: 3 }),
    text({ text: label, size: 31, x: 22, y: 3 }),
    part(BaseButton, { transition: 'scale' }),
  );

const cells = (path: (reel: number, cell: number) => string): string[] =>
  REELS.flatMap((reel) => CELLS.map((cell) => path(reel, cell)));
const cellPath = (reel: number, cell: number) => `reels/reel${reel}/cell${cell}`;

/** The tiger under the lane, and the counter at which he is fed. */
export const slotPanel = (): NodeDesc =>
  box(
    'ndBottom',
    {},
    part(SlotEvolutionGameDownInfoCtrl, {
      labTime: at('../enemyClock/labTime', Label),
      labNeedFood: at('btnDice/layout/labNeedFood', Label),
      labCurFood: at('meat/labCurFood', Label),
      btnDice: at('btnDice'),
      btnMultiple1: at('btnMultiple1'),
      btnMultiple5: at('btnMultiple5'),
      btnMultiple10: at('btnMultiple10'),
      multipleSprite: at('multipleSprite', Sprite),
      spMultipleList: mealPictures(),
      rollNodeList: cells(cellPath).map((path) => at(path)),
      rollSpriteList: cells(cellPath).map((path) => at(path, SpriteFlipper)),
      spHumanList: troopSymbols(),
      spSideList: homeSymbols(),
      spBossList: [symbol('boss')],
      spBuffList: [symbol('skill')],
      spSlotEff: at('spSlotEff', Skeleton),
      spSlotSingleEff: REELS.map((i) => at(`spSlotSingleEff${i}`, Skeleton)),
      spSlotSpecialEff: [at('spSlotSpecialEff', Skeleton)],
      spSlotLeafEff: at('spSlotLeafEff', Skeleton),
      leafNode: [at('leafLeft'), at('leafRight')],
      completeShowItemSprite: REELS.map((i) => at(`showItem${i}/sprite`, Sprite)),
      completeShowItemSpriteAnimation: REELS.map((i) => at(`showItem${i}`, ClipPlayer)),
      btnEvo: at('btnEvo'),
      btnBuff: at('btnBuff'),
      btnMeat: at('btnMeat'),
      teeth: at('teeth'),
      morsel: at('morsel'),
    }),
    image('head', 'tiger/head', { y: HANGING }),
    node('reels', { y: LINE, w: MOUTH.w, h: MOUTH.h }, part(Mask), REEL_X.map(reel), image('shade', 'reel/shade')),
    REEL_X.map((x, i) => puppet(`spSlotSingleEff${i + 1}`, 'reel/paid', { x, y: LINE })),
    image('teeth', 'tiger/teeth', { y: HANGING }),
    node('eyes', { y: EDGE }, part(Skeleton, { data: skel(BUNDLE, 'tiger/waiting'), autoplay: 'idle' })),
    puppet('spSlotSpecialEff', 'tiger/thrilled', { y: EDGE }),
    puppet('spSlotEff', 'tiger/won', { y: EDGE }),
    REEL_X.map((x, i) =>
      node(
        `showItem${i + 1}`,
        { x, y: LINE },
        part(ClipPlayer, { clips: [clip(BUNDLE, 'showItem')] }),
        node('sprite', {}, part(Sprite, { frame: symbol('soldier1') })),
      ),
    ),
    node(
      'counter',
      { w: 750, h: 600, y: EDGE - 450 - 300 },
      part(Sprite, { frame: picture('counter'), type: 'sliced', sizeMode: 'custom' }),
    ),
    image('leftovers', 'leftovers', { y: -756 }),
    bush(-1),
    bush(1),
    image('pawLeft', 'tiger/paw', { x: -322, y: EDGE - 468 }),
    image('pawRight', 'tiger/paw', { x: 322, y: EDGE - 468 }),
    bet('btnMultiple1', -142, 'x1'),
    bet('btnMultiple5', 0, 'x5'),
    bet('btnMultiple10', 142, 'x10'),
    node(
      'multipleSprite',
      { x: 270, y: -592, scale: 0.84 },
      part(Sprite, { frame: picture('bet/1'), sizeMode: 'raw' }),
    ),
    counter({ name: 'meat', icon: 'meat', x: -262, y: -604, w: 164, names: { text: 'labCurFood' }, text: '60' }),
    node(
      'btnDice',
      { y: -602, w: 300, h: 114 },
      stretched('button/green-104', { name: 'face', w: 300, h: 114 }),
      inLine(
        { y: 5, gap: 10 },
        text({ name: 'labFeed', key: '喂食', size: 42 }),
        icon('meat', { size: 56 }),
        text({ name: 'labNeedFood', text: '5', size: 42 }),
      ),
      part(BaseButton, { transition: 'scale' }),
    ),
    icon('meat', { name: 'morsel', size: 96, active: false }),
    puppet('spSlotLeafEff', 'leaves', { y: EDGE }),
    iconButton({ name: 'btnEvo', icon: 'home', size: 66, x: -150, y: 430 }),
    iconButton({ name: 'btnBuff', icon: 'gift', size: 66, x: 0, y: 430 }),
    iconButton({ name: 'btnMeat', icon: 'meat', size: 66, x: 150, y: 430 }),
  );
