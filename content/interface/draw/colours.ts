/** The palette. Names tell what a colour is for; `…Dark` is its shadow side or lip. */
export const C = {
  ink: '#3a2618',
  inkSoft: '#6b4a33',
  white: '#ffffff',
  paper: '#fffaf0',
  parchment: '#fff3d6',
  parchmentLight: '#fffaec',
  parchmentDark: '#f6dfae',
  wood: '#c98846',
  woodDark: '#9c6230',
  woodLight: '#e3a863',
  woodDeep: '#6e4424',
  rope: '#d9b679',
  steel: '#c3ccd6',
  steelDark: '#8e9cac',
  gold: '#ffc933',
  goldDark: '#e89a12',
  diamond: '#5fd8ff',
  diamondDark: '#2a9de0',
  meat: '#ff7a6b',
  meatDark: '#d94a45',
  own: '#3fa7ff',
  ownDark: '#1f74c9',
  foe: '#ff5a4d',
  foeDark: '#c9302b',
  green: '#6ad13c',
  greenDark: '#3f9a1f',
  purple: '#a86bff',
  purpleDark: '#7a3fe0',
  grass: '#8fd14f',
  counter: '#5b3c28',
  counterLight: '#6e4a33',
  track: '#54392a',
  board: '#3d6c9e',
  boardLine: '#5585b8',
  boardSocket: '#35608f',
  boardDark: '#2f5580',
  energy: '#ffd23e',
} as const;

export interface Pair {
  face: string;
  lip: string;
}

export const BUTTON = {
  green: { face: C.green, lip: C.greenDark },
  yellow: { face: C.gold, lip: '#d9860c' },
  blue: { face: C.own, lip: C.ownDark },
  purple: { face: C.purple, lip: C.purpleDark },
  red: { face: C.foe, lip: C.foeDark },
  grey: { face: '#a9b6c0', lip: '#75868f' },
  cream: { face: '#fff0cb', lip: '#d9b679' },
} as const satisfies Record<string, Pair>;
export type ButtonColour = keyof typeof BUTTON;

/** How a thing looks that can't be pressed now. */
export const DISABLED = { face: '#c6beb2', lip: '#a1988b', ink: '#71675b', text: '#f1ece4', textInk: '#857b6e' };

export const QUALITY = {
  common: { frame: '#9db8a0', dark: '#6f8d76', picture: '#cfe0cd', stars: 1 },
  rare: { frame: '#4fb0ff', dark: '#1f74c9', picture: '#c3e6ff', stars: 2 },
  epic: { frame: '#b57bff', dark: '#7a3fe0', picture: '#e6d0ff', stars: 3 },
  legendary: { frame: '#ffc933', dark: '#e08a10', picture: '#fff0ae', stars: 4 },
} as const;
export type Quality = keyof typeof QUALITY;
export const QUALITIES = Object.keys(QUALITY) as Quality[];
