import { type Label, type Node, type Skeleton, SkeletonData, stopTweens, tween } from '@/engine';
import { BaseCtrl, BaseEventName, Utils } from '@/framework';
import { EvoluEventName, PlayerMgr, VentrelDataMgr } from '@/player';

/** Degrees a second. */
const TURN = 7;
const TEETH = 12;
/** Where the walker's feet are: on a tooth, in a gap. */
const TOOTH = 171;
const GAP = 139;
/** Half a tooth, and how long a hop from one level to the other takes, in degrees. */
const HALF = 6;
const HOP = 3.5;
const HOP_HEIGHT = 16;
const TALK = { first: 1.5, seconds: 3.5, pause: [9, 16] } as const;

/** The great stone gear in the landscape. It turns slowly, and somebody always walks on it. */
export class HomeGear extends BaseCtrl {
  gear!: Node;
  walker!: Skeleton;
  bubble!: Node;
  words!: Label;
  /** What the walker says, one after the other. */
  lines: string[] = [];
  private turn = 0;
  private line = -1;

  override onLoad(): void {
    this.addEvent(EvoluEventName.UpAge, this.dress);
    this.addEvent(BaseEventName.Language, this.write);
    this.dress();
    this.bubble.active = false;
  }

  /** Somebody of the present age. */
  private dress(): void {
    const player = PlayerMgr.getInstance();
    const line = player.getUserData().getTimeLineNum(true);
    const row = VentrelDataMgr.getInstance().getTroopTimeResCfg(line, player.getRealRoleId(1));
    if (!row) return;
    this.loadResFromBundle(...row.spineRes, SkeletonData, (data) => {
      if (!this.walker.data) this.scheduleOnce(this.talk, TALK.first);
      this.walker.data = data;
      this.walker.setAnimation(0, 'move', true);
      this.walker.timeScale = 0.7;
    });
  }

  override update(dt: number): void {
    this.turn += TURN * dt;
    this.gear.angle = this.turn;
    this.walker.node.y = this.gear.y + height(this.turn);
  }

  private write(): void {
    this.words.text = this.T(this.lines[this.line % this.lines.length] ?? '');
  }

  private readonly talk = (): void => {
    const { bubble } = this;
    this.line++;
    this.write();
    stopTweens(bubble);
    tween(bubble)
      .set({ active: true, scale: 0 })
      .to(0.2, { scale: 1 }, { easing: 'backOut' })
      .delay(TALK.seconds)
      .to(0.2, { scale: 0 }, { easing: 'backIn' })
      .set({ active: false })
      .start();
    this.scheduleOnce(this.talk, TALK.seconds + Utils.randomRang(...TALK.pause));
  };
}

/** The walker stays at the top while teeth and gaps pass below, and hops from one to the other. */
function height(turn: number): number {
  const pitch = 360 / TEETH;
  const fromTooth = Math.abs((((turn % pitch) + 1.5 * pitch) % pitch) - pitch / 2);
  const way = Math.min(Math.max((fromTooth - HALF) / HOP, 0), 1);
  return TOOTH + (GAP - TOOTH) * way * way * (3 - 2 * way) + HOP_HEIGHT * Math.sin(Math.PI * way);
}
