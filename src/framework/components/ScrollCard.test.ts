/*
 * Moves three cards by a distance and checks their new places and scales, along both axes.
 */
import { expect, it } from 'vitest';
import { engine, Node } from '@/engine';
import { HeadlessHost } from '@/host/HeadlessHost';
import { ScrollCard, ScrollDirection } from './ScrollCard';

// Cards of 100 with a gap of 10 repeat every 330: moved by -20, the first goes from -110 to -130
// and returns at -130 + 330 = 200.
it.each([
  [ScrollDirection.Horizontal, 'x', -20, [200, -20, 90]],
  [ScrollDirection.Horizontal, 'x', 20, [-90, 20, -200]],
  [ScrollDirection.Vertical, 'y', 20, [-200, 20, -90]],
] as const)(
  'brings a card that left at one end back at the other (%d, %s by %d)',
  (Direction, axis, distance, places) => {
    engine.reset();
    engine.start(new HeadlessHost());
    const row = engine.canvas.addChild(new Node('row'));
    row.setSize(240, 240);
    const cards = [-110, 0, 110].map((place) => {
      const card = row.addChild(new Node('card'));
      card.setSize(100, 100);
      // Vertical cards run from top to bottom, hence the sign.
      card[axis] = axis === 'x' ? place : -place;
      return card;
    });
    const carousel = row.addComponent(ScrollCard);
    Object.assign(carousel, { Direction, item: cards, itemOffset: 10, scaleMin: 0.5 });
    // Called by hand so that it sees the fields assigned above.
    carousel.onLoad();
    carousel.scrollOffset(distance);
    expect(cards.map((card) => card[axis])).toEqual(places);
    expect(cards[1].scale).toBeGreaterThan(Math.max(cards[0].scale, cards[2].scale));
  },
);
