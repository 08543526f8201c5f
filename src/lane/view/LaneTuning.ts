import type { EditBox, Node } from '@/engine';
import { BaseCtrl } from '@/framework';
import { EvoluParameter } from '@/player';
import type { LaneBattle } from '../rules/LaneBattle';
import type { Troop } from '../rules/Troop';
import { EvoluCampType } from '../types';

/** Boxes in which a tester changes the circles of all units to come, and a button that sends an enemy. */
export class LaneTuning extends BaseCtrl {
  /** Radius of the body, radius of the reach. */
  edit1!: EditBox;
  edit2!: EditBox;
  /** Id of the enemy to send. */
  edit3!: EditBox;
  /** Heights of body and reach. */
  edit4!: EditBox;
  edit5!: EditBox;
  ndEnum!: Node;

  use(battle: LaneBattle): void {
    this.node.active = EvoluParameter.isTest;
    this.ndEnum.on('touchend', () => this.send(battle), this);
  }

  apply(troop: Troop): void {
    const value = ({ text }: EditBox, present: number): number => (text === '' ? present : Number(text));
    troop.body = value(this.edit1, troop.body);
    troop.reach = value(this.edit2, troop.reach);
    troop.bodyY = value(this.edit4, troop.bodyY);
    troop.reachY = value(this.edit5, troop.reachY);
  }

  private send(battle: LaneBattle): void {
    if (!battle.isRunning) return;
    const id = Number(this.edit3.text);
    if (battle.kind.sendsBosses) battle.addBoss(id);
    else battle.addTroop(id, EvoluCampType.Enemy);
  }
}
