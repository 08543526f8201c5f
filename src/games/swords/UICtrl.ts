import { type Label, type Node, type ProgressBar, Skeleton, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import { GameSpawnCtrl } from './GameSpawnCtrl';
import { GameStatus } from './rules/GameStatus';

/** The clock pulses for so many seconds before it rings. */
const LAST = 3;
const PULSE = { scale: 1.2, seconds: 0.3 };
/** A dragon is beaten: the next evening's number jumps, and once his head has flown off the clock falls back into sight. */
const HOP = { scale: 1.5, up: 0.15, down: 0.4 };
const PARTY = 1.1;
const DROP = { from: 330, seconds: 0.5 };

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
    clock.active = true;
    if (this.levelNum.text !== String(gameLevel)) this.celebrate(clock);
    this.levelNum.text = String(gameLevel);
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

  private celebrate(clock: Node): void {
    const { up, down, scale } = HOP;
    tween(this.levelNum.node.parent!)
      .to(up, { scale }, { easing: 'quadOut' })
      .to(down, { scale: 1 }, { easing: 'bounceOut' })
      .start();
    const { y } = clock;
    tween(clock)
      .set({ y: y + DROP.from })
      .delay(PARTY)
      .to(DROP.seconds, { y }, { easing: 'bounceOut' })
      .start();
    this.scheduleOnce(() => this.announce('over'), PARTY);
  }

  /** The night comes over the window, or goes back with him. */
  private announce(clip = 'animation'): void {
    this.bossComing.active = true;
    this.bossComing.getComponent(Skeleton)!.setAnimation(0, clip);
  }
}
