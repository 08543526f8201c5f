import { C } from '@content/interface/draw/colours';
import { fill, picture, roundRect } from '@content/interface/draw/svg';
import { drilling, half, sleeping } from '../draw/mole';

const options = { page: 'mine', trim: false };
export default {
  'mole/rest': picture(120, 190, sleeping(), options),
  'mole/dig': picture(120, 190, drilling(), options),
  'mole/left': picture(180, 190, half(-1), options),
  'mole/right': picture(180, 190, half(1), options),
  /** White, to be tinted. */
  'mole/crumb': picture(20, 18, fill('M-9 -2L-3 -8L6 -6L9 2L2 8L-7 6Z', '#ffffff'), { page: 'mine', trim: false }),
  'mole/rope': picture(
    16,
    28,
    fill('M-8 -14h16v28h-16Z', C.ink) + fill(roundRect(-4.5, -11.5, 9, 9, 4) + roundRect(-4.5, 2.5, 9, 9, 4), C.rope),
    { page: 'mine', trim: false },
  ),
};
