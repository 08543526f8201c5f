import { boundsOf } from '@content/figures/bounds';
import { draw } from '@content/figures/Figure';
import { light, mix, put, solid } from '@content/figures/paint';
import { group, line as stroke, wedges } from '@content/interface/draw/svg';
import type { Hero } from './Hero';

const HANDS = ['weapon', 'shield', 'ammo'];

/** All heads are about equally large; only the tallest hats make them smaller. */
const LARGEST = 1.1;

/** Head and shoulders, standing on the lower edge of a field of this size. */
export function bust({ front }: Hero, width: number, height: number, waist = 48): string {
  const art = draw(
    front,
    'idle',
    0,
    Object.keys(front.parts).filter((name) => !HANDS.includes(name)),
  );
  const size = Math.min(height / (-boundsOf(art).y - waist), (LARGEST * height) / 140);
  return put(art, width / 2 - 3 * size, height + waist * size, 0, size);
}

const sheet = 'M0 22H380L428 75L380 128H0Z';

/** Slides in from the left edge: who, and with a look at what comes. `faces` stand side by side. */
export const banner = (colour: string, faces: readonly Hero[], sign: string) => {
  const rays = `<clipPath id="banner"><path d="${sheet}"/></clipPath><g clip-path="url(#banner)"><path d="${wedges(120, 110, 420, 22)}" fill="${light(colour, 0.55)}"/><path d="M0 110H430V150H0Z" fill="${mix(colour, '#8a3c5a', 0.3)}"/></g>`;
  const room = faces.length > 1 ? 118 : 150;
  return (
    solid(sheet, colour, { s: 0, w: 6 }) +
    rays +
    stroke(sheet, 6) +
    faces
      .map((hero, i) => {
        const id = `face${i}`;
        return `<clipPath id="${id}"><path d="M0 -60H430V125H0Z"/></clipPath><g clip-path="url(#${id})">${put(bust(hero, room, 122 + hero.tall, 48), 14 + i * room, 3 - hero.tall)}</g>`;
      })
      .join('') +
    group(faces.length > 1 ? 318 : 270, 75, sign, 1.1)
  );
};
