/*
 * Leads through a chain of lessons, with one `UIGuide` open at a time. `start` compares the wanted
 * step with the record, builds its lesson and opens the guide with a callback that moves the
 * record on. `onClosed` reads the step reached by then and starts the next lesson or lets the
 * battle go on. The record holds the progress; the home screen lends the nodes to point at.
 */
import { type Node, Toggle } from '@/engine';
import { type UIID as Screen, UIMgr } from '@/framework';
import { EventName, EvoluGameStage, EvoluParameter, PlayerMgr, TextConfig, UIID } from '@/player';
import type { GuildCfg } from '../screens/UIGuide';
import type { UIHome } from './UIHome';

enum Step {
  /**
   * The steps count up from 1 to 6 and are compared with the record's id, also by `<=`, so their
   * order matters.
   */
  Start = 1,
  Food,
  Soldier,
  Task,
  Upgrade,
  Speed,
}
const LOW_TEXT = -100;

/**
 * The older lessons of the home screen, for a battle in which soldiers cost food. The board's lessons have taken their
 * place: they run when the record says that they aren't over.
 */
export class HomeGuide {
  constructor(private readonly home: UIHome) {}

  private get record() {
    return PlayerMgr.getInstance().getGuideData();
  }

  start(step?: number): void {
    const { record } = this;
    if (EvoluParameter.isTest || record.getGuideEnd()) return;
    const screens = UIMgr.getInstance();
    const open = screens.getUIById(UIID.UIGuide);
    const current = record.getCurrentId();
    // With the soldier lesson open, a further call closes it and starts nothing.
    if (open && current === Step.Soldier) {
      screens.closeUI(open.node);
      return;
    }
    let wanted = step;
    // Called without a step, a record at 1 to 3 goes back to the first lesson. From 4 on `wanted`
    // stays undefined and the next check ends the call.
    if (wanted === undefined && current <= Step.Soldier) wanted = record.setCurrentId(Step.Start);
    if (wanted !== record.getCurrentId()) return;
    // Building a lesson can suspend the battle, so this comes after the checks.
    const lesson = this.lesson(wanted);
    if (lesson) this.home.openUICallBack(UIID.UIGuide, () => record.addCurrentId(), lesson);
  }

  onClosed(screen: Screen): void {
    if (screen !== UIID.UIGuide) return;
    const { home, record } = this;
    const next = record.getCurrentId();
    if (record.getGuideEnd()) home.sendEvent(EventName.guideEnd);
    else if (next === Step.Food) home.scheduleOnce(() => this.start(Step.Food));
    else if (next === Step.Soldier) {
      // A locked button keeps the soldier lesson back; a missing lock counts as open.
      if (!this.soldierButton?.getChildByName('ndLock')?.active) home.scheduleOnce(() => this.start(Step.Soldier));
    } else if (next === Step.Task || next === Step.Upgrade) this.hold(false);
  }

  private get soldierButton(): Node | undefined {
    return this.home.ndMain.btnBuy[0];
  }

  /**
   * Whoever holds the battle relies on `onClosed` to release it: the soldier lesson, step 3, is
   * released when the record has reached 4, the task lesson when it has reached 5.
   */
  private hold(isHeld: boolean): void {
    this.home.ndMain.setStage(isHeld ? EvoluGameStage.Suspend : EvoluGameStage.Start);
  }

  private lesson(step: number): GuildCfg | undefined {
    const { home } = this;
    const say = (text: string, more: Partial<GuildCfg> = {}): GuildCfg => ({ tipstring: home.T(text), ...more });
    switch (step) {
      case Step.Start:
        return say(TextConfig.Guide10, { distNode: home.ndMain.btnStart });
      case Step.Food:
        return say(TextConfig.Guide11, { distNode: home.ndMain.labFood?.node.parent, showHand: false });
      case Step.Soldier:
        this.hold(true);
        return say(TextConfig.Guide12, { distNode: this.soldierButton });
      case Step.Task:
        this.hold(true);
        return say(TextConfig.Guide13, { distNode: home.ndUI.getChildByName('ndTask'), tipsLen: LOW_TEXT });
      case Step.Upgrade:
        return say(TextConfig.Guide14, { distNode: this.soldierTab });
      case Step.Speed:
        return say(TextConfig.Guide15);
      default:
        return undefined;
    }
  }

  private get soldierTab(): Node | undefined {
    return this.home.togCon.node.children.find((tab) => tab.name === 'ToggleGear' && tab.getComponent(Toggle));
  }
}
