import { giftWorth } from '@tools/economy/gifts';
import { expect, it } from 'vitest';

it.each([1, 10, 30, 60, 100])('a spin and a day of the sign-in are worth their while on level %i', (level) => {
  const { spin, poorestSpin, days, poorestDay, win } = giftWorth(level);
  // In rewarded videos.
  expect(Math.min(spin, days, poorestDay)).toBeGreaterThanOrEqual(1);
  expect(poorestSpin).toBeGreaterThanOrEqual(0.3 * win);
});
