import { engine, type Node, stopTweens, tween } from '@/engine';

export interface BannerTimes {
  /** Seconds on its way in. */
  slide: number;
  hold: number;
  /** Seconds on its way out; 0 takes it away at once. */
  back: number;
}

const LANE: BannerTimes = { slide: 0.3, hold: 2, back: 0.3 };

/** A banner comes in from the window's left edge, stays, and leaves. Asked for again, it starts over. */
export function slideBanner(banner: Node, { slide, hold, back }: BannerTimes = LANE): void {
  const hidden = -(engine.view.width + banner.width) / 2;
  stopTweens(banner);
  banner.active = true;
  tween(banner)
    .set({ x: hidden })
    .to(slide, { x: hidden + banner.width })
    .delay(hold)
    .to(back, { x: hidden })
    .set({ active: false })
    .start();
}

/** Only the child at `index` shows: what a banner says. */
export function showOnly(parent: Node, index: number): void {
  parent.children.forEach((child, i) => {
    child.active = i === index;
  });
}
