import { backdrop, box, button, icon, picture, plate, popup, stretched, text } from '@content/interface/kit';
import {
  at,
  BlockInput,
  type ComponentClass,
  Label,
  type NodeDesc,
  node,
  part,
  pic,
  RichText,
  Sprite,
  type SpriteFrame,
  Widget,
} from '@/engine';
import { OpenAin } from '@/framework';
import { type Bound, type Labels, richText, type Screen, under } from './bound';

/** The main world's story. */
const SPEAKERS = Array.from({ length: 5 }, (_, i) => pic('icon', `story/speaker${i}`));
const COMICS = Array.from({ length: 6 }, (_, i) => pic('story', `comic${i + 1}`));

export type TalkScreen = Screen &
  Bound<'ndLeft' | 'ndRight' | 'btnClose'> &
  Bound<'sprLeft' | 'sprRight', Sprite> &
  Labels<'labTalk'> & { sprList: SpriteFrame[] };

/** Somebody behind the box; the one on the right looks to the left. */
const side = (name: string, x: number): NodeDesc =>
  box(
    name,
    { x, y: 116 },
    node(
      name === 'ndLeft' ? 'sprLeft' : 'sprRight',
      { scaleX: x < 0 ? 1.45 : -1.45, scaleY: 1.45, ay: 0 },
      part(Sprite),
    ),
    plate({ name: 'name', look: x < 0 ? 'own' : 'gold', w: 236, y: -2, textName: 'labName' }),
  );

export const talk = (name: string, screen: ComponentClass<TalkScreen>, speakers = SPEAKERS): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(screen, {
      openAniType: OpenAin.None,
      btnClose: at('btnClose'),
      ...under('root', 'ndLeft', 'ndRight'),
      sprLeft: at('root/ndLeft/sprLeft', Sprite),
      sprRight: at('root/ndRight/sprRight', Sprite),
      labTalk: at('root/labTalk', Label),
      sprList: speakers,
    }),
    backdrop({ darkness: 120 }),
    node('btnClose', { w: 750, h: 3000 }, part(BlockInput)),
    node(
      'root',
      { w: 750, h: 300 },
      part(Widget, { bottom: 150 }),
      stretched('panel/plain', { name: 'box', w: 722, h: 262, y: -8 }),
      side('ndLeft', -206),
      side('ndRight', 206),
      text({ name: 'labTalk', size: 34, style: 'ink', align: 'left', x: -310, y: -6, w: 620, h: 180, wrap: true }),
      picture('icon/arrow', { name: 'next', w: 46, h: 46, x: 308, y: -96, tint: 0xc98846 }),
    ),
  );

export type MissionScreen = Screen &
  Bound<'ndIcon' | 'btnColse' | 'hint'> &
  Labels<'labLevel' | 'labReward'> &
  Bound<'labInfo', RichText>;
export const mission = (name: string, screen: ComponentClass<MissionScreen>, comics = COMICS): NodeDesc =>
  popup(
    name,
    { w: 680, h: 700, titleName: 'labLevel', close: false, ribbon: { w: 440 } },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'ndIcon', 'btnColse', 'hint'),
      labLevel: at('root/panel/ribbon/labLevel', Label),
      labInfo: at('root/labInfo', RichText),
      labReward: at('root/reward/labReward', Label),
    }),
    node(
      'ndIcon',
      { y: 118 },
      comics.map((frame, i) => node(`comic${i + 1}`, { active: i === 0 }, part(Sprite, { frame, sizeMode: 'raw' }))),
    ),
    stretched(
      'plate/counter',
      { name: 'reward', w: 156, h: 60, y: -38 },
      icon('gem', { size: 62, x: -68 }),
      text({ name: 'labReward', text: 'x0', size: 29, x: 16, w: 104 }),
    ),
    richText({ name: 'labInfo', size: 30, w: 580, y: -124 }),
    button({ name: 'btnColse', colour: 'yellow', height: 104, w: 320, y: -246, key: '领取奖励' }),
    text({ name: 'hint', key: '点击空白处关闭', size: 24, y: -394, w: 500 }),
  );
