import type { GearEvents, GearWorld } from '@/gearboard';
import { AudioId, emVentrelEvent, emVentrelUIID, PlayerMgr, TrackId, UIID, VentrelDataMgr } from '@/player';
import { RuvuZerevu_DataMgr } from '../RuvuZerevu_DataMgr';

/** The main world's hidden battle must hear nothing of this board. */
const events = Object.fromEntries(
  Object.keys(emVentrelEvent).map((name) => [name, `ball_${name}`]),
) as unknown as GearEvents;

/** The first time line's soldiers, whatever the player has reached, and no lesson. */
const player: GearWorld['player'] = {
  addSpeed: 1,
  isInGuideGameShop: () => false,
  getRealRoleId: (slot, age) => PlayerMgr.getInstance().getRealRoleId(slot, age),
  getUserData: () => ({
    getAgeNum: () => 1,
    getTimeLineNum: () => 1,
    getLevelMax: () => 1,
    getRoleInfo: () => undefined,
  }),
  trackVideo: () => {},
  getGearGuideData: () => PlayerMgr.getInstance().getGearGuideData(),
};

const video: GearWorld['videos']['bubble'] = [
  [TrackId.gear_bubble, TrackId.gear_bubble_X],
  [TrackId.gear_bubble, TrackId.gear_bubble_X],
];

/** What the gear dragon's board finds outside of it: gears of its own, and the main world's speeds and pictures. */
export const dragonGears: GearWorld = {
  get tables() {
    const tables: GearWorld['tables'] = Object.create(VentrelDataMgr.getInstance());
    tables.getGearCfg = (type) => RuvuZerevu_DataMgr.getInstance().getGearById(type);
    return tables;
  },
  player,
  events,
  screens: { home: UIID.UIHome, tips: UIID.UITips, guide: emVentrelUIID.UIVentrelGuide },
  videos: { bubble: video, offer: video, meat: video },
  bundles: { pictures: 'ventrelimgs', prefabs: 'ventrelprefabs' },
  sounds: { crash: AudioId.GearCrash, place: AudioId.Place, merge: AudioId.leveup, sell: AudioId.gold },
  soldierCaps: false,
  playVideo: (_watched, failed) => failed?.(),
};
