import { type AgeRow, type EnemyRow, type LevelRow, WorldTables } from '@/player';
import { enumCardEvolutionGearParameterCfg } from './config/CardEvolutionGameEnumData';

/** The card world's tables. */
export class CardEvolutionDataMgr extends WorldTables {
  protected override readonly paramIds = enumCardEvolutionGearParameterCfg;

  /** Beyond the last age of a line it stays the last one. */
  override getTimeLineAgeCfg(line: number, age: number): AgeRow | undefined {
    const last = this.getTimeLineCfg(line)?.ages.at(-1);
    return last && age > last.age ? last : super.getTimeLineAgeCfg(line, age);
  }

  /** Enemies are soldiers too: rows of their own, behind those of the player. */
  override getEnemySoldierCfgById(id: number): EnemyRow | undefined {
    return this.data?.SoldierCfg?.[id - 1] as EnemyRow | undefined;
  }

  getLevelCfg(level: number): LevelRow | null {
    return this.getLevelCfgById(level);
  }
}
