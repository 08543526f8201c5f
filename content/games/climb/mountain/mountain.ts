import type { ChunkName } from './shapes';

/** A rock: its kind, its middle, how high its top lies above the terrace, and where it differs its angle and stretch. */
export type Rock = readonly [
  name: ChunkName,
  x: number,
  top: number,
  angle?: number,
  stretch?: readonly [x: number, y: number],
];

/** From terrace to terrace: the mountain rises to the right. */
export const STEP = { x: 1200, y: 970 };
/** Where the first terrace begins; the climber starts at 0,0. */
export const FOOT = { x: -150, y: -112 };

/**
 * What one climbs over, terrace by terrace and in this order. Below all of it a smooth slope leads back to the beginning,
 * so leave room for whoever comes down.
 */
export const FLIGHTS: readonly (readonly Rock[])[] = [
  // Valley. The first hold is within reach from where she stands, and short: below it nobody gets further.
  [
    ['plank', 255, 132, 0, [0.55, 1]],
    ['log', 460, 246],
    ['tuffet', 640, 362],
    ['stump', 740, 480],
    ['tuffet', 880, 600],
    ['log', 1005, 725],
    ['tuffet', 1105, 850],
  ],
  [
    ['plank', 290, 143],
    ['log', 495, 264],
    ['stump', 635, 384],
    // Open air down to the slope: one swings across, and round the rock above. Who falls slides back to the start.
    ['log', 835, 468, 0, [0.8, 1]],
    ['knoll', 966, 598, 0, [0.8, 0.45]],
    ['tuffet', 1030, 727],
    ['tuffet', 1100, 858],
  ],
  // Ruins
  [
    ['tile', 320, 156],
    ['drum', 500, 275],
    ['lintel', 680, 390],
    ['drum', 810, 515],
    ['nose', 940, 635, 0, [0.9, 0.7]],
    ['drum', 1020, 755],
    ['shelf', 1115, 865, 0, [0.85, 1]],
  ],
  [
    ['tile', 320, 156],
    // Back to the left, above ledges that catch: everywhere else a finger that only stirs gets up, here it has to aim.
    ['lintel', 535, 275, 0, [1.2, 1]],
    ['tile', 325, 397],
    ['tile', 470, 520],
    ['lintel', 680, 640],
    ['drum', 860, 735],
    ['lintel', 1040, 850, 0, [0.9, 1]],
  ],
  [
    ['tile', 320, 156],
    ['lintel', 550, 280],
    ['drum', 675, 395],
    ['arch', 870, 540, 0, [0.8, 0.55]],
    ['slab', 985, 655],
    ['drum', 1025, 765],
    ['shelf', 1115, 868, 0, [0.85, 1]],
  ],
  [
    ['tile', 320, 156],
    ['shelf', 530, 275],
    ['cogstone', 770, 490, 0, [0.75, 0.75]],
    ['drum', 930, 610],
    ['lintel', 1040, 735],
    ['shelf', 1115, 860, 0, [0.85, 1]],
  ],
  [
    ['tile', 320, 156],
    ['slab', 525, 275],
    ['drum', 645, 390],
    ['idol', 820, 540, 0, [0.65, 0.65]],
    ['drum', 940, 650],
    ['slab', 1030, 760, 0, [0.75, 0.9]],
    ['shelf', 1115, 865, 0, [0.85, 1]],
  ],
  // Snow and ice
  [
    ['icepane', 320, 156],
    ['frost', 510, 270],
    ['drift', 660, 390],
    ['frost', 780, 510],
    ['drift', 910, 630],
    ['frost', 1010, 750],
    ['frost', 1115, 865, 0, [0.85, 1]],
  ],
  [
    ['icepane', 320, 156],
    ['frost', 530, 270],
    ['hut', 750, 415, 0, [0.7, 0.65]],
    ['frost', 870, 530],
    ['log', 960, 645],
    ['frost', 1030, 755, 0, [0.85, 1]],
    ['frost', 1115, 862, 0, [0.85, 1]],
  ],
  [
    ['icepane', 320, 156],
    ['drift', 590, 270, 0, [1.4, 0.5]],
    ['cornice', 700, 420, 0, [1, 0.7]],
    ['frost', 850, 535],
    ['cornice', 965, 670, 0, [0.8, 0.7]],
    ['icespire', 1040, 785, 0, [1, 0.5]],
    ['frost', 1120, 880, 0, [0.8, 1]],
  ],
  [
    ['icepane', 320, 156],
    ['frost', 530, 275],
    ['icespire', 665, 430, 0, [1, 0.65]],
    ['drift', 815, 525],
    ['icespire', 915, 665, 0, [1, 0.9]],
    ['frost', 1025, 765, 0, [0.85, 1]],
    ['frost', 1115, 865, 0, [0.85, 1]],
  ],
  [
    ['icepane', 320, 156],
    ['frost', 540, 272],
    ['icespire', 680, 408, 0, [1, 0.6]],
    ['icespire', 810, 535, 0, [1, 0.8]],
    ['cornice', 940, 660, 0, [0.9, 0.9]],
    ['frost', 1030, 770, 0, [0.85, 1]],
    ['frost', 1115, 872, 0, [0.85, 1]],
  ],
  // Summit
  [
    ['moonpane', 320, 156],
    ['moonstep', 520, 275],
    ['crystal', 690, 425, 0, [1.25, 0.62]],
    ['moonstep', 820, 545],
    ['moonspire', 930, 665, 0, [1, 0.5]],
    ['moonstep', 1020, 770, 0, [0.85, 1]],
    ['moonstep', 1115, 870, 0, [0.85, 1]],
  ],
  [
    ['moonpane', 365, 156],
    ['dish', 580, 290, 0, [1, 0.8]],
    ['moonspire', 725, 430, 0, [1, 0.6]],
    ['moonstep', 850, 545],
    ['dish', 975, 670, 0, [0.9, 0.9]],
    ['moonstep', 1045, 775, 0, [0.8, 1]],
    ['moonstep', 1115, 870, 0, [0.85, 1]],
  ],
  [
    ['moonpane', 320, 156],
    ['moonstep', 520, 275],
    ['moonspire', 680, 415, 0, [1, 0.6]],
    ['moonstep', 820, 530],
    ['moonspire', 940, 660, 0, [1, 0.8]],
    ['moonstep', 1030, 770, 0, [0.85, 1]],
    ['moonstep', 1115, 872, 0, [0.85, 1]],
  ],
  [
    ['moonpane', 320, 156],
    ['moonspire', 525, 322, 0, [1, 0.5]],
    ['moonspire', 675, 480, 0, [1, 0.8]],
    ['crystal', 850, 630],
    ['moonspire', 985, 780],
    ['moonstep', 1110, 875, 0, [0.85, 1]],
  ],
];

/** On the last terrace nobody slides any more. */
export const SUMMIT: readonly Rock[] = [
  ['moonpane', 330, 130],
  ['moonstep', 490, 250],
  ['dish', 700, 370],
];
