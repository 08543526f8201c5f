import { pauseChoice } from '@content/games/shared/smallgames/parts/pause';
import { endingScene, endingTitle, reachedBar, wayBack } from '@content/games/shared/smallgames/parts/result';
import { backdrop, bar, box, button, iconButton, inLine, kitPicture, panel, paper, text } from '@content/interface/kit';
import {
  at,
  Camera,
  EditBox,
  type Item,
  Label,
  type NodeDesc,
  node,
  ProgressBar,
  part,
  prefabRef,
  Skeleton,
  Sprite,
  skel,
  Widget,
} from '@/engine';
import { ReachedBar } from '@/games/shared/ReachedBar';
import { ButtonCtrl } from '@/games/swords/ButtonCtrl';
import { CameraCtrl } from '@/games/swords/CameraCtrl';
import { DragonCtrl } from '@/games/swords/DragonCtrl';
import { GameSpawnCtrl } from '@/games/swords/GameSpawnCtrl';
import { MapCtrl } from '@/games/swords/MapCtrl';
import { RSD_UIGame } from '@/games/swords/RSD_UIGame';
import { UICtrl } from '@/games/swords/UICtrl';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';
import { LIGHTS } from '../art/wood';
import { clearing } from '../clearing';
import { image } from './basics';
import { child, joystick, ring, sleepy } from './child';

/** What the camera of this game shows; everything else keeps its place on the screen. */
const WOOD = 'wood';
/** Everything of the bar keeps above the dragon's first lap. */
const TOP = 58;
const stretch = (): Item => part(Widget, { top: 0, bottom: 0, left: 0, right: 0 });
const item = (name: string) => prefabRef('rsd_prefabs', `item/${name}`);

/** From back to front. */
const field = (): NodeDesc =>
  node(
    'field',
    { group: WOOD },
    part(GameSpawnCtrl, {
      areas: clearing,
      tree: item('tree'),
      sword: item('sword'),
      shuzhuangPrefab: item('stump'),
      log: item('log'),
      leaves: item('leaves'),
      RSD_UIBuffChoice: prefabRef('rsd_prefabs', 'RSD_UIBuffChoice'),
      treeNodes: at('trees'),
      shuzhuangNodes: at('stumps'),
      effects: at('effects'),
      UI: at('../UI'),
      UIWinOrLose: at('../UIWinOrLose'),
      reachedBar: at('../UIWinOrLose/root/reached', ReachedBar),
    }),
    node('camera', {}, part(Camera, { groups: [WOOD] }), part(CameraCtrl)),
    node('ground', {}, part(MapCtrl, { mapPrefab: item('ground'), lights: LIGHTS })),
    node('stumps'),
    node('trees'),
    node('fires'),
    node(
      'dragon',
      {},
      part(DragonCtrl, {
        dragonHeadPrefab: item('head'),
        dragonBodyPrefab: item('body'),
        dragonTailPrefab: item('tail'),
        dragonBoxPrefab: item('box'),
        dragonHPPrefab: item('hp'),
        dragonDestroyPrefab: item('burst'),
        fire1: item('fire1'),
        fire2: item('fire2'),
        hit_num: item('hit_num'),
        feathers: item('feathers'),
        fireListNode: at('../fires'),
        dragonHP: at('../DragonHP'),
        headLayer: at('../head'),
        numbers: at('../effects'),
        dragonBombNode: at('../dragonBombNode'),
      }),
    ),
    node('DragonHP'),
    node('head'),
    node('dragonBombNode'),
    ring(),
    child(),
    node('effects'),
  );

/** Wood fills the bar, the full bar gives swords, and the swords at hand stand beside it. */
const topBar = (): NodeDesc =>
  node(
    'top',
    { w: 750, h: 2 * TOP },
    part(TopEdge, { distance: TOP }),
    iconButton({ name: 'pause', icon: 'pause', x: -323 }),
    bar(
      { name: 'exBar', w: 250, height: 34, colour: 'yellow', progress: 0, x: -96 },
      inLine(
        { gap: 6, x: 4 },
        text({ name: 'ex', text: '0', size: 26, digits: true }),
        text({ name: 'exMax', text: '/ 6', size: 26, digits: true }),
      ),
      image('wood', 'log/disc', { x: -128 }),
      text({ name: 'level', text: '0', size: 34, x: -128, digits: true }),
      image('prize', 'sword/alone', { x: 128, scale: 0.56, angle: -38 }),
      text({ name: 'weaponRewardNum', text: 'X2', size: 26, x: 150, y: -17, digits: true }),
    ),
    node(
      'swords',
      { x: 188, w: 146, h: 60 },
      part(Sprite, { frame: kitPicture('plate/counter'), type: 'sliced', sizeMode: 'custom' }),
      text({ name: 'weaponNum', text: '1', size: 34, x: 18, w: 88, digits: true }),
      image('look', 'sword/alone', { x: -58, scale: 0.66, angle: -38 }),
    ),
    image('evening', 'moon', { x: 322 }, text({ name: 'levelNum', text: '1', size: 34, y: -1, digits: true })),
  );

