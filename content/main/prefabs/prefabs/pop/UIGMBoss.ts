import { button, popup, scrollView } from '@content/interface/kit';
import { at, part, prefab } from '@/engine';
import { UIGMBoss } from '@/worlds/main/debug/UIGMBoss';
import { unitRow } from '../../parts/debugRow';

export default prefab(() =>
  popup(
    'UIGMBoss',
    { w: 680, h: 920, title: 'Boss' },
    part(UIGMBoss, {
      btnClose: at('root/btnClose'),
      ndList: at('root/ndList'),
      ndItem: at('root/ndList/content/ndItem'),
    }),
    scrollView(
      { name: 'ndList', w: 630, h: 800, y: -20, length: 800 },
      unitRow(
        'ndItem',
        '血量',
        '每次攻击士兵数量',
        button({ name: 'btnSave', colour: 'green', height: 56, w: 118, x: 226, y: 30, key: '保存' }),
        button({ name: 'btnClean', colour: 'blue', height: 56, w: 118, x: 226, y: -34, key: '重置' }),
      ),
    ),
  ),
);
