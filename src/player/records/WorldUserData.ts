import { engine } from '@/engine';
import { LanguageMgr } from '@/framework';
import { EvoluParameter, EvoluParamsType } from '../config/EvoluEnum';
import { Feature } from '../config/rowIds';
import type { AgeRow, TimeLineRow } from '../tables/rows';
import { type Counters, countUp } from './counters';
import { PurseRecord, type PurseState } from './PurseRecord';

/** A soldier slot. */
export interface RoleInfo {
  id: number;
  /** True when the slot's soldier is unlocked in this age. */
  isLock: boolean;
  /** Level of the soldier; 0 when it was never unlocked. */
  stage: number;
  /** The earlier age whose soldier still serves, 0 for none. */
  oldAge: number;
  curAge: number;
  nextAge: number;
  /** Levels of the attributes; each tier of an attribute has a type of its own. */
  level: { type: number; lv: number }[];
}

export interface MissionInfo {
  id: number;
  startTine: number;
  /** When the goal was first reached. */
  endTime?: number;
}

/** What the host tells about the player. */
export interface ThirdUserInfo {
  userName?: string;
  imgUrl?: string;
}

export interface UserState extends PurseState {
  playerName?: string;
  thridUserInfo?: ThirdUserInfo;
  roleInfo: RoleInfo[];
  level: number;
  levelMax: number;
  ageNum: number;
  timeLineNum: number;
  levelFood: number;
  levelBase: number;
  levelCoin: number;
  levelDiamond: number;
  dungeonNum: number;
  listTime: Counters;
  dungeonLock: boolean;
  cardLock: boolean;
  soldierLock: boolean;
  luckyLock: boolean;
  medicineLock: boolean;
  signLock: boolean;
  hangupLock: boolean;
  luckyNum: number;
  addSpeedStartTime: number;
  /** When idle rewards began to count; -1 while they are not open. */
  OffLineTime: number;
  mainLineInfo?: MissionInfo;
  /** A chapter of the story that nobody has been shown yet. */
  untold?: number;
}

/** Counted from 1. */
const FROM_ONE = [
  'level',
  'levelMax',
  'ageNum',
  'timeLineNum',
  'levelFood',
  'levelBase',
  'levelCoin',
  'levelDiamond',
] as const;

const slotOf = (id: number): number => id % EvoluParameter.SoldierType || EvoluParameter.SoldierType;

const newRole = (id: number): RoleInfo => {
  const isFirst = id === 1;
  return { id, isLock: isFirst, stage: isFirst ? 1 : 0, oldAge: 0, curAge: 0, nextAge: 0, level: [] };
};

/** A player's progress in a world: purse, soldiers, levels, ages and time lines. */
export abstract class WorldUserData<T extends UserState = UserState> extends PurseRecord<T> {
  /** The flags of what levels open. */
  protected features: Readonly<Record<number, string>> = {
    [Feature.Dungeons]: 'dungeonLock',
    [Feature.Cards]: 'cardLock',
    [Feature.Soldiers]: 'soldierLock',
    [Feature.Wheel]: 'luckyLock',
    [Feature.Potions]: 'medicineLock',
    [Feature.SignIn]: 'signLock',
  } satisfies Record<number, keyof UserState>;
  /** Soldiers of the age before serve until their successors are bought. */
  protected keepsOldSoldiers = true;

  protected override example(): object {
    return {
      ...this.createData(),
      playerName: '',
      thridUserInfo: { userName: '', imgUrl: '' },
      roleInfo: [{ ...newRole(1), level: [{ type: 1, lv: 0 }] }],
      mainLineInfo: { id: 1, startTine: 0, endTime: 0 },
      untold: 1,
      owed: { gold: 0, diamonds: 0 },
      prizes: { meat: 0, points: 0 },
    };
  }

