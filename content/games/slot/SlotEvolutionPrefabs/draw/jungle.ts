import { clip, fill, group, line, shape } from '@content/interface/draw/svg';

const LEAF = 'M0 0C-26 -34 -30 -92 0 -138C30 -92 26 -34 0 0Z';
/** Grows upwards from the origin. */
export const leaf = (colour: string, size = 1, turn = 0): string =>
  group(
    0,
    0,
    shape(LEAF, colour, { ink: 6 / size, dx: -7, dy: -3 }) +
      clip(
        LEAF,
        line(
          'M0 0V-128M0 -26L-24 -48M0 -26L24 -48M0 -58L-24 -82M0 -58L24 -82M0 -90L-16 -108M0 -90L16 -108',
          4.5,
          '#2f7a3a',
          'opacity=".55"',
        ),
      ),
    size,
    turn,
  );

/** Grows from the left corner of the counter. */
export const bush = (): string =>
  (
    [
      ['#4fae4a', 1.16, -52],
      ['#6cc657', 1.26, -18],
      ['#4fae4a', 1.12, 16],
      ['#86d66a', 0.94, 46],
      ['#6cc657', 0.8, 78],
    ] as const
  )
    .map(([colour, size, turn]) => leaf(colour, size, turn))
    .join('');

export const drum = (w: number, h: number): string =>
  fill(`M${-w / 2} ${-h / 2}H${w / 2}V${h / 2}H${-w / 2}Z`, '#fff4dc') +
  fill(
    `M${-w / 2} ${-h / 2}H${-w / 2 + 7}V${h / 2}H${-w / 2}ZM${w / 2 - 7} ${-h / 2}H${w / 2}V${h / 2}H${w / 2 - 7}Z`,
    '#e6cfa4',
  );
/** A drum is darker where it turns away. */
export const drumShade = (w: number, h: number): string =>
  [0, 1, 2]
    .map((i) => {
      const depth = 40 - i * 13;
      return fill(
        `M${-w / 2} ${-h / 2}H${w / 2}V${-h / 2 + depth}H${-w / 2}ZM${-w / 2} ${h / 2 - depth}H${w / 2}V${h / 2}H${-w / 2}Z`,
        '#5a1a2c',
        'opacity=".2"',
      );
    })
    .join('');
