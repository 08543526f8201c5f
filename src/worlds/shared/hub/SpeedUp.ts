import { engine } from '@/engine';
import { EvoluGameStage } from '@/player';
import { watchVideo } from '../PlayedWorld';
import type { HubBattle, HubWorld } from './HubWorld';

const { Start, Suspend } = EvoluGameStage;

/** Faster battles for some minutes. A battle that runs waits until the player is back. */
export class SpeedUp {
  /** How many things the battle waits for: the offer, a video. */
  private waits = 0;
  private isPaused = false;

  constructor(
    private readonly world: HubWorld,
    private readonly battle: HubBattle,
  ) {}

  /** For a video; nothing happens while one runs already. */
  watch(): void {
    if (this.world.player.addTime > 0) return;
    this.hold();
    const done = (): void => {
      this.begin();
      this.release();
    };
    watchVideo(this.world, 'speedUp', done, () => this.release());
  }

  /** The battle waits until it is released as often. */
  hold(): void {
    if (this.waits++ === 0) this.isPaused = this.turn(Start, Suspend);
  }

  release(): void {
    if (--this.waits === 0 && this.isPaused) this.turn(Suspend, Start);
  }

  begin(): void {
    this.world.onSpeedUp?.();
    this.world.player.setSpeedTime(engine.now());
    this.battle.updateTimeSpeed(0);
  }

  private turn(from: EvoluGameStage, to: EvoluGameStage): boolean {
    const isSo = this.battle.gameData.gameStage === from;
    if (isSo) this.battle.setStage(to);
    return isSo;
  }
}
