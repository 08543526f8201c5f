import { engine } from '@/engine';
import { AdType, SdkMgr } from '@/platform';
import { EvoluGameStage } from '@/player';
import type { HubBattle, HubWorld } from './HubWorld';

/** Faster battles for some minutes. A battle that runs waits until the player is back. */
export class SpeedUp {
  constructor(
    private readonly world: HubWorld,
    private readonly battle: HubBattle,
  ) {}

  /** For a video; nothing happens while one runs already. */
  watch(): void {
    if (this.world.player.addTime > 0 || !this.mayWatch()) return;
    const resume = this.pause();
    const done = (): void => {
      this.begin();
      resume();
      this.onWatched();
    };
    SdkMgr.getInstance().playVideo(AdType.AdFreeTime, done, resume);
  }

  protected begin(): void {
    const { player } = this.world;
    this.world.onSpeedUp();
    player.setSpeedTime(engine.now());
    this.battle.updateTimeSpeed(0);
  }

  /** False when the day's videos are used up; whoever says no tells the player why. */
  protected mayWatch(): boolean {
    return true;
  }

  protected onWatched(): void {}

  /** Answers with what lets the battle go on. */
  private pause(): () => void {
    const { battle } = this;
    const turn = (from: EvoluGameStage, to: EvoluGameStage): boolean => {
      if (battle.gameData.gameStage !== from) return false;
      battle.setStage(to);
      return true;
    };
    const { Start, Suspend } = EvoluGameStage;
    return turn(Start, Suspend) ? () => turn(Suspend, Start) : () => {};
  }
}
