import { button, FACE, plate, popup, text } from '@content/interface/kit';
import { at, Label, type NodeDesc, part, prefab } from '@/engine';
import { OpenAin } from '@/framework';
import { UIPassForever } from '@/worlds/main/screens/UIPassForever';
import { greenTick, storePicture } from '../../parts/offers';

const benefit = (y: number, key: string): NodeDesc[] => [
  greenTick({ size: 56, x: -142, y }),
  text({ name: 'benefit', key, size: 32, style: 'ink', align: 'left', x: -102, y, w: 340 }),
];

export default prefab(() =>
  popup(
    'UIPassForever',
    { w: 600, h: 640, title: '免除广告' },
    part(UIPassForever, {
      openAniType: OpenAin.Pop,
      btnPay: at('root/btnPay'),
      btnClose: at('root/btnClose'),
      Price: at('root/btnPay/Price', Label),
    }),
    storePicture('pass', { y: 134 }),
    plate({ name: 'forever', look: 'gold', w: 190, h: 54, y: 24, key: '永久', size: 30 }),
    benefit(-44, '跳过视频广告'),
    benefit(-106, '直接获得奖励'),
    button(
      { name: 'btnPay', height: 104, w: 300, y: -218 },
      text({ name: 'Price', text: '$0', size: 46, y: FACE, w: 250 }),
    ),
  ),
);
