/*
 * Holds the soldiers of one battle, one entry per type, and counts living units against caps.
 * initSoldiers has to run first, as the lookups read what it builds. The caps are a separate
 * ledger by key, which stays empty and blocks nothing unless the world sets soldierCaps.
 */
import { OVCMRandom } from '@/framework';
import { EvoluParameter } from '@/player';
import { type RosterWorld, VentrelSoldierData } from './VentrelSoldierData';

const DEFAULT_CAP = 20;

/** Who can be sent into this battle, and how many of each may live where a world limits that. */
export class VentrelSoldierMgr {
  soldiers: VentrelSoldierData[] = [];
  /** Units whose prefabs this battle will need. */
  soldierList: number[] = [];
  soldierStatisticsMap = new Map<number, { max: number; curNum: number }>();

  constructor(private readonly board: { readonly world: RosterWorld }) {}

  /**
   * Starts afresh, which also drops caps set before the call.
   */
  initSoldiers(): void {
    this.soldiers = [];
    this.soldierList = [];
    this.soldierStatisticsMap.clear();
    const user = this.board.world.player.getUserData();
    for (let type = 1; type <= EvoluParameter.SoldierType; type++) {
      const role = user.getRoleInfo(type);
      // An oldAge of 0 falls through to the player's present age, which `??` would not do.
      const age = role?.oldAge || user.getAgeNum();
      const soldier = new VentrelSoldierData(type, age, role?.stage ?? 1, this.board.world);
      soldier.isUseful = !!role && (role.isLock || role.oldAge > 0);
      // Types that are not useful are kept too, so getSoldierData finds them; only useful ones
      // with a row reach soldierList.
      this.soldiers.push(soldier);
      if (soldier.isUseful && soldier.roleCfg) this.addSoldierToList(soldier.roleCfg.id);
    }
  }

  getSoldierList(): readonly number[] {
    return this.soldierList;
  }

  addSoldierToList(troopId: number): void {
    if (!this.soldierList.includes(troopId)) this.soldierList.push(troopId);
  }

  getSoldierData(type: number): VentrelSoldierData | undefined {
    return this.soldiers.find((soldier) => soldier.soldierId === type);
  }

  /**
   * Falls back to type 1 when no soldier is useful.
   */
  randomUsefulSoldier(): number {
    const useful = this.soldiers.filter((soldier) => soldier.isUseful);
    return useful[OVCMRandom.randomInt(0, useful.length)]?.soldierId ?? 1;
  }

  // ---------------------------------------------------------------------------------------------- caps

  addNum(key: number): void {
    // A key first met here gets a cap of 20, whereas addMaxNum starts a new key at 0. So adding 3
    // to the maximum gives 3 for a new key, but 23 after a first addNum.
    this.change(key, DEFAULT_CAP, (cap) => cap.curNum++);
  }

  subNum(key: number): void {
    this.change(key, null, (cap) => (cap.curNum = Math.max(0, cap.curNum - 1)));
  }

  addMaxNum(key: number, count: number): void {
    this.change(key, 0, (cap) => (cap.max += count));
  }

  subMaxNum(key: number, count: number): void {
    this.change(key, null, (cap) => (cap.max = Math.max(0, cap.max - count)));
  }

  /**
   * A key without an entry is not full. Lowering the maximum below the current number leaves the
   * key full until enough units are gone.
   */
  isFull(key: number): boolean {
    const cap = this.board.world.soldierCaps ? this.soldierStatisticsMap.get(key) : undefined;
    return !!cap && cap.curNum >= cap.max;
  }

  getNum(): void {}

  /** `max` is that of a new key; with null only known keys change. */
  private change(key: number, max: number | null, how: (cap: { max: number; curNum: number }) => void): void {
    if (!this.board.world.soldierCaps) return;
    let cap = this.soldierStatisticsMap.get(key);
    if (!cap) {
      if (max === null) return;
      cap = { max, curNum: 0 };
      this.soldierStatisticsMap.set(key, cap);
    }
    how(cap);
  }
}
