import {
  DESIGN_HEIGHT,
  DESIGN_WIDTH,
  instantiate,
  type Node,
  Skeleton,
  Sprite,
  type SpriteFrame,
  type TouchEvent,
  tween,
  type Vec2,
  v2,
} from '@/engine';
import { physics, RigidBody } from '@/engine/physics';
import { AudioMgr, services } from '@/framework';
import type { Reached } from '../shared/ReachedBar';
import { ClimbedWay } from './ClimbedWay';
import { HammerDrive } from './HammerDrive';
import { MountainMap } from './MountainMap';
import { CommonData, EnumGameState } from './VudUzCommonData';
import { emVudUzBundles, emVudUzEvolutionEvent, VudUz_AudioId } from './VudUzEvolutionConfig';
import { VudUzHand } from './VudUzHand';
import { VudUzMapMgr } from './VudUzMapMgr';
import { VudUzPlayerMgr } from './VudUzPlayerMgr';

/** Pixels per second, per second: a body that has hold weighs little. */
const GRAVITY = 480;
const HAMMER_BELOW = 88;
/** So far a move takes a flying climber. */
const FLIGHT = 15;
const LAST_SKIN = 4;
/** The next skin's pictures come so many seconds after the ones before. */
const PRELOAD = 10;
const PER_PICTURE = 0.05;
const EFFECT_TIME = 2;
const ENTRANCE = 0.2;

/** A giant's hammer. */
const GIANT = 1.5;

/** The pictures of an arm, and where `VudUzHand` keeps them; those that hang down are counted from the longest. */
const ARMS = {
  down_1: 'uDHandSp3',
  down_2: 'uDHandSp2',
  down_3: 'uDHandSp1',
  left_1: 'lRHandSp1',
  left_2: 'lRHandSp2',
  left_3: 'lRHandSp3',
  upleft_1: 'bLHandSp1',
  upleft_2: 'bLHandSp2',
  upleft_3: 'bLHandSp3',
} as const;

/** The climb: a finger, a hammer and a body on a mountain that comes and goes around them. */
export class VudUzQiuShengMountainMain extends MountainMap {
  static instance: VudUzQiuShengMountainMain | null = null;

  readonly drive = new HammerDrive();
  readonly designResolutionSize = { width: DESIGN_WIDTH, height: DESIGN_HEIGHT };
  isFlyMode = false;
  /** Nothing moves before the climber is there. */
  isLoad_player = false;
  playerNode: Node | null = null;
  hopNode!: Node;
  leftHandNode!: Node;
  rightHandNode!: Node;
  skinIndex = 0;
  private body!: RigidBody;
  private hop!: RigidBody;
  private gameState = EnumGameState.GamePrepare;
  private touchStartPos = v2();
  /** Of two fingers the later one leads. */
  private fingerId = -1;
  private gravity = physics.gravity;
  private readonly dragRange = [this.drive.minGround, this.drive.maxGround] as const;

  // ---------------------------------------------------------------------------------------- start

  MountainOnLoad(): void {
    physics.enabled = true;
    physics.gravity = v2(0, -GRAVITY);
    physics.on('step', this.onStep, this);
    VudUzQiuShengMountainMain.instance = this;
    this.initData();
    AudioMgr.getInstance().playMusic(VudUz_AudioId.bgm, VudUz_AudioId.bgm);
  }

  MountainStart(): void {
    const fail = (): void => services.notLoaded();
    VudUzPlayerMgr.getInstance().preload({ done: () => this.isValid && this.selectModel(), fail });
  }

  override onDestroy(): void {
    super.onDestroy();
    physics.off('step', this.onStep, this);
    physics.gravity = this.gravity;
    if (VudUzQiuShengMountainMain.instance === this) VudUzQiuShengMountainMain.instance = null;
  }

  private initData(): void {
    const { height } = this.designResolutionSize;
    this.mapWidth = 2.2 * height;
    this.sceneWidth = 1.5 * height;
  }

  private selectModel(): void {
    this.curMapData = VudUzMapMgr.getInstance().getMapSceneData();
    this.playerNode?.destroy();
    // The meadow comes piece by piece; it is seen with her on it.
    this.node.opacity = 0;
    this.initLoadMap(() => this.initLoadPlayer());
  }

