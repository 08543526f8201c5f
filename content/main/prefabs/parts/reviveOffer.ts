import { button, icon, picture, popup, text } from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, part } from '@/engine';
import type { ReviveOffer } from '@/worlds/shared/battle/ReviveOffer';

/** A video rebuilds the fallen base. */
export const reviveOffer = (name: string, screen: ComponentClass<ReviveOffer>): NodeDesc =>
  popup(
    name,
    { w: 560, h: 590, title: '复活', close: false },
    part(screen, {
      lblTime: at('root/time', Label),
      btnClose: at('root/btnClose'),
      btnRelive: at('root/btnRelive'),
    }),
    picture('effect/rays', { name: 'rays', w: 330, h: 330, y: 100, opacity: 150 }),
    icon('heart', { name: 'heart', size: 210, y: 98 }),
    text({ name: 'time', text: '10', size: 84, y: 104, w: 150, digits: true }),
    button({
      name: 'btnRelive',
      colour: 'purple',
      height: 104,
      w: 380,
      y: -104,
      key: '立即复活',
      icon: 'video',
      size: 42,
    }),
    button({ name: 'btnClose', colour: 'grey', height: 56, w: 260, y: -212, key: '不了，谢谢', size: 26 }),
  );
