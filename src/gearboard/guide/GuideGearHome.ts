import { Button, type Node, Toggle } from '@/engine';
import { GuideGearBase } from './GuideGearBase';
import { VentrelGuideStu } from './VentrelGuideStu';

const Step = { Soldiers: 7, Upgrade: 8, Battle: 9, Start: 10 } as const;
/** Seconds in which the player sees what the battle has earned. */
const PAY_OUT = 1.2;

/** On the home screen: shows where soldiers are upgraded, then leads into the next battle. */
export class GuideGearHome extends GuideGearBase {
  /** The player is being led. */
  isOn = false;
  /** Hosts with a side bar offer it beside the last step. */
  onLastStep: (() => void) | null = null;

  override onLoad(): void {
    this.addEvent(this.board.world.events.Guide_Home, this.onGuideHome);
  }

  private onGuideHome(step: number): void {
    if (!this.board.world.player.getGearGuideData().hasGuide(step)) this.guideSoldier();
  }

  override onDisable(): void {
    this.isOn = false;
  }

  guideSoldier(): void {
    this.guideToggle(Step.Soldiers, 'ndBottom/ToggleGear', () => this.guideUpgradeSoldier(), PAY_OUT);
  }

  guideUpgradeSoldier(): void {
    const button = this.find('ndGearAgeInfo')?.getChildByPath('roles/RoleItem/btn');
    const next = (): void => this.guideBattleToggle();
    // Without the gold for it the lesson waits for the next battle.
    if (!button || button.getComponent(Button)?.interactable === false) next();
    else this.guideTap(Step.Upgrade, button, () => button.emit('click', button.getComponent(Button)), next);
  }

  guideBattleToggle(): void {
    this.guideToggle(Step.Battle, 'ndBottom/Toggle3', () => this.guideStartGame());
  }

  guideStartGame(): void {
    const button = this.node.getChildByPath('EvoluGameCtrl/ndPreDown/btnStart');
    const step = this.stepFor(Step.Start, button);
    this.isOn = false;
    if (!step) return;
    step.isWeek = true;
    this.openStep(Step.Start, step, { done: () => this.onLastStep?.() });
  }

  private guideToggle(id: number, path: string, next: () => void, delay = 0): void {
    const toggle = this.node.getChildByPath(path)?.getComponent(Toggle);
    this.isOn = !!toggle;
    if (!toggle) return;
    const choose = (): void => {
      if (toggle.isChecked) toggle.node.emit('toggle', toggle);
      else toggle.isChecked = true;
    };
    this.guideTap(id, toggle.node, choose, next, delay);
  }

  private guideTap(id: number, target: Node, tap: () => void, next: () => void, delay = 0): void {
    const step = this.stepFor(id, target);
    if (!step) return;
    step.autoDelayTime = delay;
    step.clickCall = () => {
      tap();
      this.afterStep(next);
    };
    this.openStep(id, step);
  }

  /** None without a row in the table or a target that can be seen. */
  private stepFor(id: number, target: Node | null): VentrelGuideStu | null {
    const row = this.board.world.tables.getGuideCfg(id);
    return row && target?.activeInHierarchy ? new VentrelGuideStu().pointAt(target, row.Mask === 1) : null;
  }

  /** The hub keeps its panels at different depths. */
  private find(name: string, from: Node = this.node): Node | null {
    for (const child of from.children) {
      const found = child.name === name ? child : this.find(name, child);
      if (found) return found;
    }
    return null;
  }
}
