import { blob, box, cog, each, ell, flat, INK, light, line, poly, put, star, tuft } from '@content/figures/paint';
import type { BonePose, Puppet } from '@tools/build/types';

/** As in the drawings: y down, degrees clockwise. */
type Motion = (t: number) => { x?: number; y?: number; turn?: number; sx?: number; sy?: number; alpha?: number };
interface Piece {
  art: string;
  move?: Motion;
  /** Moves along with this one. */
  on?: string;
}
/** What passes through a landscape while nobody fights: pieces from back to front, seconds for a round. */
interface PasserBy {
  seconds: number;
  pieces: Record<string, Piece>;
}

const TAU = 2 * Math.PI;
const wave = (t: number, times: number, height: number, from = 0) => height * Math.sin((t * times + from) * TAU);

/** From edge to edge within `part` of the round; then it is out of sight until the next. */
const cross =
  (y: number, { from = 0, part = 0.8, back = false, sway = 14, times = 4 } = {}): Motion =>
  (t) => {
    const way = Math.min(Math.max((t - from) / part, 0), 1);
    const x = -160 + 1070 * way;
    return {
      x: back ? 750 - x : x,
      y: y + wave(t, times, sway),
      turn: wave(t, times, 4, 0.25),
      alpha: way > 0 && way < 1 ? 1 : 0,
    };
  };
const flap =
  (x: number, y: number, times: number, from = 0): Motion =>
  (t) => ({ x, y, sy: wave(t, times, 0.9, from) });
const at =
  (x: number, y: number): Motion =>
  () => ({ x, y });
const spin =
  (x: number, y: number, times: number): Motion =>
  (t) => ({ x, y, turn: 360 * times * t });
const rise =
  (x: number, from: number, top: number, start: number): Motion =>
  (t) => {
    const way = (t + start) % 1;
    return {
      x: x + wave(way, 3, 7),
      y: from + (top - from) * way,
      sx: 0.5 + way * 0.7,
      sy: 0.5 + way * 0.7,
      alpha: Math.min(1, way * 8, (1 - way) * 6),
    };
  };
const twinkle =
  (x: number, y: number, times: number, from: number): Motion =>
  (t) => {
    const size = Math.max(0, wave(t, times, 1, from));
    return { x, y, sx: size, sy: size, turn: 30 * size, alpha: size };
  };

const lunch =
  line('M-16 0H18', '#fff6e2', 7) +
  flat(ell(-18, -3, 5), '#fff6e2') +
  flat(ell(-18, 4, 5), '#fff6e2') +
  flat(ell(6, 0, 16, 12), '#f0957c') +
  flat(ell(2, -4, 7, 3.5), '#ffc2ac');

const longBeak: PasserBy = {
  seconds: 15,
  pieces: {
    far: { art: flat(blob('-4,2* -30,-26 -78,-30* -54,-2 -30,10 0,12'), '#7fae9c'), move: flap(6, -4, 22), on: 'body' },
    body: {
      art:
        flat(blob('-50,6* -30,-6 10,-10 36,-8 44,4 20,12 -20,12'), '#94c4a8') +
        flat(blob('30,-8 40,-22 56,-24 62,-16 100,-10* 62,-4 46,4'), '#94c4a8') +
        flat(blob('46,-22* 26,-40 10,-40* 34,-24'), '#f2a98c') +
        flat(ell(54, -16, 2.6), INK) +
        line('M84 -8V6', '#e6c68c', 3) +
        put(lunch, 84, 16, -12, 0.8),
      move: cross(420),
    },
    near: { art: flat(blob('8,0* -16,-40 -74,-56* -60,-18 -40,2 -4,14'), '#b0d9b8'), move: flap(6, 0, 22), on: 'body' },
  },
};

