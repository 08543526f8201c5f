import { engine } from '@/engine';
import { EvoluGameStage } from '@/player';
import type { HubBattle, HubWorld } from './HubWorld';

const { Start, Suspend } = EvoluGameStage;

/** Faster battles for some minutes. A battle that runs waits until the player is back. */
export class SpeedUp {
  constructor(
    private readonly world: HubWorld,
    private readonly battle: HubBattle,
  ) {}

  /** For a video; nothing happens while one runs already. */
  watch(): void {
    if (this.world.player.addTime > 0) return;
    const isPaused = this.turn(Start, Suspend);
    const resume = (): void => {
      if (isPaused) this.turn(Suspend, Start);
    };
    const done = (): void => {
      this.begin();
      resume();
    };
    this.world.playSpeedUpVideo(done, resume);
  }

  begin(): void {
    this.world.onSpeedUp();
    this.world.player.setSpeedTime(engine.now());
    this.battle.updateTimeSpeed(0);
  }

  private turn(from: EvoluGameStage, to: EvoluGameStage): boolean {
    const isSo = this.battle.gameData.gameStage === from;
    if (isSo) this.battle.setStage(to);
    return isSo;
  }
}
