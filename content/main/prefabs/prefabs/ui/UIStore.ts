import type { IconName } from '@content/interface/draw/icons';
import {
  backdrop,
  box,
  closeButton,
  icon,
  inLine,
  panel,
  paper,
  ribbon,
  stretched,
  text,
} from '@content/interface/kit';
import { at, type NodeDesc, node, part, pic, prefab } from '@/engine';
import { BaseButton, OpenAin } from '@/framework';
import { UIStore } from '@/worlds/main/screens/UIStore';
import { greenTick, payButton, storePicture } from '../../parts/offers';

const PACKS = ['ADS1', 'ADS2', 'ADS3'];
const TAB = { w: 204, h: 66 };

const tab = (name: string, x: number, sign: IconName, key: string): NodeDesc => {
  const words = { key, x: 20, w: TAB.w - 74 };
  return node(
    name,
    { w: TAB.w, h: 88, x },
    stretched('tabs/page', { name: 'Background', ...TAB }, text({ ...words, size: 25 })),
    stretched('tabs/page-chosen', { name: 'light', ...TAB }, text({ ...words, size: 26, style: 'ink' })),
    icon(sign, { size: 44, x: -70 }),
    part(BaseButton, { transition: 'none', invertTime: 0.2 }),
  );
};

const pack = (_: string, i: number): NodeDesc =>
  box(
    `item${i + 1}`,
    { x: (i - 1) * 210 },
    storePicture('picture', { y: 92 }, PACKS[i]),
    icon('ticket', { size: 52, x: -46, y: -36 }),
    text({ name: 'num', text: 'x0', size: 38, align: 'left', x: -14, y: -36 }),
    payButton({ name: 'btnGet', w: 184, y: -118 }),
  );

export default prefab(() =>
  node(
    'UIStore',
    { w: 750, h: 1334 },
    part(UIStore, {
      openAniType: OpenAin.Pop,
      toggle1: at('root/tabs'),
      rootAd: at('root/rootAd'),
      rootDia: at('root/rootDia'),
      rootGold: at('root/rootGold'),
      BtnClose: at('root/BtnClose'),
      pictures: Object.fromEntries(PACKS.map((name) => [name, pic('prefabs', `store/${name}`)])),
    }),
    backdrop(),
    box(
      'root',
      { y: -30 },
      storePicture('keeper', { y: 392 }),
      panel({ w: 694, h: 640 }),
      storePicture('awning', { y: 290 }),
      ribbon({ w: 360, y: 322, key: '商城' }),
      paper({ name: 'page', w: 650, h: 458, y: -66 }),
      box(
        'tabs',
        { y: 188 },
        tab('tab1', -214, 'ticket', '免广告劵'),
        tab('tab2', 0, 'gem', '钻石'),
        tab('tab3', 214, 'coin', '金币'),
      ),
      inLine(
        { name: 'info', y: 122, gap: 26 },
        ['跳过视频广告', '直接获得奖励'].map((key) =>
          inLine({ gap: 8 }, greenTick({ size: 34 }), text({ key, size: 25, style: 'soft' })),
        ),
      ),
      box('rootAd', { y: -86 }, PACKS.map(pack)),
      box('rootDia', { active: false }),
      box('rootGold', { active: false }),
      closeButton({ name: 'BtnClose', x: 336, y: 306 }),
    ),
  ),
);
