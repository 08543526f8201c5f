import { GameConfig, type UserState, WorldUserData } from '@/player';
import { cardWorld } from '../cardWorld';

interface CardState extends UserState {
  /** Carried from battle to battle. */
  scoreNum: number;
}

/** The progress in the card world. Here an age brings its own soldiers: nobody comes along. */
export class CardEvolutionUserData extends WorldUserData<CardState> {
  gameKey = `${GameConfig.AppCacheName}CardEvolutionUserData`;
  override aliseMap = {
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
  protected override keepsOldSoldiers = false;

  constructor() {
    super(cardWorld);
  }

  createData(): CardState {
    return { ...this.newState(), scoreNum: 0 };
  }

  /** Idle rewards are those of the main world; their button opens with the second level. */
  protected override idleOpening(): number {
    return 1;
  }

  getScoreNum(): number {
    return this.data.scoreNum;
  }

  addScoreNum(amount = 0, worldPos?: unknown): void {
    this.data.scoreNum += amount;
    this.saveData();
    this.send(cardWorld.events.RefreshScore, amount, true, worldPos);
  }

  subScoreNum(cost: number): boolean {
    if (this.data.scoreNum < cost) return false;
    this.data.scoreNum -= cost;
    this.saveData();
    this.send(cardWorld.events.RefreshScore, cost, false);
    return true;
  }

  setScoreNum(score: number): void {
    this.data.scoreNum = score;
    this.saveData();
    this.send(cardWorld.events.RefreshScore, 0, true);
  }
}
