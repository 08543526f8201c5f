import type { Picture } from '@tools/build/types';
import type { BUTTON, ButtonColour } from '../draw/colours';
import { type State, slab, sliderHandle, toggle } from '../draw/controls';
import { icon } from '../draw/icons';
import { picture, sliced } from '../draw/svg';
import { onPages } from '../pages';

const INK = 5;
/** By height: radius of the corners, width of the ends that don't stretch, and the colours that screens have. */
const HEIGHTS: Record<number, [radius: number, end: number, colours: ButtonColour[]]> = {
  56: [18, 40, ['green', 'blue', 'purple', 'yellow', 'grey']],
  84: [26, 48, ['green', 'blue', 'purple', 'yellow', 'grey', 'red']],
  104: [30, 52, ['green', 'blue', 'purple', 'yellow']],
  120: [34, 56, ['purple', 'yellow']],
};
const STATES: State[] = ['normal', 'pressed'];

const pictures: Record<string, Picture> = {};
const suffix = (state: State) => (state === 'normal' ? '' : `-${state}`);

for (const [height, [radius, end, colours]] of Object.entries(HEIGHTS)) {
  const h = Number(height);
  const w = 2 * end - 2 * INK + 6;
  const stretch = (drawing: string, page?: string) =>
    sliced(w + 2 * INK, h + 2 * INK, [end, 0, end, 0], drawing, { page });
  for (const colour of colours) {
    const page = h === 84 && colour === 'green' ? 'boot' : undefined;
    for (const state of STATES) {
      pictures[`button/${colour}-${h}${suffix(state)}`] = stretch(
        slab(w, h, colour, { radius, state, long: true }),
        page,
      );
    }
  }
  pictures[`button/disabled-${h}`] = stretch(
    slab(w, h, 'grey', { radius, state: 'disabled' }),
    h === 84 ? 'boot' : undefined,
  );
}

// Square button of the home screen.
for (const state of [...STATES, 'disabled'] as const) {
  pictures[`button/tile${suffix(state)}`] = picture(98, 98, slab(88, 88, 'cream', { radius: 24, lip: 8, state }));
}

// Round buttons: 78 for arrows and pause, 66 for close and info.
for (const [size, colours] of [
  [78, ['blue', 'yellow']],
  [66, ['blue', 'green', 'red', 'grey']],
] as const) {
  const round = (colour: keyof typeof BUTTON, state: State) =>
    picture(size + 2 * INK, size + 2 * INK, slab(size, size, colour, { radius: size / 2, lip: 8, state }));
  for (const colour of colours) {
    for (const state of STATES) pictures[`round/${colour}-${size}${suffix(state)}`] = round(colour, state);
  }
  pictures[`round/disabled-${size}`] = round('grey', 'disabled');
}

pictures['button/plus'] = picture(
  52,
  52,
  slab(43, 43, 'green', { radius: 15, lip: 5, ink: 4.5 }) + icon('plus', 0, -2.5, 28),
);
pictures['toggle/off'] = picture(124, 70, toggle(false));
pictures['toggle/on'] = picture(124, 70, toggle(true));
pictures['slider/handle'] = picture(56, 64, sliderHandle());

export default onPages(pictures);
