import { engine } from '@/engine';
import { EventMgr, OVCMSingleBase } from '@/framework';
import { SdkMgr } from '@/platform';
import { type AttributeDrugType, CardBuffType, EvoluParameter, EvoluParamsType } from './config/EvoluEnum';
import type { TrackId } from './config/GameTrackDataEvent';
import { PayPoint } from './config/rowIds';
import { edition } from './edition';
import type { GameCardData } from './records/GameCardData';
import type { GameDailyData } from './records/GameDailyData';
import type { GameTrackData } from './records/GameTrackData';
import type { VentrelExchangeCodeData } from './records/VentrelExchangeCodeData';
import type { VentrelGuideData } from './records/VentrelGuideData';
import type { VentrelLoginData } from './records/VentrelLoginData';
import type { VentrelMedicineData } from './records/VentrelMedicineData';
import type { VentrelSignData } from './records/VentrelSignData';
import type { WorldUserData } from './records/WorldUserData';
import { cardBonus } from './tables/cells';
import type { World } from './World';

/** What the tester's build does by itself: 0 starts a battle, 1 buys a soldier, 2 takes a result, -1 nothing. */
export interface AutoInfo {
  isopen: boolean;
  type: number;
  /** Seconds to wait, or the soldier to wait for. */
  time: number;
  fun: (() => void) | null;
}

const FAST = 1.5;
const SPEED_UP_SECONDS = 300;
const FOR_GOOD = 9999;

/** The player of a world: owns the records, and works out what several of them give together. */
export abstract class WorldPlayerMgr extends OVCMSingleBase {
  /** Seconds of speed-up left. */
  addTime = 0;
  autoInfo: AutoInfo = { isopen: false, type: -1, time: 0, fun: null };
  buffList: { type: number; time: number }[] = [];
  private speed = 1;

  protected abstract readonly world: World;
  /** Sent with the number of the age that the player reached. */
  protected abstract readonly evolutionEvent: TrackId;

  abstract getUserData(): WorldUserData;
  abstract getCardData(): GameCardData;
  abstract getDailyData(): GameDailyData;
  abstract getMedicineData(): VentrelMedicineData;
  abstract getLoginData(): VentrelLoginData;
  abstract getSignData(): VentrelSignData;
  /** The tutorial of battle and home screen. */
  abstract getGearGuideData(): VentrelGuideData;
  /** One record serves all worlds. */
  abstract getTrackData(): GameTrackData;
  /** How often this player has used each gift code. */
  abstract getExchangeCodeData(): VentrelExchangeCodeData;
  /** True while a new player still learns the first battle. */
  abstract isInGuideGameShop(): boolean;

  /** A new beginning in this world. */
  cleanData(): void {
    this.getUserData().cleanData();
    this.getCardData().cleanData();
    EventMgr.getInstance().emit(this.world.events.CleanData);
  }

  // ---------------------------------------------------------------------------------------------- speed-up

  /** The factor of time in battles. */
  get addSpeed(): number {
    return this.speed;
  }

  set addSpeed(factor: number) {
    if (factor === this.speed) return;
    this.speed = factor;
    EventMgr.getInstance().emit(this.world.events.changeSpeed);
  }

  /** The start in milliseconds, 0 for none. */
  setSpeedTime(start: number): void {
    this.getUserData().saveAddSpeedStartTime(start);
    this.calculateAddSpeedTime();
  }

  /** Works out the speed-up from its stored start, so that it also runs while the game is closed. */
  calculateAddSpeedTime(): void {
    const user = this.getUserData();
    const now = engine.now();
    const start = user.getAddSpeedStartTime();
    this.addTime = 0;
    if (this.hasSpeedForGood()) this.addTime = FOR_GOOD;
    else if (start > 0) {
      const duration = this.world.tables.getPayPointCfg(PayPoint.SpeedUpSeconds) || SPEED_UP_SECONDS;
      this.addTime = Math.max(0, duration - Math.max(0, now - start) / 1000);
      // A clock that was set back must not prolong it.
      if (this.addTime === 0 || start > now) user.saveAddSpeedStartTime(this.addTime && now);
    }
    this.addSpeed = this.addTime > 0 ? FAST : 1;
  }

  /** Battles call this with the seconds of every frame. */
  updateSpeedTime(seconds: number): void {
    if (this.addTime <= 0 || this.hasSpeedForGood()) return;
    this.addTime -= seconds;
    if (this.addTime <= 0) this.setSpeedTime(0);
  }

  /** Then no time is counted. */
  hasSpeedForGood(): boolean {
    return false;
  }

  // ---------------------------------------------------------------------------------------------- soldiers

  /** The soldier of a slot, in the current age unless one is given. */
  getRealRoleId(slot: number, age = 0): number {
    return ((age || this.getUserData().getAgeNum()) - 1) * EvoluParameter.SoldierType + slot;
  }

  /** The art folder of the current time line. */
  getTileFileName(): string {
    return `TimeLine${this.getUserData().getTimeLineNum(true)}`;
  }