const carpet: PasserBy = {
  seconds: 16,
  pieces: {
    carpet: {
      art:
        flat(blob('-74,4* -40,-6 -10,6 30,-4 74,6* 70,18* 30,10 -10,20 -40,8 -76,18*'), '#b58ad0') +
        line('M-66 10Q-38 1 -10 13T66 12', '#ffdf9a', 4) +
        each([-78, -72, 74, 68], (x, i) => line(`M${x} ${8 + i}l${x < 0 ? -8 : 8} 6`, '#ffdf9a', 3)),
      move: cross(400, { back: false, times: 5 }),
    },
    cat: {
      art:
        flat(blob('-34,4* -38,-14 -18,-26 10,-26 30,-14 32,4*'), '#f2b36c') +
        line('M-30 -2Q-54 2 -50 -14', '#f2b36c', 7) +
        line('M-12 -25V-14M-2 -26V-16M8 -26V-17', '#d98f52', 4) +
        flat(blob('16,-2 12,-18* 10,-32* 22,-26 32,-26 42,-32* 42,-16* 38,-2 28,2'), '#f6c080') +
        line('M18 -14Q21 -11 24 -14M31 -14Q34 -11 37 -14', '#8a5a3c', 2.6) +
        flat(ell(27.5, -8, 2.4, 1.8), '#e07f70'),
      move: (t) => ({ x: -2, y: 0, sy: 1 + wave(t, 8, 0.05) }),
      on: 'carpet',
    },
  },
};

const goose = (feathers: string, hat = '') =>
  flat(blob('-34,2 -44,-8* -20,-8 12,-10 26,-2 14,10 -16,10'), feathers) +
  line('M20 -2Q34 -8 46 -16', feathers, 8) +
  flat(ell(48, -18, 8, 7), feathers) +
  flat(poly('54,-21 68,-16 54,-14'), '#ffb04f') +
  flat(ell(50, -20, 1.8), INK) +
  hat;
const gooseWing = flat(blob('10,0* 4,-30 -26,-46* -30,-16 -14,4'), '#dfe9f2');
const helmet = flat(blob('39,-21* 40,-33 50,-35 59,-22*'), '#a9b7c6') + line('M50 -35Q46 -46 38 -42', '#f3a08f', 4);

const geese: PasserBy = {
  seconds: 16,
  pieces: {
    last: {
      art: goose('#fffaf0', helmet),
      move: (t) => ({ ...cross(452, { from: 0.1, sway: 22, times: 6 })(t), sx: 0.8, sy: 0.8 }),
    },
    lastWing: { art: gooseWing, move: flap(0, -4, 60), on: 'last' },
    second: { art: goose('#f6f1e6'), move: cross(404, { from: 0.05 }) },
    secondWing: { art: gooseWing, move: flap(0, -4, 24, 0.3), on: 'second' },
    first: { art: goose('#fffaf0'), move: cross(440) },
    firstWing: { art: gooseWing, move: flap(0, -4, 24), on: 'first' },
  },
};

const ballRider: PasserBy = {
  seconds: 12,
  pieces: {
    smoke: {
      art: each([0, 1, 2, 3], (i) =>
        flat(ell(-44 - i * 26, 6 + i * 3, 17 - i * 3, 15 - i * 3), '#fff4e6', 0.85 - i * 0.17),
      ),
      on: 'ball',
    },
    ball: {
      art:
        flat(ell(0, 0, 30), '#6f6a82') + flat(ell(-10, -11, 9, 6), '#b5b0c4') + line('M-20 -22L-28 -32', '#b98a5c', 5),
      move: (t) => {
        const way = Math.min(t / 0.6, 1);
        return { x: -160 + 1070 * way, y: 560 - 760 * way * (1 - way), turn: -24 + 48 * way, alpha: way < 1 ? 1 : 0 };
      },
    },
    rider: {
      art:
        flat(blob('-14,-20* -16,-44 0,-50 14,-44 14,-20* 20,-8 8,-14 -8,-14 -18,-8'), '#8fb7a0') +
        line('M8 -40L30 -56', '#8fb7a0', 8) +
        flat(ell(31, -58, 5), '#ffd2a3') +
        flat(ell(0, -60, 16, 15), '#ffd2a3') +
        flat(blob('-10,-52 4,-56 16,-50 6,-42 -6,-44'), '#b9754c') +
        flat(ell(9, -62, 2), INK) +
        flat(ell(14, -57, 4, 3), '#f09a8c') +
        flat(blob('-28,-66* -16,-76 -12,-90 14,-90 16,-76 28,-68* 0,-64'), '#a87bb5') +
        line('M-14 -75Q0 -70 15 -75', '#ffdf9a', 4),
      move: (t) => ({ y: -6 + wave(t, 20, 3) }),
      on: 'ball',
    },
  },
};

