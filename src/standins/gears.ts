const INK = '#3a2618';

interface Friend {
  x: number;
  y: number;
  teeth: number;
  face: string;
  dark: string;
  /** Where its first tooth points, in degrees. */
  turn: number;
}

/** Half a tooth's width in units of the radius; all gears that mesh have equal teeth. */
const TOOTH = 12;
const radiusOf = (teeth: number): number => teeth * TOOTH;

function outline(teeth: number): string {
  const radius = radiusOf(teeth);
  const at = (r: number, degrees: number): string => {
    const a = (degrees * Math.PI) / 180;
    return `${(r * Math.cos(a)).toFixed(1)} ${(r * Math.sin(a)).toFixed(1)}`;
  };
  const step = 360 / teeth;
  const points = Array.from({ length: teeth }, (_, i) => {
    const middle = i * step;
    const [foot, top] = [step * 0.27, step * 0.15];
    return [
      at(radius - 14, middle - foot),
      at(radius + 8, middle - top),
      at(radius + 8, middle + top),
      at(radius - 14, middle + foot),
    ];
  });
  return `M${points.flat().join('L')}Z`;
}

/** A gear whose teeth turn around its smiling face. */
function friend({ x, y, teeth, face, dark, turn }: Friend, isFirst: boolean): string {
  const r = radiusOf(teeth);
  const size = r / 100;
  const shape = outline(teeth);
  const wheel = `<path d="${shape}" stroke="${INK}" stroke-width="20"/><path d="${shape}" fill="${face}" stroke="${face}" stroke-width="7"/>`;
  const lip = `<circle r="${r * 0.74}" fill="${dark}"/><circle r="${r * 0.74}" cx="-3" cy="-5" fill="${face}"/>`;
  const shine = `<path d="M${-r * 0.6} ${-r * 0.22}A${r * 0.64} ${r * 0.64} 0 0 1 ${-r * 0.22} ${-r * 0.6}" class="shine"/>`;
  return `<g transform="translate(${x} ${y})">
    <g transform="rotate(${turn})"><g class="wheel ${isFirst ? '' : 'back'}" style="--teeth:${teeth}">${wheel}</g></g>
    ${lip}${shine}
    <g transform="scale(${size})">
      <g class="eyes"><circle cx="-24" cy="-6" r="17"/><circle cx="24" cy="-6" r="17"/></g>
      <g class="pupils"><circle cx="-20" cy="-4" r="8"/><circle cx="28" cy="-4" r="8"/></g>
      <ellipse cx="-44" cy="20" rx="11" ry="7" class="cheek"/><ellipse cx="44" cy="20" rx="11" ry="7" class="cheek"/>
      <path d="M-20 22C-14 46 14 46 20 22Z" class="mouth"/>
    </g></g>`;
}

/** Puts a gear beside another one, in a direction, so that their teeth mesh. */
function beside(other: Friend, direction: number, teeth: number, face: string, dark: string): Friend {
  const distance = radiusOf(other.teeth) + radiusOf(teeth);
  const a = (direction * Math.PI) / 180;
  const [step, otherStep] = [360 / teeth, 360 / other.teeth];
  const turn = direction + 180 - step * (0.5 - (direction - other.turn) / otherStep);
  return { x: other.x + distance * Math.cos(a), y: other.y + distance * Math.sin(a), teeth, face, dark, turn };
}

const big: Friend = { x: -70, y: 60, teeth: 12, face: '#ffc933', dark: '#e89a12', turn: 0 };
const cast = [big, beside(big, -48, 8, '#3fa7ff', '#1f74c9'), beside(big, 40, 7, '#ff7a6b', '#d94a45')];

/** Three gears that are glad to be on television. */
export const gearFriends = `<svg class="friends" viewBox="-250 -250 500 500">${cast
  .map((one, i) => friend(one, i === 0))
  .join('')}</svg>`;

/** The one that keeps the shop. */
export const gearKeeper = `<svg class="keeper" viewBox="-170 -170 340 340">${friend({ ...big, x: 0, y: 0 }, true)}</svg>`;
