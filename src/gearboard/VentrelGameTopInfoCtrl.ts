import { engine, type Label, type Node, type Sprite, stopTweens, tween, type Vec2 } from '@/engine';
import { Utils } from '@/framework';
import { BoardPart } from './BoardPart';

const TALL = 2.1;
const DEBUG_TAPS = 5;
const DEBUG_MEAT = 100;

/** The bar above a battle: its gold, meat, the board's level and the ad tickets. */
export class VentrelGameTopInfoCtrl extends BoardPart {
  lblGold!: Label;
  lblMuscle!: Label;
  ndGoldIcon!: Node;
  ndMuscleIcon!: Node;
  lblAD!: Label;
  ndADIcon!: Node;
  NDad!: Node;
  lblExp!: Label;
  /** Experience that was gathered, and needed. */
  lblExpNum!: Label;
  spExpBar!: Sprite;
  /** The pieces of meat that fly in. */
  ndMuscleLayout!: Node;
  ndExp!: Node;
  gameData: { readonly goldNum: number } = { goldNum: 0 };
  private goldWorldPos: Vec2 | null = null;
  private muscleWorldPos: Vec2 | null = null;
  private ADPos: Vec2 | null = null;
  private taps = 0;

  override onLoad(): void {
    const { world } = this.board;
    this.addEvent(world.refreshAd, this.updateAD);
    this.addEvent(world.events.UpdateExp, this.updateExpInfo);
    this.addEvent(world.events.UpdateGearMuscle, this.onMeat);
    this.NDad.on('touchend', () => this.openUI(world.screens.store), this);
    if (world.isDebug) this.ndMuscleIcon.parent!.on('touchend', this.onDebugTap, this);
    this.place();
    engine.on('resize', this.place, this);
  }

  /** Below the rounded corners and cameras of tall phones. */
  private place(): void {
    const { width, height } = engine.view;
    this.node.y = height / 2 - (height / width >= TALL ? 245 : 145);
    this.goldWorldPos = this.muscleWorldPos = this.ADPos = null;
  }

  init(gameData: { readonly goldNum: number }): void {
    const { world, level } = this.board;
    this.gameData = gameData;
    this.NDad.active = world.showsTickets;
    this.ndExp.active = !level.isDungeonLevel;
    this.updateExpInfo();
    this.updateMuscle();
    this.updateGold();
    this.updateAD();
  }

  /** The home screen's bar makes room for this one. */
  setVisibleState(show: boolean): void {
    this.node.active = show;
    this.sendEvent(this.board.world.events.ShowUITop, !show);
  }

  updateExpInfo(): void {
    const { level } = this.board;
    const need = level.gearExpCfg?.REXP;
    this.lblExp.text = String(level.getExpLevel());
    this.spExpBar.fillRange = level.getExpRate();
    this.lblExpNum.text = need ? `${Math.min(need, Math.floor(level.getCurExp()))}/${need}` : this.T('MAX');
  }

  updateMuscle(): void {
    this.lblMuscle.text = String(this.board.level.getGearMuscle());
  }

  updateGold(): void {
    this.lblGold.text = Utils.numberFomat(this.gameData.goldNum);
  }

  updateAD(): void {
    this.lblAD.text = Utils.numberFomat(this.board.world.player.getUserData().getADNum());
  }

  /** In the space of the bar's parent. */
  getGoldIconWorldPos(): Vec2 {
    this.goldWorldPos ??= this.node.parent!.toLocal(this.ndGoldIcon.worldPosition);
    return this.goldWorldPos;
  }

  getMuscleIconWorldPos(): Vec2 {
    this.muscleWorldPos ??= this.ndMuscleIcon.worldPosition;
    return this.muscleWorldPos;
  }

  getADIconWorldPos(): Vec2 {
    this.ADPos ??= this.ndADIcon.worldPosition;
    return this.ADPos;
  }

  private onMeat(worldPos?: Vec2): void {
    this.updateMuscle();
    if (!worldPos) return;
    this.ndMuscleLayout.worldPosition = worldPos;
    this.flyGoldAni(this.ndMuscleLayout, this.ndMuscleIcon);
  }

  private onDebugTap(): void {
    this.taps++;
    if (this.taps % DEBUG_TAPS === 0) this.board.level.addGearMuscle(DEBUG_MEAT);
  }

  /** The pieces burst out of the container, hang for a moment and fly to the icon, which swells with each. */
  flyGoldAni(container: Node, target: Node): void {
    const goal = container.toLocal(target.worldPosition);
    const pieces = container.children;
    pieces.forEach((piece, i) => {
      const wait = 0.04 * i;
      const direction = Utils.randomRang(0, 360) * (Math.PI / 180);
      const distance = Utils.randomRang(200, 300);
      const burst = { x: Math.cos(direction) * distance, y: Math.sin(direction) * distance };
      stopTweens(piece);
      Object.assign(piece, { active: true, x: 0, y: 0, scale: 0.5, opacity: 0 });
      tween(piece)
        .delay(wait)
        .set({ opacity: 255 })
        .to(0.2, burst, { easing: 'quadOut' })
        .to(0.03, { scale: Utils.randomRang(18, 30) / 10 })
        .to(0.02, { scale: 1 })
        .delay(0.2 + wait)
        .to(0.04 * pieces.length + 0.05, goal, { easing: 'quadIn' })
        .call(() => {
          piece.active = false;
          this.swell(target);
        })
        .start();
    });
  }

  private swell(icon: Node): void {
    stopTweens(icon);
    icon.scale = 1;
    tween(icon).to(0.05, { scale: 1.5 }).to(0.1, { scale: 1 }).start();
  }
}
