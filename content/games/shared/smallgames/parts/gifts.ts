import { backdrop, box, button, rays } from '@content/interface/kit';
import { at, type ComponentClass, Layout, type NodeDesc, node, part, type SpriteFrame } from '@/engine';
import type { GiftScreen } from '@/games/shared/GiftScreen';
import { CHOICE } from '../sizes';
import { CHOICE_STEP, choiceCard, choiceTitle } from './choice';

/** A lane game's chest: one of three gifts, or a better chest next time. `boards` by quality. */
export const giftScreen = (name: string, Screen: ComponentClass<GiftScreen>, boards: SpriteFrame[]): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(Screen, {
      ndItem: at('root/ndItem'),
      ndParent: at('root/ndParent'),
      sprfBgList: boards,
      btnClose: at('root/btnClose'),
    }),
    backdrop({ darkness: 178 }),
    box(
      'root',
      {},
      rays({ size: 760, opacity: 38 }),
      choiceTitle(),
      node(
        'ndParent',
        { y: 20, w: 3 * CHOICE_STEP, h: CHOICE.h },
        part(Layout, { type: 'horizontal', spacingX: CHOICE_STEP - CHOICE.w, align: 'center' }),
      ),
      choiceCard({ name: 'ndItem', active: false }),
      button({ name: 'btnClose', colour: 'grey', w: 330, icon: 'chest', key: '下次更好', size: 28, y: -234 }),
    ),
  );
