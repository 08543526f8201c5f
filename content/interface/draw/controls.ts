import { BUTTON, type ButtonColour, C, DISABLED, type Pair } from './colours';
import { circle, clip, fill, lighten, line, mix, outlined, polygon, roundRect, uniqueId } from './svg';

// The parts of the interface, drawn around the origin. Sizes never count the ink line: it lies outside.

export type State = 'normal' | 'pressed' | 'disabled';
export const LIP = 9;
/** How far a face sinks under the finger. */
export const PRESS = 6;

interface SlabLook {
  radius?: number;
  state?: State;
  lip?: number;
  ink?: number;
  /** the long light of a block that will be stretched */
  long?: boolean;
}
/** The pressable block. A pressed one sinks as a whole, so its foot is drawn that much higher. */
export const slab = (w: number, h: number, colour: ButtonColour | Pair, look: SlabLook = {}) => {
  const { radius: r = 24, state = 'normal', ink = 5, long = w >= 110 } = look;
  const pressed = state === 'pressed';
  const disabled = state === 'disabled';
  const lip = disabled ? 5 : (look.lip ?? LIP);
  const pair = disabled ? DISABLED : typeof colour === 'string' ? BUTTON[colour] : colour;
  const face = pressed ? mix(pair.face, pair.lip, 0.28) : pair.face;
  const x = -w / 2;
  const y = -h / 2;
  const faceHeight = h - lip;
  const body = outlined(roundRect(x, y, w, pressed ? h - PRESS : h, r), pair.lip, ink, disabled ? DISABLED.ink : C.ink);
  const top = roundRect(x, y, w, faceHeight, r);
  if (disabled) return body + fill(top, face);
  if (pressed) return body + clip(top, fill(top, face) + fill(roundRect(x, y, w, 7), mix(face, pair.lip, 0.7)));
  const upper = fill(roundRect(x + 5, y + 5, w - 10, faceHeight * 0.46, r * 0.75), lighten(face, 0.2));
  const left = x + r * 0.95;
  const right = x + w - r * 0.95;
  const glow = (d: string, width: number) => line(d, width, '#fff', 'opacity=".85"');
  const light = long
    ? glow(`M${left} ${y + 8}H${right - 15}M${right} ${y + 8}h.1`, 5)
    : w < 56
      ? ''
      : glow(`M${x + w * 0.3} ${y + 8}H${x + w * 0.5}`, 4.5);
  return body + fill(top, face) + clip(top, upper) + light;
};

export const bolt = (x: number, y: number, r = 7.5) =>
  fill(circle(x, y, r), C.gold, `stroke="${C.ink}" stroke-width="4"`) +
  line(`M${x - r * 0.4} ${y + r * 0.4}L${x + r * 0.4} ${y - r * 0.4}`, 2.6, C.goldDark);

/** Wooden frame around parchment; the sheet of parchment grows darker between the rows `shadeFrom` and `shadeTo`. */
export const panel = (w: number, h: number, look: { radius?: number; bolts?: boolean; shade: [number, number] }) => {
  const { radius: r = 34, bolts = true, shade } = look;
  const frame = 15;
  const lip = 10;
  const x = -w / 2;
  const y = -h / 2;
  const id = uniqueId();
  const inner = (top: number, height: number) => roundRect(x + frame, y + top, w - frame * 2, height, r - frame * 0.8);
  const dark = mix(C.wood, C.woodDark, 0.9);
  const gradient =
    `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="${shade[0]}" y2="${shade[1]}">` +
    `<stop offset="0" stop-color="#fff9ec"/><stop offset="1" stop-color="#fcecc8"/></linearGradient>`;
  return (
    outlined(roundRect(x, y, w, h, r), dark, 6) +
    fill(roundRect(x, y, w, h - lip, r), C.wood) +
    line(`M${x + r} ${y + 4.5}H${x + w - r}`, 5, C.woodLight) +
    line(`M${x + 4.5} ${y + r}V${y + h - lip - r}`, 5, C.woodLight, 'opacity=".7"') +
    fill(inner(frame, h - frame * 2 - lip + 2), C.woodDeep) +
    gradient +
    fill(inner(frame + 5, h - frame * 2 - lip - 3), `url(#${id})`) +
    (bolts
      ? [x + frame + 7, x + w - frame - 7]
          .map((bx) => bolt(bx, y + frame + 9) + bolt(bx, y + h - frame - lip - 3))
          .join('')
      : '')
  );
};

/** A sunk field for things that lie on parchment. */
export const well = (w: number, h: number, r = 20, colour = '#f4dcaa', edge = '#dcbb7d') => {
  const x = -w / 2;
  const y = -h / 2;
  return (
    fill(roundRect(x, y, w, h, r), edge) +
    fill(roundRect(x, y + 4, w, h - 4, r), colour) +
    line(`M${x + r} ${y + h}H${x + w - r}`, 3, C.parchmentLight)
  );
};

