import { BUTTON } from '@content/interface/draw/colours';
import { slab } from '@content/interface/draw/controls';
import { fill, line, outlined, picture, roundRect } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

const W = 122;
const H = 52;
const track = (face: string, lip: string) =>
  outlined(roundRect(-W / 2, -H / 2, W, H, H / 2), lip) + fill(roundRect(-W / 2, -H / 2 + 6, W, H - 6, H / 2), face);

// The vibration switch, mirrored: its knob uncovers a tick while it is on.
export default {
  'settings/off': picture(140, 70, track('#a99f92', '#8b8276') + line('M-44 -6L-26 12M-26 -6L-44 12', 6, '#d8d0c4')),
  'settings/on': picture(140, 70, track(BUTTON.green.face, BUTTON.green.lip) + line('M48 2L38 12L22 -8', 8, '#fff')),
  'settings/knob': picture(70, 72, slab(56, 58, 'cream', { radius: 28, lip: 6 })),
} satisfies Record<string, Picture>;
