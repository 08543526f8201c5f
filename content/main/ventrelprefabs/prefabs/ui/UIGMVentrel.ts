import { box, button, editBox, popup, text } from '@content/interface/kit';
import { at, Layout, node, part, prefab } from '@/engine';
import { UIGMVentrel } from '@/worlds/main/debug/UIGMVentrel';

export default prefab(() =>
  popup(
    'UIGMVentrel',
    { w: 620, h: 440, title: '测试' },
    part(UIGMVentrel, {
      btnClose: at('root/btnClose'),
      ndInpuTemp: at('root/ndInpuTemp'),
      listContent: at('root/listContent'),
    }),
    node('listContent', { w: 560, h: 330, y: -20 }, part(Layout, { type: 'vertical', spacingY: 16 })),
    box(
      'ndInpuTemp',
      { w: 560, h: 92, active: false },
      text({ name: 'title', size: 28, style: 'ink', align: 'left', x: -270, w: 130 }),
      editBox({ name: 'input', w: 230, x: -20, placeholder: '输入数字', maxLength: 12 }),
      button({ name: 'button', colour: 'green', w: 150, x: 192, key: '确定' }),
    ),
  ),
);
