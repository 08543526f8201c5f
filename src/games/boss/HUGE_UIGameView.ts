import type { Vec2 } from '@/engine';
import type { Hero } from '../shooter/rules/Hero';
import { ShooterHud } from '../shooter/view/ShooterHud';
import { GuestLook } from './GuestLook';
import { emHUGEBundles } from './huge_configs';
import { WEDGE } from './rules/layout';

/** Of a hero's width. */
const HALF = 40;

/** The heroes on the king's table. */
export class HUGE_UIGameView extends ShooterHud {
  protected readonly bundles = emHUGEBundles;

  protected override placeOf({ place }: Hero): Vec2 {
    return WEDGE[place]!;
  }

  override joined(hero: Hero): void {
    super.joined(hero);
    this.ndCardGroup.width = 2 * (Math.abs(WEDGE[hero.place]!.x) + HALF);
  }

  /** Whoever hasn't pushed yet sees which way the chest is; 0 is both ways. */
  point(way: number): void {
    for (const arrow of this.ways.children) arrow.active = arrow.x * way >= 0;
  }

  /** All who have come. */
  get guests(): GuestLook[] {
    return this.ndCardGroup.getComponentsInChildren(GuestLook).filter(({ hero }) => hero);
  }
}
