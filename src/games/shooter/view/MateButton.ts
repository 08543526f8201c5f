import type { Label, Node, Skeleton, Sprite, SpriteFrame } from '@/engine';
import { BaseCtrl } from '@/framework';
import { playOnce } from '../../shared/playOnce';
import type { Mate } from '../rules/Mates';
import { breathe } from './breathe';

/** The hand that taps the button: its height over it, and how far it moves. */
const HAND = { y: 30, way: 12, speed: 7 };

/** Calls a complete team, and shows how long it still rests. */
export class MateButton extends BaseCtrl {
  /** Named as the table names them. */
  spArr: SpriteFrame[] = [];
  cdLabel!: Label;
  skillLabel!: Label;
  cdPercent!: Sprite;
  skillIcon!: Sprite;
  /** Light when it is ready again. */
  spNode!: Skeleton;
  /** Until the player has called the team once. */
  hand!: Node;
  mate!: Mate;
  private readyFor = 0;

  initNode(mate: Mate): void {
    const { mateName, mateIconRes } = mate.row;
    this.mate = mate;
    this.skillLabel.text = this.T(mateName);
    this.skillIcon.frame = this.spArr.find(({ name }) => name === mateIconRes) ?? null;
    this.node.on('touchend', this.useSkill, this);
    this.ready();
  }

  ready(): void {
    playOnce(this.spNode);
  }

  override update(dt: number): void {
    const { battle, cdTime, row } = this.mate;
    this.readyFor = cdTime > 0 ? 0 : this.readyFor + dt;
    breathe(this.skillIcon.node, this.readyFor);
    this.hand.y = HAND.y + HAND.way * Math.abs(Math.sin((HAND.speed * this.readyFor) / 2));
    if (battle.win !== null) this.hand.active = false;
    this.cdLabel.node.active = cdTime > 0;
    this.cdLabel.text = String(Math.round(cdTime));
    this.cdPercent.fillRange = Math.max(0, cdTime) / row.mateCDtime;
  }

  protected useSkill(): void {
    if (this.mate.battle.useMate(this.mate)) this.hand.active = false;
  }
}
