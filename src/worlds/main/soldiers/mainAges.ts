/*
 * Hands shared age screens the main world's player, tables, events, screen ids and the tasks to
 * count after a paid step or an evolution.
 */
import { DataMgr, EventName, EvoluBundelName, EvoluEventName, EvoTaskType, PlayerMgr, UIID } from '@/player';
import type { AgeWorld } from '../../shared/soldiers/AgeWorld';

export const mainAges: AgeWorld = {
  // Looked up at each access, so loading this module needs no manager yet.
  get player() {
    return PlayerMgr.getInstance();
  },
  get tables() {
    return DataMgr.getInstance();
  },
  events: { UpAge: EvoluEventName.UpAge, RefreshGold: EventName.RefreshGold },
  screens: {
    home: UIID.UIHome,
    ages: UIID.UIAgeInfo,
    travel: UIID.UITipsTimeLine,
    goldOffer: UIID.UIBusinessGold,
  },
  homes: EvoluBundelName.EvoluMap,
  onStepPaid: () => PlayerMgr.getInstance().addTask(EvoTaskType.Task10),
  onEvolved: () => PlayerMgr.getInstance().addTask(EvoTaskType.Task07),
};
