import type { Clip } from '@tools/build/types';

const HEIGHT = 52;
/** Pictures of the ghost's skin. */
const BODY = 0;
const PUFF = 1;

const show = (picture: number, t = 0) => ({ t, name: 'picture', args: [picture] });

/** It floats up and down. */
const float = (duration: number, way: number): Clip => ({
  duration,
  loop: true,
  tracks: {
    '': {
      y: [
        [0, HEIGHT, 'sineInOut'],
        [duration / 2, HEIGHT + way, 'sineInOut'],
        [duration, HEIGHT],
      ],
      x: [[0, 0]],
      opacity: [[0, 255]],
    },
  },
  events: [show(BODY)],
});

export default {
  'ghost/idle': float(1.6, 6),
  'ghost/move': float(0.8, 12),
  'ghost/attack': {
    duration: 0.6,
    tracks: {
      '': {
        x: [
          [0, 0, 'quadOut'],
          [0.15, -10, 'quadIn'],
          [0.3, 26, 'quadOut'],
          [0.6, 0],
        ],
      },
    },
    events: [show(BODY)],
  },
  'ghost/die': {
    duration: 0.5,
    tracks: {
      '': {
        y: [
          [0, HEIGHT, 'quadOut'],
          [0.5, HEIGHT + 50],
        ],
        opacity: [
          [0, 255],
          [0.2, 255],
          [0.5, 0],
        ],
      },
    },
    events: [show(BODY), show(PUFF, 0.2)],
  },
} satisfies Record<string, Clip>;
