import { BaseData } from '@/framework';

/** A record that grows with the game: what an older save lacks, it takes from the state of a new player. */
export abstract class PlayerRecord<T extends object> extends BaseData<T> {
  /** True when this start created the record. */
  get isNewer(): boolean {
    return this.isNewUser;
  }

  override initData(isNew: boolean): void {
    const fresh = this.createData();
    for (const key of Object.keys(fresh) as (keyof T)[]) this.data[key] ??= fresh[key];
    this.repair(isNew);
    this.saveData();
  }

  /** Corrects what an older save holds. */
  protected repair(_isNew: boolean): void {}

  cleanData(): void {
    this.data = this.createData();
    this.initData(true);
  }
}
