import { EvoTaskType, UseInfoKey } from '../config/EvoluEnum';
import type { TaskRow } from '../tables/rows';
import { type UserState, WorldUserData } from './WorldUserData';

export interface TaskInfo {
  id: number;
  type: number;
  num: number;
  max: number;
  /** 0 open, 1 reached, 2 paid. */
  stage: number;
}

export interface CampaignState extends UserState {
  taskInfo?: TaskInfo;
}

/** Short names in the stored record. */
export const CAMPAIGN_KEYS = {
  goldNum: 'a',
  diamondNum: 'b',
  bluePotionNum: 'c',
  redPotionNum: 'd',
  playerName: 'e',
  thridUserInfo: 'f',
  roleInfo: 'g',
  level: 'h',
  levelMax: 'i',
  ageNum: 'j',
  timeLineNum: 'k',
  levelFood: 'l',
  levelBase: 'm',
  levelCoin: 'n',
  levelDiamond: 'o',
  dungeonNum: 'p',
  taskInfo: 'q',
  listTime: 'r',
  dungeonLock: 's',
  cardLock: 't',
  soldierLock: 'u',
  luckyLock: 'v',
  medicineLock: 'w',
  signLock: 'x',
  hangupLock: 'y',
  luckyNum: 'z',
  addSpeedStartTime: 'A',
  OffLineTime: 'B',
  mainLineInfo: 'C',
};

/** A world that also has main tasks, one after the other, and the older dungeons. */
export abstract class CampaignUserData<T extends CampaignState = CampaignState> extends WorldUserData<T> {
  override aliseMap: Record<string, string> = CAMPAIGN_KEYS;

  protected override example(): object {
    return { ...super.example(), taskInfo: { id: 1, type: 1, num: 0, max: 1, stage: 0 } };
  }

  override checkData(): void {
    super.checkData();
    const task = this.data.taskInfo;
    const row = this.world.tables.getTaskCfgById(task?.id ?? 1);
    if (!row) return;
    if (!task) this.data.taskInfo = newTask(row);
    else if (task.stage === 0) {
      // A release may have changed what the open task asks for.
      if (task.type !== row.types) task.num = 0;
      Object.assign(task, { type: row.types, max: row.param });
    }
  }

  getDungeon(): number {
    return this.data.dungeonNum;
  }

  /** Returns the diamonds that the win pays. */
  passDungeon(): number {
    this.data.dungeonNum++;
    this.saveData();
    return this.world.tables.getCopyLevelCfgId(this.data.dungeonNum)?.luck ?? 0;
  }

  getTask(): TaskInfo | undefined {
    if (this.data.taskInfo?.stage === 2) this.getTaskReward();
    const task = this.data.taskInfo;
    if (task?.stage === 0) this.setProgress(task, this.liveProgress(task.type) ?? task.num);
    return task;
  }

  /** Pays a reached task and opens the next one. An open task stays as it is. `worldPos`: where the diamonds come from. */
  getTaskReward(worldPos?: unknown): void {
    const task = this.data.taskInfo;
    if (!task || task.stage === 0) return;
    const { tables, events } = this.world;
    if (task.stage === 1) {
      task.stage = 2;
      this.addDiamondNum(tables.getTaskCfgById(task.id)?.luck ?? 0, worldPos);
    }
    const next = tables.getTaskCfgById(task.id + 1);
    if (!next) return;
    const opened = newTask(next);
    this.data.taskInfo = opened;
    this.setProgress(opened, this.liveProgress(opened.type) ?? 0);
    this.saveData();
    if (opened.stage === 0) this.send(events.TaskFinish);
  }

  /** Progress of the open task, if it is of this kind. */
  addTask(type: number, amount = 1): void {
    const task = this.data.taskInfo;
    if (task?.stage !== 0 || task.type !== type || !(amount > 0)) return;
    this.setProgress(task, task.num + amount);
    this.saveData();
  }

  private setProgress(task: TaskInfo, num: number): void {
    task.num = Math.min(num, task.max);
    if (num < task.max) return;
    task.stage = 1;
    this.saveData();
    this.send(this.world.events.TaskFinish);
  }

  /** Some tasks don't count, they compare with what the player has. */
  private liveProgress(type: number): number | undefined {
    if (type === EvoTaskType.Task06) return this.data.dungeonNum;
    if (type === EvoTaskType.Task07) return this.getAgeIndexID() - 1;
    if (type === EvoTaskType.Task08) return this.getTimeByKey(UseInfoKey.LockTime);
    return undefined;
  }
}

export const newTask = ({ id, types, param }: TaskRow): TaskInfo => ({ id, type: types, num: 0, max: param, stage: 0 });
