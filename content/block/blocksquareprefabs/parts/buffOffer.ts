import { amount, box, button, icon, inLine, stretched, text } from '@content/interface/kit';
import { type NodeDesc, node, part, pic, Sprite } from '@/engine';
import { BaseButton } from '@/framework';

const WIDTH = 202;

/** "item_1" to "item_3": picture by quality, what the buff does, its price in battle score or a video. */
const item = (_: unknown, i: number): NodeDesc =>
  node(
    `item_${i + 1}`,
    { x: (i - 1) * (WIDTH + 12), y: 14, w: WIDTH, h: 388 },
    node(
      'ground',
      { w: WIDTH, h: 388 },
      part(Sprite, { frame: pic('blocksquaregrids', 'buffsicons/ground'), type: 'sliced', sizeMode: 'custom' }),
    ),
    node(
      'iconbg',
      { y: 106 },
      part(Sprite, { frame: pic('blocksquaregrids', 'buffsicons/frame1'), sizeMode: 'raw' }),
      node('icon', { y: 3 }, part(Sprite, { sizeMode: 'raw' })),
    ),
    text({ name: 'lblDesc', size: 27, style: 'plain', w: WIDTH - 26, h: 112, wrap: true, y: -34 }),
    node(
      'btn',
      { y: -140, w: WIDTH - 24, h: 94 },
      stretched('button/green-84', { name: 'face', w: WIDTH - 24, h: 94 }),
      inLine(
        { y: 5 },
        icon('star', { name: 'good', size: 46 }),
        icon('video', { name: 'video', size: 46, active: false }),
        text({ size: 36 }),
      ),
      part(BaseButton, { transition: 'scale' }),
    ),
  );

/** What stands in the panel of the level-up pick. */
export const buffOffer = (): NodeDesc[] => [
  box('ndItemList', {}, [0, 0, 0].map(item)),
  button({ name: 'btnRefresh', colour: 'purple', w: 240, icon: 'video', key: '刷新', x: -140, y: -248 }),
  button({ name: 'btnBuyAll', colour: 'purple', w: 240, icon: 'video', key: '全都要', x: 140, y: -248 }),
  amount({ name: 'score', icon: 'star', size: 36, style: 'ink', y: 237, names: { text: 'lblScore' } }),
];
