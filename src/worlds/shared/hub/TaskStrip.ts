import { type Label, type Node, type ProgressBar, Sprite, type SpriteFrame } from '@/engine';
import { AudioMgr, BaseCtrl, BaseEventName, TweenMgr, Utils } from '@/framework';
import { SdkMgr } from '@/platform';
import { AudioId, EvoluParameter, type TaskInfo, type TaskRow, type World } from '@/player';

/** A player with tasks, one after the other. */
export interface Tasks {
  getTask(): TaskInfo | undefined;
  getTaskReward(worldPos?: unknown): void;
}

/** The present task; when its goal is reached, a tap takes the reward. */
export abstract class TaskStrip extends BaseCtrl {
  labTask!: Label;
  labReward!: Label;
  bar!: ProgressBar;
  red!: Node;
  /** On the way, and reached. */
  looks: SpriteFrame[] = [];

  /** The task on the strip was seen before its goal was reached. */
  private isOpen = false;

  protected abstract readonly world: World;
  protected abstract readonly player: Tasks;

  override onLoad(): void {
    TweenMgr.getInstance().playHeartAni1(this.red);
    const { TaskFinish, CleanData, UpAge, UpOtherView, GameEnd, DailyDungeonsEnd, BossEnd } = this.world.events;
    for (const news of [TaskFinish, CleanData, UpAge, UpOtherView, GameEnd, DailyDungeonsEnd, BossEnd]) {
      this.addEvent(news, this.refresh);
    }
    // A world with words of its own is left when the next hub is open.
    this.addEvent(BaseEventName.Language, this.refresh);
    this.node.on('click', this.claim, this);
    this.refresh();
  }

  refresh(): void {
    const task = this.player.getTask();
    const row = task && this.rowOf(task);
    // The last task stays with the player when it is paid.
    this.node.active = !!row && task?.stage !== 2;
    if (!task || !row) return;
    const isReached = task.stage === 1;
    if (isReached && this.isOpen) AudioMgr.getInstance().playEffectFree(AudioId.taskDone, EvoluParameter.EffectVolume);
    this.isOpen = !isReached;
    this.labTask.text = this.describe(row);
    this.labReward.text = String(row.luck);
    this.bar.progress = task.num / task.max;
    this.red.active = isReached;
    this.getComponent(Sprite)!.frame = this.looks[isReached ? 1 : 0]!;
  }

  protected rowOf({ id }: TaskInfo): TaskRow | undefined {
    return this.world.tables.getTaskCfgById(id);
  }

  protected describe({ text, param }: TaskRow): string {
    return Utils.StringFormat(this.T(text), param);
  }

  private claim(): void {
    const { player } = this;
    if (player.getTask()?.stage !== 1) return;
    player.getTaskReward(this.labReward.node.worldPosition);
    SdkMgr.getInstance().shark();
    this.refresh();
  }
}
