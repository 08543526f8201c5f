import {
  type ClipPlayer,
  engine,
  type Label,
  type Node,
  type Skeleton,
  Sprite,
  type SpriteFrame,
  tween,
} from '@/engine';
import { BaseCtrl } from '@/framework';
import type { BTY_Enemy } from './rules/BTY_Enemy';

/** Seconds in which whoever is done with us fades. */
const FADES = 0.2;
/** Of a gift above the hit points. */
const GIFT = 85;

/** One of the gang as one sees it. */
export class EnemyLook extends BaseCtrl {
  /** How it leaves when it is beaten. */
  ske_die!: Skeleton;
  ani!: ClipPlayer;
  ndShadow!: Node;
  spIcon!: Node;
  bubble!: Node;
  lblHP!: Label;
  /** By the kinds from 1 on. */
  spArr: SpriteFrame[] = [];
  private enemy!: BTY_Enemy;

  initNode(enemy: BTY_Enemy): void {
    const { row, hasGift, monsterID } = enemy;
    this.enemy = enemy;
    this.spIcon.getComponent(Sprite)!.frame = this.spArr[row.id - 1] ?? null;
    this.spIcon.scale = row.size;
    this.ndShadow.scale = row.shadowSize;
    this.lblHP.node.y = row.HPheight;
    this.bubble.y = row.HPheight + GIFT;
    this.bubble.active = hasGift;
    // Who came first is nearer, and seen before the others.
    this.node.zIndex = monsterID - 90000;
    this.node.active = true;
    this.ani.play('kzr_enemy_move');
    this.showHp();
    this.sync(false);
  }

  sync(isStill: boolean): void {
    this.node.setPosition(this.enemy.x, this.enemy.y);
    this.ani.speed = isStill && this.enemy.state === 'move' ? 0 : 1;
  }

  showHp(): void {
    this.lblHP.text = String(Math.ceil(Math.max(0, this.enemy.hp)));
  }

  strike(): void {
    this.ani.play('kzr_enemy_attack');
    this.leave();
    this.scheduleOnce(() => this.node.destroy(), FADES);
  }

  fall(): void {
    this.leave();
    this.ske_die.node.active = true;
    this.ske_die.onComplete(() => this.node.destroy());
    this.ske_die.setAnimation(0, engine.random() < 0.5 ? 'animation' : 'animation2');
  }

  private leave(): void {
    for (const node of [this.lblHP.node, this.bubble, this.ndShadow]) node.active = false;
    tween(this.spIcon).to(FADES, { opacity: 0 }).start();
  }
}
