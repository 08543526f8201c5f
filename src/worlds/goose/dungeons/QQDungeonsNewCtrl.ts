/*
 * Narrows the shared dungeon tab to the one daily dungeon of the geese and checks the way into it.
 * A refused player gets a tip, and an admitted one goes on to the shared opening.
 */
import { services, Utils } from '@/framework';
import { DailyDungeonsID, EvoluParamsType, edition, TextConfig } from '@/player';
import { WorldDungeons } from '../../shared/dungeons/WorldDungeons';
import { QQUIID } from '../config/QQConfig';
import { gooseProfile } from '../gooseProfile';

/** The dungeon tab of the geese: one dungeon, and so many entries a day. */
export class QQDungeonsNewCtrl extends WorldDungeons {
  protected readonly world = gooseProfile;
  protected override readonly awaited = DailyDungeonsID.Dungeon;
  protected override readonly hasBosses = false;
  protected override readonly bossEditor = QQUIID.UIGMBoss;

  override start(): void {
    super.start();
    // Comes after the shared start, so that this has the last word on the fourth item.
    this.ndItem4.active = this.hasBosses;
  }

  protected override openDaily(): void {
    const { player, tables, dungeonOpenings } = this.world;
    const [opening = 0] = dungeonOpenings;
    const [free = 0] = tables.getParamsNumbers(EvoluParamsType.FreeKey);
    // The two allowances are added up: with 3 and 2, counts 0 to 4 pass and 5 gets the tip. If
    // both are absent, the sum is 0 and the tip comes at once.
    const [more = 0] = tables.getParamsNumbers(EvoluParamsType.FreeKey2);
    const entries = player.getDailyData().getDailyMaterials(DailyDungeonsID.Dungeon);
    // The web link edition skips both the time line and the count.
    if (edition.isWebLink()) super.openDaily();
    else if (player.getUserData().getTimeLineNum() < opening)
      services.tip(Utils.StringFormat(this.T(TextConfig.Tips25), opening));
    else if (entries >= free + more) services.tip(TextConfig.Tips28);
    else super.openDaily();
  }
}