const biplane: PasserBy = {
  seconds: 16,
  pieces: {
    /** Love letters; there is no other post today. */
    banner: {
      art:
        line('M-72 0H-100', '#9a9c84', 2.5) +
        flat(blob('-100,-17* -130,-22 -160,-12 -190,-20* -184,-2 -190,18* -160,24 -130,14 -100,17*'), '#fffaf0') +
        flat(blob('-145,12* -160,-2 -154,-12 -145,-6 -136,-12 -130,-2'), '#f79d92'),
      move: (t) => ({ y: 2, sy: 1 + wave(t, 12, 0.12) }),
      on: 'plane',
    },
    plane: {
      art:
        line('M-8 -30V16M26 -30V16', '#9a8f72', 4) +
        flat(box(-20, 10, 58, 9, 4), '#d6a168') +
        flat(blob('-74,-8* -40,-12 20,-14 48,-10 52,4 20,12 -40,6'), '#e9b97c') +
        flat(poly('-76,-8 -80,-32 -62,-30 -54,-10'), '#d6a168') +
        flat(ell(-4, -18, 10, 10), '#ffd2a3') +
        flat(blob('-15,-18* -14,-30 -4,-32 7,-20*'), '#b98a5c') +
        flat(ell(3, -19, 5, 4), '#c9f0f2') +
        line('M-14 -22Q-30 -30 -42 -22T-62 -26', '#f7a48f', 5) +
        flat(box(-26, -40, 70, 10, 5), '#f2cc94') +
        flat(ell(12, 26, 8), '#7f7c6c'),
      move: cross(410, { part: 0.84, times: 3 }),
    },
    screw: {
      art:
        flat(ell(0, -15, 4, 15), '#fffaf0', 0.85) +
        flat(ell(0, 15, 4, 15), '#fffaf0', 0.85) +
        flat(ell(0, 0, 6), '#9a8f72'),
      move: (t) => ({ x: 56, y: -3, sy: wave(t, 90, 1) }),
      on: 'plane',
    },
  },
};

const abduction: PasserBy = {
  seconds: 18,
  pieces: {
    beam: {
      art: flat(poly('-18,10 18,10 52,130 -52,130'), '#fff6b8', 0.4),
      move: (t) => ({ sx: 1 + wave(t, 24, 0.06) }),
      on: 'saucer',
    },
    /** She asked for a lift. */
    cow: {
      art:
        line('M-18 8V20M-8 10V22M10 10V22M18 8V20', '#fffaf4', 6) +
        flat(box(-26, -14, 50, 28, 12), '#fffaf4') +
        flat(ell(-8, -6, 9, 7), '#8c7fa8') +
        flat(ell(12, 6, 7, 5), '#8c7fa8') +
        flat(ell(30, -18, 12, 11), '#fffaf4') +
        flat(ell(36, -13, 8, 6), '#ffb9c0') +
        flat(ell(29, -21, 2), INK) +
        line('M-26 -4Q-38 -12 -36 -22', '#fffaf4', 4),
      move: (t) => ({ y: 78 + wave(t, 3, 14), turn: wave(t, 2, 24) }),
      on: 'saucer',
    },
    saucer: {
      art:
        flat(blob('-30,-8* -24,-36 0,-44 24,-36 30,-8*'), '#c9f6ff', 0.9) +
        flat(ell(0, -20, 12, 13), '#a5e08a') +
        flat(ell(-4, -22, 3, 4), INK) +
        flat(ell(5, -22, 3, 4), INK) +
        flat(ell(0, 0, 66, 18), '#cfc2f3') +
        flat(blob('-64,2 0,18 64,2 34,18 -34,18'), '#a999de') +
        each([-40, -14, 14, 40], (x) => flat(ell(x, 3, 5), '#ffe27a')),
      move: cross(350, { part: 0.85, times: 3, sway: 22 }),
    },
    comet: {
      art: line('M-70 -28L-12 -5', '#fff6d8', 5, 0.6) + flat(star(5, 14, 6.5), '#fff3b0'),
      move: (t) => {
        const way = Math.min(Math.max((t - 0.88) / 0.07, 0), 1);
        return { x: 120 + 480 * way, y: 40 + 210 * way, alpha: way > 0 && way < 1 ? 1 : 0 };
      },
    },
  },
};

