import { button, editBox, popup, text, toggle } from '@content/interface/kit';
import { at, EditBox, type NodeDesc, part, prefab, Toggle } from '@/engine';
import { UIGM } from '@/worlds/main/debug/UIGM';

const line = (name: string, key: string, y: number): NodeDesc[] => [
  text({ key, size: 28, style: 'ink', align: 'left', x: -260, y, w: 180 }),
  editBox({ name, w: 300, x: 110, y, placeholder: '输入数字', maxLength: 12 }),
];

export default prefab(() =>
  popup(
    'UIGM',
    { w: 620, h: 660, title: '测试' },
    part(UIGM, {
      btnClose: at('root/btnClose'),
      btnAdd: at('root/btnAdd'),
      editBoxGold: at('root/editBoxGold', EditBox),
      editBoxDiam: at('root/editBoxDiam', EditBox),
      editBoxTime: at('root/editBoxTime', EditBox),
      togMusic: at('root/togMusic', Toggle),
      btnBase: at('root/btnBase'),
    }),
    line('editBoxGold', '金币', 206),
    line('editBoxDiam', '宝石', 116),
    line('editBoxTime', '时间线', 26),
    text({ key: '角标', size: 28, style: 'ink', align: 'left', x: -260, y: -66, w: 180 }),
    toggle({ name: 'togMusic', x: 110, y: -66 }),
    text({ key: '速度满级', size: 28, style: 'ink', align: 'left', x: -260, y: -156, w: 180 }),
    button({ name: 'btnBase', colour: 'blue', w: 200, x: 110, y: -156, key: '升满' }),
    button({ name: 'btnAdd', colour: 'yellow', w: 260, y: -262, key: '确定' }),
  ),
);
