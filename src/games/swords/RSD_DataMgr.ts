import { type Answer, answerDone, answerVia, OVCMSingleBase, ResourceMgr } from '@/framework';
import { emRSDBundles } from './RSD_Configs';
import type { BasicPara, BuffPool, BuffType, CharacterLevel, DragonUnit, RSDTables } from './RSDGameData';

/** Keys are compared as texts: a number and its text are the same. */
const find = <T>(rows: readonly T[], column: keyof T, key: unknown): T | undefined =>
  rows.find((row) => String(row[column]) === String(key));

/** The tables of the game. They stay when it is left. */
export class RSD_DataMgr extends OVCMSingleBase {
  data!: RSDTables;

  load(answer: Answer<void>, useB = false): void {
    const adopt = (tables: RSDTables): void => {
      this.data = tables;
      answerDone(answer, undefined);
    };
    const bundle = useB ? emRSDBundles.configsB : emRSDBundles.configs;
    ResourceMgr.getInstance().loadJson(bundle, 'GameJsonCfg', answerVia(answer, adopt));
  }

  /** A parameter by its number; `fallback` also for one that is 0 or empty. */
  getParam(id: number, fallback: number | string = 0): number | string {
    return this.data.basicParaCfg[id]?.para || fallback;
  }

  getBasicParaByKey(key: string): BasicPara | undefined {
    return find(Object.values(this.data.basicParaCfg), 'enumKey', key);
  }

  /** A parameter as a number; of a list, the entry of `level`. */
  getNumber(key: string, level = 1): number {
    return Number(String(this.getBasicParaByKey(key)?.para).split(',')[level - 1]);
  }

  getCharacterLevelCfgByLevel(level: number): CharacterLevel | undefined {
    return find(this.data.characterLevelCfg, 'Level', level);
  }

  getDragonCfgByID(id: number): DragonUnit | undefined {
    return find(this.data.levelCfg, 'id', id);
  }

  getDragonLenghtByLevel(level: number, start = 0): number {
    return start + this.data.levelCfg.filter(({ point }) => String(point) === String(level)).length;
  }

  getBuffListByPoolID(id: number | string): BuffPool | null {
    return find(this.data.buffPoolCfg, 'id', id) ?? null;
  }

  getBuffByBuffID(id: number | string): BuffType | undefined {
    return find(this.data.buffTypeCfg, 'id', id);
  }

  getBuffByType(type: string): BuffType | undefined {
    return find(this.data.buffTypeCfg, 'buffType', type);
  }

  getCharacterByID(id: number): RSDTables['characterCfg'][number] | undefined {
    return find(this.data.characterCfg, 'characterID', id);
  }

  getCharacter(): RSDTables['characterCfg'] {
    return this.data.characterCfg;
  }

  getLevelCfg(): RSDTables['levelCfg'] {
    return this.data.levelCfg;
  }

  getLevelCfgByID(round: number): DragonUnit | undefined {
    return find(this.data.levelCfg, 'round', round);
  }
}