  protected newState(): UserState {
    return {
      goldNum: -1,
      diamondNum: -1,
      bluePotionNum: 0,
      redPotionNum: 0,
      roleInfo: [],
      level: 1,
      levelMax: 1,
      ageNum: 1,
      timeLineNum: 1,
      levelFood: 1,
      levelBase: 1,
      levelCoin: 1,
      levelDiamond: 1,
      dungeonNum: 0,
      listTime: {},
      dungeonLock: false,
      cardLock: false,
      soldierLock: false,
      luckyLock: false,
      medicineLock: false,
      signLock: false,
      hangupLock: false,
      luckyNum: 0,
      addSpeedStartTime: 0,
      OffLineTime: -1,
    };
  }

  protected override repair(_isNew: boolean): void {
    const { data } = this;
    this.initAge();
    data.roleInfo[0].isLock = true;
    for (const key of FROM_ONE) data[key] = Math.max(1, Math.floor(data[key]));
    data.OffLineTime ||= -1;
    if (data.mainLineInfo && !(data.mainLineInfo.id && data.mainLineInfo.startTine)) delete data.mainLineInfo;
    data.levelMax = Math.max(data.levelMax, data.level);
  }

  /** One entry for each soldier slot, in their order. Older saves kept the ids of soldiers instead of slots. */
  initAge(): void {
    const saved = this.data.roleInfo;
    this.data.roleInfo = Array.from({ length: EvoluParameter.SoldierType }, (_, i) => {
      const role = saved.find((one) => slotOf(one.id) === i + 1);
      return role ? { ...newRole(i + 1), ...role, id: i + 1 } : newRole(i + 1);
    });
  }

  /** To be called when all tables are in place: keeps the player within them and gives the starting amounts. */
  checkData(): void {
    const { data } = this;
    data.ageNum = Math.min(data.ageNum, this.world.tables.getTimeLimeAgeMax(data.timeLineNum));
    data.level = Math.min(data.level, this.getLevelHighestMax());
    for (const role of data.roleInfo) {
      const top = this.world.tables.getSoldierAgeLevelMax(role.oldAge || data.ageNum);
      if (top) role.stage = Math.min(role.stage, top);
    }
    if (data.goldNum === -1) data.goldNum = this.world.tables.getParam('DefaultCoin');
    if (data.diamondNum === -1) data.diamondNum = this.world.tables.getParam('DefaultDiamond');
    // Features that are newer than the save.
    this.openFeatures();
  }

  override cleanData(): void {
    super.cleanData();
    this.checkData();
  }

  getIsNewUser(): boolean {
    return this.isNewUser;
  }

  getPlayerName(): string {
    return LanguageMgr.getInstance().T(this.data.playerName ?? '');
  }

  setPlayerName(name: string): void {
    this.data.playerName = name;
    this.saveData();
  }

  getThirdInfo(): ThirdUserInfo | undefined {
    return this.data.thridUserInfo;
  }

  setThirdInfo(info: ThirdUserInfo): void {
    this.data.thridUserInfo = info;
    this.saveData();
  }

  // ---------------------------------------------------------------------------------------------- soldier slots

  getRoleInfoList(): readonly RoleInfo[] {
    return this.data.roleInfo;
  }

  /** The slot may also be given as the id of its soldier. */
  getRoleInfo(id: number): RoleInfo | undefined {
    return this.data.roleInfo[slotOf(id) - 1];
  }

  lockRoleInfo(id: number): void {
    this.changeRole(id, { isLock: true, stage: 1 });
  }

  /** Brings a soldier of an earlier age into this one. */
  evolveRoleInfo(id: number): void {
    this.changeRole(id, { isLock: true, stage: 1, oldAge: 0 });
  }

  upRoleStage(id: number): void {
    const role = this.getRoleInfo(id);
    if (role) this.changeRole(id, { stage: role.stage + 1 });
  }

  /** Raises an attribute; `promote` starts its next tier instead. */
  upRoleLevel(id: number, type: number, promote = false): void {
    const role = this.getRoleInfo(id);
    if (!role) return;
    const entry = role.level.find((one) => one.type === type);
    if (entry && !promote) entry.lv++;
    else {
      if (entry) role.level.splice(role.level.indexOf(entry), 1);
      role.level.push({ type: entry ? type + EvoluParameter.SoldierAttributeType : type, lv: 1 });
    }
    this.saveData();
  }

