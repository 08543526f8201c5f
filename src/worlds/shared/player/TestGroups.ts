import { OVCMSingleBase } from '@/framework';

/** What a player's test group changes in a world's battles. */
export abstract class TestGroups extends OVCMSingleBase {
  protected abstract readonly group: string;

  private isIn(...groups: string[]): boolean {
    return groups.includes(this.group.toUpperCase());
  }

  isA(): boolean {
    return this.isIn('A', 'C');
  }

  isB(): boolean {
    return this.isIn('B');
  }

  isD(): boolean {
    return this.isIn('D');
  }

  /** Each kind of soldier lets only so many live at once. */
  isUseFullGearSoldier(): boolean {
    return false;
  }
}