  private initLoadPlayer(): void {
    this.loadPrefab(emVudUzBundles.player, 'VudUzPlayer', (prefab) => this.initPlayerData(instantiate(prefab)));
  }

  private initPlayerData(player: Node): void {
    CommonData.getInstance().hopSupport = false;
    this.playerNode = player;
    this.hopNode = player.getChildByName('HammerHead')!;
    this.leftHandNode = player.getChildByName('SpLeftHand')!;
    this.rightHandNode = player.getChildByName('SpRightHand')!;
    this.body = player.getComponent(RigidBody)!;
    this.hop = this.hopNode.getComponent(RigidBody)!;
    this.drive.playerGs = this.body.gravityScale;
    this.initMain();
    this.node.addChild(player);
    this.skinIndex = 1;
    this.initRoleSkin();
    this.isLoad_player = true;
    tween(this.node).to(ENTRANCE, { opacity: 255 }).start();
    this.preLoadRoleSkin();
  }

  private initMain(): void {
    this.resetMain();
    this.playerNode!.setPosition(0, 0);
    this.hopNode.setPosition(0, -HAMMER_BELOW);
  }

  /** Forgets the finger, and takes the usual hammer again. */
  resetMain(): void {
    const { width, height } = this.designResolutionSize;
    this.drive.reset(v2(width / 2, height / 2));
    this.hopNode.scale = 1;
    [this.drive.minGround, this.drive.maxGround] = this.dragRange;
  }

  /** Takes the climber away and empties the mountain, for another climb on it. */
  cutModel(): void {
    this.isLoad_player = false;
    this.playerNode?.destroy();
    this.playerNode = null;
    this.deleteAllNode();
  }

  // ---------------------------------------------------------------------------------------- the hand

  touchStart({ id, x, y }: TouchEvent): void {
    if (!this.playerNode?.isValid) return;
    this.fingerId = id;
    this.hopNode.active = !this.isFlyMode;
    if (this.isFlyMode) {
      this.touchStartPos = v2(x, y);
      this.body.gravityScale = 0;
      this.body.velocity = v2();
    } else this.drive.touchStart(v2(x, y), this.reach());
  }

  touchMove({ id, x, y, prevX, prevY }: TouchEvent): void {
    if (!this.playerNode?.isValid || id !== this.fingerId) return;
    if (this.isFlyMode) this.fly(v2(x, y));
    else this.drive.touchMove(v2(x, y), v2(prevX, prevY));
  }

  touchEnd({ id }: TouchEvent): void {
    if (this.playerNode?.isValid && !this.isFlyMode && id === this.fingerId) this.drive.touchEnd();
  }

  touchCancel(touch: TouchEvent): void {
    this.touchEnd(touch);
  }

  /** For testers: the finger carries the climber wherever it likes. */
  setFlyMode(): void {
    this.isFlyMode = !this.isFlyMode;
  }

  private fly(to: Vec2): void {
    const { touchStartPos: from, playerNode: player } = this;
    const way = Math.hypot(to.x - from.x, to.y - from.y);
    if (way === 0) return;
    player!.setPosition(player!.x + ((to.x - from.x) / way) * FLIGHT, player!.y + ((to.y - from.y) / way) * FLIGHT);
    this.touchStartPos = to;
  }

  // ---------------------------------------------------------------------------------------- other ways to climb

  scaleHop(): void {
    this.hopNode.scale = GIANT;
    this.drive.minGround *= GIANT;
    this.drive.maxGround *= GIANT;
  }

  quickGame(): void {
    Object.assign(this.drive, { rateHop: 50, forcePlayer: 600 });
  }

  slowGame(): void {
    Object.assign(this.drive, { rateHop: 35, forcePlayer: 200 });
  }

  /** Something is taken from its place: it trembles first. */
  goodsAnim(thing: Node, done: () => void): void {
    tween(thing).by(0.05, { x: -3 }).by(0.1, { x: 6 }).by(0.05, { x: -3 }).call(done).start();
  }

  /** Above the start, in whole pixels; a quarter of the window is given away. */
  getPlayerHight(): number {
    return Math.floor(this.playerNode!.y + this.designResolutionSize.height / 4);
  }

  reached(isWin = false): Reached | undefined {
    return this.playerNode?.getComponentInChildren(ClimbedWay)?.reached(isWin);
  }

