import { blob, box, cog, poly } from '@content/figures/paint';

export interface Shape {
  /** Size of the picture. */
  w: number;
  h: number;
  /** The outline around the middle, y down. Picture and collider both come from it. */
  solid: string;
  /** 'land' bears the hammer; on 'wall' it finds no hold. */
  group: 'land' | 'wall';
  friction: number;
}

const GRASS = { group: 'land', friction: 1 } as const;
const WOOD = { group: 'land', friction: 1.3 } as const;
const ROCK = { group: 'land', friction: 0.9 } as const;
const SNOW = { group: 'land', friction: 0.8 } as const;
const METAL = { group: 'land', friction: 0.6 } as const;
/** Wet rock and ice: they shine, and nothing holds on them. */
const SLICK = { group: 'wall', friction: 0.05 } as const;

/** Terraces go on beyond the right end of their picture, under the next cliff. */
const terrace = (top: string, low: string) => ({ w: 1320, h: 220, solid: blob(`${top} 720,-56* 720,70* ${low}`) });
/** Cliffs go on above and below their picture, into the next one. */
const cliff = (edge: string, draw: (points: string) => string) => ({
  ...SLICK,
  w: 300,
  // A little more than the way from one to the next: no gap shows.
  h: 504,
  solid: draw(`60,-310* ${edge} 60,310*`),
});

/** Who falls comes back to the beginning of the flight, and has to laugh on the way. */
const slide = {
  ...SLICK,
  friction: 0,
  w: 1040,
  h: 420,
  solid: blob('-490,178* -380,165 -250,143 -100,96 60,26 270,-72 510,-192 620,-250* 620,230* -490,230*'),
};
const plank = { w: 230, h: 64, solid: blob('-104,-10 -96,-17* 0,-18 96,-17* 104,-9 96,11 0,16 -96,11') };
const step = { w: 200, h: 100, solid: blob('-90,-8 -84,-34* 0,-36 84,-34* 90,-6 50,24 -6,40 -58,22') };
/** Nothing is less than 112 wide: behind it the hammer, on a rope this short, would be caught. */
const spire = {
  w: 190,
  h: 310,
  solid: blob('-58,-128* 0,-138 58,-130* 64,-66 57,0 68,70 76,142* -76,142* -68,66 -57,-10 -66,-72'),
};

