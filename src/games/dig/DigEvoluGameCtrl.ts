/*
 * Shows the digging game's battle and turns touches into purchases. Starting the game draws the
 * buttons and sends the data into its digging stage; from then on the overridden handlers follow
 * stages, food and ages, while two callbacks set in onLoad report waves to the top bar. The rules
 * for paying and resting stay in the data, and this view only draws their outcome. Bases that age
 * while the mine is open wait in a list until the lane runs again.
 */
import { engine, type Label, Node, Sprite } from '@/engine';
import { labelOf } from '@/framework';
import type { SideBase } from '@/lane';
import { SdkMgr } from '@/platform';
import { EvoluBundelName, EvoluCampType, EvoluGameStage, PlayerMgr } from '@/player';
import { hop } from '../lanegame/view/hop';
import { LaneGameCtrl } from '../lanegame/view/LaneGameCtrl';
import { laneSound } from '../lanegame/view/laneSound';
import { DigEvoluGameData } from './DigEvoluGameData';
import { DigEvolutionBattleResMgr } from './DigEvolutionBattleResMgr';
import type { DigEvolutionGameDownInfoCtrl } from './DigEvolutionGameDownInfoCtrl';
import type { DigEvolutionGameTopInfoCtrl } from './DigEvolutionGameTopInfoCtrl';
import { digGame } from './digGame';

/** Heights of a button's picture. */
const UP = 3.5;
const HEAD = 84;
const HOP = { seconds: 0.35, high: 90 };
/** Window for which the lane stands as it was drawn; in a higher one sky and meadow share what is more. */
const DESIGNED = 1334;

/** The battle view of the digging game. */
export class DigEvoluGameCtrl extends LaneGameCtrl<DigEvoluGameData> {
  static instance1: DigEvoluGameCtrl | null = null;
  static isPlaying = false;

  declare ndGame: DigEvolutionGameDownInfoCtrl;
  declare GameTopInfoCtrl: DigEvolutionGameTopInfoCtrl;
  /** Where enemies enter the lane. */
  enemyOutPos!: Node;
  /** The food: in the mine, and over the soldiers' counter. */
  labFood!: Label;
  labFoodDown!: Label;
  btnBuy: Node[] = [];
  btnBuyNdLock: Sprite[] = [];
  /** Everything that stands on the ground. */
  ground: Node[] = [];

  protected readonly profile = digGame;
  protected readonly resourcesClass = DigEvolutionBattleResMgr;
  private heights: number[] = [];
  /** Bases that have reached another age since the window left the lane. */
  private readonly aged: SideBase[] = [];

  protected createBattle(): DigEvoluGameData {
    return new DigEvoluGameData();
  }

  override onLoad(): void {
    // Read before stand() moves anything. Every resize starts from these heights, so the shifts
    // never add up.
    this.heights = this.ground.map(({ y }) => y);
    this.stand();
    engine.on('resize', this.stand, this);
    super.onLoad();
    const { gameData } = this;
    // Converted to the troops' own coordinates, because the rules compare this x with that of the
    // soldiers.
    gameData.enemyOut = this.ndTroopRoot.toLocal(this.enemyOutPos.worldPosition);
    // It can't fall, so nobody has to know how strong it is.
    this.ndEnemyBase.labHp.node.parent!.opacity = 0;
    gameData.onWave = () => this.GameTopInfoCtrl.updateWaveInfo();
    gameData.onWon = () => this.GameTopInfoCtrl.showWinLabel();
  }

  private stand(): void {
    // A window 1534 high gives (1534 - 1334) / 4 = 50, so the ground stands 50 lower. A window
    // below the designed height gives a negative value and raises it.
    const lower = (engine.view.height - DESIGNED) / 4;
    this.ground.forEach((node, i) => {
      node.y = this.heights[i]! - lower;
    });
  }

  override start(): void {
    super.start();
    this.btnBuy.forEach((button, i) => {
      const icon = button.getChildByName('sprIcon')!;
      const lift = (y: number) => () => {
        icon.y = y;
      };
      button.on('touchstart', lift(0), this);
      button.on('touchcancel', lift(UP), this);
      button.on('touchend', lift(UP), this);
      button.on('touchend', () => this.buy(i), this);
      this.btnBuyNdLock[i]!.node.on('touchend', () => laneSound('dull'), this);
    });
  }