const fish = (colour: string, more = '') =>
  flat(poly('-16,0 -36,-14 -32,0 -36,14'), colour) +
  flat(blob('-22,0* 0,-18 24,-10 32,0* 24,10 0,17'), colour) +
  flat(blob('-12,4 6,8 26,4 4,14'), light(colour, 0.55)) +
  flat(ell(18, -3, 4.4), '#fff') +
  flat(ell(19.5, -3, 2.3), INK) +
  more;
const bubble = line(ell(0, 0, 11), '#e9fdff', 3, 0.9) + flat(ell(-4, -4, 3, 2), '#ffffff', 0.9);

/** The last one has overslept, and goes by umbrella. */
const school: PasserBy = {
  seconds: 16,
  pieces: {
    bubble1: { art: bubble, move: rise(150, 930, 120, 0) },
    bubble2: { art: bubble, move: rise(620, 930, 180, 0.37) },
    bubble3: { art: bubble, move: rise(470, 900, 60, 0.7) },
    ...Object.fromEntries(
      [
        [400, 0, '#ffb98c'],
        [446, 0.02, '#ffd98a'],
        [372, 0.05, '#ffd98a'],
        [424, 0.08, '#ffb98c'],
        [468, 0.1, '#ffc9d6'],
      ].map(([y, from, colour], i) => [
        `fish${i}`,
        {
          art: fish(String(colour)),
          move: cross(Number(y), { from: Number(from), part: 0.6, sway: 9, times: 5 + (i % 3) }),
        },
      ]),
    ),
    late: {
      art: fish(
        '#c9b3f0',
        line('M2 -16V-46', '#8a6a9c', 3.5) +
          flat(blob('-28,-42* -22,-62 2,-68 26,-62 32,-42* 20,-47 12,-42* 2,-47 -8,-42* -18,-47'), '#ff9fa8'),
      ),
      move: cross(420, { from: 0.3, part: 0.68, times: 9, sway: 16 }),
    },
  },
};

/** Practising for the county fair. */
const flyingSheep: PasserBy = {
  seconds: 17,
  pieces: {
    wing1: {
      art: flat(tuft('4,2 -16,-8 -34,-28 -36,-48 -20,-44 -4,-34 8,-18', 0.2), '#ffffff'),
      move: flap(-2, -20, 34, 0.06),
      on: 'sheep',
    },
    sheep: {
      art:
        line('M-16 8L-26 22M-6 10L-14 26M12 10L8 26M20 6L18 22', '#9c93b8', 6) +
        flat(tuft('-30,4 -40,-10 -32,-26 -12,-34 12,-32 30,-20 32,-2 12,8 -12,8', 0.32), '#fff8ea') +
        flat(tuft('-30,4 -34,-4 0,2 32,-4 12,8 -12,8', 0.2), '#e3dcf0') +
        flat(ell(38, -24, 12, 13), '#9c93b8') +
        flat(ell(38, -27, 13, 8), '#b98a5c') +
        flat(ell(34, -25, 6, 6), '#cfefff') +
        flat(ell(46, -25, 5, 6), '#cfefff') +
        flat(ell(35, -24, 2), INK) +
        flat(ell(46, -24, 2), INK) +
        line('M28 -30Q6 -44 -10 -38T-34 -44', '#ff9f9a', 5),
      move: cross(410, { sway: 26, times: 4 }),
    },
    wing2: {
      art: flat(tuft('8,2 -14,-6 -34,-26 -38,-50 -18,-48 0,-36 12,-18', 0.2), '#eef3ff'),
      move: flap(-4, -16, 34),
      on: 'sheep',
    },
  },
};

