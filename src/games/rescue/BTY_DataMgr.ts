import type { BuffRow, DoorRow, ShooterTableSet } from '../shooter/rules/rows';
import { findRow, ShooterTables } from '../shooter/rules/ShooterTables';
import { emBTYBundles } from './BTY_Configs';

/** A stage of the van; `stepback`: how far it was thrown back before this one. */
export interface CarRow {
  roundCar: number;
  moveSpeed: number;
  HpCar: number;
  stepback: number;
}

export interface EnemyRow {
  id: number;
  /** Damage to the barricade. */
  atk: number;
  size: number;
  shadowSize: number;
  HPheight: number;
}

/** A wave: in each lane nobody, or "kind,hit points", with a third field if there is a gift. */
export interface StreetRound extends DoorRow {
  /** Pixels that the gang walks before the next wave. */
  roundDistance: number;
  position1: string;
  position2: string;
  position3: string;
}

export interface StreetTables extends ShooterTableSet {
  levelCfg: readonly StreetRound[];
  buffTypeCfg: readonly BuffRow[];
  carCfg: readonly CarRow[];
  enemyCfg: readonly EnemyRow[];
  /** Four lines of chatter, the warning, the last words, four shouts. */
  wordsCfg: readonly { wordContent: string }[];
}

/** The rescue's tables. */
export class BTY_DataMgr extends ShooterTables<StreetTables> {
  protected readonly bundles = emBTYBundles;
  protected override readonly file = 'ADGameJsonCfg';

  getBuffByKey(key: string): BuffRow | undefined {
    return findRow(this.data?.buffTypeCfg, 'buffType', key);
  }
  getEnemyByType(type: number): EnemyRow | undefined {
    return findRow(this.data?.enemyCfg, 'id', type);
  }
  getCarByRound(round: number): CarRow | undefined {
    return findRow(this.data?.carCfg, 'roundCar', round);
  }
  getCarCfgLength(): number {
    return this.data?.carCfg.length ?? 0;
  }
  getWordCfg(): readonly { wordContent: string }[] {
    return this.data?.wordsCfg ?? [];
  }
}
