import { QUALITIES } from '@content/interface/draw/colours';
import {
  amount,
  badge,
  bar,
  blueprint,
  box,
  bubble,
  button,
  card,
  closeButton,
  counter,
  editBox,
  hand,
  icon,
  iconButton,
  pageTab,
  panel,
  plate,
  priceButton,
  rays,
  redDot,
  reward,
  ribbon,
  row,
  slider,
  tab,
  text,
  tileButton,
  timer,
  toast,
  toggle,
  well,
} from '@content/interface/kit';
import type { Item, NodeDesc } from '@/engine';

const COLOURS = ['green', 'yellow', 'blue', 'purple', 'grey', 'red'] as const;

/** Things in rows, from the upper left. */
const grid = (columns: number, dx: number, dy: number, items: ((x: number, y: number) => Item)[]): NodeDesc => {
  const rows = Math.ceil(items.length / columns);
  return box(
    'grid',
    { w: columns * dx, h: rows * dy },
    ...items.map((item, i) =>
      item(((i % columns) - (columns - 1) / 2) * dx, ((rows - 1) / 2 - Math.floor(i / columns)) * dy),
    ),
  );
};

/** One look at every part of the interface kit. */
export const parts: Record<string, () => NodeDesc> = {
  buttons: () =>
    grid(
      3,
      230,
      110,
      COLOURS.map((colour) => (x, y) => button({ name: colour, colour, w: 200, key: '开始', x, y })),
    ),
  'buttons, heights': () =>
    grid(
      2,
      300,
      136,
      ([56, 84, 104, 120] as const).map(
        (height) => (x, y) =>
          button({ name: `h${height}`, height, w: 260, icon: 'sword', key: '继续游戏', colour: 'yellow', x, y }),
      ),
    ),
  'price buttons': () =>
    grid(3, 220, 110, [
      (x, y) => priceButton({ name: 'gold', w: 190, price: '1.2K', x, y }),
      (x, y) => priceButton({ name: 'gems', w: 190, price: 50, currency: 'gem', colour: 'blue', x, y }),
      (x, y) => priceButton({ name: 'video', w: 190, price: 'x2', currency: 'video', colour: 'purple', x, y }),
    ]),
  'round buttons': () =>
    grid(3, 110, 100, [
      ...(['blue', 'yellow'] as const).map(
        (colour) => (x: number, y: number) => iconButton({ name: colour, colour, icon: 'pause', x, y }),
      ),
      (x, y) => closeButton({ x, y }),
    ]),
  'tile buttons': () =>
    grid(3, 150, 130, [
      (x, y) => tileButton({ name: 'a', icon: 'calendar', key: '签到', red: 'red', x, y }),
      (x, y) => tileButton({ name: 'b', icon: 'wheel', key: '转盘', x, y }),
      (x, y) => tileButton({ name: 'c', icon: 'chest', key: '商店', x, y }),
    ]),
  panel: () => panel({ w: 560, h: 420, title: '设置' }, text({ text: '1234', style: 'ink', size: 40 })),
  ribbons: () =>
    grid(1, 600, 130, [
      (x, y) => ribbon({ w: 320, key: '设置', x, y }),
      (x, y) => ribbon({ w: 420, height: 112, colour: 'red', key: '失败', x, y }),
    ]),
  rows: () =>
    grid(
      1,
      600,
      100,
      (['cream', 'sand', 'gold', 'green'] as const).map((colour) => (x, y) => row({ colour, w: 560, h: 84, x, y })),
    ),
  wells: () =>
    grid(2, 300, 200, [(x, y) => well({ w: 270, h: 170, x, y }), (x, y) => blueprint({ w: 270, h: 170, x, y })]),
  bars: () =>
    grid(1, 600, 56, [
      (x, y) => bar({ w: 500, height: 34, progress: 0.7, text: '70%', x, y }),
      (x, y) => bar({ w: 400, colour: 'blue', progress: 0.6, x, y }),
      (x, y) => bar({ w: 400, colour: 'red', progress: 0.4, x, y }),
      (x, y) => bar({ w: 300, height: 16, colour: 'yellow', progress: 0.5, x, y }),
      (x, y) => bar({ w: 80, height: 11, colour: 'blue', progress: 0.8, x, y }),
    ]),
  counters: () =>
    grid(2, 280, 90, [
      (x, y) => counter({ name: 'gold', icon: 'coin', w: 200, text: '12.5K', x, y }),
      (x, y) => counter({ name: 'gems', icon: 'gem', w: 200, text: '350', plus: 'btnPlus', x, y }),
    ]),
  plates: () =>
    grid(
      2,
      300,
      84,
      (['ink', 'own', 'gold', 'counter', 'sign'] as const).map(
        (look) => (x, y) => plate({ look, w: 260, text: '123', x, y }),
      ),
    ),
  cards: () =>
    grid(
      4,
      160,
      210,
      ([...QUALITIES, 'empty', 'locked', 'back'] as const).map(
        (look) => (x, y) => card({ look, icon: 'sword', level: 'Lv.3', copies: true, x, y }),
      ),
    ),
  rewards: () =>
    grid(2, 230, 190, [
      (x, y) => reward({ name: 'a', icon: 'coin', text: 'x500', x, y }),
      (x, y) => reward({ name: 'b', icon: 'gem', text: 'x20', x, y }),
    ]),
  controls: () =>
    grid(1, 600, 100, [
      (x, y) => slider({ name: 'slider', w: 400, progress: 0.6, x, y }),
      (x, y) =>
        box('toggles', { x, y }, toggle({ name: 'off', x: -100 }), toggle({ name: 'on', checked: true, x: 60 })),
      (x, y) => editBox({ name: 'edit', w: 400, placeholder: '100', x, y }),
    ]),
  tabs: () =>
    grid(3, 160, 200, [
      (x, y) => tab({ name: 't1', icon: 'home', key: '继续游戏', checked: true, x, y }),
      (x, y) => tab({ name: 't2', icon: 'chest', key: '商店', x, y }),
      (x, y) => tab({ name: 't3', icon: 'cards', key: '卡牌', x, y }),
    ]),
  'page tabs': () =>
    grid(2, 220, 80, [
      (x, y) => pageTab({ name: 'a', w: 200, key: '商店', checked: true, x, y }),
      (x, y) => pageTab({ name: 'b', w: 200, key: '卡牌', x, y }),
    ]),
  marks: () =>
    grid(4, 150, 120, [
      (x, y) => redDot({ x, y }),
      (x, y) => badge({ text: '3', x, y }),
      (x, y) => badge({ text: 'NEW', w: 90, colour: 'gold', x, y }),
      (x, y) => timer({ text: '09:59', w: 140, x, y }),
      (x, y) => amount({ icon: 'coin', text: 500, x, y }),
      (x, y) => icon('star', { x, y }),
      (x, y) => rays({ size: 120, x, y }),
      (x, y) => hand({ scale: 0.4, x, y }),
    ]),
  'speech and toast': () =>
    grid(1, 600, 130, [
      (x, y) => bubble({ w: 360, text: '1234', x, y }),
      (x, y) => toast({ text: '1234', icon: 'lock', x, y }),
    ]),
};