export const SHAPES = {
  meadow: {
    ...GRASS,
    ...terrace(
      '-634,-30 -612,-72 -570,-76 -520,-57 -420,-52 -140,-57 160,-51 440,-56',
      '520,76 300,66 60,78 -180,68 -420,76 -560,64 -620,30',
    ),
  },
  plateau: {
    ...ROCK,
    ...terrace(
      '-634,-26 -626,-80* -566,-80* -560,-56* -300,-56* -294,-50* 40,-50* 46,-56* 420,-56*',
      '480,86* 330,70 160,80 -20,70 -180,86* -290,68 -450,80 -600,44',
    ),
  },
  snowfield: {
    ...SNOW,
    ...terrace(
      '-636,-28 -612,-74 -568,-76 -516,-57 -480,-56 -200,-50 100,-57 380,-50',
      '520,70 340,78 130,68 -90,78 -300,66 -470,76 -620,36',
    ),
  },
  moonfield: {
    ...ROCK,
    ...terrace(
      '-634,-28 -614,-78* -572,-78* -540,-56 -360,-56 -330,-48 -230,-48 -200,-56 180,-56 206,-49 280,-49 306,-56',
      '500,74 310,68 120,80 -120,66 -340,78 -520,66 -616,34',
    ),
  },
  bluff: cliff('-80,-250 -126,-190 -100,-90 -140,0 -106,110 -134,190 -80,250', blob),
  glacier: cliff('-80,-250 -128,-160 -96,-40 -138,90 -102,180 -80,250', poly),
  chute: slide,
  icechute: slide,
  plank: { ...WOOD, ...plank },
  tile: { ...ROCK, ...plank },
  icepane: { ...SNOW, ...plank },
  moonpane: { ...ROCK, ...plank },
  knoll: {
    ...GRASS,
    w: 330,
    h: 250,
    solid: blob('-154,-20 -120,-72 -40,-88 50,-86 124,-68 154,-14 140,50 80,94 -70,96 -136,54'),
  },
  tuffet: { ...GRASS, w: 230, h: 130, solid: blob('-100,-14 -80,-42 0,-44 80,-42 100,-12 66,28 0,48 -66,28') },
  log: { ...WOOD, w: 240, h: 150, solid: box(-108, -30, 216, 60, 24) },
  stump: { ...WOOD, w: 200, h: 160, solid: blob('-60,-62* 60,-62* 57,0 64,36 84,64* -84,64* -64,36 -57,0') },
  trunk: {
    ...WOOD,
    w: 270,
    h: 440,
    solid: blob(
      '-38,-200* -10,-178 10,-206* 38,-192* 34,-90 92,-110 110,-128* 120,-100 92,-76 36,-50 36,40 44,150 74,206* -74,206* -44,150 -38,74 ' +
        '-86,50 -116,32* -108,6 -78,16 -36,28 -36,-100',
    ),
  },
  slab: {
    ...ROCK,
    w: 260,
    h: 120,
    solid: blob('-118,-8 -110,-40* -40,-44 40,-40 112,-44* 120,-6 84,28 20,48 -50,40 -96,24'),
  },
  shelf: { ...ROCK, ...step },
  /** The same step in other lands. */
  frost: { ...SNOW, ...step },
  moonstep: { ...ROCK, ...step },
  nose: {
    ...ROCK,
    w: 300,
    h: 250,
    solid: blob('-134,-40 -118,-84* -20,-94 70,-84 124,-102* 138,-70 116,-20 70,0 40,46 26,106* -104,110* -126,40'),
  },
  icespire: { ...SNOW, ...spire },
  moonspire: { ...ROCK, ...spire },
  arch: {
    ...ROCK,
    w: 510,
    h: 310,
    solid: blob(
      '-232,142* -236,20 -190,-90 -90,-132 30,-136 150,-112 222,-40 236,60 234,142* 134,142* 130,60 96,0 20,-34 -70,-28 -126,24 -136,90 -140,142*',
    ),
  },
  drum: { ...ROCK, w: 160, h: 130, solid: box(-66, -50, 132, 100, 16) },
  lintel: { ...ROCK, w: 270, h: 150, solid: poly('-124,-38 124,-38 124,2 106,34 -112,34 -124,12') },
  idol: {
    ...ROCK,
    w: 310,
    h: 440,
    solid: blob(
      '-106,-126 -62,-172 20,-180 88,-150 106,-96 108,-58* 132,-50 144,-14 122,10 106,10* 112,40 100,60 114,92 96,132 96,182* -104,182* -114,60 -122,-40',
    ),
  },
  cogstone: { ...ROCK, w: 340, h: 340, solid: cog(8, 154, 40) },
  drift: {
    ...SNOW,
    w: 260,
    h: 130,
    solid: blob('-118,4 -98,-38 -40,-50 40,-46 102,-38 120,0 92,32 24,50 -46,46 -94,30'),
  },
  cornice: {
    ...SNOW,
    w: 290,
    h: 220,
    solid: blob('-128,88* -132,-20 -100,-68 -20,-82 80,-74 124,-56 132,-28 106,-12 60,-14 28,12 8,50 -4,92*'),
  },
  hut: {
    ...WOOD,
    w: 390,
    h: 290,
    solid: poly('-176,8 -84,-80 84,-80 176,8 136,22 136,128 -136,128 -136,22'),
  },
  crystal: {
    ...METAL,
    w: 260,
    h: 280,
    solid: poly('-112,128 -104,-26 -42,-42 -34,-106 40,-118 50,-30 108,-18 104,128'),
  },
  rocket: {
    ...METAL,
    w: 270,
    h: 450,
    solid: blob(
      '-60,-80 -38,-160 0,-206* 38,-160 60,-80 62,60* 114,120 118,200* 66,170* -66,170* -118,200* -114,120 -62,60*',
    ),
  },
  dish: {
    ...METAL,
    w: 290,
    h: 220,
    solid: blob(
      '-130,-50* -104,-52* -60,-32 0,-26 60,-32 104,-52* 130,-50* 102,6 46,36* 38,98* -38,98* -46,36* -102,6',
    ),
  },
} satisfies Record<string, Shape>;

export type ChunkName = keyof typeof SHAPES;
