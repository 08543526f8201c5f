import { box, dark, ell, flat, INK, line, poly, put, solid, star } from '@content/figures/paint';

// One gate with two ways through; the heroes take the one they stand under.

export const DOOR = { w: 352, h: 178 };

/** `first` hangs over the boosts of the hero who was there first. */
export const doorSide = (first: boolean) => {
  const cloth = first ? '#ffe08a' : '#fff3d6';
  const frame = first ? '#e2920f' : '#c98846';
  return (
    solid('M-168 82V-44Q-168 -80 -132 -80H132Q168 -80 168 -44V82Z', frame, { s: 0, w: 6 }) +
    line('M-158 76V-42Q-158 -70 -130 -70H120', '#fff', 4, 0.55) +
    solid('M-152 82V-38Q-152 -64 -126 -64H126Q152 -64 152 -38V82Z', cloth, {
      s: 0,
      w: 4,
      inner: flat('M-160 48H160V90H-160Z', dark(cloth, 0.1)),
    }) +
    solid(poly('-15,82 15,82 0,102'), frame, { s: 0, w: 5 })
  );
};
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
