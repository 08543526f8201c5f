import { EventName } from './config/Config';
import { EvoluEventName } from './config/EvoluEnum';
import { emVentrelEvent } from './config/VentrelConfig';
import { DataMgr } from './tables/DataMgr';
import type { World } from './World';

export const mainWorld: World = {
  get tables() {
    return DataMgr.getInstance();
  },
  events: {
    currencies: {
      goldNum: EventName.RefreshGold,
      diamondNum: EventName.RefreshDiamond,
      ADNum: EventName.RefreshAd,
      bluePotionNum: EventName.RefreshBluePotion,
      redPotionNum: EventName.RefreshRedPotion,
    },
    passLevel: emVentrelEvent.PassLevel,
    upLevelView: EvoluEventName.UpLevelView,
    upOtherView: EvoluEventName.UpOtherView,
    taskFinish: EvoluEventName.TaskFinish,
    changeSpeed: EvoluEventName.changeSpeed,
    cleanData: EvoluEventName.CleanData,
  },
};
