import { box, button, editBox, panel, picture, popup, row, stretched, text } from '@content/interface/kit';
import { at, EditBox, Label, type NodeDesc, node, part, prefab } from '@/engine';
import { BaseButton, OpenAin } from '@/framework';
import { UIReport } from '@/worlds/main/host/UIReport';
import { greenTick } from '../../parts/offers';

const SHEET = { w: 274, h: 82 };

/** "sp_select" lights it up. */
const complaint = (name: string, key: string, i: number): NodeDesc =>
  node(
    name,
    { w: 284, h: 92, x: i % 2 ? 146 : -146, y: 232 - 98 * Math.floor(i / 2) },
    row({ name: 'sheet', ...SHEET }),
    row({ name: 'sp_select', ...SHEET, colour: 'gold', active: false }),
    text({ key, size: 27, style: 'ink', y: 4, w: 240 }),
    part(BaseButton, { transition: 'scale', invertTime: 0.2 }),
  );

export default prefab(() =>
  popup(
    'UIReport',
    { w: 650, h: 760, title: '反馈与投诉' },
    part(UIReport, {
      openAniType: OpenAin.Pop,
      root: at('root'),
      btnClose: at('root/btnClose'),
      btnPublicity: at('root/btnPublicity'),
      btnDataloss: at('root/btnDataloss'),
      btnGameStuck: at('root/btnGameStuck'),
      btnunableAD: at('root/btnunableAD'),
      editBox: at('root/editBox', EditBox),
      btnRender: at('root/btnRender'),
      tips: at('root/tips', Label),
      btnGetData: at('root/btnGetData'),
    }),
    complaint('btnPublicity', '虚假宣传', 0),
    complaint('btnDataloss', '数据丢失', 1),
    complaint('btnGameStuck', '游戏卡死', 2),
    complaint('btnunableAD', '无法看广告', 3),
    text({ key: '问题描述', size: 28, style: 'ink', align: 'left', x: -280, y: 58, w: 540 }),
    editBox({
      name: 'editBox',
      w: 564,
      h: 124,
      y: -28,
      placeholder: '留下联系方式更方便我们联系您',
      maxLength: 200,
      size: 25,
    }),
    text({
      name: 'tips',
      key: 'tips:游戏是本地缓存，如果清除了本地数据会导致游戏进度消失哦~',
      size: 21,
      style: 'soft',
      y: -136,
      w: 560,
      h: 58,
      wrap: true,
    }),
    button({ name: 'btnGetData', colour: 'blue', height: 104, w: 264, x: -143, y: -270, key: '获取数据' }),
    button(
      { name: 'btnRender', colour: 'yellow', height: 104, w: 264, x: 143, y: -270, key: '提交' },
      stretched(
        'button/disabled-104',
        { name: 'noRender', w: 274, h: 114 },
        text({ key: '提交', size: 40, y: 6, w: 230 }),
      ),
    ),
    box(
      'shenggong',
      { active: false },
      panel({ name: 'thanks', w: 460, h: 230, bolts: false }),
      picture('effect/glow', { w: 200, h: 200, y: 30 }),
      greenTick({ size: 100, y: 34 }),
      text({ key: '已收到，谢谢！', size: 32, style: 'ink', y: -56, w: 400 }),
    ),
  ),
);
