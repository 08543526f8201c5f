import { badge, icon, popup, scrollView, stretched, text } from '@content/interface/kit';
import { subGameCfg } from '@content/main/configs/features';
import { at, type ComponentClass, Layout, type NodeDesc, node, part, pic, Sprite } from '@/engine';
import { BaseButton, OpenAin } from '@/framework';
import type { UISubPlayGameView } from '@/games/shared/UISubPlayGameView';

/** Covers have free space around them. */
const COVER = { w: 316, h: 214 };
const GAP = { x: 8, y: -4 };
const WIDTH = 640;
/** Clear of the currency bar. */
const MIDDLE = -64;

const game = (): NodeDesc =>
  node(
    'game',
    { ...COVER, active: false },
    part(Sprite, { sizeMode: 'custom' }),
    part(BaseButton, { transition: 'scale' }),
    text({ name: 'labName', size: 29, style: 'ink', y: -68, w: 280 }),
    stretched('panel/dark', { name: 'ndMask', w: 304, h: 182, opacity: 190 }, icon('lock', { size: 62, y: 30 })),
    text({ name: 'labInfo', size: 24, y: -22, w: 280 }),
    // A video skips the rest.
    stretched(
      'button/purple-56',
      { name: 'Layout', w: 160, h: 66, x: 62, y: 30 },
      icon('video', { size: 40, x: -42, y: 4 }),
      text({ name: 'labTime', size: 27, x: 22, y: 4, w: 84 }),
    ),
    badge({ name: 'newIcon', key: '新', w: 74, x: -114, y: 80 }),
    badge({ name: 'hotIcon', key: '热门', colour: 'gold', w: 74, x: -114, y: 80 }),
  );

/** The launcher of the small games, with so many rows of covers. */
export function gameLauncher(name: string, Screen: ComponentClass<UISubPlayGameView>, rows: number): NodeDesc {
  const length = rows * (COVER.h + GAP.y) - GAP.y;
  return popup(
    name,
    { w: 684, h: length + 90, y: MIDDLE, title: '更多游戏', bolts: false },
    part(Screen, {
      openAniType: OpenAin.Pop,
      btnClose: at('root/btnClose'),
      ndLayout: at('root/list/content'),
      subPlayImgs: subGameCfg.map(({ iconName }) => pic('ventrelprefabs', `games/${iconName}`)),
    }),
    scrollView(
      { name: 'list', w: WIDTH, h: length, y: MIDDLE - 18, length },
      part(Layout, { type: 'grid', spacingX: GAP.x, spacingY: GAP.y, align: 'center', resize: 'container' }),
      game(),
    ),
  );
}
