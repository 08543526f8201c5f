import { box, button, icon, iconPath, kitPicture, listView, panel, row, stretched, text } from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, node, part, Sprite, VirtualList } from '@/engine';
import type { StoryDungeons } from '@/worlds/shared/dungeons/StoryDungeons';
import type { ShopPanel } from '@/worlds/shared/shop/ShopPanel';
import { panelGround } from '../panelGround';

/** The older dungeons below each other. */
export const storyDungeons = (name: string, controller: ComponentClass<StoryDungeons>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    panelGround(),
    panel({ w: 716, h: 1000, y: -30, title: '地牢' }),
    listView(
      { name: 'ndList', w: 690, h: 900, y: -50, gap: 14 },
      row(
        { name: 'item', w: 650, h: 150 },
        icon('cave', { size: 100, x: -250 }),
        text({ name: 'labName', size: 30, style: 'ink', align: 'left', x: -180, y: 26, w: 260 }),
        box(
          'ndIcon',
          { x: -156, y: -30 },
          icon('gem', { size: 44 }),
          text({ name: 'labNum', text: 'x0', size: 28, align: 'left', x: 30, w: 130 }),
          icon('check', { name: 'ndGet', size: 44, x: 8, y: -6 }),
        ),
        button({ name: 'btnChange', colour: 'yellow', w: 180, x: 210, key: '进入' }),
        icon('check', { name: 'ndPass', size: 84, x: 210 }),
        stretched('panel/dark', { name: 'ndLock', w: 650, h: 150, opacity: 190 }, icon('lock', { size: 66 })),
      ),
    ),
    part(controller, { ndList: at('ndList', VirtualList) }),
  );

/** A present a day, and those to come. */
export const shopPanel = (name: string, controller: ComponentClass<ShopPanel>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    panelGround(),
    panel({ w: 716, h: 1000, y: -30, title: '商店' }),
    row(
      { name: 'ndDailyInfo', w: 660, h: 200, y: 310, colour: 'gold' },
      icon('gift', { size: 124, x: -236 }),
      text({ name: 'labTtile', size: 34, style: 'ink', align: 'left', x: -150, y: 50, w: 300 }),
      text({ name: 'labGoods', size: 24, style: 'soft', align: 'left', x: -150, y: -6, w: 256, h: 70, wrap: true }),
      box('ndReward', { x: 222 }, button({ name: 'btnVideo', colour: 'yellow', w: 196, key: '领取', icon: 'video' })),
      icon('check', { name: 'ndGet', size: 100, x: 222, active: false }),
    ),
    listView(
      { name: 'ndShopList', w: 690, h: 620, y: -180, columns: 2, gap: 14, gapX: 14 },
      row(
        { name: 'item', w: 318, h: 190 },
        node('sprIcon', { w: 96, h: 96, x: -96, y: -8 }, part(Sprite, { sizeMode: 'custom' })),
        text({ name: 'labName', size: 27, style: 'ink', y: 66, w: 280 }),
        text({ name: 'labGoods', size: 21, style: 'soft', x: 56, y: -14, w: 176, h: 96, wrap: true }),
      ),
    ),
    part(controller, {
      ndDailyInfo: at('ndDailyInfo'),
      labTtile: at('ndDailyInfo/labTtile', Label),
      ndShopList: at('ndShopList', VirtualList),
      sprIconList: (['coin', 'gem', 'potion', 'cards', 'cards'] as const).map((sign) => kitPicture(iconPath(sign, 96))),
    }),
  );
