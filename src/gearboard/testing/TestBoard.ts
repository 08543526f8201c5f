import { emVentrelEvent, emVentrelUIID, PlayerMgr, UIID, VentrelDataMgr } from '@/player';
import { GearBoard } from '../GearBoard';
import type { GearWorld } from '../GearWorld';

/** A world without a sound, in which every video is watched to its end. */
export const testWorld: GearWorld = {
  get tables() {
    return VentrelDataMgr.getInstance();
  },
  get player() {
    return PlayerMgr.getInstance();
  },
  events: emVentrelEvent,
  refreshAd: 'RefreshAd',
  screens: { home: UIID.UIHome, tips: UIID.UITips, store: UIID.UIStore, guide: emVentrelUIID.UIVentrelGuide },
  bundles: { pictures: 'ventrelimgs', prefabs: 'ventrelprefabs' },
  sounds: { crash: -1, merge: -1, sell: -1 },
  soldierCaps: false,
  showsTickets: false,
  isDebug: false,
  playVideo: (watched) => watched(),
  trackVideo: () => {},
  trackGuide: () => {},
};

export class TestBoard extends GearBoard {
  readonly world: GearWorld = testWorld;
}
