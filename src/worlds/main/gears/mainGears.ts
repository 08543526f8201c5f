/*
 * Supplies the shared gear board with what is particular to the main world: its tables, player,
 * screens, sounds, bundles and the tracking ids for its videos. The managers are reached through
 * getters and functions, so each use asks for the current instance and loading this module creates
 * none of them.
 */
import type { GearWorld } from '@/gearboard';
import { AdType, SdkMgr } from '@/platform';
import {
  AudioId,
  EventName,
  emVentrelEvent,
  emVentrelUIID,
  global,
  PlayerMgr,
  TrackId,
  UIID,
  VentrelDataMgr,
} from '@/player';
import { VentrelABCtrlMgr } from './VentrelABCtrlMgr';

/** The main world's gear board. */
export const mainGears: GearWorld = {
  get tables() {
    return VentrelDataMgr.getInstance();
  },
  get player() {
    return PlayerMgr.getInstance();
  },
  get prizes() {
    return PlayerMgr.getInstance().getUserData();
  },
  events: emVentrelEvent,
  screens: { home: UIID.UIHome, tips: UIID.UITips, guide: emVentrelUIID.UIVentrelGuide },
  tickets: {
    get isShown() {
      return global.isPay;
    },
    changed: EventName.RefreshAd,
    store: UIID.UIStore,
    count: () => PlayerMgr.getInstance().getUserData().getADNum(),
  },
  videos: {
    bubble: [
      [TrackId.gear_bubble, TrackId.gear_bubble_X],
      [TrackId.gear_bubble, TrackId.gear_bubble_X],
    ],
    offer: [
      [TrackId.gear_store, TrackId.gear_store_X],
      [TrackId.gear_store_copy, TrackId.gear_store_copy_X],
    ],
    meat: [
      [TrackId.supplement_meat, TrackId.supplement_meat_X],
      [TrackId.supplement_meat_copy, TrackId.supplement_meat_copy_X],
    ],
  },
  bundles: { pictures: 'ventrelimgs', prefabs: 'ventrelprefabs' },
  sounds: { crash: AudioId.GearCrash, place: AudioId.Place, merge: AudioId.leveup, sell: AudioId.gold },
  // Asked at each read, so the answer follows the player's test group.
  get soldierCaps() {
    return VentrelABCtrlMgr.getInstance().isUseFullGearSoldier();
  },
  playVideo: (watched, failed) => SdkMgr.getInstance().playVideo(AdType.AdFreeTime, watched, failed),
  // Steps count from 1: step 1 reports guide2 itself, step 3 guide2 + 2. The track ids of the
  // guide must therefore stay consecutive.
  trackGuide(step) {
    PlayerMgr.getInstance()
      .getTrackData()
      .youmengTrack(TrackId.guide2 + step - 1);
  },
};
