import { QUALITIES } from '@content/interface/draw/colours';
import {
  backdrop,
  button,
  CARD,
  card,
  kitPicture,
  picture,
  plate,
  popup,
  rays,
  ribbon,
  row,
  stepButton,
  text,
  well,
} from '@content/interface/kit';
import {
  at,
  type ComponentClass,
  Label,
  type NodeDesc,
  node,
  part,
  Skeleton,
  Sprite,
  type SpriteFrame,
} from '@/engine';
import { OpenAin } from '@/framework';
import { STAGE } from '@/worlds/shared/cards/drawPlaces';
import { type Bound, gulp, type Labels, richText, type Screen, under } from './bound';

// ---- the draw: he burps them out

export type DrawScreen = Screen &
  Bound<'ndParent' | 'ndItem' | 'btnClose' | 'rays' | 'caption'> & { gulp: Skeleton; back: SpriteFrame };
/** For cards, for skills and for cards that are given elsewhere. */
export const drawScreen = (name: string, screen: ComponentClass<DrawScreen>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(screen, {
      openAniType: OpenAin.None,
      ...under('ndParent', 'ndItem', 'btnClose', 'rays'),
      ndParent: at('ndParent'),
      gulp: at('ndParent/gulp', Skeleton),
      caption: at('ndParent/caption'),
      back: kitPicture('card/back'),
    }),
    backdrop({ darkness: 226 }),
    node(
      'ndParent',
      { w: 750, h: 3000 },
      rays({ size: 640, x: STAGE.x, y: STAGE.y, active: false }),
      ribbon({ name: 'title', w: 400, y: 536, key: '恭喜获得' }),
      picture('effect/glow', { name: 'floor', w: 620, h: 170, y: -540, opacity: 120 }),
      gulp('idle', { y: -552, scale: 1.5 }),

      node(
        'ndItem',
        { w: CARD.w, h: CARD.h },
        picture('effect/glow', { name: 'ndLight', w: 260, h: 300 }),
        node('ndBg', { w: CARD.w, h: CARD.h }, part(Sprite, { frame: kitPicture('card/back'), sizeMode: 'custom' })),
        node('sprIcon', { w: 104, h: 104, y: 14 }, part(Sprite, { sizeMode: 'custom' })),
        text({ name: 'labLevel', size: 23, y: -62, w: 112 }),
        node(
          'ndNew',
          { x: 52, y: 62, angle: -8 },
          picture('badge/red', { w: 78, h: 40 }),
          text({ key: '新', size: 23, w: 64 }),
        ),
      ),
      node(
        'caption',
        { y: -66 },
        text({ name: 'name', size: 42, w: 600 }),
        richText({ name: 'effect', size: 31, y: -54 }),
      ),
      text({ name: 'btnClose', key: '点击空白处关闭', size: 28, y: -610, w: 500 }),
    ),
  );

// ---- chances

const chance = (quality: (typeof QUALITIES)[number], key: string, y: number): NodeDesc =>
  row(
    { name: quality, w: 430, h: 84, y },
    card({ name: 'sample', look: quality, scale: 0.4, x: -172, y: 5 }),
    text({ name: 'labName', key, size: 31, style: 'ink', align: 'left', x: -124, y: 5, w: 190 }),
    text({ name: 'labNum', text: '0%', size: 34, style: 'ink', align: 'right', x: 192, y: 5 }),
  );
export type ChanceScreen = Screen & Bound<'btnSub' | 'btnAdd' | 'btnClose'> & Labels<'labLevel'> & { items: unknown };
export const lotteryLevel = (name: string, screen: ComponentClass<ChanceScreen>): NodeDesc =>
  popup(
    name,
    { w: 560, h: 640, title: '召唤等级' },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'btnSub', 'btnAdd', 'btnClose'),
      labLevel: at('root/level/labLevel', Label),
      items: QUALITIES.map((quality) => at(`root/${quality}`)),
    }),
    plate({ name: 'level', look: 'sign', w: 190, y: 204, text: 'LV.1', textName: 'labLevel' }),
    stepButton({ name: 'btnSub', x: -170, y: 204, back: true }),
    stepButton({ name: 'btnAdd', x: 170, y: 204 }),
    ['普通', '稀有', '史诗', '传说'].map((key, i) => chance(QUALITIES[i]!, key, 106 - i * 102)),
  );

// ---- one card

export type CardScreen = Screen &
  Bound<'ndCard' | 'ndBuff' | 'ndBuffItem' | 'btnUpgrade' | 'btnBattle' | 'btnUnBattle' | 'btnClose'> &
  Labels<'labName' | 'labInfo' | 'labQuality'>;
export const cardInfo = (name: string, screen: ComponentClass<CardScreen>): NodeDesc =>
  popup(
    name,
    { w: 620, h: 726, title: '卡牌详情' },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'ndCard', 'ndBuff', 'btnUpgrade', 'btnBattle', 'btnUnBattle', 'btnClose'),
      ndBuffItem: at('root/ndBuff/ndBuffItem'),
      labName: at('root/labName', Label),
      labInfo: at('root/labInfo', Label),
      labQuality: at('root/labQuality', Label),
    }),
    rays({ size: 296, x: -150, y: 156 }),
    card({ name: 'ndCard', level: 'LV.1', copies: true, icon: 'star', scale: 1.6, x: -150, y: 156 }),
    text({ name: 'labName', size: 36, style: 'ink', x: 138, y: 232, w: 276 }),
    text({ name: 'labQuality', size: 27, x: 138, y: 186, w: 220 }),
    text({ name: 'labInfo', size: 26, style: 'soft', x: 138, y: 94, w: 262, h: 120, wrap: true }),
    well({ w: 560, h: 130, y: -92 }),
    node('ndBuff', { y: -92 }, richText({ name: 'ndBuffItem', size: 31 })),
    button({ name: 'btnUpgrade', height: 104, w: 264, x: -143, y: -244, key: '升级', icon: 'up', rest: 0.1 }),
    button({ name: 'btnBattle', colour: 'yellow', height: 104, w: 264, x: 143, y: -244, key: '上阵' }),
    button({ name: 'btnUnBattle', colour: 'blue', height: 104, w: 264, x: 143, y: -244, key: '下阵', active: false }),
  );

// ---- what all cards in slots give together

export type BuffScreen = Screen & Bound<'ndBuff' | 'ndBuffItem' | 'btnClose' | 'panel' | 'well'>;
export const cardBuff = (name: string, screen: ComponentClass<BuffScreen>): NodeDesc =>
  popup(
    name,
    { w: 540, h: 560, title: '属性加成' },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'ndBuff', 'btnClose', 'panel', 'well'),
      ndBuffItem: at('root/ndBuff/ndBuffItem'),
    }),
    well({ w: 470, h: 440, y: -20 }),
    node('ndBuff', { y: -20 }, richText({ name: 'ndBuffItem', size: 31 })),
  );