  private changeRole(id: number, change: Partial<RoleInfo>): void {
    const role = this.getRoleInfo(id);
    if (!role) return;
    Object.assign(role, change);
    this.saveData();
  }

  // ---------------------------------------------------------------------------------------------- levels

  getLevel(): number {
    return this.data.level;
  }

  /** One above the cap once the time line's last level was won. */
  getLevelMax(): number {
    return this.data.levelMax;
  }

  /** Whether what this level opens is open: in later time lines nothing closes again. */
  hasPassed(level: number): boolean {
    return this.getTimeLineNum() > 1 || this.data.levelMax > level;
  }

  /** The cap of a time line. */
  getLevelHighestMax(line = 0): number {
    return this.getTimeLineCfg(line)?.MAXLevel || EvoluParameter.AgeNumMax;
  }

  addLevel(n = 1): number {
    const cap = this.getLevelHighestMax();
    if (this.data.level < Math.min(this.data.levelMax, cap)) this.setLevel(Math.min(this.data.level + n, cap));
    return this.data.level;
  }

  subLevel(n = 1): number {
    if (this.data.level > 1) this.setLevel(Math.max(this.data.level - n, 1));
    return this.data.level;
  }

  setGMLevel(level: number): void {
    this.setLevel(Math.max(1, Math.min(level, this.getLevelHighestMax())));
    this.passLevel(0);
    this.send(this.world.events.UpLevelView);
    this.send(this.world.events.UpOtherView);
  }

  /** A won battle: on to the next level, and to the features that it opens. */
  passLevel(n = 1): void {
    const { data } = this;
    data.level += n;
    data.levelMax = Math.max(data.levelMax, data.level);
    data.level = Math.min(data.level, this.getLevelHighestMax());
    this.openFeatures();
    this.send(this.world.events.PassLevel);
    this.saveData();
  }

  private openFeatures(): void {
    const { data } = this;
    for (const id of Object.keys(this.features)) {
      const opening = this.world.tables.getSystemOpenCfg(Number(id));
      if (opening !== undefined && data.level > opening) this.open(this.features[Number(id)]);
    }
    const idleOpening = this.idleOpening();
    if (idleOpening !== undefined && data.level > idleOpening && data.OffLineTime === -1) {
      data.OffLineTime = engine.now();
    }
  }

  /** The level after which idle rewards begin; nothing where a world has none. */
  protected idleOpening(): number | undefined {
    return this.world.tables.getParamsNumbers(EvoluParamsType.OffLineOpen)[0];
  }

  private setLevel(level: number): void {
    this.data.level = level;
    this.saveData();
  }

  // ---------------------------------------------------------------------------------------------- ages, time lines

  getAgeNum(): number {
    return this.data.ageNum || 1;
  }

  /** `fold` gives the time line's art cycle. */
  getTimeLineNum(fold = false): number {
    const line = this.data.timeLineNum || 1;
    return fold ? line % EvoluParameter.TimeLineCycle || EvoluParameter.TimeLineCycle : line;
  }

  setTimeLineNum(line: number): boolean {
    if (line === this.data.timeLineNum) return false;
    this.data.timeLineNum = line;
    // Some lines have fewer ages.
    this.data.ageNum = Math.min(this.data.ageNum, this.world.tables.getTimeLimeAgeMax(line) || this.data.ageNum);
    this.saveData();
    return true;
  }

  baseToLine(base: number): number {
    return (this.getTimeLineNum() - 1) * EvoluParameter.AgeNumMax + base;
  }

  getTimeLineCfg(line = 0): TimeLineRow {
    return this.world.tables.getTimeLineCfg(line || this.getTimeLineNum());
  }

