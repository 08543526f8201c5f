import type { IconName } from '@content/interface/draw/icons';
import {
  box,
  button,
  icon,
  iconPath,
  inLine,
  kitPicture,
  picture,
  plate,
  popup,
  reward,
  stepButton,
  stretched,
  text,
} from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, node, part, pic, Skeleton, Sprite } from '@/engine';
import { OpenAin } from '@/framework';
import { DungeonFoes } from '@/worlds/shared/dungeons/DungeonFoes';
import { DungeonLadder } from '@/worlds/shared/dungeons/DungeonLadder';
import type { DungeonSel } from '@/worlds/shared/dungeons/DungeonSel';

const STEPS = 5;
const PITCH = 112;

const figure = (name: string, x: number, scale: number): NodeDesc =>
  node(name, { x, scaleX: -scale, scaleY: scale, active: false }, part(Skeleton));

/** Who waits in the chosen level. */
const scene = (): NodeDesc =>
  node(
    'scene',
    { y: 197 },
    part(Sprite, { frame: pic('prefabs', 'dungeon/scene') }),
    box(
      'floor',
      { y: -118 },
      figure('left', -92, 0.84),
      figure('right', 92, 0.84),
      figure('middle', 0, 0.96),
      figure('boss', 0, 0.455),
    ),
    plate({ name: 'name', look: 'own', w: 290, y: 116, textName: 'labBoss' }),
    part(DungeonFoes, {
      boss: at('floor/boss', Skeleton),
      soldiers: ['middle', 'left', 'right'].map((name) => at(`floor/${name}`, Skeleton)),
      labBoss: at('name/labBoss', Label),
    }),
  );

const look = (name: string, colour: 'green' | 'blue' | 'grey', sign?: IconName): NodeDesc =>
  picture(`round/${colour}-66`, { name, w: 76, h: 76 }, sign && icon(sign, { size: 34, y: 3.5 }));
const step = (_: unknown, i: number): NodeDesc =>
  box(
    `step${i}`,
    { x: (i - (STEPS - 1) / 2) * PITCH },
    look('won', 'green', 'check'),
    look('open', 'blue', 'sword'),
    look('closed', 'grey', 'lock'),
    text({ name: 'labName', size: 24, style: 'ink', y: -52 }),
    inLine(
      { name: 'reward', y: -80, gap: 3 },
      icon('gem', { size: 26 }),
      text({ name: 'labReward', size: 22, style: 'ink' }),
    ),
  );

const ladder = (): NodeDesc =>
  node(
    'ladder',
    { y: -40 },
    stretched('panel/well', { name: 'rope', w: (STEPS - 1) * PITCH, h: 24 }),
    picture('effect/glow', { name: 'mark', w: 150, h: 150 }),
    Array.from({ length: STEPS }, step),
    part(DungeonLadder, {
      steps: Array.from({ length: STEPS }, (_, i) => at(`step${i}`)),
      mark: at('mark'),
    }),
  );

/** A screen that chooses a level of a dungeon. `keys`: one for each daily dungeon. */
export const dungeonSel = (
  name: string,
  screen: ComponentClass<DungeonSel>,
  title: string,
  keys: IconName[],
): NodeDesc =>
  popup(
    name,
    { w: 640, h: 880, y: -40, title, titleName: 'labTitle', close: 'btnColse' },
    part(screen, {
      openAniType: OpenAin.Pop,
      labTitle: at('root/panel/ribbon/labTitle', Label),
      labName: at('root/level/labName', Label),
      btnSub: at('root/btnSub'),
      btnAdd: at('root/btnAdd'),
      ndItemDiamond: at('root/ndItemDiamond'),
      ndFree: at('root/Layout1'),
      labFree: at('root/Layout1/labNum', Label),
      sprKey: at('root/Layout1/sprKey', Sprite),
      sprKeyList: keys.map((key) => kitPicture(iconPath(key, 44))),
      btnColse: at('root/btnColse'),
      btnJoin: at('root/btnJoin'),
      btnVideo: at('root/btnVideo'),
      foes: at('root/scene', DungeonFoes),
      ladder: at('root/ladder', DungeonLadder),
    }),
    scene(),
    plate({ name: 'level', look: 'sign', w: 200, y: 46, textName: 'labName' }),
    stepButton({ name: 'btnSub', x: -290, y: 197, back: true }),
    stepButton({ name: 'btnAdd', x: 290, y: 197 }),
    ladder(),
    reward({ name: 'ndItemDiamond', icon: 'gem', w: 220, h: 132, y: -205 }),
    inLine(
      { name: 'Layout1', y: -298, gap: 10 },
      icon(keys[0] ?? 'key', { name: 'sprKey', size: 44 }),
      text({ key: '今日免费次数', size: 27, style: 'ink' }),
      text({ name: 'labNum', size: 30, style: 'ink' }),
    ),
    button({ name: 'btnJoin', colour: 'yellow', height: 104, w: 320, y: -384, key: '挑战' }),
    button({ name: 'btnVideo', colour: 'purple', height: 104, w: 320, y: -384, icon: 'video', key: '挑战' }),
  );
