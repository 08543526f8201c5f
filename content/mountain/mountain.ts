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
  // Valley
  [
    ['plank', 370, 156],
    ['log', 520, 260],
    ['tuffet', 650, 375],
    ['stump', 740, 490],
    ['tuffet', 880, 605],
    ['log', 1010, 725],
    ['tuffet', 1120, 850],
  ],
  [
    ['plank', 370, 156],
    ['knoll', 560, 280, 0, [0.8, 0.6]],
    ['stump', 680, 395],
    ['log', 790, 505],
    ['tuffet', 920, 620],
    ['stump', 1010, 745],
    ['log', 1130, 860],
  ],
  // Ruins
  [
    ['tile', 370, 156],
    ['drum', 500, 275],
    ['lintel', 680, 390],
    ['drum', 810, 515],
    ['nose', 960, 635, 0, [0.9, 0.7]],
    ['drum', 1050, 760],
    ['shelf', 1140, 880],
  ],
  [
    ['tile', 370, 156],
    ['shelf', 520, 270],
    ['needle', 650, 450, 0, [1, 0.8]],
    ['boulder', 820, 560, 0, [0.9, 0.7]],
    ['needle', 940, 700],
    ['shelf', 1040, 790],
    ['drum', 1130, 900],
  ],
  [
    ['tile', 370, 156],
    ['lintel', 550, 285],
    ['drum', 670, 405],
    ['arch', 870, 560, 0, [0.8, 0.6]],
    ['slab', 1010, 680],
    ['drum', 1060, 800],
    ['shelf', 1150, 900],
  ],
  [
    ['tile', 370, 156],
    ['shelf', 530, 275],
    ['cogstone', 770, 490, 0, [0.75, 0.75]],
    ['drum', 930, 610],
    ['lintel', 1050, 735],
    ['shelf', 1135, 865],
  ],
  [
    ['tile', 370, 156],
    ['slab', 540, 275],
    ['drum', 660, 400],
    ['idol', 840, 560, 0, [0.65, 0.65]],
    ['drum', 1000, 680],
    ['drum', 1080, 800],
    ['shelf', 1155, 900],
  ],
  // Snow and ice
  [
    ['icepane', 370, 156],
    ['frost', 510, 270],
    ['drift', 660, 390],
    ['frost', 780, 510],
    ['drift', 910, 630],
    ['frost', 1020, 755],
    ['frost', 1130, 880],
  ],
  [
    ['icepane', 370, 156],
    ['frost', 520, 275],
    ['hut', 760, 430, 0, [0.7, 0.7]],
    ['frost', 900, 550],
    ['log', 990, 670],
    ['frost', 1070, 790],
    ['frost', 1150, 900],
  ],
  [
    ['icepane', 370, 156],
    ['cornice', 580, 310, 0, [1, 0.8]],
    ['frost', 760, 430],
    ['cornice', 920, 590],
    ['frost', 1050, 710],
    ['icespire', 1110, 860],
  ],
  [
    ['icepane', 370, 156],
    ['frost', 530, 275],
    ['icespire', 660, 460, 0, [1, 0.8]],
    ['drift', 820, 550],
    ['icespire', 930, 710],
    ['frost', 1040, 810],
    ['frost', 1150, 900],
  ],
  [
    ['icepane', 370, 156],
    ['frost', 540, 280],
    ['icespire', 670, 470, 0, [1, 0.8]],
    ['icespire', 800, 610],
    ['cornice', 980, 730],
    ['icespire', 1100, 870],
  ],
  // Summit
  [
    ['moonpane', 370, 156],
    ['moonstep', 520, 275],
    ['crystal', 700, 450, 0, [0.8, 0.75]],
    ['moonstep', 860, 565],
    ['crystal', 1000, 740],
    ['moonstep', 1130, 870],
  ],
  [
    ['moonpane', 370, 156],
    ['dish', 590, 310, 0, [1, 0.8]],
    ['moonspire', 725, 440, 0, [1, 0.65]],
    ['moonstep', 855, 560],
    ['dish', 1010, 715],
    ['moonstep', 1140, 870],
  ],
  [
    ['moonpane', 370, 156],
    ['moonspire', 520, 340, 0, [1, 0.55]],
    ['moonstep', 660, 450],
    ['dish', 820, 590],
    ['moonspire', 960, 750],
    ['moonstep', 1080, 860],
  ],
  [
    ['moonpane', 370, 156],
    ['moonspire', 530, 360, 0, [1, 0.6]],
    ['moonspire', 690, 530],
    ['crystal', 870, 690],
    ['moonspire', 1010, 850],
    ['moonstep', 1120, 920],
  ],
];

/** On the last terrace nobody slides any more. */
export const SUMMIT: readonly Rock[] = [
  ['moonpane', 330, 130],
  ['moonstep', 490, 250],
  ['dish', 700, 370],
];
