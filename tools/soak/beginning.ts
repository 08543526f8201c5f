export const USER = 'Ventrel:udata';

/** Somebody who is past the lessons, can pay for something and has a battle to fight. */
export const beginning = (level: number) => ({
  revision: 1,
  texts: {
    [USER]: JSON.stringify({ a: 90_000, b: 900, E: 0, h: level, i: level, C: { id: 1, startTine: 1 } }),
    'Ventrel:GearGuideData': JSON.stringify({ a: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10], b: true, c: true }),
    isScore: '1',
    Lang: '1',
  },
});
