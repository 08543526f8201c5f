type Result = readonly [id: number, face: number, shown: number, value: number];

/** Ids of the results by face, and how often each shows it. Every throw pays: two homes, two crowns, one star have rows, too. */
const RESULTS = [
  { 1: 1, 2: 2, 3: 3 },
  { 4: 1, 5: 2, 6: 3 },
  { 7: 1, 8: 2, 9: 3 },
  { 14: 2, 15: 3 },
  { 16: 2, 17: 3, 18: 3, 19: 3 },
  { 13: 1, 11: 2, 10: 3, 12: 3 },
];

/** What three dice, or three reels, can show; `worth` by the id of each result. */
export const results = (worth: Readonly<Record<number, number>>): Result[] =>
  RESULTS.flatMap((ids, face) =>
    Object.entries(ids).map(([id, shown]): Result => [Number(id), face + 1, shown, worth[Number(id)]!]),
  );
