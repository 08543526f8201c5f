import { edition } from '@/player';
import { AgePanel } from './AgePanel';
import type { FacilityRow } from './FacilityRow';
import { type Facility, facilities, facilityState, recruitPrice } from './facilities';
import { soldierSlots } from './growth';
import type { RecruitCard } from './RecruitCard';

/** The soldier tab of a world in which soldiers are bought in battle: the ages, who can be bought, and what helps them. */
export abstract class FacilityPanel extends AgePanel {
  /** One for each soldier slot. */
  recruits: RecruitCard[] = [];
  rows: FacilityRow[] = [];

  /** What this player can raise. */
  protected get offered(): readonly Facility[] {
    return facilities;
  }

  override onLoad(): void {
    this.recruits.forEach((card, i) => {
      card.use(this.world, i + 1);
    });
    for (const row of this.rows) {
      row.use(this.world);
      row.node.active = this.offered.includes(row.what);
    }
    super.onLoad();
    this.addEvent(this.world.events.CleanData, () => {
      if (this.enabledInHierarchy) this.onRefreshView();
    });
    if (edition.isWebLink()) this.letTestersTravel();
  }

  /** The age to the left is the way back, the one to the right the way on. */
  private letTestersTravel(): void {
    const user = this.world.player.getUserData();
    const go = (step: () => void) => (): void => {
      step();
      this.onRefreshView();
      this.sendEvent(this.world.events.UpAge);
    };
    this.ndLeft.on('touchend', () => user.getAgeNum() > 1 && go(() => user.subAge())(), this);
    this.ndRight.on(
      'touchend',
      go(() => {
        user.upAge();
        this.world.onEvolved?.();
      }),
      this,
    );
  }

  override onRefreshView(): void {
    super.onRefreshView();
    for (const card of this.recruits) card.show();
    for (const row of this.rows) row.show();
  }

  /** For the hub's red dot. The price of the next age doesn't count here. */
  showRed(): boolean {
    const { world } = this;
    return (
      soldierSlots.some((slot) => this.isPayable(recruitPrice(world, slot))) ||
      this.offered.some((what) => this.isPayable(facilityState(world, what).price))
    );
  }
}
