import { type Skeleton, tween } from '@/engine';
import { playOnce } from '../shared/playOnce';
import type { Hero } from '../shooter/rules/Hero';
import { ShooterHud } from '../shooter/view/ShooterHud';
import { emBTYBundles } from './BTY_Configs';
import { SKILL_BLOWS, SKILLS } from './rules/layout';

/** Seconds between two shots that are heard of the same hero. */
const HEARD = 0.5;

/** Heroes and gates of the rescue. */
export class BTY_UIGameView extends ShooterHud {
  protected readonly bundles = emBTYBundles;
  protected override readonly blows = SKILL_BLOWS;
  /** By hero: his time at the last shot that was heard. */
  private readonly heard = new Map<Hero, number>();

  protected override playShot(hero: Hero): void {
    const { nowAttackTime } = hero;
    if (nowAttackTime - (this.heard.get(hero) ?? -HEARD) < HEARD) return;
    this.heard.set(hero, nowAttackTime);
    super.playShot(hero);
  }

  override hurt(damage: number, x: number, y: number, crit: boolean, isForced: boolean): void {
    super.hurt(Math.round(damage * 10) / 10, x, y, crit, isForced);
  }

  /** Some skills fly to where the foremost target stood when they set out. */
  protected override playSkill(hero: Hero, effect: Skeleton | undefined, strike: () => void): void {
    const { speed } = SKILLS[hero.id]!;
    if (!speed || !effect) {
      super.playSkill(hero, effect, strike);
      return;
    }
    const from = hero.battle.muzzle(hero);
    const { y } = hero.battle.aim(hero);
    const hit = (): void => {
      playOnce(effect, 'hit');
      strike();
    };
    effect.node.active = true;
    effect.setAnimation(0, 'animation', true);
    tween(effect.node)
      .set(from)
      .to(Math.max(0, y - from.y) / (100 * speed), { y })
      .call(hit)
      .start();
  }
}
