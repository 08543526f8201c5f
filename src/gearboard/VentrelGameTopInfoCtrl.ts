import { engine, type Label, type Node, type Sprite, type Vec2 } from '@/engine';
import { belowTop, flyPieces, Utils } from '@/framework';
import { Platform, PlatformSetting, SdkMgr, SwitchID } from '@/platform';
import { BoardPart } from './BoardPart';

const DISTANCE = 145;
const DEBUG_TAPS = 5;
const DEBUG_MEAT = 100;

/** Their taps on the meat bring some. */
function isTesters(): boolean {
  const { currentPlatform } = PlatformSetting;
  const isTestBuild = currentPlatform === Platform.WEB_LINK || currentPlatform === Platform.EDITOR;
  return isTestBuild || SdkMgr.getInstance().getCheckVersion(SwitchID.ShenHe_ABD);
}

/** The bar above a battle: its gold, meat, the board's level and the ad tickets. */
export class VentrelGameTopInfoCtrl extends BoardPart {
  lblGold!: Label;
  lblMuscle!: Label;
  ndGoldIcon!: Node;
  ndMuscleIcon!: Node;
  // Only where there are ad tickets.
  lblAD: Label | null = null;
  ndADIcon: Node | null = null;
  NDad: Node | null = null;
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
    this.addEvent(world.events.UpdateExp, this.updateExpInfo);
    this.addEvent(world.events.UpdateGearMuscle, this.onMeat);
    const { tickets } = world;
    if (tickets) {
      this.addEvent(tickets.changed, this.updateAD);
      this.NDad?.on('touchend', () => this.openUI(tickets.store), this);
    }
    if (isTesters()) this.ndMuscleIcon.parent!.on('touchend', this.onDebugTap, this);
    this.place();
    engine.on('resize', this.place, this);
  }

  private place(): void {
    this.node.y = belowTop(DISTANCE);
    this.goldWorldPos = this.muscleWorldPos = this.ADPos = null;
  }

  init(gameData: { readonly goldNum: number }): void {
    const { world, level } = this.board;
    this.gameData = gameData;
    if (this.NDad) this.NDad.active = !!world.tickets?.isShown;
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
    const { tickets } = this.board.world;
    if (this.lblAD && tickets) this.lblAD.text = Utils.numberFomat(tickets.count());
  }

  getGoldIconWorldPos(): Vec2 {
    this.goldWorldPos ??= this.ndGoldIcon.worldPosition;
    return this.goldWorldPos;
  }

  getMuscleIconWorldPos(): Vec2 {
    this.muscleWorldPos ??= this.ndMuscleIcon.worldPosition;
    return this.muscleWorldPos;
  }

  getADIconWorldPos(): Vec2 | null {
    this.ADPos ??= this.ndADIcon?.worldPosition ?? null;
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

  flyGoldAni(container: Node, target: Node): void {
    flyPieces(container, target);
  }
}
