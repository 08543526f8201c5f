import {
  bar,
  button,
  icon,
  iconPath,
  inLine,
  kitPicture,
  listView,
  picture,
  plate,
  popup,
  row,
  text,
  timer,
} from '@content/interface/kit';
import {
  at,
  type Component,
  type ComponentClass,
  Label,
  type NodeDesc,
  part,
  Sprite,
  type SpriteFrame,
} from '@/engine';
import { OpenAin } from '@/framework';
import { type Bound, type Labels, type Screen, under } from './bound';

export type PotionRow = Component &
  Labels<'lblDesc' | 'lblLev' | 'lblBar' | 'lblTime' | 'lblDuration'> &
  Bound<'spBar' | 'icon', Sprite> &
  Bound<'btn'> & { bottles: SpriteFrame[] };

const potion = (controller: ComponentClass<PotionRow>): NodeDesc =>
  row(
    { name: 'item', w: 588, h: 172 },
    picture('effect/glow', { name: 'glow', w: 170, h: 170, x: -218, y: 6, opacity: 150 }),
    icon('potion', { name: 'icon', size: 116, x: -218, y: 10 }),
    plate({ name: 'level', w: 62, x: -218, y: -56, textName: 'lblLev', text: '1' }),
    text({ name: 'lblDesc', size: 29, style: 'ink', align: 'left', x: -140, y: 50, w: 310 }),
    bar({ name: 'progress', w: 216, colour: 'green', x: -26, y: -22, label: 'lblBar', text: '0/2', progress: 0 }),
    button(
      { name: 'btn', colour: 'purple', w: 176, x: 188, y: -22, key: '喝！', icon: 'video' },
      // So long it works.
      inLine(
        { name: 'duration', align: 'right', x: 88, y: 72, gap: 4 },
        icon('clock', { size: 30 }),
        text({ name: 'lblDuration', size: 23, style: 'soft' }),
      ),
    ),
    timer({ name: 'time', w: 176, x: 188, y: -20, textName: 'lblTime' }),
    part(controller, {
      lblDesc: at('lblDesc', Label),
      lblLev: at('level/lblLev', Label),
      lblBar: at('progress/lblBar', Label),
      lblTime: at('time/lblTime', Label),
      lblDuration: at('btn/duration/lblDuration', Label),
      spBar: at('progress/bar', Sprite),
      btn: at('btn'),
      icon: at('icon', Sprite),
      bottles: (['potion', 'potionRed', 'potionGold'] as const).map((name) => kitPicture(iconPath(name, 116))),
    }),
  );

export type PotionScreen = Screen & Bound<'btnClose' | 'ndList'>;
export const potions = (
  name: string,
  screen: ComponentClass<PotionScreen>,
  item: ComponentClass<PotionRow>,
): NodeDesc =>
  popup(
    name,
    { w: 652, h: 680, title: '增幅药水' },
    part(screen, { openAniType: OpenAin.Pop, ...under('root', 'btnClose', 'ndList') }),
    listView({ name: 'ndList', w: 610, h: 580, y: -22, gap: 14 }, potion(item)),
  );
