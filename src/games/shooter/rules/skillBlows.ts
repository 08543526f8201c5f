/** Seconds from the blow of a hero's skill to the end of its clip, where skills strike without flying there. */
export const SKILL_BLOWS: Readonly<Record<number, number>> = { 1: 1.4, 4: 1.4, 6: 0.8, 7: 1.2, 8: 3, 11: 1.5 };
