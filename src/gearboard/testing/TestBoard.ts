import { emVentrelEvent, emVentrelUIID, PlayerMgr, TrackId, UIID, VentrelDataMgr } from '@/player';
import type { GearWorld } from '../GearWorld';
import { GearBoard } from '../rules/GearBoard';

const REPORT = [TrackId.gear_bubble, TrackId.gear_bubble_X] as const;
const REPORTS = [REPORT, REPORT] as const;

/** A world without a sound, in which every video is watched to its end. */
export const testWorld: GearWorld = {
  // Asked for at each access, so importing this module creates no manager.
  get tables() {
    return VentrelDataMgr.getInstance();
  },
  get player() {
    return PlayerMgr.getInstance();
  },
  events: emVentrelEvent,
  screens: { home: UIID.UIHome, tips: UIID.UITips, guide: emVentrelUIID.UIVentrelGuide },
  bundles: { pictures: 'ventrelimgs', prefabs: 'ventrelprefabs' },
  sounds: { crash: -1, place: -1, merge: -1, sell: -1 },
  videos: { bubble: REPORTS, offer: REPORTS, meat: REPORTS },
  soldierCaps: false,
  // Calls back at once, before playVideo returns.
  playVideo: (watched) => watched(),
};

/**
 * The field is set after GearBoard's constructor has run, so that constructor can't read `world`
 * yet.
 */
export class TestBoard extends GearBoard {
  readonly world: GearWorld = testWorld;
}
