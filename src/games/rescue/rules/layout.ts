/**
 * Where things stand, seen from the window's middle on every phone: taller ones see more street above and more park below.
 * The gang and the van come in at the upper edge.
 */
export const STREET = {
  lanes: [-310, -180, -50],
  /** From `from` on everything is the van's. */
  road: { from: 50, x: 207 },
  /** Where the gang strikes. */
  wall: -296,
  girl: { x: 286, y: -330 },
  row: -537,
  /** The row's middle at the start, below the lane where the first ones come. */
  start: -75,
  /** Of the first hero's place in the row: where his bullets start. */
  muzzle: { x: 112, y: 136 },
  /** Where a gate begins, and where it is taken. */
  door: { from: 237, to: -430 },
} as const;

/** What a hero's skill does: what it covers around its place, and hundreds of pixels a second if it has to fly there. */
export interface SkillWay {
  w: number;
  h: number;
  speed?: number;
  /** It covers the whole street below the foremost target. */
  isWide?: boolean;
}
export const SKILLS: Readonly<Record<number, SkillWay>> = {
  1: { w: 750, h: 420, isWide: true },
  4: { w: 300, h: 260 },
  6: { w: 280, h: 320 },
  7: { w: 240, h: 220, speed: 18.0625 },
  8: { w: 240, h: 300, speed: 18.0625 },
  11: { w: 420, h: 160, speed: 21.25 },
};
export const MATE_AREA = { w: 750, h: 260 };

/** Seconds from the blow of a skill that doesn't fly to the end of its clip. */
export const SKILL_BLOWS: Readonly<Record<number, number>> = { 1: 0.65, 4: 1.5, 6: 0.6 };
