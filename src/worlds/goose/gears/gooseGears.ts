/*
 * Describes the geese's gear board to the shared board code: its tables, player, screens, videos,
 * bundles and sounds. The managers stand behind getters and are looked up at each access, not
 * while this module loads. Both bubble entries are the same pair of ids, unlike those of the other
 * videos.
 */
import type { GearWorld } from '@/gearboard';
import { AdType, SdkMgr } from '@/platform';
import { TrackId } from '@/player';
import { QQAudioId, QQUIID } from '../config/QQConfig';
import { emQQVentrelUIID } from '../config/QQVentrelConfig';
import { gooseWorld } from '../gooseWorld';
import { QQDataMgr } from '../QQDataMgr';
import { QQPlayerMgr } from '../QQPlayerMgr';
import { QQVentrelABCtrlMgr } from '../QQVentrelABCtrlMgr';

/** The geese's gear board: a picnic cloth with biscuits. */
export const gooseGears: GearWorld = {
  get tables() {
    return QQDataMgr.getInstance();
  },
  get player() {
    return QQPlayerMgr.getInstance();
  },
  // Prizes go straight to the user data, not to the player manager.
  get prizes() {
    return QQPlayerMgr.getInstance().getUserData();
  },
  events: gooseWorld.events,
  screens: { home: QQUIID.UIHome, tips: QQUIID.UITips, guide: emQQVentrelUIID.UIVentrelGuide },
  videos: {
    bubble: [
      [TrackId.ee_gear_bubble, TrackId.ee_gear_bubble_X],
      [TrackId.ee_gear_bubble, TrackId.ee_gear_bubble_X],
    ],
    offer: [
      [TrackId.ee_gear_store, TrackId.ee_gear_store_X],
      [TrackId.ee_gear_store_copy, TrackId.ee_gear_store_copy_X],
    ],
    meat: [
      [TrackId.ee_supplement_meat, TrackId.ee_supplement_meat_X],
      [TrackId.ee_supplement_meat_copy, TrackId.ee_supplement_meat_copy_X],
    ],
  },
  bundles: { pictures: 'QQventrelimgs', prefabs: 'QQventrelprefabs' },
  sounds: { crash: QQAudioId.GearCrash, place: QQAudioId.Place, merge: QQAudioId.leveup, sell: QQAudioId.gold },
  // Asked anew at each access, so a changed answer of the manager counts at once.
  get soldierCaps() {
    return QQVentrelABCtrlMgr.getInstance().isUseFullGearSoldier();
  },
  // Forwards both callbacks untouched; just the kind of video is fixed here.
  playVideo: (watched, failed) => SdkMgr.getInstance().playVideo(AdType.AdFreeTime, watched, failed),
};
