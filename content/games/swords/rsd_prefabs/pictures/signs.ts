import { put } from '@content/figures/paint';
import type { Picture } from '@tools/build/types';
import { ENDING, goodNight, stillAwake } from '../art/endings';
import { CLOCK, clock, LID, lid, moon, stickKnob, stickRing } from '../art/signs';

const middle = (art: string, w: number, h: number): Picture => ({ svg: put(art, w / 2, h / 2), w, h });

export default {
  clock: middle(clock(), CLOCK.w, CLOCK.h),
  moon: middle(moon(), 84, 84),
  'stick/ring': middle(stickRing(), 216, 216),
  'stick/knob': middle(stickKnob(), 96, 96),
  lid: { ...middle(lid(), LID.w, LID.h), scale: 0.5 },
  'ending/won': { ...middle(stillAwake(), ENDING.w, ENDING.h), page: 'endings' },
  'ending/lost': { ...middle(goodNight(), ENDING.w, ENDING.h), page: 'endings' },
} satisfies Record<string, Picture>;
