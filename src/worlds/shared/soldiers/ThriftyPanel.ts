import type { TestGroups } from '../player/TestGroups';
import type { AgeWorld } from './AgeWorld';
import { FacilityPanel } from './FacilityPanel';
import type { Facility } from './facilities';
import { VideoGold } from './VideoGold';

function withoutGoldOffer(world: AgeWorld): AgeWorld {
  const { goldOffer: _, ...screens } = world.screens;
  return Object.create(world, { screens: { value: screens } });
}

/**
 * The soldier tab of a hub without gears. Two test groups have videos for gold on the tab itself, and neither the gold
 * offer nor what raises gold and diamonds.
 */
export abstract class ThriftyPanel extends FacilityPanel {
  protected abstract readonly profile: AgeWorld;
  protected abstract readonly groups: TestGroups;

  private get isThrifty(): boolean {
    return this.groups.isB() || this.groups.isD();
  }

  protected get world(): AgeWorld {
    return this.isThrifty ? withoutGoldOffer(this.profile) : this.profile;
  }

  protected override get offered(): readonly Facility[] {
    return this.isThrifty ? ['food', 'base'] : super.offered;
  }

  private get videoGold(): VideoGold {
    return this.node.getChildByName('btnGold')!.getComponent(VideoGold)!;
  }

  override onLoad(): void {
    this.videoGold.use(this.profile);
    super.onLoad();
  }

  override onRefreshView(): void {
    super.onRefreshView();
    this.videoGold.show(this.isThrifty);
  }
}
