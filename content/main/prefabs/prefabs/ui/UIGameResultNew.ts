import { button, FACE, icon, popup, reward, text } from '@content/interface/kit';
import { at, Layout, Mask, node, part, prefab } from '@/engine';
import { OpenAin } from '@/framework';
import { UIGameResultNew } from '@/worlds/main/older/UIGameResultNew';

const REWARD = { w: 236, h: 170 };

export default prefab(() =>
  popup(
    'UIGameResultNew',
    { w: 620, h: 600, title: '已收集金币', close: false },
    part(UIGameResultNew, {
      openAniType: OpenAin.Pop,
      ndItemGold: at('root/rewards/ndItemGold'),
      ndItemDiamond: at('root/rewards/ndItemDiamond'),
      btnClose: at('root/btnClose'),
      btnVideoMul: at('root/btnVideoMul'),
      btnShare: at('root/btnShare'),
    }),
    node(
      'rewards',
      { w: 540, h: REWARD.h, y: 110 },
      part(Layout, { type: 'horizontal', spacingX: 26, align: 'center' }),
      reward({ name: 'ndItemGold', icon: 'coin', ...REWARD }),
      reward({ name: 'ndItemDiamond', icon: 'gem', ...REWARD }),
    ),
    button(
      { name: 'btnVideoMul', colour: 'purple', height: 120, w: 400, y: -60 },
      node('reel', { x: 88, y: FACE, w: 120, h: 90 }, part(Mask), text({ name: 'labName', text: 'x2', size: 56 })),
      icon('video', { size: 78, x: -90, y: FACE }),
    ),
    button({ name: 'btnShare', colour: 'blue', w: 220, x: -128, y: -200, key: '视频分享' }),
    button({ name: 'btnClose', w: 220, x: 128, y: -200, key: '领取' }),
  ),
);
