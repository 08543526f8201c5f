/*
 * Holds the goose world's player: one set of records, created together with the manager, and the
 * rules that span several of them. The task methods ask `isDailyTask` whether the day's record or
 * the user's record is in charge, so progress, display, reward and table row agree on the same
 * task. Timed potions are combined here with the values from the world's tables.
 */
import { EventMgr } from '@/framework';
import { AttributeDrugType, EvoluParamsType, type EvoTaskType, type TaskInfo, type TaskRow, TrackId } from '@/player';
import { SidePlayerMgr } from '../shared/player/SidePlayerMgr';
import { gooseWorld } from './gooseWorld';
import { QQGameCardData } from './records/QQGameCardData';
import { QQGameDailyData } from './records/QQGameDailyData';
import { QQGameGMData } from './records/QQGameGMData';
import { QQGameGuideData } from './records/QQGameGuideData';
import { QQGameShareData } from './records/QQGameShareData';
import { QQGameUserData } from './records/QQGameUserData';
import { QQVentrelExchangeCodeData } from './records/QQVentrelExchangeCodeData';
import { QQVentrelGuideData } from './records/QQVentrelGuideData';
import { QQVentrelLoginData } from './records/QQVentrelLoginData';
import { QQVentrelMedicineData } from './records/QQVentrelMedicineData';
import { QQVentrelSignData } from './records/QQVentrelSignData';

const { buffType01, buffType02, buffType03, buffType04, buffType05, buffType06 } = AttributeDrugType;
/**
 * The order matters: a potion's position here is also the position of its value in the `AddValue`
 * parameter.
 */
const TIMED = [buffType01, buffType02, buffType03, buffType04];

/** The player in the goose world. */
export class QQPlayerMgr extends SidePlayerMgr {
  protected readonly world = gooseWorld;
  protected readonly evolutionEvent = TrackId.ee_age_evolution_X;
  protected readonly records = {
    user: new QQGameUserData(),
    login: new QQVentrelLoginData(),
    home: new QQGameGuideData(),
    card: new QQGameCardData(),
    daily: new QQGameDailyData(),
    share: new QQGameShareData(),
    sign: new QQVentrelSignData(),
    medicine: new QQVentrelMedicineData(),
    guide: new QQVentrelGuideData(),
    codes: new QQVentrelExchangeCodeData(),
    gm: new QQGameGMData(),
  };

  override getUserData(): QQGameUserData {
    return this.records.user;
  }

  /** The tutorial of the home screen. */
  getGuideData(): QQGameGuideData {
    // This is the `home` record; `guide` is a separate one.
    return this.records.home;
  }

  getShareData(): QQGameShareData {
    return this.records.share;
  }

  override getExchangeCodeData(): QQVentrelExchangeCodeData {
    return this.records.codes;
  }

  getGMData(): QQGameGMData {
    return this.records.gm;
  }

  /** From the second day on, a day's own tasks come before the others. */
  isDailyTask(): boolean {
    const { login, daily } = this.records;
    // Stages below 2 keep the day's task in front. A day without a task counts as stage 2, so the
    // user's own task takes over.
    return login.getLoginDay() > 1 && (daily.getTask()?.stage ?? 2) < 2;
  }

  /** Both kinds count, so that the one that waits loses nothing. */
  addTask(type: EvoTaskType, amount = 1): void {
    const { user, daily } = this.records;
    user.addTask(type, amount);
    // The day's task counts only while it is in front, and the event is sent only when
    // `daily.addTask` reports success.
    if (this.isDailyTask() && daily.addTask(type, amount)) EventMgr.getInstance().emit(this.world.events.TaskFinish);
  }

  getTask(): TaskInfo | undefined {
    const { user, daily } = this.records;
    return this.isDailyTask() ? daily.getTask() : user.getTask();
  }

  getTaskReward(worldPos?: unknown): void {
    const { user, daily } = this.records;
    // The day's record only returns an amount, which is paid out here in diamonds; the user's
    // record handles its own reward.
    if (this.isDailyTask()) user.addDiamondNum(daily.getTaskReward(), worldPos);
    else user.getTaskReward(worldPos);
  }

  /** The row of the present task. */
  getTaskCfgById(id: number): TaskRow | undefined {
    const { tables } = this.world;
    // The same id can mean a row in either table, so it has to be the id of the task now in front.
    return this.isDailyTask() ? tables.getDayTaskCfgById(id) : tables.getTaskCfgById(id);
  }

  /** Potions that help for a while; all four together give more. */
  override getBuffValue(type: AttributeDrugType): number {
    const { tables } = this.world;
    const values = tables.getParamsNumbers(EvoluParamsType.AddValue);
    const [attack, chance, damage] = tables.getParamsNumbers(EvoluParamsType.AddValueAfter4Drug);
    const runs = (one: AttributeDrugType): boolean => this.getBuff(one) > 0;
    // As soon as one of the four runs out, all three extras are gone.
    const more: Partial<Record<AttributeDrugType, number>> = TIMED.every(runs)
      ? { [buffType01]: attack, [buffType05]: chance, [buffType06]: damage }
      : {};
    // Types 05 and 06 are not in `TIMED`, so their index of -1 finds no value and they get just
    // the extra. With a first value of 10 and an attack extra of 5, type 01 gives 15 while all
    // four run, and 10 when it runs without one of the others.
    const own = runs(type) ? values[TIMED.indexOf(type)] : 0;
    return (own ?? 0) + (more[type] ?? 0);
  }

  /** Whoever comes here has learnt the shop in the main world. */
  override isInGuideGameShop(): boolean {
    return false;
  }
}
