import { box, button, icon, popup, row, text } from '@content/interface/kit';
import { at, part, prefab } from '@/engine';
import { OpenAin } from '@/framework';
import { UISpeedUp } from '@/worlds/main/screens/UISpeedUp';
import { payButton, storePicture } from '../../parts/offers';

const ROW = { w: 634, h: 190 };

export default prefab(() =>
  popup(
    'UISpeedUp',
    { w: 694, h: 540, title: '战斗加速' },
    part(UISpeedUp, {
      openAniType: OpenAin.Pop,
      btnVideo: at('root/video/btnVideo'),
      btnPay: at('root/forever/btnPay'),
      btnClose: at('root/btnClose'),
    }),
    box(
      'video',
      { y: 104 },
      row({ name: 'sheet', ...ROW }),
      storePicture('runner', { x: -204 }),
      icon('clock', { size: 60, x: -62 }),
      text({ name: 'time', key: '5分钟', size: 36, style: 'ink', align: 'left', x: -24, w: 130 }),
      button({ name: 'btnVideo', colour: 'purple', icon: 'video', w: 172, x: 220, key: '领取' }),
    ),
    box(
      'forever',
      { y: -118 },
      row({ name: 'sheet', ...ROW, colour: 'gold' }),
      storePicture('rocket', { x: -204 }),
      text({ name: 'what', key: '战斗加速功能', size: 31, style: 'ink', align: 'left', x: -92, y: 38, w: 200 }),
      text({
        name: 'info',
        key: '永久获得战斗加速功能',
        size: 24,
        style: 'soft',
        align: 'left',
        x: -92,
        y: -22,
        w: 200,
        h: 74,
        wrap: true,
      }),
      payButton({ name: 'btnPay', w: 172, x: 220 }),
    ),
  ),
);
