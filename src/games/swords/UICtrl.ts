import { type Label, type Node, type ProgressBar, Skeleton, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import { GameSpawnCtrl } from './GameSpawnCtrl';
import { GameStatus } from './rules/GameStatus';

/** The clock pulses for so many seconds before it rings. */
const LAST = 3;
const PULSE = { scale: 1.2, seconds: 0.3 };

/** What the player reads while playing. */
export class UICtrl extends BaseCtrl {
  ex!: Label;
  exMax!: Label;
  exBar!: ProgressBar;
  level!: Label;
  weaponRewardNum!: Label;
  weaponNum!: Label;
  levelNum!: Label;
  /** The seconds of the collect phase; its parent is the clock. */
  daojishi!: Label;
  bossComing!: Node;
  private shown = Number.NaN;

  override lateUpdate(): void {
    const { role, ring } = GameSpawnCtrl.instance.game;
    this.ex.text = String(role.exNum);
    this.exMax.text = `/ ${role.levelBar}`;
    this.exBar.progress = role.exNum / role.levelBar;
    this.level.text = String(role.level);
    this.weaponRewardNum.text = `X${ring.weaponAddNum}`;
    this.weaponNum.text = String(ring.weaponNum);
    this.tick();
  }

  /** Once for each second of the clock. */
  private tick(): void {
    const { gameStatus, gameLevel, timeFloor } = GameSpawnCtrl.instance.game;
    if (gameStatus !== GameStatus.Collect || timeFloor === this.shown) return;
    this.shown = timeFloor;
    const clock = this.daojishi.node.parent!;
    this.daojishi.text = String(Math.max(0, timeFloor));
    if (timeFloor < 0) return;
    this.levelNum.text = String(gameLevel);
    clock.active = true;
    if (timeFloor <= LAST) {
      stopTweens(clock);
      tween(clock).to(PULSE.seconds, { scale: PULSE.scale }).to(PULSE.seconds, { scale: 1 }).start();
    }
    if (timeFloor > 0) return;
    this.scheduleOnce(() => {
      clock.active = false;
      this.scheduleOnce(() => this.announce(), 1);
    }, 1);
  }

  private announce(): void {
    this.bossComing.active = true;
    this.bossComing.getComponent(Skeleton)!.setAnimation(0, 'animation');
  }
}
