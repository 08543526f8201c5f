import { BaseData } from '@/framework';

interface LevelState {
  level: number;
}

/** What a small game keeps of its player. A game names its own storage key. */
export abstract class LevelUserData extends BaseData<LevelState> {
  override protoId = 1;
  override aliseMap = { level: '1' };

  createData(): LevelState {
    return { level: 1 };
  }

  override initData(isNew: boolean): void {
    this.isNewUser = isNew;
    this.saveData();
  }

  getLevel(): number {
    return this.data.level || 1;
  }

  addLevel(): void {
    this.data.level = this.getLevel() + 1;
    this.saveData();
  }
}
