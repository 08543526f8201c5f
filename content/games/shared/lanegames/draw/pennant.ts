import { C } from '@content/interface/draw/colours';
import { ICONS, type IconName } from '@content/interface/draw/icons';
import { circle, clip, fill, group, lighten, mix, outlined, wedges } from '@content/interface/draw/svg';

/** Slides in from the left edge: a sheet with a point, a picture at its left, room for a name behind it. */
export const PENNANT = { w: 450, h: 132 };
const SHEET = 'M-230 -52H150L216 0L150 52H-230Z';

const sheet = (colour: string, picture: string) =>
  outlined(SHEET, colour, 6) +
  clip(
    SHEET,
    fill(wedges(-142, 0, 460, 22), lighten(colour, 0.3)) + fill('M-230 36H230V60H-230Z', mix(colour, C.ink, 0.22)),
  ) +
  group(-142, 0, picture);

/** A skill, as on its gear. */
export const skillPennant = (icon: IconName, colour: string, ground: string) =>
  sheet(
    colour,
    fill(circle(0, 0, 59), C.ink) +
      fill(circle(0, 0, 53), '#fff') +
      fill(circle(0, 0, 44), ground) +
      group(0, 0, ICONS[icon](), 0.8),
  );
export const bossPennant = (head: string) => sheet(C.purple, group(0, -6, head, 1.24));