  // ---------------------------------------------------------------------------------------------- bonuses

  getAddAttack(): number {
    return this.cardBonus(CardBuffType.buffType01);
  }

  getAddHp(): number {
    return this.cardBonus(CardBuffType.buffType02);
  }

  getAddBaseHp(): number {
    return this.cardBonus(CardBuffType.buffType03);
  }

  getAddSpeedFood(): number {
    return this.cardBonus(CardBuffType.buffType04);
  }

  getAddGold(): number {
    return this.cardBonus(CardBuffType.buffType05);
  }

  getCtiRates(): number {
    return this.cardBonus(CardBuffType.buffType06);
  }

  getCtiDamages(): number {
    return this.cardBonus(CardBuffType.buffType07);
  }

  getCardGoldResultAddtion(): number {
    return this.cardBonus(CardBuffType.buffType08);
  }

  /** What all cards in battle add to one bonus. */
  private cardBonus(kind: CardBuffType): number {
    const cards = this.getCardData();
    const owned = cards.getCardList();
    let sum = 0;
    for (let i = 0; i < owned.length; i++) {
      if (!cards.isInBattle(owned[i].id)) continue;
      const row = this.world.tables.getCardsCfg(owned[i].id);
      if (row) sum += cardBonus(row, owned[i].level, kind);
    }
    return sum;
  }

  /** The strength of a potion while it works. */
  getMedicineBuffValue(id: number): number {
    const potion = this.getMedicineData().getMedicine(id);
    if (!potion || potion.time <= 0) return 0;
    return this.world.tables.getMedicineCfg(id)?.AttributeCfg[potion.data.level - 1]?.Value ?? 0;
  }

  /** Starts a timed bonus or makes it last longer. They end with the run. */
  addBuff(type: AttributeDrugType, seconds: number): void {
    const buff = this.buffList.find((one) => one.type === type);
    if (buff) buff.time += seconds;
    else this.buffList.push({ type, time: seconds });
  }

  /** Whole seconds left. */
  getBuff(type: AttributeDrugType): number {
    return Math.floor(this.buffList.find((one) => one.type === type)?.time ?? 0);
  }

  /** What timed bonuses add to a battle. No table gives them a strength in most worlds. */
  getBuffValue(_type: AttributeDrugType): number {
    return 0;
  }

  // ---------------------------------------------------------------------------------------------- skills, clock, reports

  /** Puts a skill into the first open slot that is empty, else into the first slot. */
  addEquipSkill(id: number): void {
    const cards = this.getCardData();
    const openings = this.world.tables.getParamsNumbers(EvoluParamsType.UnlockTimelineCondition);
    const line = this.getUserData().getTimeLineNum();
    const isOpen = (slot: number): boolean => slot === 0 || edition.isWebLink() || line >= openings[slot - 1];
    let free = 0;
    for (let slot = EvoluParameter.SkillMaxNum - 1; slot >= 0; slot--) {
      if (isOpen(slot) && !cards.getEquipSkill(slot)) free = slot;
    }
    cards.setEquipSkill(id, free);
  }

  /** The one-second clock. */
  upTime(seconds: number): void {
    // Whoever watches a video gets what it was for on the old day yet.
    if (!SdkMgr.getInstance().isPlaying && this.getLoginData().passDay()) {
      this.startDay();
      const { UpOtherView, UpRedPoint, UpdateDungeonView } = this.world.events;
      for (const news of [UpOtherView, UpRedPoint, UpdateDungeonView]) EventMgr.getInstance().emit(news);
    }
    for (const buff of this.buffList) buff.time = Math.max(0, buff.time - seconds);
    this.onAutoAddTroop(seconds, true);
  }

  /** What is counted by day begins again. */
  protected startDay(): void {
    this.getSignData().resetSecondDayData();
    this.getDailyData().checkDay();
  }

  /** Called by the clock with seconds, and by battles with a soldier that can be paid. True when it was bought. */
  onAutoAddTroop(value: number, fromTimer = false): boolean {
    const auto = this.autoInfo;
    if (!auto.isopen) return false;
    const isPurchase = auto.type === 1;
    if (isPurchase && (fromTimer || value !== auto.time)) return false;
    if (!isPurchase) {
      if (!fromTimer || auto.type === -1) return false;
      auto.time = Math.max(0, auto.time - value);
      if (auto.time > 0) return false;
    }
    auto.type = -1;
    auto.fun?.();
    return isPurchase;
  }

  /** After a rewarded video: its event, and that of its price with the player's highest level unless one is given. */
  trackVideo(video: TrackId, pay: TrackId, level = 0): void {
    const user = this.getUserData();
    this.getDailyData().addVideoTime();
    this.getTrackData().youmengTrack(video);
    this.getTrackData().youmengTrack(pay, Math.min(level || user.getLevelMax(), user.getLevelHighestMax()));
  }

  trackEvolutionAge(): void {
    this.getTrackData().youmengTrack(this.evolutionEvent, this.getUserData().getAgeIndexID());
  }
}