  protected override onGameStart(): void {
    // A second call during an open battle must not throw the game back into digging.
    if (this.gameData.isOpen) return;
    super.onGameStart();
    this.initBtnView();
    this.gameData.startDigState();
  }

  /** Everybody on the lane stands still with it. */
  override onStage(stage: EvoluGameStage): void {
    super.onStage(stage);
    // Suspend sends true and Start sends false; other stages send nothing.
    if (stage === EvoluGameStage.Start || stage === EvoluGameStage.Suspend)
      this.sendEvent(this.events.pausedGame, stage === EvoluGameStage.Suspend);
    if (stage !== EvoluGameStage.Start) return;
    // splice(0) empties the list as it is read, so a base doesn't flash again at the next start.
    for (const base of this.aged.splice(0)) this.flash(base);
  }

  /** While the window shows the mine nobody would see it. */
  protected override flash(base: SideBase): void {
    // A base that ages several times during one dig is still noted only once.
    if (!this.gameData.mine.isOpen) super.flash(base);
    else if (!this.aged.includes(base)) this.aged.push(base);
  }

  // ---------------------------------------------------------------------------------------------- soldiers for food

  private initBtnView(): void {
    const isTested = PlayerMgr.getInstance().getGMData().getBadge();
    this.btnBuy.forEach((button, i) => {
      // There may be fewer recruits than buttons; those left over are hidden.
      const recruit = this.gameData.recruits[i];
      button.active = !!recruit;
      if (!recruit) return;
      labelOf(button, 'Layout/labNum').text = String(recruit.cost);
      button.getChildByName('ndTop')!.active = isTested;
      const { icon } = digGame.tables.getEnemySoldierCfgById(recruit.id)!;
      // The picture arrives later, when a new age may have replaced the recruits. Comparing the
      // ids keeps an old picture off a new soldier's button.
      this.loadSpriteFrame(EvoluBundelName.EvoluIcon, `TimeLine1/${icon}`, (frame) => {
        if (this.gameData.recruits[i]?.id === recruit.id)
          button.getChildByPath('sprIcon/picture')!.getComponent(Sprite)!.frame = frame;
      });
    });
    this.initGameView();
  }

  private initGameView(): void {
    this.labFood.text = this.labFoodDown.text = String(this.gameData.foodNum);
    this.showCovers();
  }

  private showCovers(): void {
    this.gameData.recruits.forEach((recruit, i) => {
      const cover = this.btnBuyNdLock[i]!;
      // With 3 of 4 seconds waited the cover fills 1 - 3 / 4 = 0.25. Too little food fills it
      // whole, and at 0 it is switched off.
      cover.fillRange = this.gameData.coverOf(recruit);
      cover.node.active = cover.fillRange > 0;
    });
  }

  protected override advance(dt: number): void {
    super.advance(dt);
    // The data counts the rest of its recruits without telling the view, so the covers are redrawn
    // with each advance.
    this.showCovers();
  }

  override onFood(): void {
    this.initGameView();
  }

  override onAge(base: SideBase): void {
    super.onAge(base);
    // The data renews its recruits only after the inherited ageUp has run, so the buttons are
    // drawn through the scheduler and not at once. An enemy's age doesn't touch them.
    if (base.campType === EvoluCampType.OurSide && this.gameData.isOpen) this.scheduleOnce(() => this.initBtnView());
  }

  private buy(i: number): void {
    // The data both checks and pays. It refuses when the recruit is missing, the battle isn't
    // running or food is short, and then no head hops.
    if (!this.gameData.buy(i)) return;
    SdkMgr.getInstance().shark();
    this.sendOff(i);
  }

  /** Whoever was hired hops to the gate. */
  private sendOff(i: number): void {
    const picture = this.btnBuy[i]!.getChildByPath('sprIcon/picture')!;
    const head = this.node.addChild(new Node('head'));
    Object.assign(head.addComponent(Sprite), { frame: picture.getComponent(Sprite)!.frame, sizeMode: 'custom' });
    head.setSize(HEAD, HEAD);
    head.worldPosition = picture.worldPosition;
    // The head is a child of this node, so the gate's world position has to be turned into this
    // node's coordinates.
    hop(head, this.node.toLocal(this.ndOurSideBase.getOutWpos()), HOP);
  }
}
