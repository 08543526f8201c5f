import { cardFrame } from '@content/interface/draw/cards';
import { picture } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

/** As large as the cards of the interface: 124 × 168 and room for the ink and the stars. */
const frame = (quality: Parameters<typeof cardFrame>[0]): Picture =>
  picture(138, 188, cardFrame(quality), { trim: false });

export default {
  bg1: frame('legendary'),
  bg2: frame('epic'),
  bg3: frame('rare'),
  bg4: frame('common'),
} satisfies Record<string, Picture>;
