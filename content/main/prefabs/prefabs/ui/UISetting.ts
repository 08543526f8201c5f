import type { IconName } from '@content/interface/draw/icons';
import { box, button, editBox, icon, popup, slider, text, toggle } from '@content/interface/kit';
import { at, EditBox, type Item, Label, part, prefab, Slider, Toggle } from '@/engine';
import { OpenAin } from '@/framework';
import { UISetting } from '@/worlds/main/older/UISetting';

const line = (name: string, key: string, y: number): Item[] => [
  text({ key, size: 30, style: 'ink', align: 'left', x: -220, y, w: 220 }),
  toggle({ name, x: 190, y, checked: true }),
];
const test = (name: string, sign: IconName, x: number) =>
  box(name, { x, y: -420, w: 88, h: 88 }, icon(sign, { size: 66 }));

const SECRETS = [1, 2, 3, 4];

export default prefab(() =>
  popup(
    'UISetting',
    { w: 600, h: 760, title: '设置' },
    part(UISetting, {
      openAniType: OpenAin.Pop,
      togMusic: at('root/togMusic', Toggle),
      togEffect: at('root/togEffect', Toggle),
      togShock: at('root/togShock', Toggle),
      btnClose: at('root/btnClose'),
      btnCleardata: at('root/btnCleardata'),
      btnExchange: at('root/btnExchange'),
      editInput: at('root/editInput', EditBox),
      version: at('root/version', Label),
      btnChangeLang: at('root/language/btnChangeLang'),
      labLang: at('root/language/btnChangeLang/labName', Label),
      slideNode: at('root/SlideNode'),
      musicSlider: at('root/SlideNode/musicSlider', Slider),
      effectSlider: at('root/SlideNode/effectSlider', Slider),
      ndTest: at('root/ndTest'),
      ndTest1: at('root/ndTest1'),
      secrets: SECRETS.map((i) => at(`root/secret${i}`)),
    }),
    line('togMusic', '音乐', 250),
    line('togEffect', '音效', 166),
    line('togShock', '震动', 82),
    editBox({ name: 'editInput', w: 300, x: -90, y: -10, placeholder: '输入兑换码', maxLength: 24 }),
    button({ name: 'btnExchange', w: 170, x: 170, y: -10, key: '兑换' }),
    box(
      'language',
      { y: -110 },
      text({ key: '语言', size: 30, style: 'ink', align: 'left', x: -220, w: 180 }),
      button({ name: 'btnChangeLang', colour: 'blue', w: 250, x: 128, text: '日本語', names: { text: 'labName' } }),
    ),
    box(
      'SlideNode',
      { y: -186, active: false },
      slider({ name: 'musicSlider', w: 220, x: -130 }),
      slider({ name: 'effectSlider', w: 220, x: 130 }),
    ),
    button({ name: 'btnCleardata', colour: 'red', w: 260, y: -270, key: '清除数据' }),
    text({ name: 'version', size: 20, style: 'soft', y: -340, w: 400 }),
    SECRETS.map((i) => box(`secret${i}`, { x: 100 * i - 250, y: -340, w: 90, h: 60 })),
    test('ndTest', 'up', -60),
    test('ndTest1', 'coins', 60),
  ),
);
