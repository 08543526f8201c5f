import { Button, type Node, Toggle } from '@/engine';
import { GuideGearBase } from './GuideGearBase';
import { VentrelGuideStu } from './VentrelGuideStu';

const Step = { Soldiers: 7, Upgrade: 8, Battle: 9, Start: 10 } as const;
/** Seconds in which the player sees what the battle has earned. */
const PAY_OUT = 1.2;

/** Seconds between two looks at what the player does with his gold. */
const LOOK = 0.3;
/** Seconds that belong to whoever was bought last. */
const JOY = 1.2;

/**
 * On the home screen: shows where soldiers are upgraded, then leads into the next battle. Nobody is led away from a new
 * soldier whom he can pay: he is pointed at, and the way on is shown when the player has had him, or goes home by himself.
 */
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
    const next = (): void => this.guideNewSoldier();
    // Without the gold for it the lesson waits for the next battle.
    if (!button || button.getComponent(Button)?.interactable === false) next();
    else this.guideTap(Step.Upgrade, button, () => button.emit('click', button.getComponent(Button)), next);
  }

  /** What a player wants most: somebody new. From here on he is free to buy what he likes. */
  private guideNewSoldier(): void {
    const button = this.newSoldier();
    if (!button) {
      this.guideBattleToggle();
      return;
    }
    const step = new VentrelGuideStu().pointAt(button, true);
    step.isWeek = true;
    this.point(step);
    this.schedule(this.watch, LOOK);
  }

  private readonly watch = (): void => {
    const isShopping = !!this.find('ndGearAgeInfo')?.activeInHierarchy;
    if (isShopping && this.newSoldier()) return;
    this.unschedule(this.watch);
    const goOn = (): void => (isShopping ? this.guideBattleToggle() : this.guideStartGame());
    this.afterStep(() => this.scheduleOnce(goOn, isShopping ? JOY : 0));
  };

  /** The price of the first soldier who is not there yet and can be paid. */
  private newSoldier(): Node | undefined {
    const user = this.board.world.player.getUserData();
    const rows = this.find('ndGearAgeInfo')?.getChildByName('roles')?.children ?? [];
    const buttons = rows.map((row, i) => (user.getRoleInfo(i + 1)?.isLock ? null : row.getChildByName('btn')));
    return (
      buttons.find((button) => button?.activeInHierarchy && button.getComponent(Button)?.interactable) ?? undefined
    );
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