  getTimeLineAgeCfg(line = 0, age = 0): AgeRow | undefined {
    return this.world.tables.getTimeLineAgeCfg(line || this.getTimeLineNum(), age || this.getAgeNum());
  }

  /** Where a level plays. In a short time line the enemies of late levels are ahead of the player: the first line knows their age. */
  getLandscapeCfg(age = 0): AgeRow | undefined {
    return this.getTimeLineAgeCfg(0, age) ?? this.getTimeLineAgeCfg(1, age);
  }

  getTimeLineMaxAgeCfg(line = 0): AgeRow | undefined {
    return this.getTimeLineCfg(line)?.ages.at(-1);
  }

  isMaxTimeLimeAge(line: number, age: number): boolean {
    return this.getTimeLineMaxAgeCfg(line)?.age === age;
  }

  /** The age counted over all time lines. */
  getAgeIndexID(): number {
    let index = this.getAgeNum();
    for (const { line, ages } of this.world.tables.getAgeLockSpend()) {
      if (line >= this.getTimeLineNum()) break;
      index += ages.length;
    }
    return index;
  }

  /** The next age: the upgrades start over, and the soldiers of the new age have to be bought. */
  upAge(): void {
    this.data.ageNum = this.getAgeNum() + 1;
    this.resetGrowth();
    for (const role of this.data.roleInfo) {
      if (role.id === 1) Object.assign(role, { oldAge: 0, stage: 1, isLock: true });
      else {
        role.oldAge = role.isLock && this.keepsOldSoldiers ? this.data.ageNum - 1 : 0;
        role.isLock = false;
      }
    }
    this.startedOver();
  }

  /** One age back, for tests. */
  subAge(): void {
    this.data.ageNum--;
    this.resetLine();
    Object.assign(this.data.roleInfo[0], { stage: 1, isLock: true });
    this.startedOver();
  }

  upTimeLine(): void {
    this.data.timeLineNum = this.getTimeLineNum() + 1;
    this.data.ageNum = 1;
    this.data.luckyNum = 0;
    this.resetLine();
    for (const role of this.data.roleInfo) Object.assign(role, { oldAge: 0, stage: 1, isLock: role.id === 1 });
    this.startedOver();
  }

  private resetGrowth(): void {
    Object.assign(this.data, { levelFood: 1, levelBase: 1, levelCoin: 1, levelDiamond: 1 });
  }

  private resetLine(): void {
    Object.assign(this.data, { goldNum: 0, level: 1, levelMax: 1 });
    this.resetGrowth();
  }

  /** Screens that show gold redraw themselves. A mission's goal counts from now on, whenever its screen is opened. */
  protected startedOver(): void {
    this.UpgradeMainLineInfo();
    this.send(this.world.events.RefreshGold, 0, false);
    this.saveData();
  }

  // ---------------------------------------------------------------------------------------------- upgrades

  getFoodLevel(): number {
    return this.data.levelFood;
  }

  setFoodLevel(level: number): void {
    this.data.levelFood = level;
    this.saveData();
  }

  addFoodLevel(): void {
    this.setFoodLevel(this.data.levelFood + 1);
  }

  getBaseLevel(): number {
    return this.data.levelBase;
  }

  setBaseLevel(level: number): void {
    this.data.levelBase = level;
    this.saveData();
  }

  addBaseLevel(): void {
    this.setBaseLevel(this.data.levelBase + 1);
  }

  getCoinLevel(): number {
    return this.data.levelCoin;
  }

  setCoinLevel(level: number): void {
    this.data.levelCoin = level;
    this.saveData();
  }

  addCoinLevel(): void {
    this.setCoinLevel(this.data.levelCoin + 1);
  }

  getDiamondLevel(): number {
    return this.data.levelDiamond;
  }

  setDiamondLevel(level: number): void {
    this.data.levelDiamond = level;
    this.saveData();
  }

  addDiamondLevel(): void {
    this.setDiamondLevel(this.data.levelDiamond + 1);
  }

  // ---------------------------------------------------------------------------------------------- features

