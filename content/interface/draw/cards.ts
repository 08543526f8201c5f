import { C, QUALITY, type Quality } from './colours';
import { clip, fill, line, mix, outlined, roundRect, star, wedges } from './svg';

export const CARD = { width: 124, height: 168 };

/** A card without its contents: frame, picture field (rays from epic on), one to four stars. */
export const cardFrame = (quality: Quality, w = CARD.width, h = CARD.height) => {
  const { frame, dark, picture, stars } = QUALITY[quality];
  const x = -w / 2;
  const y = -h / 2;
  const r = w * 0.13;
  const fieldTop = y + w * 0.075;
  const fieldHeight = h - w * 0.38;
  const field = roundRect(x + w * 0.075, fieldTop, w * 0.85, fieldHeight, r * 0.7);
  const rays = stars > 2 ? fill(wedges(0, fieldTop + fieldHeight / 2, 200, 12), '#fff', 'opacity=".5"') : '';
  const hillTop = fieldTop + fieldHeight * 0.8;
  const hill = `M${x} ${hillTop}Q0 ${fieldTop + fieldHeight * 0.66} ${-x} ${hillTop}V${-y}H${x}Z`;
  const marks = Array.from({ length: stars }, (_, i) =>
    fill(
      star((i - (stars - 1) / 2) * w * 0.15, y + w * 0.02, w * 0.085, w * 0.042, 5, -90, 1.5),
      quality === 'legendary' ? '#fff' : '#fff3b0',
      `stroke="${C.ink}" stroke-width="${w * 0.026}" stroke-linejoin="round"`,
    ),
  );
  return (
    outlined(roundRect(x, y, w, h, r), dark, w * 0.035) +
    fill(roundRect(x, y, w, h - w * 0.05, r), frame) +
    line(`M${x + r} ${y + 4}H${-x - r}`, 4, '#fff', 'opacity=".75"') +
    fill(field, picture, `stroke="${mix(dark, C.ink, 0.25)}" stroke-width="4"`) +
    clip(field, rays + fill(hill, frame, 'opacity=".55"')) +
    marks.join('')
  );
};

/** The place where a card can go. */
export const emptySlot = (w = CARD.width, h = CARD.height) =>
  fill(roundRect(-w / 2, -h / 2, w, h, 18), '#ead2a0', 'stroke="#b98f55" stroke-width="5" stroke-dasharray="13 10"') +
  fill(
    'M-8 -26H8V-8H26V8H8V26H-8V8H-26V-8H-8Z',
    '#c9a064',
    'stroke="#c9a064" stroke-width="6" stroke-linejoin="round"',
  );

export const lockedSlot = (w = CARD.width, h = CARD.height) =>
  outlined(roundRect(-w / 2, -h / 2, w, h, 18), '#a98f66', 4.5) +
  fill(roundRect(-w / 2, -h / 2, w, h - 7, 18), '#d8c7a6') +
  line(`M${-w / 2 + 18} ${-h / 2 + 5}H${w / 2 - 18}`, 4, '#fff', 'opacity=".8"');

export const cardBack = (w = CARD.width, h = CARD.height) => {
  const x = -w / 2;
  const y = -h / 2;
  return (
    outlined(roundRect(x, y, w, h, w * 0.13), C.ownDark, w * 0.035) +
    fill(roundRect(x, y, w, h - w * 0.05, w * 0.13), C.own) +
    fill(roundRect(x + 11, y + 11, w - 22, h - 28, 10), '#2f8be0') +
    clip(roundRect(x + 11, y + 11, w - 22, h - 28, 10), fill(wedges(0, -3, 160, 12), '#57b2ff', 'opacity=".45"'))
  );
};
