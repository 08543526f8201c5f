import type { Vec2 } from '@/engine';
import { EventMgr, OVCMGameApp, OVCMSingleBase } from '@/framework';
import type { LaneLevel } from '@/lane';
import { type BattleRow, EvoluGameModel, PayPoint } from '@/player';
import { CardEvolutionPlayerMgr } from '../CardEvolutionPlayerMgr';
import { cardWorld } from '../cardWorld';

const ON_HIDE = 'game_hide_gaming_evet';

/** What a battle of the card world gathers. Points outlast it; enemies don't grow from wave to wave. */
export class CardEvolutionLevelDataMgr extends OVCMSingleBase implements LaneLevel {
  data: BattleRow | null = null;
  muscle = 0;
  /** All points of the player while a battle runs. */
  score = 0;
  gearExp = 0;
  bubbleNum = 1;
  waveNum = 0;
  maxWaveNum = 0;
  private mode = EvoluGameModel.Normal;

  init(): void {
    const player = CardEvolutionPlayerMgr.getInstance();
    const { tables } = cardWorld;
    this.mode = EvoluGameModel.Normal;
    this.waveNum = this.maxWaveNum = this.gearExp = 0;
    this.bubbleNum = tables.getPayPointCfg(PayPoint.Bubbles) || 1;
    this.score = player.getUserData().getScoreNum();
    this.muscle += player.isInGuideGameShop()
      ? tables.getParam('GuideDefaultMeatNum', 30)
      : tables.getParam('DefaultMeatNum', 25);
    OVCMGameApp.inst.removeGameHideEvent(ON_HIDE);
    OVCMGameApp.inst.addGameHideEvent(ON_HIDE, this.saveScore, this);
  }

  loadData(level: number): void {
    this.data = cardWorld.tables.getLevelCfg(level);
  }

  setData(row: BattleRow): void {
    this.data = row;
  }

  setGameMode(mode: EvoluGameModel): void {
    this.mode = mode;
  }

  getLevelName(): string {
    return this.data?.name ?? '战役';
  }

  // ---------------------------------------------------------------------------------------------- waves

  setMaxWaveNum(waves: number): void {
    this.maxWaveNum = waves;
  }

  getHard(): number {
    return 1;
  }

  getWave(): number {
    return this.waveNum;
  }

  addWave(): void {
    this.waveNum++;
  }

  getCoinUp(): number {
    return 1;
  }

  updateDeltaTime(): void {}

  // ---------------------------------------------------------------------------------------------- points, meat

  addScore(points: number): void {
    this.score += points;
  }

  getScore(): number {
    return this.score;
  }

  saveScore(): void {
    CardEvolutionPlayerMgr.getInstance().getUserData().setScoreNum(this.score);
  }

  /** Nothing here is bought with it. */
  addGearMuscle(amount: number, worldPos?: Vec2): void {
    this.muscle += amount;
    EventMgr.getInstance().emit(cardWorld.events.UpdateGearMuscle, worldPos);
  }

  /** What is left, or -1 when there isn't enough. */
  subGearMuscle(amount: number): number {
    if (this.muscle < amount) return -1;
    this.muscle -= amount;
    EventMgr.getInstance().emit(cardWorld.events.UpdateGearMuscle);
    return this.muscle;
  }

  getGearMuscle(): number {
    return this.muscle;
  }

  // ---------------------------------------------------------------------------------------------- experience

  /** It counts, but opens nothing. */
  addGearExp(amount: number): void {
    if (this.mode !== EvoluGameModel.Normal && this.mode !== EvoluGameModel.Boss) return;
    this.gearExp += amount;
    EventMgr.getInstance().emit(cardWorld.events.UpdateExp);
  }

  isCanUpgrade(): boolean {
    return false;
  }

  upgradeExp(): void {}

  updateAutoExpTime(): number {
    return 0;
  }

  /** The battle is over, and its view is closed. */
  endClear(): void {
    this.muscle = 0;
    this.saveScore();
    OVCMGameApp.inst.removeGameHideEvent(ON_HIDE);
  }
}
