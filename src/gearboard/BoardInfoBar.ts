/*
 * Writes a board's level, experience, meat and the battle's gold into labels, with the level data
 * and the event names coming from the subclass. Experience and meat are refreshed by events; gold
 * changes on screen only when `updateGold` is called. `init` hands over the object that the gold
 * is read from and fills everything once. World positions of the icons are remembered until the
 * bar is placed again.
 */
import { engine, type Label, type Node, type Sprite, type Vec2 } from '@/engine';
import { BaseCtrl, belowTop, flyPieces, Utils } from '@/framework';
import { mayDebug } from '@/platform';
import type { GearEvents } from './GearWorld';
import type { VentrelLevelDataMgr } from './rules/VentrelLevelDataMgr';

const DISTANCE = 145;
const DEBUG_TAPS = 5;
const DEBUG_MEAT = 100;

/** The bar above a battle that is fed by a board: its gold, its meat and the board's level. */
export abstract class BoardInfoBar extends BaseCtrl {
  lblGold!: Label;
  lblMuscle!: Label;
  ndGoldIcon!: Node;
  ndMuscleIcon!: Node;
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
  private taps = 0;

  protected abstract readonly level: VentrelLevelDataMgr;
  protected abstract readonly events: Pick<GearEvents, 'UpdateExp' | 'UpdateGearMuscle' | 'ShowUITop'>;

  override onLoad(): void {
    this.addEvent(this.events.UpdateExp, this.updateExpInfo);
    this.addEvent(this.events.UpdateGearMuscle, this.onMeat);
    // The hidden tap exists only where debugging is allowed; elsewhere no listener is added.
    if (mayDebug()) this.ndMuscleIcon.parent!.on('touchend', this.onDebugTap, this);
    this.place();
    engine.on('resize', this.place, this);
  }

  protected place(): void {
    this.node.y = belowTop(DISTANCE);
    // The bar has moved, so the remembered icon positions no longer hold; the getters work them
    // out again on the next call.
    this.goldWorldPos = this.muscleWorldPos = null;
  }

  init(gameData: { readonly goldNum: number }): void {
    // Keeps the object, not the number, so `updateGold` later reads its current `goldNum`.
    this.gameData = gameData;
    this.ndExp.active = !this.level.isDungeonLevel;
    this.updateExpInfo();
    this.updateMuscle();
    this.updateGold();
  }

  /** The home screen's bar makes room for this one. */
  setVisibleState(show: boolean): void {
    this.node.active = show;
    this.sendEvent(this.events.ShowUITop, !show);
  }

  updateExpInfo(): void {
    const { level } = this;
    // Without an entry for the level, or with a need of 0, the label says MAX.
    const need = level.gearExpCfg?.REXP;
    this.lblExp.text = String(level.getExpLevel());
    this.spExpBar.fillRange = level.getExpRate();
    // Rounded down and capped at the need: 87.6 of 120 reads 87/120, and 130 of 120 reads 120/120.
    this.lblExpNum.text = need ? `${Math.min(need, Math.floor(level.getCurExp()))}/${need}` : this.T('MAX');
  }

  updateMuscle(): void {
    this.lblMuscle.text = String(this.level.getGearMuscle());
  }

  updateGold(): void {
    this.lblGold.text = Utils.numberFomat(this.gameData.goldNum);
  }

  getGoldIconWorldPos(): Vec2 {
    // Worked out at the first call, so the bar should be in place by then.
    this.goldWorldPos ??= this.ndGoldIcon.worldPosition;
    return this.goldWorldPos;
  }

  getMuscleIconWorldPos(): Vec2 {
    this.muscleWorldPos ??= this.ndMuscleIcon.worldPosition;
    return this.muscleWorldPos;
  }

  private onMeat(worldPos?: Vec2): void {
    this.updateMuscle();
    // The event may come without a place; then the number changes and nothing flies.
    if (!worldPos) return;
    this.ndMuscleLayout.worldPosition = worldPos;
    this.flyGoldAni(this.ndMuscleLayout, this.ndMuscleIcon);
  }

  private onDebugTap(): void {
    this.taps++;
    // The count is not reset, so the meat comes at taps 5, 10, 15 and so on.
    if (this.taps % DEBUG_TAPS === 0) this.level.addGearMuscle(DEBUG_MEAT);
  }

  flyGoldAni(container: Node, target: Node): void {
    flyPieces(container, target);
  }
}
