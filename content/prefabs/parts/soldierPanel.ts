import { type NodeDesc, node, part, Widget } from '@/engine';
import { plate } from '../../interface/kit';
import { panelGround } from './hubScene';

/** The hub's soldier tab, "ndGearAgeInfo". */
export const soldierPanel = (): NodeDesc =>
  node(
    'ndGearAgeInfo',
    { w: 750, h: 1334, active: false },
    part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
    panelGround(),
    plate({ look: 'sign', w: 260, key: '士兵' }),
  );
