import { box, button, editBox, icon, iconButton, KitEditBox, picture, stretched, text } from '@content/interface/kit';
import { type BossBar, bossBar } from '@content/main/Troop/bossBar';
import {
  at,
  Button,
  type ComponentClass,
  type Fields,
  type Item,
  Label,
  Layout,
  type NodeDesc,
  node,
  part,
  Skeleton,
  skel,
  Widget,
} from '@/engine';
import { type EvoluGameEffectCtrl, ItemHpBoss, LaneTuning, type WorldLaneCtrl } from '@/lane';
import { lane, laneFields, laneFront } from './lane';

/** Hangs on two ropes, which pass behind the info bar. */
const title = (): NodeDesc =>
  stretched(
    'plate/sign',
    { name: 'title', w: 222, h: 58, y: 467 },
    [-65, 65].map((x) => picture('rope/thin', { name: 'rope', w: 9, h: 700, x, y: 24 + 350, type: 'tiled' })),
    text({ name: 'labName', size: 72, scale: 0.6, w: 280, y: 3 }),
  );

/** Leads to the next level, or the one before: many are passed quickly. */
const arrow = (name: string, x: number, iconAngle = 0): NodeDesc =>
  iconButton({ name, icon: 'chevron', size: 66, iconSize: 42, iconAngle, x, y: 467, rest: 0.1 });

const preparation = (y: number): NodeDesc =>
  box(
    'ndPreDown',
    {},
    button({ name: 'btnStart', colour: 'yellow', height: 120, w: 320, size: 60, key: '开始战斗', y }),
    arrow('btnLeft', -160, 180),
    arrow('btnRight', 160),
  );

/** Pause and speed-up. */
export const corner = (...where: Item[]): NodeDesc =>
  node(
    'corner',
    { h: 152 },
    where,
    iconButton({ name: 'btnPased', icon: 'pause', x: -309 }),
    node(
      'btnVideoSpeed',
      { x: 278, w: 150, h: 84 },
      node(
        'layout',
        { x: 24, y: 3, z: 1 },
        part(Layout, { type: 'vertical', spacingY: -2, resize: 'container' }),
        text({ name: 'factor', text: 'x1.5', size: 29 }),
        icon('video', { name: 'sprIcon', size: 28 }),
        text({ name: 'labTime', size: 20, digits: true }),
      ),
      stretched('button/blue-84', { name: 'face', w: 150, h: 94 }),
      icon('clock', { name: 'clock', size: 42, x: -42, y: 5 }),
      part(Button, { transition: 'scale' }),
    ),
  );

/** For whoever tunes the lane; shown in test mode only. */
function tuning(): NodeDesc {
  const fields = ['edit1', 'edit2', 'edit3', 'edit4', 'edit5'] as const;
  const hints = ['body', 'reach', 'enemy id', 'body y', 'reach y'];
  const edit = (name: string) => at(name, KitEditBox);
  return node(
    'tuning',
    { y: -110, active: false },
    fields.map((name, i) =>
      editBox({ name, placeholder: hints[i], w: 110, h: 48, size: 20, x: -250 + 120 * i, inputMode: 'numeric' }),
    ),
    iconButton({ name: 'ndEnum', icon: 'skull', colour: 'red', size: 66, x: 330 }),
    part(LaneTuning, {
      edit1: edit('edit1'),
      edit2: edit('edit2'),
      edit3: edit('edit3'),
      edit4: edit('edit4'),
      edit5: edit('edit5'),
      ndEnum: at('ndEnum'),
    }),
  );
}

/** What a world puts around its lane. */
export interface BattleParts<T extends WorldLaneCtrl> {
  /** Of the node; lessons find the start button by it. */
  readonly name: string;
  /** Its controller, and what it binds besides the usual. */
  readonly Ctrl: ComponentClass<T>;
  readonly fields: Fields<T>;
  /** How much higher than in the main world the lane stands. */
  readonly lift?: number;
  /** The bundle of its bases, if they aren't the main world's. */
  readonly homes?: string;
  /** What flies and bursts over the lane, where a world has more than the others. */
  readonly Effects?: typeof EvoluGameEffectCtrl;
  /** Height of the start button. */
  readonly start?: number;
  /** Where soldiers come from: behind them, and in front of them. */
  readonly machine: Item;
  readonly cover?: Item;
  /** Counters, shop, buttons. */
  readonly panels?: Item;
  /** Pause and speed-up, where they don't stand in the lower corners. */
  readonly corners?: NodeDesc;
  /** Over everything else. */
  readonly top?: Item;
  /** The bosses' bar, where it differs from the main world's. */
  readonly bosses?: BossBar;
  /** The words of a new level's banner. */
  readonly news?: string;
}

/** The battle view of a world: its lane with title, start button, pause and the banner of a new level. */
export const battleView = <T extends WorldLaneCtrl>(parts: BattleParts<T>): NodeDesc =>
  node(
    parts.name,
    { w: 750, h: 1334 },
    part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
    lane(parts.lift, parts.homes, parts.Effects),
    parts.machine,
    laneFront(parts.lift, parts.cover),
    title(),
    bossBar('ndBossHp', parts.bosses?.w ?? 480, parts.bosses),
    box('ndGameInfo', {}, box('ndGold')),
    preparation(parts.start ?? -201),
    tuning(),
    parts.panels,
    parts.corners ?? corner(part(Widget, { bottom: 0 })),
    node(
      'upgradeAni',
      { scale: 0.38 },
      part(Skeleton, { data: skel('effect', 'LevelUp') }),
      text({ name: 'text', key: parts.news ?? '机器升级啦', size: 94, y: -108 }),
    ),
    parts.top,
    part(parts.Ctrl, {
      ...laneFields(),
      ndGameInfo: at('ndGameInfo'),
      ndBossHp: at('ndBossHp', ItemHpBoss),
      ndPreDown: at('ndPreDown'),
      btnStart: at('ndPreDown/btnStart'),
      btnLeft: at('ndPreDown/btnLeft'),
      btnRight: at('ndPreDown/btnRight'),
      labName: at('title/labName', Label),
      btnPased: at('corner/btnPased'),
      btnVideoSpeed: at('corner/btnVideoSpeed'),
      tuning: at('tuning', LaneTuning),
      upgradeAni: at('upgradeAni', Skeleton),
      ...parts.fields,
    } as Fields<T>),
  );
