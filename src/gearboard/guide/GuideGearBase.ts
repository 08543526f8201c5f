import { BlockInput, engine, Node } from '@/engine';
import { BaseEventName, EventMgr, type UIID, UIMgr } from '@/framework';
import { BoardPart } from '../BoardPart';
import type { VentrelGuideStu } from './VentrelGuideStu';

const ABOVE_ALL = 999;

/** What the tutorials on the board and on the home screen have in common. */
export class GuideGearBase extends BoardPart {
  private lock: Node | null = null;

  /** Nothing can be touched until `hideLock`. */
  addLock(): void {
    if (!this.lock) {
      this.lock = new Node('lock');
      this.lock.setSize(engine.view.width, engine.view.height * 2);
      this.lock.addComponent(BlockInput);
      this.node.addChild(this.lock, ABOVE_ALL);
    }
    this.lock.active = true;
  }

  hideLock(): void {
    if (this.lock) this.lock.active = false;
  }

  /** Calls back once, when the step on the screen has closed. */
  addGuideViewCloseListen(callback: () => void): void {
    const bus = EventMgr.getInstance();
    const onClose = (uid: UIID): void => {
      if (uid !== this.board.world.screens.guide) return;
      bus.off(BaseEventName.CloseUI, this, onClose);
      callback();
    };
    bus.on(BaseEventName.CloseUI, this, onClose);
  }

  /** Calls back at once if no step is on the screen. */
  protected afterStep(callback: () => void): void {
    if (UIMgr.getInstance().getUIById(this.board.world.screens.guide)) this.addGuideViewCloseListen(callback);
    else callback();
  }

  /** Records a step, reports it and shows it. */
  protected openStep(id: number, step: VentrelGuideStu, answer: { done?(): void; fail?(): void } = {}): void {
    const { world } = this.board;
    const { player, screens } = world;
    player.getGearGuideData().saveGuide(id);
    world.trackGuide?.(id);
    step.showTips = false;
    UIMgr.getInstance().openUIOfCallback(screens.guide, screens.home, answer, step);
  }
}
