/*
 * Extends the shared currency bar with a counter for ad tickets. The base class starts first, then
 * the tickets are registered like another currency, with their own event, label and icon. A tap on
 * their background leads to a shop screen.
 */
import type { Label, Node } from '@/engine';
import { AudioId, EventName, edition, global, PlayerMgr, UIID } from '@/player';
import { WorldTop } from '../../shared/hub/WorldTop';
import { mainProfile } from '../mainProfile';

/** The main world's currency bar; here ad tickets count too. */
export class UITop extends WorldTop {
  AdNum!: Label;
  AdIcon!: Node;
  AdLayout!: Node;
  ndAdBack!: Node;

  protected readonly world = mainProfile;

  override start(): void {
    super.start();
    const player = PlayerMgr.getInstance();
    this.ndAdBack.active = edition.hasStore() && global.isPay;
    this.count(EventName.RefreshAd, {
      label: this.AdNum,
      icon: this.AdIcon,
      layout: this.AdLayout,
      sound: AudioId.gold,
      total: () => player.getUserData().getADNum(),
    });
    // Group B is led to the permanent pass, the others to the store.
    this.leadTo(this.ndAdBack, () => (player.getAbType() === 'B' ? UIID.UIPassForever : UIID.UIStore));
  }
}
