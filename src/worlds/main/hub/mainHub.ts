import {
  DataMgr,
  EventName,
  EvoluBundelName,
  EvoluEventName,
  EvoTaskType,
  emVentrelEvent,
  emVentrelUIID,
  PlayerMgr,
  TrackId,
  UIID,
} from '@/player';
import { type HubScreens, HubTab, type HubWorld } from '../../shared/hub/HubWorld';
import { playDailyVideo } from '../playDailyVideo';

/** Its row in the table of daily video limits. */
const SPEED_UP_VIDEO = 9;

const isOpen = (tab: HubTab): boolean => {
  const user = PlayerMgr.getInstance().getUserData();
  const locks = {
    [HubTab.Home]: () => true,
    [HubTab.Dungeons]: () => user.getDungeonLock(),
    [HubTab.Cards]: () => user.getCardLock(),
    [HubTab.Soldiers]: () => user.getSoldierLock(),
    [HubTab.Worlds]: () => user.getWorldLock(),
  };
  return locks[tab]();
};

interface MainScreens extends HubScreens {
  /** Where the soldier tab leads. */
  readonly ages: UIID;
  readonly travel: UIID;
  readonly store?: UIID;
  /** Sells the pass that makes videos unnecessary. */
  readonly pass?: UIID;
  readonly speedUp?: UIID;
  readonly games?: emVentrelUIID;
  readonly milestones?: UIID;
  /** Asks for a rating. */
  readonly score?: UIID;
  readonly report?: UIID;
}

/** The main world's hub. A screen that is built gets its line in `screens`, and its button appears. */
export const mainHub: HubWorld & { readonly screens: MainScreens } = {
  get player() {
    return PlayerMgr.getInstance();
  },
  get tables() {
    return DataMgr.getInstance();
  },
  events: { ...EvoluEventName, ...emVentrelEvent, ...EventName },
  screens: {
    lock: UIID.UILock,
    ages: UIID.UIAgeInfo,
    travel: UIID.UITipsTimeLine,
    settings: UIID.UIVentrelSet,
    store: UIID.UIStore,
    pass: UIID.UIPassForever,
    speedUp: UIID.UISpeedUp,
    games: emVentrelUIID.UIMoreGame,
    goldOffer: UIID.UIBusinessGold,
    diamondOffer: UIID.UIBusinessDiam,
  },
  landscapes: { bundle: EvoluBundelName.EvoluMap, still: '', moving: 'animap/' },
  isOpen,
  playSpeedUpVideo: (watched, failed) => playDailyVideo(SPEED_UP_VIDEO, watched, failed),
  onSpeedUp() {
    const player = PlayerMgr.getInstance();
    player.trackVideo(TrackId.accelerate, TrackId.accelerate_X);
    player.addTask(EvoTaskType.Task09);
  },
};
