/**
 * Builds a table of easing curves, which turn progress from 0 to 1 into an eased share. Ten base
 * curves describe the slow start; the loop derives the other forms when the module loads, and
 * `easing` looks them up by name, falling back to linear. Elastic and back leave the range on the
 * way.
 */
type Curve = (t: number) => number;
type Family = 'quad' | 'cubic' | 'quart' | 'quint' | 'sine' | 'expo' | 'circ' | 'elastic' | 'back' | 'bounce';

export type EasingName = 'linear' | `${Family}${'In' | 'Out' | 'InOut'}`;

const OVERSHOOT = 1.70158;

function bounceOut(t: number): number {
  const steep = 7.5625;
  if (t < 1 / 2.75) return steep * t * t;
  if (t < 2 / 2.75) return steep * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return steep * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return steep * (t - 2.625 / 2.75) ** 2 + 0.984375;
}

const CURVES: Record<Family, Curve> = {
  quad: (t) => t * t,
  cubic: (t) => t ** 3,
  quart: (t) => t ** 4,
  quint: (t) => t ** 5,
  sine: (t) => 1 - Math.cos((t * Math.PI) / 2),
  // The power alone would give 2 ** -10 at 0, so the curve would start with a small jump.
  expo: (t) => (t === 0 ? 0 : 2 ** (10 * (t - 1))),
  circ: (t) => 1 - Math.sqrt(1 - t * t),
  elastic: (t) => (t === 0 || t === 1 ? t : -(2 ** (10 * (t - 1))) * Math.sin(((t - 1.075) * 2 * Math.PI) / 0.3)),
  back: (t) => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT),
  bounce: (t) => 1 - bounceOut(1 - t),
};

const linear: Curve = (t) => t;
const easings: Record<string, Curve> = { linear };
for (const [family, curve] of Object.entries(CURVES)) {
  easings[`${family}In`] = curve;
  easings[`${family}Out`] = (t) => 1 - curve(1 - t);
  // Two half-size copies, the second turned around: `quadInOut` gives 0.125 at 0.25 and 0.875 at
  // 0.75.
  easings[`${family}InOut`] = (t) => (t < 0.5 ? curve(2 * t) / 2 : 1 - curve(2 - 2 * t) / 2);
}

export const easing = (name: EasingName): Curve => easings[name] ?? linear;
