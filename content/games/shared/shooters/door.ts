import { box, dark, ell, flat, INK, line, poly, put, solid, star } from '@content/figures/paint';

// One gate with two ways through; the heroes take the one they stand under.

export const DOOR = { w: 352, h: 178 };

const colours = (first: boolean) =>
  first ? { cloth: '#ffe08a', frame: '#e2920f' } : { cloth: '#fff3d6', frame: '#c98846' };
const arrow = (colour: string) => solid(poly('-15,82 15,82 0,102'), colour, { s: 0, w: 5 });

/** `first` hangs over the boosts of the hero who was there first. */
export const doorSide = (first: boolean) => {
  const { cloth, frame } = colours(first);
  return (
    solid('M-168 82V-44Q-168 -80 -132 -80H132Q168 -80 168 -44V82Z', frame, { s: 0, w: 6 }) +
    line('M-158 76V-42Q-158 -70 -130 -70H120', '#fff', 4, 0.55) +
    solid('M-152 82V-38Q-152 -64 -126 -64H126Q152 -64 152 -38V82Z', cloth, {
      s: 0,
      w: 4,
      inner: flat('M-160 48H160V90H-160Z', dark(cloth, 0.1)),
    }) +
    arrow(frame)
  );
};
/** The same of glass, where somebody may come behind it. */
export const glassSide = (first: boolean) => {
  const { cloth, frame } = colours(first);
  const edge = 'M-160 78V-42Q-160 -72 -130 -72H130Q160 -72 160 -42V78Z';
  return (
    flat(edge, cloth, 0.5) +
    line('M-122 66L-62 -60M-92 66L-32 -60', '#fff', 12, 0.4) +
    line(edge, INK, 19) +
    line(edge, frame, 9) +
    arrow(frame)
  );
};
/** A side as a picture. */
export const doorPicture = (side: string) => ({ svg: put(side, DOOR.w / 2, DOOR.h / 2 - 6), ...DOOR, h: DOOR.h + 16 });

/** Bolts and a plank hold both sides together. */
export const doorBeam = () =>
  solid(box(-20, -92, 40, 184, 10), '#9c6230', {
    s: 6,
    w: 6,
    inner: line('M-6 -80V-30M6 -10V60', dark('#9c6230', 0.3), 4),
  }) + [-66, 66].map((y) => solid(ell(0, y, 8), '#ffc933', { s: 2, w: 4 })).join('');

/** Somebody new waits here. */
export const newcomer = () =>
  put(solid(star(12, 40, 30), '#6ad13c', { s: 0, w: 5 }), 0, 0) +
  line('M0 -15V15M-15 0H15', INK, 17) +
  line('M0 -15V15M-15 0H15', '#fff', 9);
