import { box, picture, popup, row, text } from '@content/interface/kit';
import { at, type NodeDesc, node, part, prefab } from '@/engine';
import { BaseButton, OpenAin } from '@/framework';
import { UIselectLang } from '@/worlds/main/screens/UIselectLang';
import { greenTick } from '../../parts/offers';

const ROW = { w: 440, h: 96 };

/** A language in its own words; "chosen" lights the row up. */
const language = (name: string, y: number, sign: string, words: string): NodeDesc =>
  node(
    name,
    { w: ROW.w, h: ROW.h + 12, y },
    row({ name: 'sheet', ...ROW }),
    box('chosen', { active: false }, row({ ...ROW, colour: 'gold' }), greenTick({ size: 64, x: 172, y: 3 })),
    picture('round/blue-66', { name: 'round', w: 76, h: 76, x: -166, y: 2 }),
    text({ name: 'sign', text: sign, size: 34, x: -166, y: 6 }),
    text({ name: 'words', text: words, size: 36, style: 'ink', align: 'left', x: -106, y: 4, w: 230 }),
    part(BaseButton, { transition: 'scale', invertTime: 0.2 }),
  );

export default prefab(() =>
  popup(
    'UIselectLang',
    { w: 540, h: 470, title: '语言' },
    part(UIselectLang, {
      openAniType: OpenAin.Pop,
      btnClose: at('root/btnClose'),
      btnZh: at('root/btnZh'),
      btnFz: at('root/btnFz'),
      btnEn: at('root/btnEn'),
      btnZhTR: at('root/btnZh/chosen'),
      btnFzTR: at('root/btnFz/chosen'),
      btnEnTR: at('root/btnEn/chosen'),
    }),
    language('btnZh', 96, '简', '简体中文'),
    language('btnFz', -22, '繁', '繁體中文'),
    language('btnEn', -140, 'A', 'English'),
  ),
);
