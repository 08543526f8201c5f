/*
 * Ties the testers' buttons, found by their names, to the cabinet and the game controller. Drops
 * go straight to the cabinet's add, past the limit line that holds back refills.
 */
import { engine } from '@/engine';
import { BaseCtrl } from '@/framework';
import { ClawMachine_MachineCtrl } from './ClawMachine_MachineCtrl';
import { ClawMachineGameCtrl } from './ClawMachineGameCtrl';
import type { PrizeKind } from './rules/Cabinet';

/**
 * With a random number from 0 to 1, x lies between -50 and 240.
 */
const DROP = { from: -50, room: 290 };

/** Buttons with which testers fill the cabinet. */
export class ClawMachine_buttonCtrl extends BaseCtrl {
  override onLoad(): void {
    const actions: Record<string, () => void> = {
      downStone: () => this.drop('stone', 10),
      downBox: () => this.drop('box', 1),
      downRole: () => this.drop('role', 1),
      levelUP: () => ClawMachineGameCtrl.instance1!.gameData.doUpgradeBase(),
      showBuff: () => ClawMachineGameCtrl.instance1!.showBuffPage(),
    };
    for (const [name, action] of Object.entries(actions)) {
      // A button that isn't there is skipped.
      this.node.getChildByName(name)?.on('touchend', action, this);
    }
  }

  /** From above, without asking whether there is room. */
  private drop(kind: PrizeKind, count: number): void {
    const { cabinet } = ClawMachine_MachineCtrl.instance!;
    // Starts at height 0 without speed; the last 1 makes each toy type 1, while its age is still
    // drawn.
    for (let i = 0; i < count; i++) cabinet.add(kind, DROP.from + DROP.room * engine.random(), 0, 0, 1);
  }
}
