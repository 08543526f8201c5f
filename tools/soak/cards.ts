/*
 * Offers random taps on three cards, the food, pause and speed-up to whoever drives the hands.
 */
import { HIGH, type Play } from './Play';

/**
 * The three cards lie at x 141, 375 and 609, all at y 145.
 */
const HAND = [-234, 0, 234].map((x) => ({ x: 375 + x, y: 667 - 522 }));
const FOOD = { x: 375 + 254, y: 667 - 377 };

/** Somebody with a hand of cards. */
export const playCards: Play = (hands) => [
  [20, () => hands.random() < hands.zeal && hands.tap(HAND[Math.floor(3 * hands.random())]!)],
  [3, () => {}],
  [1, () => hands.tap(FOOD)],
  [0.5, () => hands.tap(HIGH.pause)],
  [0.2, () => hands.tap(HIGH.speedUp)],
];
