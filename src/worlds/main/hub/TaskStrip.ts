/*
 * Draws the task from the player's progress and the table row with its id. Events that can change
 * either call `refresh`, which does all the drawing; `claim` takes the reward through the player
 * and calls it again, so that the strip doesn't keep showing the old state.
 */
import { type Label, type Node, type ProgressBar, Sprite, type SpriteFrame } from '@/engine';
import { BaseCtrl, TweenMgr, Utils } from '@/framework';
import { SdkMgr } from '@/platform';
import { DataMgr, EvoluEventName, PlayerMgr } from '@/player';

/** The present task; when its goal is reached, a tap takes the reward. */
export class TaskStrip extends BaseCtrl {
  labTask!: Label;
  labReward!: Label;
  bar!: ProgressBar;
  red!: Node;
  /** On the way, and reached. */
  looks: SpriteFrame[] = [];

  override onLoad(): void {
    TweenMgr.getInstance().playHeartAni1(this.red);
    const { TaskFinish, CleanData, UpAge, GameEnd, DailyDungeonsEnd, BossEnd } = EvoluEventName;
    for (const news of [TaskFinish, CleanData, UpAge, GameEnd, DailyDungeonsEnd, BossEnd]) {
      this.addEvent(news, this.refresh);
    }
    this.node.on('click', this.claim, this);
    this.refresh();
  }

  refresh(): void {
    const task = PlayerMgr.getInstance().getTask();
    const row = task && DataMgr.getInstance().getTaskCfgById(task.id);
    // Without a task, or without a row for its id, the whole strip is hidden.
    this.node.active = !!row;
    if (!task || !row) return;
    const isReached = task.stage === 1;
    this.labTask.text = Utils.StringFormat(this.T(row.text), task.max);
    this.labReward.text = String(row.luck);
    // 3 of 4 fill the bar to 0.75.
    this.bar.progress = task.num / task.max;
    this.red.active = isReached;
    this.getComponent(Sprite)!.frame = this.looks[isReached ? 1 : 0]!;
  }

  private claim(): void {
    const player = PlayerMgr.getInstance();
    // Asked again at the tap, since the button also answers while the task is still on its way.
    if (player.getTask()?.stage !== 1) return;
    player.getTaskReward(this.labReward.node.worldPosition);
    SdkMgr.getInstance().shark();
    this.refresh();
  }
}
