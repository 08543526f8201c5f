import { color, type Label, type Sprite, SpriteFrame, stopTweens, tween } from '@/engine';
import { enumVentrelGearType } from '@/player';
import { BoardPart } from './BoardPart';
import type { VentrelGearCtrlData } from './rules/VentrelGearCtrlData';
import type { VentrelSoldierData } from './rules/VentrelSoldierData';

const MORE = color('#08f61b');
const LESS = color('#f85454');
const WHITE = 0xffffff;
const FILL_SPEED = 3;
const FLASH = 0.2;
const LABEL_SCALE = 0.5;
const HEAD = 76;
const TOOL = 60;

/**
 * The middle of a soldier or tool gear, which stays upright while the gear turns: who or what it makes, in colour as far
 * as its energy goes, and how many of them a minute.
 */
export class VentrelGearRole extends BoardPart {
  spRoleIcon!: Sprite;
  /** The dark copy of the icon: its upper part covers what is still missing. */
  spRoleMask!: Sprite;
  lblSpeed!: Label;
  spDish!: Sprite;
  /** Light that rises behind the icon. */
  spEnergy!: Sprite;
  spStars!: Sprite;
  /** By the gear's level; soldiers only. */
  stars: SpriteFrame[] = [];
  soldierDishes: SpriteFrame[] = [];
  /** By the picture's name. */
  toolDishes: Record<string, SpriteFrame> = {};
  soldierEnergy!: SpriteFrame;
  toolEnergy!: SpriteFrame;
  gearData!: VentrelGearCtrlData;
  soldierData: VentrelSoldierData | undefined;
  isSkill = false;
  private _targetFillValue = 0;
  private _value = 0;
  private _colorTime = 0;
  private iconPath = '';

  init(gear: VentrelGearCtrlData): void {
    this.gearData = gear;
    this.isSkill = gear.cfg.Type !== enumVentrelGearType.Soldier;
    this.soldierData = this.board.soldierOf(gear);
    this.loadSkin();
  }

  loadSkin(): void {
    const { GearLevel, Img = '' } = this.gearData.cfg;
    const level = Math.min(GearLevel, this.soldierDishes.length) - 1;
    this.spDish.frame = this.isSkill ? this.toolDishes[Img] : this.soldierDishes[level];
    this.spEnergy.frame = this.isSkill ? this.toolEnergy : this.soldierEnergy;
    this.spStars.node.active = !this.isSkill;
    this.spStars.frame = this.stars[level];
    const size = this.isSkill ? TOOL : HEAD;
    for (const { node } of [this.spRoleIcon, this.spRoleMask]) node.setSize(size, size);
    if (this.isSkill) this.showIcon(this.board.world.bundles.pictures, `gears/${Img}`);
    else if (this.soldierData?.resCfg) {
      const [bundle, folder] = this.soldierData.resCfg.gearIconInfo;
      this.showIcon(bundle, folder + this.soldierData.resCfg.gearIconName);
    }
  }

  private showIcon(bundle: string, path: string): void {
    const id = `${bundle}:${path}`;
    if (id === this.iconPath) return;
    this.iconPath = id;
    // The gear may have merged while this was on its way.
    const isWanted = () => this.iconPath === id;
    this.loadLasting(bundle, path, SpriteFrame, isWanted, (frame) => {
      this.spRoleIcon.frame = this.spRoleMask.frame = frame;
    });
  }

  override update(dt: number): void {
    const goal = this._targetFillValue - 1;
    const fill = this.spRoleMask.fillRange;
    if (fill !== goal) this.showFill(fill + Math.max(-FILL_SPEED * dt, Math.min(FILL_SPEED * dt, goal - fill)));
    if (this._colorTime <= 0) return;
    this._colorTime -= dt;
    if (this._colorTime <= 0) this.lblSpeed.color = WHITE;
  }

  /** Shows how often the gear puts something out; a change flashes. */
  updateValue(value: number): void {
    if (this._value !== 0 && value !== this._value) this.flash(value > this._value);
    this._value = value;
    this.lblSpeed.text = String(value);
  }

  private flash(rises: boolean): void {
    const { node } = this.lblSpeed;
    this.lblSpeed.color = rises ? MORE : LESS;
    this._colorTime = FLASH;
    stopTweens(node);
    tween(node).to(0.1, { scale: 0.75 }).to(0.1, { scale: LABEL_SCALE }).start();
  }

  updateBar(energy: number): void {
    this._targetFillValue = Math.min(1, energy);
  }

  setBarValue(value: number): void {
    this._targetFillValue = value;
    this.showFill(value - 1);
  }

  showInfo(visible: boolean): void {
    this.spRoleMask.node.active = visible;
    this.lblSpeed.node.parent!.active = visible;
    if (!visible) this.setBarValue(1);
  }

  /** -1 is all dark, 0 full. The light keeps to the same height, although its disc is smaller than the icon. */
  private showFill(fill: number): void {
    this.spRoleMask.fillRange = fill;
    const { height } = this.spEnergy.node;
    const level = (1 + fill - 0.5) * this.spRoleMask.node.height;
    this.spEnergy.fillRange = Math.min(1, Math.max(0, level / height + 0.5));
  }
}
