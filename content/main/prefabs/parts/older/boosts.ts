import type { IconName } from '@content/interface/draw/icons';
import { box, button, icon, inLine, picture, popup, row, text, well } from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, part, RichText } from '@/engine';
import { OpenAin } from '@/framework';
import type { BoostList } from '@/worlds/shared/gifts/BoostList';
import type { CappedIdleReward } from '@/worlds/shared/gifts/CappedIdleReward';
import { gulp, richText, takeOrDouble } from '../gifts/bound';

const BOOSTS: [name: string, sign: IconName, key: string][] = [
  ['ndBuffDamage', 'potion', '伤害'],
  ['ndBuffLife', 'potionRed', '生命'],
  ['ndBuffGold', 'potionGold', '金币'],
  ['ndBuffBaseLife', 'heart', '基地血量'],
];

const boost = ([name, sign, key]: (typeof BOOSTS)[number], i: number): NodeDesc =>
  row(
    { name, w: 284, h: 250, x: i % 2 ? 150 : -150, y: i < 2 ? 216 : -52 },
    text({ key, size: 27, style: 'ink', y: 92, w: 250 }),
    icon(sign, { size: 96, y: 22 }),
    text({ name: 'labTime', size: 27, y: -32, w: 200 }),
    button({ name: 'btnVideo', colour: 'purple', w: 206, y: -78, key: '喝！', icon: 'video' }),
  );

/** Four potions, and what they give together. */
export const boosts = (name: string, screen: ComponentClass<BoostList>): NodeDesc =>
  popup(
    name,
    { w: 656, h: 820, title: '增幅药水' },
    part(screen, {
      openAniType: OpenAin.Pop,
      btnClose: at('root/btnClose'),
      ndBuffDamage: at('root/ndBuffDamage'),
      ndBuffLife: at('root/ndBuffLife'),
      ndBuffGold: at('root/ndBuffGold'),
      ndBuffBaseLife: at('root/ndBuffBaseLife'),
      ndBuffAll: at('root/ndBuffAll'),
    }),
    BOOSTS.map(boost),
    box(
      'ndBuffAll',
      { y: -282 },
      well({ w: 588, h: 150 }),
      text({ key: '喝四瓶药水后解锁增幅：', size: 25, style: 'ink', y: 40, w: 540 }),
      inLine(
        { y: -18, gap: 40 },
        icon('sword', { size: 62 }),
        icon('star', { size: 62 }),
        icon('trophy', { size: 62 }),
      ),
      icon('lock', { name: 'lock', size: 76, x: 236, y: -16 }),
    ),
  );

/** Pays a time whose cap videos raise. */
export const cappedIdle = (name: string, screen: ComponentClass<CappedIdleReward>): NodeDesc =>
  popup(
    name,
    { w: 620, h: 760, title: '挂机奖励' },
    part(screen, {
      openAniType: OpenAin.Pop,
      btnAdd: at('root/btnAdd'),
      btnGet: at('root/btnGet'),
      btnVideo: at('root/btnVideo'),
      btnClose: at('root/btnClose'),
      labMax: at('root/labMax', RichText),
      labTime: at('root/labTime', RichText),
      labNum: at('root/reward/labNum', Label),
    }),
    well({ w: 560, h: 290, y: 160 }),
    picture('effect/glow', { w: 420, h: 280, y: 150 }),
    gulp('sleep', { y: 60, scale: 0.96 }),
    richText({ name: 'labTime', size: 30, y: -14 }),
    richText({ name: 'labMax', size: 23, w: 456, x: -62, y: -66 }),
    button({ name: 'btnAdd', colour: 'purple', height: 56, w: 118, x: 232, y: -66, icon: 'video', text: '+' }),
    inLine(
      { name: 'reward', y: -146, gap: 10 },
      icon('gem', { size: 76 }),
      text({ name: 'labNum', text: '0', size: 56 }),
    ),
    takeOrDouble(),
  );
