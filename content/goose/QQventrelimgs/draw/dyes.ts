import { BUTTON, C } from '@content/interface/draw/colours';
import { lighten, mix } from '@content/interface/draw/svg';

/** The picnic: straw where others have wood, a green cloth where others have blueprints. */
export const P = {
  straw: '#e3b563',
  strawDark: '#b07f35',
  strawLight: '#f8d88f',
  strawDeep: '#7d5526',
  cloth: '#6fae84',
  clothLine: '#8cc59d',
  clothDark: '#56926c',
  plate: '#f7f1e3',
  leaf: '#3fae7c',
  leafDark: '#23805a',
  biscuit: '#efc274',
  crust: '#d08d3f',
} as const;

const DYES: readonly (readonly [from: string, to: string])[] = [
  [mix(C.wood, C.woodDark, 0.9), mix(P.straw, P.strawDark, 0.9)],
  [lighten(C.wood, 0.16), lighten(P.straw, 0.16)],
  [lighten(BUTTON.blue.face, 0.2), lighten(P.leaf, 0.2)],
  [mix(BUTTON.blue.lip, C.ink, 0.35), mix(P.leafDark, C.ink, 0.35)],
  [C.wood, P.straw],
  [C.woodDark, P.strawDark],
  [C.woodLight, P.strawLight],
  [C.woodDeep, P.strawDeep],
  [C.board, P.cloth],
  [C.boardLine, P.clothLine],
  [C.boardDark, P.clothDark],
  [C.own, P.leaf],
  [C.ownDark, P.leafDark],
  // The great wheel of the home screen: stone and moss there, biscuit and butter here.
  ['#7d8b8c', '#b98d4c'],
  ['#d9dccf', '#f2d598'],
  ['#aab5ae', '#dcb06a'],
  ['#e6e8dc', '#f9e8c0'],
  ['#a5d07f', '#ffe682'],
  ['#c3e5a0', '#fff6c4'],
  // Tabs.
  ['#a96c36', '#c4923f'],
  ['#b67a42', '#d3a250'],
  // The window of the belt.
  ['#f3d49c', '#fbeccb'],
  ['#d9ad6c', '#e6c487'],
  ['#e2bd82', '#f0d9a8'],
];

/** A drawing of the kit in the colours of this world. */
export function dyed(svg: string): string {
  const marked = DYES.reduce((text, [from], i) => text.replaceAll(from, `{dye${i}}`), svg);
  return DYES.reduce((text, [, to], i) => text.replaceAll(`{dye${i}}`, to), marked);
}