  getDungeonLock(): boolean {
    return this.data.dungeonLock;
  }

  unlockDungeon(): void {
    this.open('dungeonLock');
  }

  getCardLock(): boolean {
    return this.data.cardLock;
  }

  unlcokCardLock(): void {
    this.open('cardLock');
  }

  getSoldierLock(): boolean {
    return this.data.soldierLock;
  }

  unlockSoldier(): void {
    this.open('soldierLock');
  }

  getLuckLock(): boolean {
    return this.data.luckyLock;
  }

  unlockLuckyLock(): void {
    this.open('luckyLock');
  }

  getMedicineLock(): boolean {
    return this.data.medicineLock;
  }

  unlockMedicineLock(): void {
    this.open('medicineLock');
  }

  getSignLock(): boolean {
    return this.data.signLock;
  }

  unlockSign(): void {
    this.open('signLock');
  }

  /** Opens what is open from the start. */
  initUnlocks(): void {
    for (const { id, value } of this.world.tables.getData().SystemOpenCfg ?? []) {
      if (value === 0 && this.features[id]) this.open(this.features[id]);
    }
  }

  protected open(feature: string): void {
    Object.assign(this.data, { [feature]: true });
    this.saveData();
  }

  // ---------------------------------------------------------------------------------------------- wheel, clocks, missions

  getLuckyNum(): number {
    return this.data.luckyNum || 0;
  }

  addLuckNum(): void {
    this.data.luckyNum = this.getLuckyNum() + 1;
    this.saveData();
  }

  getAddSpeedStartTime(): number {
    return this.data.addSpeedStartTime || 0;
  }

  /** 0 ends the speed-up. */
  saveAddSpeedStartTime(time: number): void {
    this.data.addSpeedStartTime = time;
    this.saveData();
  }

  /** A clock that was set back starts the idle time anew; it would stand still for too long otherwise. */
  getOffLineTime(): number {
    if (this.data.OffLineTime > engine.now()) this.setOffLineTime();
    return this.data.OffLineTime;
  }

  setOffLineTime(): void {
    this.data.OffLineTime = engine.now();
    this.saveData();
  }

  getMainLineInfo(): MissionInfo | undefined {
    const mission = this.data.mainLineInfo;
    // It began while the clock ran ahead.
    if (mission && !mission.endTime) mission.startTine = Math.min(mission.startTine, engine.now());
    return mission;
  }

  /** Starts a mission, or notes when the running one reached its goal; only the first time counts. */
  setMainLineInfo(id: number, endTime?: number): MissionInfo {
    const running = this.data.mainLineInfo;
    if (endTime === undefined || !running) {
      this.data.mainLineInfo = { id, startTine: engine.now() };
      this.data.untold = id;
    } else running.endTime ??= Math.max(endTime, running.startTine);
    this.saveData();
    return this.data.mainLineInfo!;
  }

  /** The chapter that waits to be told. */
  getUntoldChapter(): number | undefined {
    return this.data.untold;
  }

  /** The player has met it. */
  tellChapter(): void {
    if (this.data.untold === undefined) return;
    delete this.data.untold;
    this.saveData();
  }

  /** The mission, with the time of its goal if that is reached. */
  UpgradeMainLineInfo(): MissionInfo | undefined {
    const mission = this.getMainLineInfo();
    const goal = mission && this.world.tables.getStoryMissionCfgById(mission.id)?.typeNum;
    if (goal && !mission.endTime && this.isGoalReached(...goal)) this.setMainLineInfo(mission.id, engine.now());
    return mission;
  }

  /** The age counts in any time line. */
  protected isGoalReached(line: number, age: number): boolean {
    return line < this.getTimeLineNum() || age <= this.getAgeNum();
  }

  getTimeByKey(key: string): number {
    return this.data.listTime[key] ?? 0;
  }

  addTimeByKey(key: string, n = 1): void {
    countUp(this.data.listTime, key, n);
    this.saveData();
  }
}
