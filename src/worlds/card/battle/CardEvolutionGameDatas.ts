import { type SideBase, WorldBattle } from '@/lane';
import { cardWorld } from '../cardWorld';
import { enumCardEvolutionGearParameterCfg } from '../config/CardEvolutionGameEnumData';
import { CardEvolutionLevelDataMgr } from './CardEvolutionLevelDataMgr';
import { cardLaneWorld } from './cardLane';

const { LookVideoFood, OneCoolTime } = enumCardEvolutionGearParameterCfg;
/** Food a second where no table knows it. */
const SLOWEST = 0.1;
/** Videos for food in a battle, and seconds between two of them. */
const VIDEOS = [1, 999];
const FIRST_VIDEO = 1;

/** A battle of the card world: soldiers are bought with food, which grows by itself. */
export class CardEvolutionGameDatas extends WorldBattle {
  constructor(...bases: [] | [SideBase, SideBase]) {
    super(cardLaneWorld, ...bases);
  }

  protected override initFood(age: number): void {
    const { tables } = cardWorld;
    const { player } = cardLaneWorld;
    const user = player.getUserData();
    const most = tables.getFoodByAgeMax(age);
    if (user.getFoodLevel() > most) user.setFoodLevel(most);
    const speed = tables.getFoodByAge(age, user.getFoodLevel())?.speed || SLOWEST;
    this.foodNum = user.getTimeLineAgeCfg()?.InitialFool ?? 0;
    this.speed = speed * (1 + player.getAddSpeedFood());
    this.addFoodNum = Math.floor(speed * tables.getParamCfgValue(LookVideoFood, 30));
    const [videos = 1, pause = 999] = tables.getParamCfgValue(OneCoolTime, VIDEOS);
    this.addFoodMax = videos;
    this.addFoodTimeMax = pause;
    this.addFoodTime = FIRST_VIDEO;
  }

  /** The gold bonus that the player has bought counts here. */
  protected override get bonus(): number {
    const user = cardLaneWorld.player.getUserData();
    const row = cardWorld.tables.getCoinByAge(user.getAgeNum(), user.getCoinLevel());
    return super.bonus + (row?.coinAdd ?? 0) / 100;
  }

  override endGame(): void {
    // One that could not begin has no points to keep.
    if (this.isOpen) CardEvolutionLevelDataMgr.getInstance().endClear();
    super.endGame();
  }
}
