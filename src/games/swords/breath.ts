/** Segments from one swelling to the next, and the seconds of a breath. */
const WAVE = 18;
const SECONDS = 2.4;

/** The dragon breathes in his sleep, and it runs down all of him: the scale of a part, counted from the head. */
export const breath = (part: number, seconds: number): number =>
  1 + 0.055 * Math.sin(2 * Math.PI * (seconds / SECONDS - part / WAVE));
