/*
 * Loads one of two table sets and answers the rules' lookups in it. A subclass names the bundles,
 * `load` hands the chosen source to the base class, and the getters read `data`. Without `data`
 * they give empty lists, undefined or the fallback, so callers need no check of their own.
 */
import { type Answer, answerDone, answerVia, OVCMBrowser, SubPlayDataBaseManager, services } from '@/framework';
import type { CharacterRow, MateRow, ShooterTableSet } from './rows';

/** Numbers and their texts count as equal. */
export function findRow<T>(rows: readonly T[] | undefined, column: keyof T, key: unknown): T | undefined {
  // Both sides become text, so 3 finds a row with "3"; of rows with the same key the first wins.
  return rows?.find((row) => String(row[column]) === String(key));
}

/** The tables of a shooter, one set for each run of the program. */
export abstract class ShooterTables<T extends ShooterTableSet = ShooterTableSet> extends SubPlayDataBaseManager<T> {
  protected abstract readonly bundles: { readonly configs: string; readonly configsB: string };
  /** Name of the first set. */
  protected readonly file: string = 'GameJsonCfg';

  /** `direct`: the second set. */
  load(answer: Answer<void>, direct = false): void {
    // The bundle's name serves twice, as `cfgbundleName` and as `httpDir`.
    const bundle = direct ? this.bundles.configsB : this.bundles.configs;
    const source = {
      cfgbundleName: bundle,
      cfgFileName: direct ? 'GameJsonCfg' : this.file,
      httpDir: bundle,
      httpFileName: 'GameJsonCfg.json',
    };
    this.loadData(
      source,
      answerVia(answer, () => answerDone(answer, undefined)),
    );
  }

  override isReadRemoteCfg(): boolean {
    // Both must hold: outside the editor the address parameter changes nothing.
    return services.platform.isEditor && OVCMBrowser.getUrlParam('isRemote') === '1';
  }

  /** `fallback` also stands for 0 and for nothing. */
  getParam(id: number, fallback = 0): number {
    // A missing row gives Number(undefined), which is NaN and so falls through to `fallback`;
    // "0.5" gives 0.5.
    return Number(this.data?.basicParaCfg[id]?.para) || fallback;
  }

  getCharacter(): readonly CharacterRow[] {
    return this.data?.characterCfg ?? [];
  }
  getCharacterByID(id: number): CharacterRow | undefined {
    return findRow(this.getCharacter(), 'characterID', id);
  }

  getMateCfg(): readonly MateRow[] {
    return this.data?.mateCfg ?? [];
  }
  getMateCfgByID(id: number): MateRow | undefined {
    return findRow(this.getMateCfg(), 'mateID', id);
  }

  getLevelCfg(): T['levelCfg'] {
    return this.data?.levelCfg ?? [];
  }
  getLevelCfgByID(round: number): T['levelCfg'][number] | undefined {
    return findRow(this.getLevelCfg(), 'round', round);
  }
}