/** The panel of the seconds; gone while the dragon is there. */
const alarmClock = (): NodeDesc =>
  node(
    'clock',
    { w: 148, h: 158 },
    part(TopEdge, { distance: 2 * TOP + 85 }),
    image('look', 'clock'),
    text({ name: 'daojishi', text: '35', size: 52, y: -6, w: 84, style: 'ink', digits: true }),
  );

const hud = (): NodeDesc =>
  node(
    'hud',
    { w: 750, h: 1334 },
    stretch(),
    part(UICtrl, {
      ex: at('top/exBar/layout/ex', Label),
      exMax: at('top/exBar/layout/exMax', Label),
      exBar: at('top/exBar', ProgressBar),
      level: at('top/exBar/level', Label),
      weaponRewardNum: at('top/exBar/weaponRewardNum', Label),
      weaponNum: at('top/swords/weaponNum', Label),
      levelNum: at('top/evening/levelNum', Label),
      daojishi: at('clock/daojishi', Label),
      bossComing: at('bossComing'),
    }),
    topBar(),
    alarmClock(),
    // Plays once and leaves nothing behind.
    node('bossComing', { y: 250, active: false }, part(Skeleton, { data: skel('rsd_prefabs', 'bedtime') })),
  );

const RESULT = 460;
/** He sleeps beside the child, or around it. */
const ending = (name: string, isWon: boolean): NodeDesc => {
  const picture = image('picture', isWon ? 'ending/won' : 'ending/lost', { y: 100 });
  const words = { title: isWon ? '还没睡！' : '晚安……', scene: picture };
  return box(
    name,
    { active: false },
    endingScene('scene', isWon, words, RESULT),
    endingTitle('title', isWon, words, RESULT),
  );
};
/** One back button serves both. */
const result = (): NodeDesc =>
  node(
    'UIWinOrLose',
    { w: 750, h: 1334, active: false },
    backdrop(),
    box(
      'root',
      { y: 30 },
      ending('ndWin', true),
      ending('ndFail', false),
      reachedBar(RESULT),
      wayBack('backToMainMenuBtn', RESULT),
    ),
  );

const pauseWindow = (): NodeDesc =>
  box(
    'pauseUI',
    { w: 750, h: 1334, active: false },
    backdrop(),
    panel({ w: 560, h: 400, title: '暂停' }),
    image('yawn', 'clock', { y: 92, scale: 0.8 }),
    // In a corner where nobody taps for fun.
    node('gmNode', { x: 226, y: 140, w: 90, h: 90 }),
    pauseChoice(),
  );

/** For testers; the texts are for nobody else. */
const tests = (): Item[] => {
  const test = (name: string, words: string, i: number): NodeDesc =>
    button({
      name,
      w: 116,
      height: 56,
      size: 20,
      colour: 'grey',
      text: words,
      x: -306 + i * 122,
      y: -560,
      active: false,
    });
  return [
    test('btnAdd', '+1', 0),
    test('btnDel', '-1', 1),
    test('btnAdd100', '+100999', 2),
    test('btnAddHurt', '99999', 3),
    test('addBuff', 'buff', 4),
    paper(
      { name: 'buffID', w: 116, h: 56, x: 304, y: -560, active: false },
      part(EditBox, { textLabel: at('text', Label), inputMode: 'numeric', maxLength: 6 }),
      text({ text: '', size: 24, style: 'ink' }),
    ),
  ];
};

const buttons = (): NodeDesc =>
  node(
    'buttons',
    { w: 750, h: 1334 },
    stretch(),
    part(ButtonCtrl, {
      pause: at('../hud/top/pause'),
      pauseUI: at('pauseUI'),
      continueBtn: at('pauseUI/btnPlay'),
      backToMainMenu: at('pauseUI/btnBackHome'),
      backToMainMenuBtn: at('../UIWinOrLose/root/backToMainMenuBtn'),
      GMButton: at('pauseUI/gmNode'),
      buffID: at('buffID', EditBox),
    }),
    tests(),
    pauseWindow(),
  );

/** The wood lies behind, and windows come in front of what the player reads. */
export const gameScreen = (): NodeDesc =>
  node(
    'RSD_UIGame',
    { w: 750, h: 1334 },
    part(RSD_UIGame),
    stretch(),
    field(),
    joystick(),
    hud(),
    node('UI', { w: 750, h: 1334 }, sleepy()),
    result(),
    buttons(),
  );
