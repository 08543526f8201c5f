/*
 * Keeps the card world's progress under its own key: the state shared by side worlds, and a score
 * that starts at 0. The methods that change the score save it first and then send `RefreshScore`.
 */
import { GameConfig, type UserState } from '@/player';
import { SideUserData } from '../../shared/player/SideUserData';
import { cardWorld } from '../cardWorld';

interface CardState extends UserState {
  /** Carried from battle to battle. */
  scoreNum: number;
}

/** The progress in the card world. Here an age brings its own soldiers: nobody comes along. */
export class CardEvolutionUserData extends SideUserData<CardState> {
  gameKey = `${GameConfig.AppCacheName}CardEvolutionUserData`;
  protected override keepsOldSoldiers = false;

  constructor() {
    super(cardWorld);
  }

  createData(): CardState {
    return { ...this.newState(), scoreNum: 0 };
  }

  getScoreNum(): number {
    return this.data.scoreNum;
  }

  /**
   * Without an amount the score stays as it is, but it is still saved and announced.
   */
  addScoreNum(amount = 0, worldPos?: unknown): void {
    this.data.scoreNum += amount;
    this.saveData();
    this.send(cardWorld.events.RefreshScore, amount, true, worldPos);
  }

  /**
   * All or nothing: with a score of 5, a cost of 6 changes nothing and returns false, while a cost
   * of 5 leaves 0. The event carries the cost as a positive number, and false marks it as spent.
   */
  subScoreNum(cost: number): boolean {
    if (this.data.scoreNum < cost) return false;
    this.data.scoreNum -= cost;
    this.saveData();
    this.send(cardWorld.events.RefreshScore, cost, false);
    return true;
  }

  /**
   * Listeners get 0 as the amount, whatever the difference is, so they have to read the new score
   * themselves.
   */
  setScoreNum(score: number): void {
    this.data.scoreNum = score;
    this.saveData();
    this.send(cardWorld.events.RefreshScore, 0, true);
  }
}
