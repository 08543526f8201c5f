import { at, Layout, type NodeDesc, node, part, pic, prefab, Sprite } from '@/engine';
import { BaseButton, OpenAin } from '@/framework';
import { UISubPlayGameView } from '@/games/shared/UISubPlayGameView';
import { badge, icon, inLine, popup, scrollView, stretched, text } from '../../../interface/kit';

const COVER = { w: 328, h: 222 };
const GAP = { x: -4, y: -14 };
const ROWS = 5;
const LIST = { w: 652, h: ROWS * (COVER.h + GAP.y) + 14 };

const COVERS = [
  ...['qx_zy_dl', 'qx_zy_zjmn', 'qx_zy_lxdl', 'qx_zy_tzsj', 'qx_zy_clsgj', 'qx_zy_cldl', 'qx_zy_zww', 'qx_zy_jzboss'],
  ...['qx_gdyx_hjkg', 'qx_gdyx_jdqs'],
];

const game = (): NodeDesc =>
  node(
    'game',
    { ...COVER },
    part(Sprite, { sizeMode: 'custom' }),
    part(BaseButton, { transition: 'scale' }),
    text({ name: 'labName', size: 29, style: 'ink', y: -72, w: 290 }),
    stretched('panel/dark', { name: 'ndMask', w: 316, h: 190, opacity: 190 }, icon('lock', { size: 62, y: 30 })),
    text({ name: 'labInfo', size: 24, y: -22, w: 290 }),
    stretched(
      'button/purple-56',
      { name: 'Layout', w: 170, h: 66, x: 70, y: 24 },
      inLine(
        { name: 'line', y: 4, gap: 8 },
        icon('video', { size: 40 }),
        text({ name: 'labTime', size: 26, digits: true }),
      ),
    ),
    badge({ name: 'newIcon', text: 'New', w: 74, x: -122, y: 84 }),
    badge({ name: 'hotIcon', text: 'Hot', colour: 'gold', w: 74, x: -122, y: 84 }),
  );

export default prefab(() =>
  popup(
    'UIMoreGame',
    { w: 700, h: LIST.h + 96, title: '更多游戏', bolts: false },
    part(UISubPlayGameView, {
      openAniType: OpenAin.Pop,
      btnClose: at('root/btnClose'),
      ndLayout: at('root/list/content'),
      subPlayImgs: COVERS.map((name) => pic('ventrelprefabs', `games/${name}`)),
    }),
    scrollView(
      { name: 'list', ...LIST, y: -22, length: LIST.h },
      part(Layout, { type: 'grid', spacingX: GAP.x, spacingY: GAP.y, align: 'center', resize: 'container' }),
      game(),
    ),
  ),
);
