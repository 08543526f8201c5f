/*
 * Supplies what the side worlds have in common in their user data: a table that pairs field names
 * with keys of one character, and an idle opening of 1.
 */
import { type UserState, WorldUserData } from '@/player';

/** The player's progress in the card world or the block world. */
export abstract class SideUserData<T extends UserState = UserState> extends WorldUserData<T> {
  /**
   * Each key must differ from the others, or two fields would share one; a new field can't take a
   * character that is in use here.
   */
  override aliseMap: Record<string, string> = {
    goldNum: '1',
    diamondNum: '2',
    bluePotionNum: '3',
    redPotionNum: '4',
    id: '5',
    isLock: '6',
    stage: '7',
    oldAge: '8',
    nextAge: '9',
    level: 'a',
    type: 'b',
    lv: 'c',
    levelMax: 'd',
    ageNum: 'e',
    timeLineNum: 'f',
    levelFood: 'g',
    levelBase: 'h',
    levelCoin: 'j',
    levelDiamond: 'k',
    dungeonNum: 'l',
    taskInfo: 'm',
    dungeonLock: 'n',
    cardLock: 'o',
    soldierLock: 'p',
    luckyLock: 'q',
    medicineLock: 'r',
    signLock: 's',
    hangupLock: 't',
    luckyNum: 'u',
    addSpeedStartTime: 'v',
    OffLineTime: 'w',
    startTine: 'x',
    endTime: 'y',
    unlockBags: 'z',
  };

  protected override idleOpening(): number {
    return 1;
  }
}
