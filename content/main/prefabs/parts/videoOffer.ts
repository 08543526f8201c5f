import type { IconName } from '@content/interface/draw/icons';
import { button, icon, picture, popup, rays, text } from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, part } from '@/engine';
import { OpenAin } from '@/framework';
import type { VideoOffer } from '@/worlds/shared/offers/VideoOffer';

/** Something that the player is short of, for a video. */
export const videoOffer = (
  name: string,
  screen: ComponentClass<VideoOffer>,
  title: string,
  goods: IconName,
): NodeDesc =>
  popup(
    name,
    { w: 570, h: 500, title, close: false },
    part(screen, {
      openAniType: OpenAin.Pop,
      labNum: at('root/labNum', Label),
      btnClose: at('root/btnClose'),
      btnVideo: at('root/btnVideo'),
    }),
    rays({ size: 330, y: 62, opacity: 150 }),
    picture('effect/glow', { w: 300, h: 300, y: 62 }),
    icon(goods, { name: 'goods', size: 196, y: 78 }),
    text({ name: 'labNum', size: 56, y: -54, w: 460 }),
    button({ name: 'btnClose', colour: 'grey', w: 220, x: -128, y: -160, key: '下次一定' }),
    button({ name: 'btnVideo', colour: 'purple', icon: 'video', w: 250, x: 122, y: -160, key: '立即领取' }),
  );
