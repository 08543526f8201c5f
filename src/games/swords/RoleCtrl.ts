/*
 * Shows the role that the rules move: the position is copied from it in each frame, while wounds
 * and new levels arrive through the `view` callbacks set in `onLoad`. In the other direction,
 * `moveHero` hands the joystick's angle to the rules. The game must exist before `onLoad` runs,
 * and `getInstance` gives nothing useful until then.
 */
import { ClipPlayer, engine, type Node, Skeleton, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import { SdkMgr } from '@/platform';
import { GameSpawnCtrl } from './GameSpawnCtrl';
import type { Role } from './rules/Role';

const RED = 0xff3f3f;
const FLASH = 0.1;
/** Width of the strip for each hit point. */
const HP = 6;
/** Seconds for which the stars of a new level turn. */
const STARS = 1.5;

/** The child on the screen. */
export class RoleCtrl extends BaseCtrl {
  static instance: RoleCtrl;

  static getInstance(): RoleCtrl {
    return RoleCtrl.instance;
  }

  body!: Node;
  hpNode!: Node;
  levelUPNode!: Node;
  /** Covers the window for a moment. */
  hurt!: Node;
  state: 'idle' | 'move' = 'idle';

  private get role(): Role {
    return GameSpawnCtrl.instance.game.role;
  }

  override onLoad(): void {
    RoleCtrl.instance = this;
    this.role.view = { hurt: (amount) => this.setPlayerHurt(amount), levelUp: () => this.levelUP() };
    this.hurt.on('finished', () => {
      this.hurt.active = false;
    });
    this.showHp();
  }

  override lateUpdate(): void {
    this.node.setPosition(this.role.x, this.role.y);
  }

  /** Degrees, counter-clockwise from the right; null: stand still. */
  moveHero(angle: number | null): void {
    this.role.angle = angle;
    const state = angle === null ? 'idle' : 'move';
    // The angle changes with each move of the finger; without this return the walk would start
    // over from its first frame each time.
    if (state === this.state) return;
    this.state = state;
    this.body.getComponent(Skeleton)!.setAnimation(0, state, true);
  }

  /** Faces the side to which the finger was drawn. */
  goBack(distance: number): void {
    this.body.scaleX = distance >= 0 ? 1 : -1;
  }

  blockMove(): void {
    stopTweens(this.node);
  }

  private showHp(): void {
    const { playerHP } = this.role;
    // 50 points make a strip 300 wide. At 100 or more the strip is hidden with its parent.
    this.hpNode.width = playerHP * HP;
    this.hpNode.parent!.active = playerHP < 100;
  }

  private setPlayerHurt(amount: number): void {
    this.showHp();
    // An amount of zero or less redraws the strip without flash or shaking.
    if (amount <= 0) return;
    const { body, hurt } = this;
    // Ends a flash still running, so that two do not pull at the tint together.
    stopTweens(body);
    tween(body).set({ tint: RED }).to(FLASH, { tint: 0xffffff }).start();
    hurt.setScale(engine.view.width / hurt.width, engine.view.height / hurt.height);
    hurt.active = true;
    hurt.getComponent(ClipPlayer)!.play();
    SdkMgr.getInstance().shark();
  }

  private levelUP(): void {
    this.showHp();
    const { levelUPNode } = this;
    const stars = levelUPNode.getComponent(Skeleton)!;
    levelUPNode.active = true;
    stars.setAnimation(0, 'appear');
    // A second level within the 1.5 seconds starts the wait anew; otherwise the first timer would
    // end its stars too early.
    this.unschedule(this.endStars);
    this.scheduleOnce(this.endStars, STARS);
    SdkMgr.getInstance().shark();
  }

  /**
   * A field and not a method: `unschedule` gets the very function that was scheduled, and `this`
   * stays bound.
   */
  private readonly endStars = (): void => {
    this.levelUPNode.getComponent(Skeleton)!.setAnimation(0, 'die');
  };
}
