import {
  engine,
  instantiate,
  type Label,
  type Node,
  type PolygonCollider,
  type Prefab,
  type Skeleton,
  type SpriteFrame,
  stopTweens,
  tween,
  type Vec2,
  Widget,
} from '@/engine';
import { LogMgr, PoolMgr, UIMgr } from '@/framework';
import type { Machine } from '../lanegame/view/LaneGameCtrl';
import { LanePanel } from '../lanegame/view/LanePanel';
import { FixedSteps } from '../shared/FixedSteps';
import type { DigEvoluGameData } from './DigEvoluGameData';
import { emDigEvolutionEvent, poolName } from './DigEvolutionConfig';
import type { DigEvolutionDigItem } from './DigEvolutionDigItem';
import { digGame } from './digGame';
import { MINE_TIMES } from './rules/Mine';
import type { Outline } from './rules/ores';
import { MineShow } from './view/MineShow';
import { mineMiddle } from './view/mineMiddle';

const STEP = 1 / 60;
/** Height over width from which on a phone is a tall one, and where its titles hang then: shares of its height. */
const TALL = 2;
const TITLES = { gold: 0.045, times: 0.07 };
/** There a long formula would cover them: it hangs so far below the upper one. */
const FORMULA = 107;
/** The soldiers' counter sinks behind the earth. */
const SINKS = 195;
/** The window follows the drill when it is so near to its sides, and makes up for so much of its way in a step. */
const SIDE = 275;
const SOFT = 0.1;
/** Seconds: the titles wait until the soldiers' counter has sunk. */
const APPEARS = 0.15;
const TAP = { rest: 0.5, seconds: 0.15, pressed: 0.82 };
/** The ore field, small enough to be seen whole. */
const FAR = 0.15;

/**
 * The mine: a mole on a swinging rope, and the ground below it. It lies under the lane, and comes up a little when the
 * window goes down to it.
 */
export class DigEvolutionGameDownInfoCtrl extends LanePanel implements Machine<DigEvoluGameData> {
  protected readonly profile = digGame;
  digNode!: Node;
  /** Moves with the drill. */
  digHead!: Node;
  digItem!: DigEvolutionDigItem;
  /** The rope. */
  digBody!: Node;
  ndGoldItem!: Node;
  /** Whatever gets here is up. */
  completeColl!: PolygonCollider;
  /** The soldiers that food buys. */
  bottomMoveNode!: Node;
  goldTitle!: Node;
  digTimesTitle!: Node;
  digTimesLabel!: Label;
  humanSpine!: Skeleton;
  /** Pictures of the ores, and their outlines in the same order. */
  goldSpriteFrameArr: SpriteFrame[] = [];
  goldPolygonArr: PolygonCollider[] = [];
  /** Taps until somebody does the same. */
  hand!: Node;
  /** For testers. */
  btnStartDig!: Node;
  btnStopDig!: Node;
  btnGenerate!: Node;
  btnScale!: Node;
  btnEvo!: Node;
  /** The formula on its banner. */
  numTitle!: Node;
  labelParent!: Node;
  baseNumLabel!: Label;
  blueNumLabel!: Label;
  redNumLabel!: Label;
  purpleMultipleNumLabel!: Label;
  purpleDevisionNumLabel!: Label;
  buffNumLabel!: Label;
  resLabel!: Label;
  goldUIParent!: Node;
  bloodLayer!: Node;
  /** Pieces of food that fly to the counter `meat`. */
  meals!: Node;
  meat!: Node;
  /** Everything that is seen of the mine. */
  view!: Node;
  goldItem!: Prefab;
  goldUI!: Prefab;
  blood!: Prefab;
  bombEffect!: Prefab;

  gameData!: DigEvoluGameData;
  private readonly steps = new FixedSteps(STEP);
  /** 0: the window shows the lane, 1: the mine. */
  private share = 0;
  /** How far the window has followed the drill. */
  private readonly away: Vec2 = { x: 0, y: 0 };
  private counterY = 0;
  private ispause = true;

  override start(): void {
    this.counterY = this.bottomMoveNode.y;
    const pools = { [poolName.blood]: this.blood, [poolName.goldUI]: this.goldUI, [poolName.goldItem]: this.goldItem };
    for (const [name, prefab] of Object.entries(pools)) PoolMgr.getInstance().creatrePool(name, instantiate(prefab));
    this.node.on('touchstart', this.onTouchStart, this);
    this.addEvent(emDigEvolutionEvent.DigPause, (isPaused: boolean) => this.gameData?.mine.setPause(isPaused));
    this.wireTests();
    const { scale } = this.hand;
    tween(this.hand)
      .delay(TAP.rest)
      .to(TAP.seconds, { scale: scale * TAP.pressed })
      .to(TAP.seconds, { scale })
      .repeatForever()
      .start();
    engine.on('resize', this.place, this);
    this.down = 0;
  }

  override onDestroy(): void {
    super.onDestroy();
    this.camera?.setPosition(0, 0);
  }

