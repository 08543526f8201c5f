import {
  at,
  Button,
  Label,
  type NodeDesc,
  node,
  PolygonCollider,
  part,
  pic,
  Skeleton,
  Sprite,
  skel,
  Widget,
} from '@/engine';
import { VentrelGameTopInfoCtrl, VentrelGrid, VentrelShop } from '@/gearboard';
import { EvoluCampType, EvoluGameEffectCtrl, ItemBase, ItemHpBoss, LANE, LaneTuning } from '@/lane';
import { EvoluGameCtrl } from '@/worlds/main/battle/EvoluGameCtrl';
import type { IconName } from '../../interface/draw/icons';
import {
  bar,
  box,
  button,
  editBox,
  icon,
  iconButton,
  inLine,
  KitEditBox,
  kitPicture,
  picture,
  stretched,
  text,
} from '../../interface/kit';
import { bossBar } from '../../Troop/bossBar';
import * as board from './gearBoard';

const FOOT = -433;
const BASE = 0.96;
const NAME = 'EvoluGameCtrl';

/** The building stands behind the lane, its name tells whose it is. */
const building = (side: 'own' | 'foe'): NodeDesc =>
  node(
    side,
    { x: side === 'own' ? -LANE.gateX : LANE.gateX, y: FOOT, scaleX: side === 'own' ? BASE : -BASE, scaleY: BASE },
    node('house', {}, part(Skeleton, { data: skel('map', side === 'own' ? 'base' : 'baseEnemy') })),
    node('top', {}, part(Sprite)),
    node('cracks', { y: 88, active: false }, part(Sprite)),
  );

function base(side: 'own' | 'foe'): NodeDesc {
  const name = side === 'own' ? 'ndOurSideBase' : 'ndEnemyBase';
  const house = (child: string) => `../buildings/${side}/${child}`;
  const x = side === 'own' ? -LANE.gateX : LANE.gateX;
  const [half, low, high] = [LANE.baseHalf, LANE.baseBottom - FOOT, LANE.baseTop - FOOT];
  const outline = (width: number, height: number) => ({
    points: [
      { x: -width, y: low },
      { x: width, y: low },
      { x: width, y: height },
      { x: -width, y: height },
    ],
  });
  return node(
    name,
    { x, y: FOOT },
    node('ndAtted', {}, part(PolygonCollider, outline(half, high))),
    node('ndDoor', {}, part(PolygonCollider, outline(half * 0.4, 90))),
    node('ndOut', { y: LANE.gateY - FOOT }),
    part(ItemBase, {
      campType: side === 'own' ? EvoluCampType.OurSide : EvoluCampType.Enemy,
      sprDown: at(house('house'), Skeleton),
      sprTop: at(house('top'), Sprite),
      cracks: at(house('cracks'), Sprite),
      crackPictures: [pic('effect', 'crack1'), pic('effect', 'crack2')],
      ndAtted: at('ndAtted', PolygonCollider),
      ndDoor: at('ndDoor', PolygonCollider),
      ndOut: at('ndOut'),
      sprPro: at(`../hp/${side}/bar`, Sprite),
      labHp: at(`../hp/${side}/labHp`, Label),
    }),
  );
}

const baseHp = (side: 'own' | 'foe'): NodeDesc =>
  bar({
    name: side,
    x: side === 'own' ? -281 : 281,
    y: -144,
    w: 146,
    colour: side === 'own' ? 'blue' : 'red',
    label: 'labHp',
    active: false,
  });

const effectPicture = (name: string) => kitPicture(`effect/${name}`);
const flying = (name: string, what: IconName): NodeDesc => icon(what, { name, size: 64, active: false });

const effects = (): NodeDesc =>
  node(
    'ndEffectCtrl',
    {},
    flying('ndGoldAni', 'coin'),
    flying('ndDiamAni', 'gem'),
    flying('ndMuscleAni', 'meat'),
    flying('ndFoodAni', 'meat'),
    text({ name: 'ndLabAni', size: 58, active: false }),
    box('ndDieAni', { active: false }),
    part(EvoluGameEffectCtrl, {
      ndGoldAni: at('ndGoldAni'),
      ndDiamAni: at('ndDiamAni'),
      ndMuscleAni: at('ndMuscleAni'),
      ndFoodAni: at('ndFoodAni'),
      ndLabAni: at('ndLabAni'),
      ndDieAni: at('ndDieAni'),
      pictures: {
        hit: effectPicture('hit'),
        crit: effectPicture('crit'),
        dust: effectPicture('dust'),
        ghost: effectPicture('ghost'),
      },
    }),
  );

