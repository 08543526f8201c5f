import { draw } from '@content/figures/Figure';
import { ell, flat, put } from '@content/figures/paint';
import { child } from './child';
import { headPicture, PILLOWS, sleeves, tail } from './dragon';

export const ENDING = { w: 540, h: 300 };
/** The moment of a blink. */
const ASLEEP = 0.76;

/** That is all that was in the pyjamas. */
export const stillAwake = () =>
  flat(ell(0, 112, 200, 26), '#2c5a50', 0.2) +
  put(tail(), -96, 84, 0, 0.8) +
  put(sleeves[0]!, -92, 84) +
  put(PILLOWS.plain, -34, 98, 6, 1.15) +
  put(headPicture('shut', { bubble: 1.3 }), -42, 56, 8, 0.98) +
  put(draw(child(), 'idle', 0), 138, 118, 0, 1.15);

/** He only wanted to curl up, and somebody stood in the middle. */
export const goodNight = () => {
  // From the tail to the head: along the back to the left, in front to the right.
  const coil = Array.from({ length: 34 }, (_, i) => {
    const a = ((-26 - i * 10) * Math.PI) / 180;
    return put(sleeves[Math.floor(i / 6) % sleeves.length]!, Math.cos(a) * 160, Math.sin(a) * 72 + 40, 0, 1.2);
  });
  return put(
    flat(ell(0, 100, 215, 36), '#2c5a50', 0.2) +
      coil.slice(0, 16).join('') +
      put(PILLOWS.plain, -70, 34, -6, 1.35) +
      put(draw(child(), 'idle', ASLEEP), 60, 52, -84, 0.98) +
      coil.slice(16).join('') +
      put(headPicture('shut', { bubble: 1.5 }), 128, 10, 4, 1),
    -26,
    0,
  );
};
