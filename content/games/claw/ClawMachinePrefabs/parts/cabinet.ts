import { bar, box, button, icon, iconButton, picture, stretched, text } from '@content/interface/kit';
import { at, Label, Mask, type NodeDesc, node, part, pic, prefabRef, Skeleton, Sprite, skel } from '@/engine';
import { BaseButton } from '@/framework';
import { ClawMachine_buttonCtrl } from '@/games/claw/ClawMachine_buttonCtrl';
import { ClawMachine_handCtrl } from '@/games/claw/ClawMachine_handCtrl';
import { ClawMachine_MachineCtrl } from '@/games/claw/ClawMachine_MachineCtrl';
import { ClawMachine_tubeCtrl } from '@/games/claw/ClawMachine_tubeCtrl';
import { ClawMachineGameDownInfoCtrl } from '@/games/claw/ClawMachineGameDownInfoCtrl';
import { ClawMachineGameTopInfoCtrl } from '@/games/claw/ClawMachineGameTopInfoCtrl';
import { BUCKET, HAND, HINGES, PANE } from '@/games/claw/rules/plan';
import { LANE } from '@/lane';
import { clawPicture } from './prizes';

/** How much higher than in the main world the lane stands. */
export const LIFT = 680;
/** The cabinet's node in the window; all its places are seen from there. */
const PLACE = { y: 195 };
/** Pictures of the whole cabinet have their middle here. */
const MIDDLE = -540;

const item = (name: string) => prefabRef('ClawMachinePrefabs', `item/${name}`);

const finger = (side: 'left' | 'right'): NodeDesc =>
  node(side, {}, clawPicture('claw/finger', { ...HINGES[side], scaleX: side === 'left' ? -1 : 1 }));

/** Carriage, rope and fingers; their bodies are the rules'. */
const hand = (): NodeDesc =>
  node(
    'hand',
    HAND,
    part(ClawMachine_handCtrl, {
      grabButton: at('../../../root/grab/grabButton'),
      carriage: at('node/node'),
      looks: at('node/node/looks'),
      leftFinger: at('node/left/finger'),
      rightFinger: at('node/right/finger'),
    }),
    box(
      'node',
      {},
      finger('left'),
      finger('right'),
      node(
        'node',
        { y: -80 },
        node(
          'line',
          { w: 12, h: 700, ay: 0, y: 56 },
          part(Sprite, { frame: pic('ClawMachineImgs', 'claw/rope'), type: 'tiled', sizeMode: 'custom' }),
        ),
        box(
          'looks',
          {},
          clawPicture('claw/head'),
          clawPicture('claw/head-glad', { active: false }),
          clawPicture('claw/head-sorry', { active: false }),
        ),
      ),
    ),
  );

/** For testers: the pause has a spot that shows them. */
const testButtons = (): NodeDesc =>
  box(
    'front',
    { active: false },
    part(ClawMachine_buttonCtrl),
    iconButton({ name: 'downStone', icon: 'mountain', size: 66, x: -100, y: -170 }),
    iconButton({ name: 'downBox', icon: 'gift', size: 66, x: 0, y: -170 }),
    iconButton({ name: 'downRole', icon: 'helmet', size: 66, x: 100, y: -170 }),
    iconButton({ name: 'showBuff', icon: 'chest', size: 66, x: 200, y: -170 }),
    iconButton({ name: 'levelUP', icon: 'home', size: 66, x: -287.778, y: -701.389 }),
  );

/** The cabinet with everything in it. */
export const cabinet = (): NodeDesc =>
  node(
    'cabinet',
    PLACE,
    part(ClawMachine_MachineCtrl, {
      itemNode: at('item'),
      light: at('item/light'),
      stonePrefab: item('stone'),
      boxPrefab: item('box'),
      rolePrefab: item('role'),
      rolePicList: Array.from({ length: 18 }, (_, i) => prefabRef('ClawMachinePrefabs', `rolePic/ani${i + 1}`)),
      hand: at('middle/hand', ClawMachine_handCtrl),
      tube: at('chute', ClawMachine_tubeCtrl),
      front: at('front'),
      gate: at('../root/gate'),
    }),
    clawPicture('cabinet/back', { y: MIDDLE }),
    clawPicture('cabinet/cushion', { y: MIDDLE }),
    box('item', {}, clawPicture('prize/light', { active: false })),
    clawPicture('cabinet/post', { y: MIDDLE }),
    node(
      'chute',
      { x: BUCKET.x, y: BUCKET.y },
      part(Skeleton, { data: skel('ClawMachinePrefabs', 'bucket') }),
      part(ClawMachine_tubeCtrl),
    ),
    node('middle', paneProps(), part(Mask), hand()),
    clawPicture('cabinet/glass', { y: MIDDLE }),
    clawPicture('cabinet/frame', { y: MIDDLE }),
    // The tallest windows look further: there its wood goes on.
    picture('bar/white', { name: 'foot', w: 746, h: 300, y: MIDDLE - 649, tint: 0xc98846 }),
    testButtons(),
  );

/** A node that covers the window in the cabinet, with the cabinet's own origin. */
function paneProps() {
  const [w, h] = [PANE.right - PANE.left, PANE.top - PANE.bottom];
  return { w, h, ax: -PANE.left / w, ay: -PANE.bottom / h };
}

/** Two looks of one button: ready, and pressed for as long as the claw rests. */
const grabButton = (): NodeDesc =>
  box(
    'grab',
    { y: -606 },
    button({ name: 'grabButton', colour: 'yellow', height: 104, w: 300, key: '抓', size: 50, calm: true }),
    stretched(
      'button/yellow-104-pressed',
      { name: 'button_pressed', w: 310, h: 114, active: false },
      text({ key: '抓', size: 50, y: -1.5, w: 266, opacity: 150 }),
    ),
  );

/** What stands over the cabinet: the bar that tells when the claw is ready, the buttons, and who flies to our gate. */
export const controls = (): NodeDesc =>
  box(
    'root',
    {},
    node(
      'gearTopInfo',
      { x: 24, y: 105 },
      part(ClawMachineGameTopInfoCtrl, {
        lblExp: at('lblExp', Label),
        spExpBar: at('rest/bar', Sprite),
        ndBox: at('ndBox'),
      }),
      bar({ name: 'rest', w: 460, height: 34, colour: 'yellow', progress: 1 }),
      icon('claw', { x: -240, size: 60 }),
      text({ name: 'lblExp', text: '1', active: false }),
      box('ndBox', { active: false }),
    ),
    iconButton({ name: 'btnPased', icon: 'pause', x: -309, y: -608 }),
    grabButton(),
    box('gate', { x: -LANE.gateX, y: LANE.gateY + LIFT }),
  );

/** The dice panel that this game has, too: only its clock is seen. */
export const hiddenDice = (): NodeDesc =>
  box(
    'ndBottom',
    {},
    part(ClawMachineGameDownInfoCtrl, {
      labTime: at('../enemyClock/labTime', Label),
      spDice1: at('dice/spDice1', Skeleton),
      spDice2: at('dice/spDice2', Skeleton),
      spDice3: at('dice/spDice3', Skeleton),
      sprPro: at('dice/sprPro', Sprite),
      btnDice: at('dice/btnDice'),
    }),
    box(
      'dice',
      { active: false },
      [1, 2, 3].map((i) => node(`spDice${i}`, {}, part(Skeleton))),
      node('sprPro', {}, part(Sprite)),
      node('btnDice', {}, part(BaseButton)),
    ),
  );
