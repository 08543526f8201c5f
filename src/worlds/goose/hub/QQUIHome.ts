/*
 * Wires the goose home screen: the inherited buttons first, then three that depend on milestones
 * and on what the host offers. On start it reports the entry, hooks the side bar to the end of the
 * lessons and schedules the gift code check.
 */
import type { Node } from '@/engine';
import { GuideGearHome } from '@/gearboard';
import { TrackId } from '@/player';
import { dueMilestones } from '../../shared/gifts/milestones';
import { HostOffers } from '../../shared/host/HostOffers';
import { HubTab } from '../../shared/hub/HubWorld';
import { WorldHome } from '../../shared/hub/WorldHome';
import { gooseProfile } from '../gooseProfile';

/** Seconds until a gift code is offered. */
const LAUNCH = 0.2;

/** The home screen of the geese. Whoever got here may always go on to another world, and to his soldiers. */
export class QQUIHome extends WorldHome {
  protected readonly world = gooseProfile;
  protected override readonly hasLessons = true;

  btnVideoTime: Node | null = null;
  btnDesk: Node | null = null;
  btnSideBoard: Node | null = null;
  private readonly offers = new HostOffers(this, gooseProfile);

  protected override initBtnListener(): void {
    super.initBtnListener();
    const { milestones, shortcut, sideBar } = gooseProfile.screens;
    // A function, so that due milestones are counted anew whenever it is called.
    this.lead(this.btnVideoTime, milestones, { hasNews: () => dueMilestones(gooseProfile).length > 0 });
    const { hasBars, hasShortcuts } = this.offers;
    // Without host support the button gets no target screen.
    this.lead(this.btnDesk, hasShortcuts ? shortcut : undefined);
    this.lead(this.btnSideBoard, hasBars ? sideBar : undefined, { open: () => this.offers.openSideBar() });
  }

  override start(): void {
    super.start();
    gooseProfile.player.getTrackData().youmengTrack(TrackId.ee_enter);
    const lessons = this.getComponent(GuideGearHome);
    // A home without the GuideGearHome component skips this hook.
    if (lessons) lessons.onLastStep = () => this.offers.autoOpenSideBar();
    this.scheduleOnce(() => this.offers.checkEnterRedeemCode(null), LAUNCH);
  }

  override upOther(): void {
    // The gift is offered before the inherited work runs.
    this.offers.offerGift();
    super.upOther();
  }

  protected override isReached(tab: HubTab): boolean {
    return tab === HubTab.Worlds || tab === HubTab.Soldiers || super.isReached(tab);
  }
}