const airship: PasserBy = {
  seconds: 20,
  pieces: {
    screw: {
      art: flat(ell(0, -18, 5, 17), '#8a6a5a') + flat(ell(0, 18, 5, 17), '#8a6a5a') + flat(ell(0, 0, 6), '#f2c45e'),
      move: (t) => ({ x: -92, y: 0, sy: wave(t, 70, 1) }),
      on: 'ship',
    },
    ship: {
      art:
        line('M-24 30L-20 52M28 30L24 52', '#b98a64', 4) +
        flat(poly('-78,0 -104,-30 -84,-30 -56,-12'), '#e3a077') +
        flat(poly('-78,0 -104,30 -84,30 -56,12'), '#c98660') +
        flat(blob('-86,0 -50,-34 10,-42 64,-28 92,0 64,28 10,38 -50,30'), '#fff3da') +
        flat(blob('-84,6 0,22 90,6 64,28 10,38 -50,30'), '#e6d0ac') +
        line('M-34 -36Q-46 0 -34 32M34 -38Q48 0 34 34', '#9fbcae', 6) +
        flat(blob('-34,50* 38,50* 30,72 -24,72*'), '#b98a64') +
        each([-12, 6, 24], (x) => flat(ell(x, 60, 5), '#fff3c4')),
      move: cross(370, { part: 0.9, sway: 10, times: 3 }),
    },
    wheel: {
      art: flat(cog(10, 22, 5), '#c98660') + flat(ell(0, 0, 11), '#fff0cf') + flat(ell(0, 0, 5), '#c98660'),
      move: spin(0, -2, 6),
      on: 'ship',
    },
  },
};

const glint = flat(blob('0,-22* 3,-3 22,0* 3,3 0,22* -3,3 -22,0* -3,-3'), '#ffffff');
const crystalWing =
  flat(poly('0,4 -10,-34 6,-66 34,-70 46,-44 26,-14'), '#a5f2f0', 0.95) +
  flat(poly('0,4 -10,-34 6,-66 20,-40'), '#e0fffb') +
  flat(poly('26,-14 46,-44 34,-70 28,-40'), '#7fd9e6');

/** Please do not tap on the glass. */
const butterfly: PasserBy = {
  seconds: 16,
  pieces: {
    ...Object.fromEntries(
      [
        [130, 610, 3, 0],
        [620, 560, 2, 0.3],
        [330, 640, 3, 0.6],
        [90, 330, 2, 0.5],
        [540, 690, 4, 0.2],
      ].map(([x, y, times, from], i) => [`glint${i}`, { art: glint, move: twinkle(x, y, times, from) }]),
    ),
    farWing: {
      art: crystalWing,
      move: (t) => ({ x: 4, y: -4, turn: 20, sx: 0.8, sy: 0.25 + Math.abs(wave(t, 16, 0.75, 0.02)) }),
      on: 'body',
    },
    body: {
      art:
        line('M22 -12Q30 -30 42 -32M18 -14Q22 -34 32 -40', '#a86fc0', 3.5) +
        flat(ell(42, -33, 4), '#ffe27a') +
        flat(ell(33, -41, 4), '#ffe27a') +
        flat(blob('-30,10 -20,-2 10,-12 28,-12 30,0 10,8 -16,16'), '#c98fdc') +
        flat(ell(22, -7, 10, 9), '#d9a6e8') +
        flat(ell(25, -8, 2.4), INK),
      move: cross(430, { sway: 36, times: 6 }),
    },
    nearWing: {
      art: crystalWing,
      move: (t) => ({ x: -2, y: -2, turn: -14, sy: 0.25 + Math.abs(wave(t, 16, 0.75)) }),
      on: 'body',
    },
  },
};

const dreamSheep = (number: number) =>
  line('M-18 2L-34 10M-10 4L-24 14M16 4L34 8M8 2L26 14', '#7f78ac', 6) +
  flat(tuft('-28,4 -38,-10 -30,-26 -10,-34 12,-32 28,-20 30,-4 10,6 -12,6', 0.32), '#ffffff') +
  flat(tuft('-28,4 -32,-4 0,2 30,-6 10,6 -12,6', 0.2), '#dcdcf8') +
  flat(ell(34, -24, 10, 12), '#7f78ac') +
  line('M34 -26H41', '#fff', 2.8) +
  each([...Array(number).keys()], (i) =>
    flat(star(5, 6, 2.8, -14 + i * 13, -14), ['#ffd35c', '#ff9fc0', '#8fc9f2'][i]),
  );