/** A sheet with a lip: list rows, offers. */
export const tile = (
  w: number,
  h: number,
  look: { radius?: number; face?: string; lip?: string; depth?: number } = {},
) => {
  const { radius: r = 24, face = C.paper, lip = '#e2c48d', depth = 8 } = look;
  const x = -w / 2;
  const y = -h / 2;
  return (
    outlined(roundRect(x, y, w, h, r), lip, 4.5) +
    fill(roundRect(x, y, w, h - depth, r), face) +
    line(`M${x + r} ${y + 5}H${x + w - r}`, 4, '#fff', 'opacity=".8"')
  );
};

/** Ribbon with its two tails; the stitching is a picture of its own, since it must not stretch. */
export const ribbon = (w: number, h: number, colour: ButtonColour, tail = 44) => {
  const { face, lip } = BUTTON[colour];
  const x = -w / 2;
  const y = -h / 2;
  const end = (side: 1 | -1) => {
    const at = (v: number) => side * v;
    const a = w / 2;
    const flag = polygon(
      [
        [at(a - 26), y + 16],
        [at(a + tail), y + 16],
        [at(a + tail - 20), y + 16 + h * 0.47],
        [at(a + tail), y + 12 + h],
        [at(a - 26), y + 12 + h],
      ],
      5,
    );
    const fold = `M${at(a - 27)} ${y + h - 2}H${at(a - 3)}L${at(a - 27)} ${y + 12 + h}Z`;
    return (
      outlined(flag, lip) +
      fill(fold, mix(lip, C.ink, 0.35), `stroke="${C.ink}" stroke-width="4" stroke-linejoin="round"`)
    );
  };
  return (
    end(-1) +
    end(1) +
    outlined(roundRect(x, y, w, h, 16), lip) +
    fill(roundRect(x, y, w, h - 7, 16), face) +
    fill(roundRect(x + 7, y + 6, w - 14, h * 0.36, 10), lighten(face, 0.2))
  );
};

/** The dark plate that shows an amount. */
export const counter = (w: number, h: number) =>
  outlined(roundRect(-w / 2, -h / 2, w, h, h / 2), C.counter) +
  fill(roundRect(-w / 2 + 4, h * 0.02, w - 8, h * 0.42, h * 0.2), C.counterLight);

// ---- bars: a track, a strip that is cut to length, a rim that hides the strip's corners

export const barTrack = (w: number, h: number, ink = 5) =>
  outlined(roundRect(-w / 2, -h / 2, w, h, h / 2), C.track, ink);
export const barRim = (w: number, h: number, ink = 5) =>
  line(roundRect(-w / 2 - ink / 2, -h / 2 - ink / 2, w + ink, h + ink, (h + ink) / 2), ink);
export const barFill = (w: number, h: number, colour: ButtonColour) => {
  const { face, lip } = BUTTON[colour];
  const strip = (top: number, height: number, c: string) => fill(roundRect(-w / 2, -h / 2 + top, w, height), c);
  return strip(0, h, lip) + strip(0, h * 0.78, face) + strip(h * 0.16, h * 0.2, lighten(face, 0.5));
};

export const toggle = (on: boolean) => {
  const w = 104;
  const h = 52;
  const { face, lip } = on ? BUTTON.green : { face: '#a99f92', lip: '#8b8276' };
  return (
    outlined(roundRect(-w / 2, -h / 2, w, h, h / 2), lip) +
    fill(roundRect(-w / 2, -h / 2 + 6, w, h - 6, h / 2), face) +
    `<g transform="translate(${((on ? 1 : -1) * (w - h)) / 2} -1)">${slab(56, 58, 'cream', { radius: 28, lip: 6 })}</g>`
  );
};

export const sliderHandle = () =>
  slab(46, 54, 'cream', { radius: 16, lip: 7 }) + line('M-7 -11V5M7 -11V5', 4, BUTTON.cream.lip);

export const toast = (w: number, h: number) =>
  fill(roundRect(-w / 2, -h / 2, w, h, 20), C.ink, 'opacity=".88"') +
  fill(roundRect(-w / 2 + 6, -h / 2 + 6, w - 12, h - 12, 15), 'none', 'stroke="#8a6442" stroke-width="2.5"');

/** Red or coloured mark with room for a word or a number. */
export const badge = (w: number, h: number, colour: string) => {
  const r = h / 2;
  return (
    outlined(roundRect(-w / 2, -r, w, h, r), colour, 2.5) +
    fill(roundRect(-w / 2 + 5, -r + 4, w - 10, r * 0.7, r * 0.35), '#fff', 'opacity=".28"')
  );
};
export const dot = (r: number) =>
  outlined(circle(0, 0, r), C.foe, 2.5) + fill(circle(-r * 0.3, -r * 0.35, r * 0.28), '#fff', 'opacity=".8"');

/** Wooden sign; hangs on ropes. */
export const sign = (w: number, h: number) => {
  const x = -w / 2;
  const y = -h / 2;
  return (
    outlined(roundRect(x, y, w, h, 20), C.woodDark, 5.5) +
    fill(roundRect(x, y, w, h - 9, 20), C.wood) +
    fill(roundRect(x + 8, y + 8, w - 16, (h - 9) * 0.4, 13), lighten(C.wood, 0.16)) +
    bolt(x + 20, y + 20, 7) +
    bolt(x + w - 20, y + 20, 7)
  );
};
