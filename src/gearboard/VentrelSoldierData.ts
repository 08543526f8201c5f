import type { SoldierArtRow, SoldierLevelRow, SoldierRow } from '@/player';
import type { GearWorld } from './GearWorld';

/** The soldier that the gears of one type send out. */
export class VentrelSoldierData {
  /** The type is unlocked. */
  isUseful = false;
  readonly roleCfg: SoldierRow | undefined;
  readonly soldierLevelCfg: SoldierLevelRow | null;
  readonly resCfg: SoldierArtRow | undefined;

  constructor(
    /** The soldier type, counted from 1. */
    readonly soldierId: number,
    readonly age: number,
    readonly level: number,
    { tables, player }: GearWorld,
  ) {
    this.roleCfg = tables.getSoldierCfgById(player.getRealRoleId(soldierId, age));
    this.soldierLevelCfg = tables.getSoldierAgeLevelCfg(age, level);
    this.resCfg = tables.getTroopTimeResCfg(player.getUserData().getTimeLineNum(true), this.roleCfg?.id ?? 1);
  }
}