/** One, two, three … */
const counted: PasserBy = {
  seconds: 14,
  pieces: Object.fromEntries(
    [0, 1, 2].map((i) => [
      `sheep${i}`,
      {
        art: dreamSheep(i + 1),
        move: (t: number) => {
          const way = ((t + 1 - i * 0.2) % 1) / 0.62;
          const hop = (way * 4) % 1;
          return { x: -90 + 930 * way, y: 452 - 300 * hop * (1 - hop), turn: -22 + 44 * hop, alpha: way < 1 ? 1 : 0 };
        },
      },
    ]),
  ),
};

const dragonWing =
  flat(blob('12,0* 4,-34 -16,-60* -28,-44 -46,-48* -42,-30 -56,-24* -30,2 0,10'), '#a5dd8c') +
  line('M8 0Q-4 -34 -16 -58M6 2Q-20 -26 -44 -46M4 4Q-28 -10 -54 -22', '#6fb26a', 3);

/** Still hot when it arrives. */
const delivery: PasserBy = {
  seconds: 15,
  pieces: {
    farWing: { art: dragonWing, move: flap(4, -10, 22, 0.05), on: 'dragon' },
    dragon: {
      art:
        flat(blob('-30,4* -60,12 -82,-4* -90,-16 -74,-14 -58,-2 -30,-10'), '#7fc46a') +
        flat(blob('-36,4 -28,-14 0,-20 24,-12 26,6 6,16 -22,14'), '#8fd07a') +
        flat(blob('-20,8 4,8 24,4 6,16 -16,14'), '#f6e3a0') +
        flat(blob('14,-8 22,-26 40,-38 60,-34 74,-24 72,-14 54,-10 34,2'), '#8fd07a') +
        flat(blob('40,-36* 32,-50 36,-56* 48,-40'), '#fff0cf') +
        flat(ell(54, -28, 4, 5), '#fff') +
        flat(ell(55.5, -27, 2.2, 3), INK) +
        flat(ell(71, -22, 2), INK) +
        line('M-2 14L-6 26M12 14L14 26', '#7fc46a', 6) +
        flat(box(-26, 24, 56, 12, 3), '#fff6e2') +
        flat(box(-26, 30, 56, 6, 2), '#e9cfa4') +
        flat(star(5, 5, 2.4, 2, 28), '#f2957f'),
      move: cross(410, { sway: 20, times: 5 }),
    },
    nearWing: { art: dragonWing, move: flap(-4, -8, 22), on: 'dragon' },
  },
};

const ALL: readonly PasserBy[] = [
  longBeak,
  carpet,
  geese,
  ballRider,
  biplane,
  abduction,
  school,
  flyingSheep,
  airship,
  butterfly,
  counted,
  delivery,
];

/** The origin of the puppet is the middle of the landscape. */
const MIDDLE = { x: 375, y: 667 };

function puppet({ seconds, pieces }: PasserBy): Puppet {
  const names = Object.keys(pieces);
  const parentsFirst = [...names].sort((a, b) => Number(Boolean(pieces[a].on)) - Number(Boolean(pieces[b].on)));
  return {
    page: 'passersBy',
    pictures: Object.fromEntries(names.map((name) => [name, { svg: pieces[name].art, r: 200 }])),
    bones: parentsFirst.map((name) => {
      const { on = null } = pieces[name];
      return { name, parent: on, x: on ? 0 : -MIDDLE.x, y: on ? 0 : MIDDLE.y, angle: 0 };
    }),
    slots: names.map((name) => ({ name, bone: name, picture: name })),
    clips: {
      default: {
        duration: seconds,
        loop: true,
        bones: Object.fromEntries(
          names.map((name) => [
            name,
            (t: number): BonePose => {
              const { x = 0, y = 0, turn = 0, ...rest } = (pieces[name].move ?? at(0, 0))(t);
              return { x, y: -y, angle: -turn, ...rest };
            },
          ]),
        ),
      },
    },
  };
}

/** By age, from 1. */
export const passersBy: readonly Puppet[] = ALL.map(puppet);
