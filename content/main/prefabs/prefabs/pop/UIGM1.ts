import { box, button, editBox, iconButton, popup, scrollView, text } from '@content/interface/kit';
import { at, EditBox, part, prefab } from '@/engine';
import { UIGM1 } from '@/worlds/main/debug/UIGM1';
import { unitRow } from '../../parts/debugRow';

export default prefab(() =>
  popup(
    'UIGM1',
    { w: 680, h: 980, title: '测试' },
    part(UIGM1, {
      btnClose: at('root/btnClose'),
      btnSave: at('root/btnSave'),
      btnClean: at('root/btnClean'),
      ndList: at('root/ndList'),
      ndItem: at('root/ndList/content/ndItem'),
      ediBase: at('root/ediBase', EditBox),
    }),
    text({ key: '基地血量', size: 28, style: 'ink', align: 'left', x: -300, y: 386, w: 220 }),
    editBox({ name: 'ediBase', w: 300, x: 90, y: 386, maxLength: 12 }),
    scrollView(
      { name: 'ndList', w: 630, h: 680, y: -4, length: 680 },
      box(
        'ndItem',
        { w: 600, h: 136 },
        unitRow('ndMain', '时间', '数量', iconButton({ name: 'btnClose', icon: 'bin', size: 66, x: 240 })),
        button({ name: 'ndAdd', colour: 'green', w: 200, text: '+', active: false }),
      ),
    ),
    button({ name: 'btnClean', colour: 'grey', w: 240, x: -140, y: -414, key: '重置' }),
    button({ name: 'btnSave', colour: 'yellow', w: 240, x: 140, y: -414, key: '保存' }),
  ),
);
