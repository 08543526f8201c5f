import type { SoldierArtRow, SoldierLevelRow, SoldierRow } from '@/player';
import type { GearPlayer, GearWorld } from '../GearWorld';

/** What a roster of soldiers needs of its world. */
export type RosterWorld = Pick<GearWorld, 'soldierCaps'> & {
  readonly tables: Pick<GearWorld['tables'], 'getSoldierCfgById' | 'getSoldierAgeLevelCfg' | 'getTroopTimeResCfg'>;
  readonly player: Pick<GearPlayer, 'getRealRoleId'> & {
    getUserData(): Pick<ReturnType<GearPlayer['getUserData']>, 'getAgeNum' | 'getTimeLineNum' | 'getRoleInfo'>;
  };
};

/** The soldier of one type, as he comes into this battle. */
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
    { tables, player }: RosterWorld,
  ) {
    this.roleCfg = tables.getSoldierCfgById(player.getRealRoleId(soldierId, age));
    this.soldierLevelCfg = tables.getSoldierAgeLevelCfg(age, level);
    this.resCfg = tables.getTroopTimeResCfg(player.getUserData().getTimeLineNum(true), this.roleCfg?.id ?? 1);
  }
}