  // ---------------------------------------------------------------------------------------- frames and steps

  override lateUpdate(): void {
    if (!this.isLoad_player) return;
    this.stream(this.playerNode!);
    if (this.isFlyMode) return;
    const { hopNode } = this;
    hopNode.angle = this.drive.hopAngle;
    // The arm on the hammer's side reaches behind the body.
    const isRight = hopNode.x > 0;
    this.leftHandNode.zIndex = isRight ? 3 : 1;
    this.rightHandNode.zIndex = isRight ? 1 : 3;
  }

  /** Forces belong to the physics' steps, so that no display climbs better than another. */
  private onStep(left: number): void {
    if (!this.isLoad_player || this.isFlyMode || !this.hopNode.active) return;
    const { drive, body, hop } = this;
    drive.step(this.reach(), CommonData.getInstance().hopSupport, left);
    if (drive.force) body.applyForce(drive.force.x, drive.force.y);
    body.gravityScale = drive.gravityScale;
    hop.velocity = drive.hopVelocity;
  }

  /** The hammer, seen from the body. */
  private reach(): Vec2 {
    const body = this.body.position;
    const hop = this.hop.position;
    return v2(hop.x - body.x, hop.y - body.y);
  }

  /** Of the body, in pixels per second. */
  get velocity(): Vec2 {
    return this.body.velocity;
  }

  /** Stands still under the pause. */
  setGameState(state: EnumGameState): void {
    this.gameState = state;
    physics.enabled = state !== EnumGameState.GamePause;
  }

  getGameState(): EnumGameState {
    return this.gameState;
  }

  // ---------------------------------------------------------------------------------------- looks

  initRoleSkin(): void {
    const skin = this.skinIndex;
    /** Pictures of a skin that she has outgrown may come last. */
    const load = (path: string, use: (frame: SpriteFrame) => void): void =>
      this.loadSkin(path, (frame) => skin === this.skinIndex && use(frame));
    load(`tool${skin}`, dress(this.hopNode, 'SpHop'));
    load(`body${skin}`, dress(this.playerNode!, 'SpBody'));
    const hands = [this.rightHandNode, this.leftHandNode].map((arm) => arm.getComponent(VudUzHand));
    if (!hands.every((hand) => hand?.isValid)) return;
    for (const [picture, field] of Object.entries(ARMS)) {
      load(`hand${skin}/${picture}`, (frame) => {
        for (const hand of hands) hand![field] = frame;
      });
    }
  }

  /** Pictures that are at hand when a checkpoint asks for them. They come one after the other, beside the climb. */
  preLoadRoleSkin(): void {
    for (let skin = 2; skin <= LAST_SKIN; skin++) {
      const paths = [`tool${skin}`, `body${skin}`, ...Object.keys(ARMS).map((picture) => `hand${skin}/${picture}`)];
      paths.forEach((path, i) => {
        this.scheduleOnce(() => this.loadSkin(path, () => {}), PRELOAD * (skin - 1) + PER_PICTURE * i);
      });
    }
  }

  checkRoleSkin(skin: number): void {
    if (skin <= this.skinIndex) return;
    this.sendEvent(emVudUzEvolutionEvent.VudUzEvoLution);
    this.skinIndex = skin;
    this.initRoleSkin();
    const effect = this.playerNode!.getChildByName('evoEff')!;
    effect.active = true;
    effect.getComponent(Skeleton)!.setAnimation(0, 'emission');
    this.scheduleOnce(() => {
      if (effect.isValid) effect.active = false;
    }, EFFECT_TIME);
  }

  /** Something else to hold or to wear. */
  rolePlay(kind: 'Hop' | 'Body', bundle: string, path: string): void {
    const wearer = kind === 'Hop' ? this.hopNode : this.playerNode!;
    this.loadSpriteFrame(bundle, path, dress(wearer, `Sp${kind}`));
  }

  private loadSkin(path: string, use: (frame: SpriteFrame) => void): void {
    this.loadSpriteFrame(emVudUzBundles.skins, path, use);
  }
}

const dress = (node: Node, name: string) => (frame: SpriteFrame) => {
  const sprite = node.isValid ? node.getChildByName(name)?.getComponent(Sprite) : null;
  if (sprite) sprite.frame = frame;
};
