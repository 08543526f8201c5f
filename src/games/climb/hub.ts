import { UIMgr, UINONE } from '@/framework';
import { UIID } from '@/player';

/** The main world's top bar steps aside while somebody climbs. */
export function showMainTop(isShown: boolean): void {
  const top = UIMgr.getInstance().getUIById(UIID.UITop);
  if (top) top.node.active = isShown;
}

/** Whoever asks second finds it open. */
export function openHub(): void {
  UIMgr.getInstance().openUI(UIID.UIHome, UINONE);
  showMainTop(true);
}
