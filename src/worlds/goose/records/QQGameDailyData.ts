import { GameDailyData, newTask, type TaskInfo } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';
import { gooseWorld } from '../gooseWorld';

/** Videos towards a free draw outlast the day here, and each day has a few tasks of its own, one after the other. */
export class QQGameDailyData extends GameDailyData {
  override gameKey = `${GOOSE_CACHE}DailyData`;

  protected override example(): object {
    return { ...super.example(), dailyTask: { id: 1, type: 1, num: 0, max: 1, stage: 0 } };
  }

  override initDailyData(): void {
    const { cardVideos, tenVideos } = this.data;
    super.initDailyData();
    const first = gooseWorld.tables.getDayTaskCfgById(1);
    Object.assign(this.data, { cardVideos, tenVideos, dailyTask: first && newTask(first) });
  }

  getTask(): TaskInfo | undefined {
    return this.data.dailyTask;
  }

  /** Progress of the open task, if it is of this kind. True when that reaches the goal. */
  addTask(type: number, amount: number): boolean {
    const task = this.data.dailyTask;
    if (task?.stage !== 0 || task.type !== type || !(amount > 0)) return false;
    task.num = Math.min(task.num + amount, task.max);
    if (task.num === task.max) task.stage = 1;
    this.saveData();
    return task.stage === 1;
  }

  /** Closes a reached task and opens the next one. Returns the diamonds that the caller has to pay. */
  getTaskReward(): number {
    const task = this.data.dailyTask;
    if (task?.stage !== 1) return 0;
    const { tables } = gooseWorld;
    const next = tables.getDayTaskCfgById(task.id + 1);
    task.stage = 2;
    if (next) this.data.dailyTask = newTask(next);
    this.saveData();
    return tables.getDayTaskCfgById(task.id)?.luck ?? 0;
  }
}
