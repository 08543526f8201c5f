import type { IconName } from '@content/interface/draw/icons';
import {
  backdrop,
  box,
  button,
  closeButton,
  editBox,
  icon,
  kitPicture,
  panel,
  picture,
  ribbon,
  stretched,
  text,
} from '@content/interface/kit';
import {
  at,
  type ComponentClass,
  EditBox,
  type Item,
  Label,
  type NodeDesc,
  node,
  part,
  pic,
  Slider,
  Sprite,
} from '@/engine';
import { BaseButton, OpenAin } from '@/framework';
import type { GameSettings } from '@/worlds/shared/settings/GameSettings';

const PANEL = { w: 600, h: 500 };
const PAGE = 'root/page';
const ROWS = [150, 62, -26, -126];
const SLIDER = { w: 262, x: 85 };

const heading = (row: number, sign: IconName, key: string, w = 142): Item[] => [
  icon(sign, { size: 56, x: -232, y: ROWS[row] }),
  text({ name: 'heading', key, size: 31, style: 'ink', align: 'left', x: -190, y: ROWS[row], w }),
];

const volume = (name: string, row: number): NodeDesc => {
  const { w, x } = SLIDER;
  const rim = { w: w + 9, h: 33 };
  return node(
    name,
    { w, h: 80, x, y: ROWS[row] },
    stretched('bar/track-24', { name: 'track', ...rim }),
    node(
      'Background2',
      { w, h: 24 },
      part(Sprite, { frame: kitPicture('bar/yellow-24'), type: 'filled', sizeMode: 'custom' }),
    ),
    stretched('bar/rim-24', { name: 'rim', ...rim }),
    picture('slider/handle', { name: 'handle', w: 56, h: 64 }),
    part(Slider, { handle: at('handle'), fill: at('Background2', Sprite) }),
  );
};

const look = (name: string, frame: string, w: number, h: number): NodeDesc =>
  node(name, { w, h }, part(Sprite, { frame: pic('prefabs', `settings/${frame}`), sizeMode: 'custom' }));
/** Its class puts the knob to the left while it is on; mirrored it reads like any other switch. */
const vibration = (): NodeDesc =>
  node(
    'btnShark',
    // Code puts the knob on the left when it is on; all other switches have it on the right.
    { w: 140, h: 88, x: 174, y: ROWS[2], scaleX: -1 },
    look('off', 'off', 140, 70),
    look('qx_sz_k', 'on', 140, 70),
    look('qx_sz_hd', 'knob', 70, 72),
    part(BaseButton, { transition: 'none', invertTime: 0.1 }),
  );

const languages = (): NodeDesc =>
  box(
    'language',
    {},
    heading(3, 'language', '语言'),
    button({
      name: 'btnChangeLang',
      colour: 'blue',
      w: 250,
      x: 119,
      y: ROWS[3],
      text: '日本語',
      names: { text: 'labName' },
    }),
  );

const codes = (): NodeDesc =>
  box(
    'code',
    {},
    icon('gift', { size: 60, x: -232, y: ROWS[3] }),
    editBox({ name: 'editInput', w: 262, x: -58, y: ROWS[3], placeholder: '输入兑换码', maxLength: 24 }),
    button({ name: 'btnExchange', w: 156, x: 170, y: ROWS[3], key: '兑换', size: 31 }),
  );

/** Takes the place of the settings. */
const wipe = (): NodeDesc =>
  box(
    'wipe',
    { active: false },
    icon('bin', { size: 104, y: 128 }),
    text({
      name: 'question',
      key: '清除数据后将变成新用户并且会重启游戏，确定清除吗？',
      size: 30,
      style: 'ink',
      w: 500,
      h: 130,
      wrap: true,
      y: 10,
    }),
    button({ name: 'btnKeep', colour: 'blue', w: 226, x: -124, y: -136, key: '取消' }),
    button({ name: 'btnWipe', colour: 'red', w: 226, x: 124, y: -136, key: '清除数据' }),
  );

/** The settings of a world. Which rows are seen depends on the host. */
export const settings = <T extends GameSettings>(name: string, screen: ComponentClass<T>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(screen as ComponentClass<GameSettings>, {
      openAniType: OpenAin.Pop,
      musicSlider: at(`${PAGE}/rows/musicSlider`, Slider),
      effectSlider: at(`${PAGE}/rows/effectSlider`, Slider),
      btnClose: at('root/btnClose'),
      editInput: at(`${PAGE}/code/editInput`, EditBox),
      btnExchange: at(`${PAGE}/code/btnExchange`),
      version: at(`${PAGE}/version`, Label),
      btnCleardata: at(`${PAGE}/btnCleardata`),
      btnShark: at(`${PAGE}/rows/btnShark`),
      btnChangeLang: at(`${PAGE}/language/btnChangeLang`),
      title: at('root/qx_zd_btd/title'),
      ndPage: at(PAGE),
      ndRows: at(`${PAGE}/rows`),
      ndWipe: at('root/wipe'),
      btnWipe: at('root/wipe/btnWipe'),
      btnKeep: at('root/wipe/btnKeep'),
    }),
    backdrop(),
    box(
      'root',
      {},
      panel(PANEL),
      ribbon({ name: 'qx_zd_btd', w: 360, y: PANEL.h / 2 - 2, key: '设置', textName: 'title' }),
      box(
        'page',
        {},
        box(
          'rows',
          {},
          heading(0, 'music', '音乐'),
          volume('musicSlider', 0),
          heading(1, 'sound', '音效'),
          volume('effectSlider', 1),
          heading(2, 'vibration', '震动', 260),
          vibration(),
        ),
        languages(),
        codes(),
        text({ name: 'version', size: 20, style: 'soft', y: -208, w: 400 }),
        button({ name: 'btnCleardata', colour: 'grey', height: 56, w: 230, y: -310, key: '清除数据', icon: 'bin' }),
      ),
      wipe(),
      closeButton({ x: PANEL.w / 2 - 12, y: PANEL.h / 2 - 18 }),
    ),
  );
