/*
 * Lines up the badges of the active bonds, shades each by its remaining wait and hands taps to the
 * battle. `sync` rearranges them only when the active list differs from `shown`, but refreshes
 * masks and breathing with each call.
 */
import { type Node, tween } from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { SdkMgr } from '@/platform';
import { breathe } from '../shooter/view/breathe';
import type { DragonBattle } from './rules/DragonBattle';

/** From one badge to the next. */
export const STEP = 100;
const OUTSIDE = -600;
const MASK = 86;

/** The bonds that can be called, and how long each still rests. Its children are "age1" to "age6". */
export class BondBadges extends BaseCtrl {
  private shown: readonly number[] = [];
  private time = 0;

  begin({ bonds }: DragonBattle): void {
    // Position decides the bond here, while `badge` goes by name, so the children must stand in
    // the order of their numbers.
    for (const [i, badge] of this.node.children.entries()) badge.on('touchend', () => bonds.setSkill(i + 1), this);
  }

  override update(dt: number): void {
    this.time += dt;
  }

  sync({ bonds }: DragonBattle): void {
    const { activeJiBanList } = bonds;
    if (activeJiBanList.join() !== this.shown.join()) this.line(activeJiBanList);
    for (const age of activeJiBanList) {
      const mask = this.badge(age).children[0]!;
      // Half the wait gives 43; at 0 the badge starts to breathe.
      mask.height = Math.floor(MASK * bonds.waiting(age));
      breathe(this.badge(age), mask.height > 0 ? 0 : this.time);
    }
  }

  private badge(age: number): Node {
    return this.node.getChildByName(`age${age}`)!;
  }

  private line(ages: readonly number[]): void {
    if (ages.length > this.shown.length) {
      AudioMgr.getInstance().playEffectFree('buff');
      SdkMgr.getInstance().shark();
    }
    this.node.children.forEach((badge, i) => {
      badge.active = ages.includes(i + 1);
    });
    ages.forEach((age, place) => {
      const badge = this.badge(age);
      // Only newcomers start outside; the others slide over from where they are.
      if (!this.shown.includes(age)) badge.x = OUTSIDE;
      tween(badge)
        .to(0.5, { x: STEP * place }, { easing: 'backOut' })
        .start();
    });
    this.shown = [...ages];
  }
}