/** The lower edge of the machine's case again: soldiers that fall out of it are seen below it only. */
const machineEdge = (): NodeDesc =>
  node(
    'edge',
    { w: 696, h: 512, y: 187 },
    part(Sprite, {
      frame: kitPicture('machine/case'),
      type: 'filled',
      fillDir: 'vertical',
      fillRange: 0.062,
      sizeMode: 'custom',
    }),
  );

/** Hangs on two ropes, which pass behind the info bar. */
const title = (): NodeDesc =>
  stretched(
    'plate/sign',
    { name: 'title', w: 222, h: 58, y: 467 },
    [-65, 65].map((x) => picture('rope/thin', { name: 'rope', w: 9, h: 700, x, y: 24 + 350, type: 'tiled' })),
    text({ name: 'labName', size: 72, scale: 0.6, w: 236, y: 3 }),
  );

const preparation = (): NodeDesc =>
  box(
    'ndPreDown',
    {},
    button({ name: 'btnStart', colour: 'yellow', height: 120, w: 320, size: 60, key: '开始战斗', y: -201 }),
    iconButton({ name: 'btnLeft', icon: 'chevron', size: 66, iconSize: 42, iconAngle: 180, x: -160, y: 467 }),
    iconButton({ name: 'btnRight', icon: 'chevron', size: 66, iconSize: 42, x: 160, y: 467 }),
  );

/** Pause and speed-up hold on to the window's lower edge. */
const corner = (): NodeDesc =>
  node(
    'corner',
    { h: 152 },
    part(Widget, { bottom: 0 }),
    iconButton({ name: 'btnPased', icon: 'pause', x: -309 }),
    node(
      'btnVideoSpeed',
      { x: 278, w: 150, h: 84 },
      inLine(
        { name: 'layout', x: 24, y: -13, z: 1, gap: 4 },
        icon('video', { name: 'sprIcon', size: 28 }),
        text({ name: 'labTime', size: 20, digits: true }),
      ),
      stretched('button/blue-84', { name: 'face', w: 150, h: 94 }),
      icon('clock', { name: 'clock', size: 42, x: -42, y: 5 }),
      text({ name: 'factor', text: 'x1.5', size: 29, x: 24, y: 15 }),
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

/** The node "EvoluGameCtrl" of the home hub. */
export const battleView = (): NodeDesc =>
  node(
    NAME,
    { w: 750, h: 1334 },
    part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
    box('buildings', {}, building('own'), building('foe')),
    base('own'),
    base('foe'),
    box('ndTroop'),
    box('ndBullet'),
    effects(),
    board.shopShade(),
    board.machineCase(),
    board.conveyorBelt(board.MAIN_BOARD),
    board.gearGrid(board.MAIN_BOARD),
    box('ndRiders'),
    machineEdge(),
    board.spout(),
    box('hp', {}, baseHp('own'), baseHp('foe')),
    title(),
    board.infoBar(board.MAIN_BOARD),
    bossBar('ndBossHp', 480, { y: 457 }),
    box('ndGameInfo', {}, box('ndGold')),
    preparation(),
    tuning(),
    board.gearShop(board.MAIN_BOARD),
    corner(),
    board.dragLayer(),
    node(
      'upgradeAni',
      { y: 254 },
      part(Skeleton, { data: skel('effect', 'LevelUp') }),
      text({ name: 'text', key: '升级啦', size: 62, y: -112 }),
    ),
    part(EvoluGameCtrl, {
      ndOurSideBase: at('ndOurSideBase', ItemBase),
      ndEnemyBase: at('ndEnemyBase', ItemBase),
      ndTroopRoot: at('ndTroop'),
      ndRiders: at('ndRiders'),
      ndBullet: at('ndBullet'),
      ndEffectCtrl: at('ndEffectCtrl', EvoluGameEffectCtrl),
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
      machine: ['machine', 'edge', 'spout'].map((name) => at(name)),
      ndConveyorBelt: at(board.BOARD_NODES.belt),
      ventrelGrid: at(board.BOARD_NODES.grid, VentrelGrid),
      gearShop: at(board.BOARD_NODES.shop, VentrelShop),
      GameTopInfoCtrl: at(board.BOARD_NODES.info, VentrelGameTopInfoCtrl),
    }),
  );
