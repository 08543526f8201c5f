import { services } from '@/framework';
import { DailyDungeonsID, edition, TextConfig } from '@/player';
import { UICardEvolutionDungeonsNewCtrl } from './UICardEvolutionDungeonsNewCtrl';

const ENTRIES = 4;

/** The older dungeons tab: so many entries a day, and no more. */
export class UICardEvolutionDungeons extends UICardEvolutionDungeonsNewCtrl {
  protected override openDaily(): void {
    const entries = this.world.player.getDailyData().getDailyMaterials(DailyDungeonsID.Dungeon);
    if (entries >= ENTRIES && !edition.isWebLink()) services.tip(TextConfig.Tips28);
    else super.openDaily();
  }
}
