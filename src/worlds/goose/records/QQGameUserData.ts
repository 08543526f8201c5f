import { type CampaignState, CampaignUserData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';
import { gooseWorld } from '../gooseWorld';

/** The progress in the goose world. */
export class QQGameUserData extends CampaignUserData {
  gameKey = `${GOOSE_CACHE}udata`;
  override aliseMap = {
    goldNum: 'a',
    diamondNum: 'b',
    bluePotionNum: 'c',
    redPotionNum: 'd',
    playerName: 'e',
    thridUserInfo: 'f',
    roleInfo: 'g',
    level: 'h',
    levelMax: 'i',
    ageNum: 'j',
    timeLineNum: 'k',
    levelFood: 'l',
    levelBase: 'm',
    levelCoin: 'n',
    levelDiamond: 'o',
    dungeonNum: 'p',
    taskInfo: 'q',
    listTime: 'r',
    dungeonLock: 's',
    cardLock: 't',
    soldierLock: 'u',
    luckyLock: 'v',
    medicineLock: 'w',
    signLock: 'x',
    hangupLock: 'y',
    luckyNum: 'z',
    addSpeedStartTime: 'A',
    OffLineTime: 'B',
    mainLineInfo: 'C',
  };

  constructor() {
    super(gooseWorld);
  }

  createData(): CampaignState {
    return this.newState();
  }
}