  init(gameData: DigEvoluGameData): void {
    this.gameData = gameData;
    const { mine } = gameData;
    const ores = Object.fromEntries(this.goldPolygonArr.map(({ node, points }) => [node.name, points as Outline]));
    mine.useShapes({ ores, drill: this.digItem.coll.points, top: this.completeColl.points });
    mine.view = new MineShow(mine, this);
  }

  updateExpInfo(): void {}

  upLevel(): void {
    LogMgr.getInstance().debug('当前等级', 3 * (this.gameData.ourSideBaseID - 1));
  }

  updateDigTimesView(): void {
    this.digTimesLabel.text = String(this.gameData.mine.digTimes);
  }

  pictureOf(name: string): SpriteFrame | null {
    return this.goldSpriteFrameArr.find((frame) => frame.path.endsWith(`/${name}`)) ?? null;
  }

  private onTouchStart(): void {
    if (!this.gameData.mine.dig()) return;
    this.hand.active = false;
    this.updateDigTimesView();
  }

  override update(dt: number): void {
    const mine = this.gameData?.mine;
    if (!mine?.isOpen) return;
    for (let step = this.steps.take(dt); step > 0; step--) {
      mine.step(STEP);
      if (mine.isDigging) this.moveCamera();
    }
    this.sync();
  }

  private sync(): void {
    const { drill } = this.gameData.mine;
    this.digNode.angle = drill.angle;
    this.digHead.y = drill.length;
    this.digBody.height = -drill.length;
    this.digItem.show(drill);
    const clip = drill.isWinding ? 'atk' : 'idle';
    if (this.humanSpine.current !== clip) this.humanSpine.setAnimation(0, clip, true);
    this.humanSpine.timeScale = drill.winch;
    this.numTitle.width = this.labelParent.width + 80;
  }

  // ---------------------------------------------------------------------------------------------- the window

  /** Down to the mine, or back to the lane. */
  slide(isDown: boolean): void {
    this.view.active = true;
    for (const title of [this.numTitle, this.goldTitle, this.digTimesTitle]) {
      title.active = isDown;
      stopTweens(title);
      tween(title).set({ opacity: 0 }).delay(MINE_TIMES.slide).to(APPEARS, { opacity: 255 }).start();
    }
    stopTweens(this);
    tween<DigEvolutionGameDownInfoCtrl>(this)
      .to(MINE_TIMES.slide, { down: isDown ? 1 : 0 }, { easing: 'sineInOut' })
      .call(() => {
        this.view.active = isDown;
      })
      .start();
    if (!isDown) tween(this.away).to(MINE_TIMES.slide, { x: 0, y: 0 }).start();
  }

  get down(): number {
    return this.share;
  }
  set down(share: number) {
    this.share = share;
    this.place();
  }

  private place(): void {
    const { share, away, node } = this;
    const { width, height } = engine.view;
    const camera = this.camera;
    const middle = mineMiddle();
    camera?.setPosition(away.x, share * middle + away.y);
    node.setSize(width, height);
    node.y = -height + share * (middle + height);
    this.bottomMoveNode.y = this.counterY - share * SINKS;
    if (height / width < TALL) return;
    this.goldTitle.getComponent(Widget)!.top = TITLES.gold * height;
    this.digTimesTitle.getComponent(Widget)!.top = TITLES.times * height;
    this.numTitle.getComponent(Widget)!.top = TITLES.gold * height + FORMULA;
  }

  private get camera(): Node | null {
    return UIMgr.getInstance().getUIRoot()?.getChildByName('Main Camera') ?? null;
  }

  /** While nothing has come up yet, the window goes where the drill would leave it. */
  private moveCamera(): void {
    const { camera, away } = this;
    if (!camera) return;
    const head = camera.parent!.toLocal(this.digHead.worldPosition);
    head.y -= mineMiddle();
    const follows = !this.gameData.mine.isCompleting && (head.y <= 0 || Math.abs(head.x) >= SIDE);
    away.x += SOFT * ((follows ? head.x : 0) - away.x);
    away.y += SOFT * ((follows ? head.y : 0) - away.y);
    this.place();
  }

  directSetCamera(): void {
    this.away.x = this.away.y = 0;
    this.place();
  }

  // ---------------------------------------------------------------------------------------------- tests

  private wireTests(): void {
    const wire = (button: Node, act: () => void) => button.on('touchend', act, this);
    wire(this.btnStartDig, () => this.gameData.startDigState());
    wire(this.btnStopDig, () => this.gameData.mine.stopDigState());
    wire(this.btnGenerate, () => {
      this.sendEvent(emDigEvolutionEvent.DigPause, this.ispause);
      this.ispause = !this.ispause;
    });
    wire(this.btnScale, () => {
      this.ndGoldItem.scale = this.ndGoldItem.scale >= 0.5 ? FAR : 1;
    });
    wire(this.btnEvo, () => this.gameData.doUpgradeBase());
  }
}
