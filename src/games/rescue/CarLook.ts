/*
 * Shows the van as its rules describe it. initNode has to come first, since it stores the car that
 * the other methods read; then sync follows its position, showHp its number, and lose the change
 * of stage.
 */
import type { Label, Node, Skeleton } from '@/engine';
import { BaseCtrl } from '@/framework';
import { playOnce } from '../shared/playOnce';
import type { BTY_EnemyVehicle } from './rules/BTY_EnemyVehicle';

/** Pictures of its stages; the third carries a cone on its roof. */
const STAGES = 4;
const CONE = 3;
const PLATE = { y: 152, overCone: 190 };

/** The van, and what flies off it. */
export class CarLook extends BaseCtrl {
  body!: Skeleton;
  armour!: Skeleton;
  /** A plate for the number. */
  hpProgress!: Node;
  lblHp!: Label;
  private car!: BTY_EnemyVehicle;

  initNode(car: BTY_EnemyVehicle): void {
    this.car = car;
    this.body.onComplete((clip) => clip === 'back' && this.body.setAnimation(0, 'drive', true));
    this.dress();
    this.showHp();
  }

  sync(isStill: boolean): void {
    this.node.setPosition(this.car.x, this.car.y);
    // Only driving freezes: thrown back, the van is 'idle' and flies on through a pause.
    this.body.paused = isStill && this.car.state === 'move';
  }

  showHp(): void {
    this.lblHp.text = String(Math.ceil(Math.max(0, this.car.hp)));
  }

  /** A stage is lost. */
  lose(): void {
    const { isBeaten, round } = this.car;
    if (isBeaten) this.hpProgress.active = this.lblHp.node.active = false;
    else this.dress();
    this.body.setAnimation(0, isBeaten ? 'beaten' : 'back');
    // The round has already moved on: when stage 1 is lost it is 2, so clip '1' plays.
    if (this.armour.data?.clips[round - 1]) playOnce(this.armour, String(round - 1));
  }

  private dress(): void {
    const stage = Math.min(this.car.round, STAGES);
    this.body.skin = `stage${stage}`;
    this.hpProgress.y = this.lblHp.node.y = stage === CONE ? PLATE.overCone : PLATE.y;
  }
}
