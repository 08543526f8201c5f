import {
  DataMgr,
  EventName,
  EvoluBundelName,
  EvoluEventName,
  EvoTaskType,
  emVentrelEvent,
  PlayerMgr,
  TrackId,
  UIID,
} from '@/player';
import { HubTab, type HubWorld } from '../../shared/hub/HubWorld';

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

/** The main world's hub. */
export const mainHub: HubWorld = {
  get player() {
    return PlayerMgr.getInstance();
  },
  get tables() {
    return DataMgr.getInstance();
  },
  events: { ...EvoluEventName, ...emVentrelEvent, ...EventName },
  screens: {
    tips: UIID.UITips,
    settings: UIID.UIVentrelSet,
    goldOffer: UIID.UIBusinessGold,
    diamondOffer: UIID.UIBusinessDiam,
  },
  landscapes: { bundle: EvoluBundelName.EvoluMap, still: '', moving: 'animap/' },
  isOpen,
  onSpeedUp() {
    const player = PlayerMgr.getInstance();
    player.trackVideo(TrackId.accelerate, TrackId.accelerate_X);
    player.addTask(EvoTaskType.Task09);
  },
};
