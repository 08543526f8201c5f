/** The field's size. It hangs from the window's upper edge, so that the way down is equally long on all phones. */
export const FIELD = { width: 750, height: 1334 };

/** Where things stand in the field, seen from its middle. */
export const TOWER = {
  /** The line that must hold. */
  wall: -400,
  row: -537,
  /** The row's left end. It stands so far left that even two heroes must move to fetch a third one. */
  start: -165,
  /** Where a gate begins, and where it is taken. */
  door: { from: 237, to: -430 },
  /** Of the first hero's place in the row: where his bullets start. */
  muzzle: { x: 112, y: 136 },
} as const;
/** Sizes of the heroes' skills around the serpent's head, and of the teams' skills. */
export const SKILL_AREAS: Readonly<Record<number, { w: number; h: number }>> = {
  1: { w: 420, h: 120 },
  4: { w: 300, h: 220 },
  6: { w: 300, h: 320 },
  7: { w: 240, h: 160 },
  8: { w: 520, h: 140 },
  11: { w: 620, h: 120 },
};
export const MATE_AREA = { w: 750, h: 220 };
