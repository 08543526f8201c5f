import type { Label, Skeleton, SkeletonData, Sprite } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { Hero } from '../rules/Hero';

/** A hero on his cart: the figure, his name, and the ring that fills until his skill is ready. */
export class HeroLook extends BaseCtrl {
  itemRole!: Skeleton;
  itemName!: Label;
  itemSkill!: Sprite;
  skillPercent!: Sprite;
  /** Light behind him: when his skill goes off, and when he gets stronger. */
  skillSp!: Skeleton;
  addBuffSp!: Skeleton;
  /** All heroes; found by their names. */
  humanSp: SkeletonData[] = [];
  hero!: Hero;

  initHero(hero: Hero, pictures: string): void {
    const { row } = hero;
    this.hero = hero;
    this.itemRole.data = this.humanSp.find(({ name }) => name === row.itemIcon) ?? null;
    this.itemRole.setAnimation(0, 'animation', true);
    this.itemName.text = this.T(row.characterName);
    this.loadSpriteFrame(pictures, `skill/${row.skillIcon}`, (frame) => {
      this.itemSkill.frame = frame;
    });
  }

  override update(): void {
    const { skillTimer, skillInterval } = this.hero;
    // Clockwise from the top.
    this.skillPercent.fillRange = -Math.min(1, skillTimer / skillInterval);
  }
}
