import {
  instantiate,
  Label,
  type Node,
  Prefab,
  Sprite,
  type SpriteFrame,
  stopTweens,
  type Tween,
  tween,
  type Vec2,
} from '@/engine';
import { labelOf, OVCMString } from '@/framework';
import { EvoluGameStage, enumVentrelGearType, Gear, VentrelConfig } from '@/player';
import { BoardPart } from './BoardPart';
import { GearEffects } from './GearEffects';
import { directionOf } from './rules/GearMachine';
import type { VentrelGearCtrlData } from './rules/VentrelGearCtrlData';
import type { emGridDirection } from './rules/VentrelMapGrids';
import { emGearSkewState, emGridBornState, emMoveType } from './VentrelGameStu';
import { VentrelGearRole } from './VentrelGearRole';

const ON_TOP = 10;
const ABOVE_GEARS = 2;
const RECOIL = 6;
const THICKNESS = -6;
const LIFTED = 1.1;
const LIFTED_THICKNESS = -14;
const FLIGHT = 0.1;
const GLIDE = 0.22;
/** Degrees per second with which a gear finds its place between new neighbours. */
const MESHING_SPEED = 300;

export interface GearLook {
  readonly body: SpriteFrame;
  readonly thickness: SpriteFrame;
}
type Make = 'wood' | 'iron' | 'gold' | 'tool' | 'strength' | 'strengthOff' | 'pointer';
const SOLDIER_MAKES: readonly Make[] = ['wood', 'iron', 'gold'];

/** One gear on the board, in the hand or in the shop: it shows its data. */
export class VentrelGearCtrl extends BoardPart {
  /** The gear's pictures by what it is made of. */
  looks!: Readonly<Record<Make, GearLook>>;
  /** Middle of a strength gear, at work and not. */
  faces!: { readonly on: SpriteFrame; readonly off: SpriteFrame };
  /** The outline in the hand, and of a gear that would merge with the one in the hand. */
  strokes!: { readonly held: SpriteFrame; readonly merge: SpriteFrame };
  prefabRole!: Prefab;
  ctrlData!: VentrelGearCtrlData;
  roleCtrl: VentrelGearRole | null = null;
  skin!: Node;
  ndAngle!: Node;
  ui!: Node;
  text!: Label;
  strokeSkin!: Node;
  /** Lies below all gears of the board while the gear stands there. */
  thickness!: Node;
  private _ndLightning: Node | null = null;
  private lightState = false;
  private loadsLightning = false;
  private bubble: Node | null = null;
  private isWorking = false;
  private isFlying = false;
  private isWatching = false;
  private flight: Tween | null = null;
  private effects!: GearEffects;
  /** The half tooth by which the gear is turned, on its way to the right value. */
  private offset = 0;

  override onLoad(): void {
    this.findParts();
  }

  /** Gears are made before they are shown. */
  private findParts(): void {
    if (this.skin) return;
    const { node } = this;
    const child = (name: string) => node.getChildByName(name) as Node;
    this.skin = child('skin');
    this.ndAngle = child('ndAngle');
    this.ui = child('ui');
    this.strokeSkin = child('stroke');
    this.thickness = child('thickness');
    this.effects = new GearEffects(node, this.ui);
    this.text = labelOf(this.ui, 'plate/text');
    this.tag('full_tag').zIndex = ON_TOP;
  }

  private tag(name: string): Node {
    return this.ui.getChildByName(name)!;
  }

  /** An offer of the shop. */
  init(gearId: number, angle = 0, skew = emGearSkewState.None): void {
    const gear = this.board.createGear(gearId, angle);
    gear.skewState = skew;
    this.show(gear);
  }

  show(gear: VentrelGearCtrlData): void {
    this.findParts();
    this.ctrlData = gear;
    gear.node = this.node;
    this.loadSkin();
    this.showBornState();
    this.offset = this.skewAngle;
    this.synAnlge(true);
  }

  // ---------------------------------------------------------------------------------------------- looks

  loadSkin(): void {
    const { ctrlData } = this;
    const { gearType, cfg } = ctrlData;
    const isStrong = gearType === enumVentrelGearType.Strong;
    this.skin.getChildByName('arrow')!.active = ctrlData.isPointer;
    this.tag('hub').active = ctrlData.isPointer;
    this.tag('face').active = isStrong;
    this.tag('plate').active = isStrong;
    if (isStrong) this.text.text = `+${Math.round(ctrlData.strength * 100)}%`;
    this.showMake(this.make());
    if (!ctrlData.isProducer) return;
    if (!this.roleCtrl) {
      const badge = instantiate(this.prefabRole);
      this.ui.addChild(badge);
      badge.setSiblingIndex(this.tag('badge').getSiblingIndex());
      this.roleCtrl = badge.getComponent(VentrelGearRole)!;
    }
    this.roleCtrl.init(ctrlData);
    this.showRole();
    this.tag('full_tag').active = gearType === enumVentrelGearType.Tool && cfg.ID === Gear.Gold && this.isSpent;
  }

  /** Offers show what they make in full colour. */
  private showRole(): void {
    const { gridIndex, bornState, energyValue } = this.ctrlData;
    const isAtWork = gridIndex >= 0 && bornState !== emGridBornState.Video;
    this.roleCtrl?.showInfo(isAtWork);
    if (isAtWork) this.roleCtrl?.updateBar(energyValue);
  }

  private get isSpent(): boolean {
    return this.ctrlData.isOutSoldierFull;
  }

  private make(): Make {
    const { gearType, cfg } = this.ctrlData;
    switch (gearType) {
      case enumVentrelGearType.Pointer:
        return 'pointer';
      case enumVentrelGearType.Strong:
        return this.isWorking || this.ctrlData.gridIndex < 0 ? 'strength' : 'strengthOff';
      case enumVentrelGearType.Soldier:
        return SOLDIER_MAKES[Math.min(cfg.GearLevel, SOLDIER_MAKES.length) - 1];
      default:
        return 'tool';
    }
  }

  private showMake(make: Make): void {
    const { body, thickness } = this.looks[make];
    this.skin.getComponent(Sprite)!.frame = body;
    this.thickness.getComponent(Sprite)!.frame = thickness;
    this.tag('face').getComponent(Sprite)!.frame = make === 'strengthOff' ? this.faces.off : this.faces.on;
  }

  private showBornState(): void {
    const { bornState } = this.ctrlData;
    if (bornState === emGridBornState.LevelConfig) this.showFlag();
    else if (bornState === emGridBornState.Video) this.showVideoFlag();
  }

  showFlag(): void {
    const flag = this.tag('flag');
    flag.active = !this.ctrlData.isPointer;
    flag.zIndex = ON_TOP;
  }

  /** The gear waits under a bubble; a tap plays the video that frees it. */
  showVideoFlag(): void {
    const { bundles } = this.board.world;
    const isWanted = () => this.ctrlData.bornState === emGridBornState.Video && !this.bubble;
    this.loadLasting(bundles.pictures, 'prefabs/gear_video', Prefab, isWanted, (prefab) => {
      this.bubble = this.ui.addChild(instantiate(prefab), ON_TOP);
      this.bubble.on('touchend', this.onVideo, this);
    });
    this.ui.opacity = 190;
  }

  private onVideo(): void {
    const { world, level } = this.board;
    const { stage } = level;
    if (this.isWatching || stage === EvoluGameStage.End) return;
    const goOn = (): void => {
      this.isWatching = false;
      // Whatever else had halted it lets it go by itself, perhaps before the host answers.
      if (stage === EvoluGameStage.Start) this.sendEvent(world.events.GameStateToggle, stage);
    };
    this.isWatching = true;
    this.sendEvent(world.events.GameStateToggle, EvoluGameStage.Suspend);
    world.playVideo(() => {
      this.setFree();
      goOn();
    }, goOn);
  }

  /** Its video was watched: the gear is the player's. */
  private setFree(): void {
    const { board, ctrlData } = this;
    if (!this.isValid || ctrlData.bornState !== emGridBornState.Video) return;
    board.trackVideo('bubble', true);
    this.bubble?.destroy();
    this.bubble = null;
    this.ui.opacity = 255;
    board.freeVideoGear(ctrlData);
    this.showRole();
    this.sendEvent(board.world.events.UpdateStrongValue);
    this.effects.pop(1.25);
  }

  // ---------------------------------------------------------------------------------------------- angles

  private get skewAngle(): number {
    return this.ctrlData.skewState === emGearSkewState.Skew ? VentrelConfig.GearOffsetAngle : 0;
  }

  setGearSkewState(state: emGearSkewState): void {
    this.ctrlData.skewState = state;
  }

  synAnlge(withSkin: boolean): void {
    const { angle, cfg } = this.ctrlData;
    this.ndAngle.angle = angle;
    if (!withSkin) return;
    this.skin.angle = angle + (cfg.offsetAngle ?? 0) + this.offset;
    this.thickness.angle = this.skin.angle;
    this.updateStrokeAngle();
  }

  getPointDir(angle: number): emGridDirection | null {
    return directionOf(angle);
  }

  showStroke(): void {
    this.outline(this.strokes.held);
  }

  /** Invites the gear in the hand. */
  showMerge(): void {
    this.outline(this.strokes.merge);
    this.tag('invite').active = true;
    const { strokeSkin } = this;
    tween(strokeSkin).to(0.3, { opacity: 150 }).to(0.3, { opacity: 255 }).repeatForever().start();
  }

  private outline(frame: SpriteFrame): void {
    this.hideStroke();
    this.strokeSkin.getComponent(Sprite)!.frame = frame;
    this.strokeSkin.active = true;
    this.updateStrokeAngle();
  }

  hideStroke(): void {
    stopTweens(this.strokeSkin);
    this.strokeSkin.opacity = 255;
    this.strokeSkin.active = false;
    this.tag('invite').active = false;
  }

  updateStrokeAngle(): void {
    if (this.strokeSkin.active) this.strokeSkin.angle = this.skin.angle;
  }

  /** Draws a frame; the turning itself is the machine's. */
  updateDeltaTime(dt: number): void {
    if (!this.ctrlData) return;
    this.updateToolTime();
    const goal = this.skewAngle;
    if (this.offset !== goal) {
      const step = MESHING_SPEED * dt;
      this.offset += Math.max(-step, Math.min(step, goal - this.offset));
    }
    if (!this.ctrlData.isDrageMove) this.synAnlge(true);
  }

  /** The speed gear sparkles for as long as it works. */
  updateToolTime(): void {
    this.showLightning(this.board.level.getAngleSpeedMul() > 1);
  }

  showLightning(on: boolean): void {
    if (this.ctrlData.cfg.ID !== Gear.Speed || on === this.lightState) return;
    this.lightState = on;
    if (this._ndLightning) this._ndLightning.active = on;
    else if (on && !this.loadsLightning) {
      this.loadsLightning = true;
      const isWanted = () => true;
      this.loadLasting(this.board.world.bundles.prefabs, 'gears/gear_lightning', Prefab, isWanted, (prefab) => {
        this._ndLightning = this.ui.addChild(instantiate(prefab), ON_TOP);
        this._ndLightning.active = this.lightState;
      });
    }
  }

  // ---------------------------------------------------------------------------------------------- energy and strength

  /** A strength gear that strengthens nobody is grey. */
  showStrength(): void {
    const { gearType, gridIndex } = this.ctrlData;
    if (gearType === enumVentrelGearType.Strong) this.setWorking(this.board.grid.isAtWork(gridIndex));
  }

  private setWorking(on: boolean): void {
    this.isWorking = on;
    this.showMake(this.make());
  }

  /** Outputs per minute; below ten with a decimal, so that a small bonus shows too. */
  updateRoleSpeed(perMinute: number): void {
    this.roleCtrl?.updateValue(Number(OVCMString.formatNumber(perMinute, perMinute < 9.95 ? 1 : 0)));
  }

  checkFull(): void {
    this.board.checkFull(this.ctrlData);
    this.tag('full_tag').active = this.isSpent;
  }

  /** A step's energy has arrived. */
  charge(): void {
    this.roleCtrl?.updateBar(this.ctrlData.energyValue);
  }

  /** The gear swells, light behind its badge, and out comes what it makes. */
  produce(): void {
    this.roleCtrl?.setBarValue(1);
    this.charge();
    this.checkFull();
    this.effects.burst();
  }

  /** What a pointer does when it strikes: it jumps back from the tooth, and sparks fly. */
  knock(towards: Vec2): void {
    if (this.ctrlData.isDrageMove || this.isFlying) return;
    this.effects.sparks(towards);
    const { x, y } = this.place;
    this.node.setPosition(x - towards.x * RECOIL, y - towards.y * RECOIL);
    this.move(0.16, { x, y });
  }

  /** It can't be moved. */
  refuse(): void {
    this.effects.shake();
  }

  // ---------------------------------------------------------------------------------------------- moving

  /** The middle of its cell. */
  private get place(): Vec2 {
    return this.board.grid.gridMap!.getPosByIndex(this.ctrlData.gridIndex);
  }

  private move(seconds: number, to: Vec2, arrived?: () => void): void {
    this.flight?.stop();
    this.flight = tween(this.node)
      .to(seconds, to, { easing: 'quadOut' })
      .call(() => arrived?.())
      .start();
  }

  /** In the hand a gear is larger and casts its thickness lower. */
  lift(): void {
    stopTweens(this.node);
    this.isFlying = false;
    this.ctrlData.isDrageMove = true;
    this.node.scale = LIFTED;
    this.takeThickness();
    this.thickness.y = LIFTED_THICKNESS;
    this.showStroke();
  }

  letGo(): void {
    this.ctrlData.isDrageMove = false;
    this.thickness.y = THICKNESS;
    this.hideStroke();
  }

  /** Flies to a cell. The board knows already who stands where. */
  moveToTargetGrid(cell: number, move: emMoveType, landed?: () => void): void {
    const { grid } = this.board;
    this.isFlying = true;
    if (move === emMoveType.Merge) {
      const target = grid.getGear(cell);
      this.move(FLIGHT, grid.gridMap!.getPosByIndex(cell), () => {
        this.node.destroy();
        target?.node?.getComponent(VentrelGearCtrl)?.receive();
      });
      return;
    }
    if (move === emMoveType.MoveToNewPos) this.showRole();
    tween(this.node).to(FLIGHT, { scale: 1 }).start();
    this.move(move === emMoveType.BackToOrigin ? GLIDE : FLIGHT, this.place, () => {
      this.isFlying = false;
      landed?.();
    });
  }

  /** Another gear has flown into this one. */
  private receive(): void {
    this.loadSkin();
    this.effects.merge(this.skin.angle);
    this.nameSoldier();
  }

  /** A merge is worth somebody stronger, whatever the badge counts: his name rises from the gear. */
  private nameSoldier(): void {
    const { board, ctrlData, node } = this;
    const soldier = board.soldierOf(ctrlData)?.roleCfg;
    if (!soldier) return;
    const born = this.tag('born');
    born.getComponent(Label)!.text = this.T(
      soldier[`name${board.world.player.getUserData().getTimeLineNum(true)}`] ?? '',
    );
    stopTweens(born);
    tween(born)
      .set({ active: true, opacity: 255, y: 30, scale: 0.4 })
      .call(() => {
        node.zIndex = ABOVE_GEARS;
      })
      .to(0.2, { y: 58, scaleX: 1, scaleY: 1 }, { easing: 'backOut' })
      .delay(1)
      .to(0.25, { y: 76, opacity: 0 })
      .set({ active: false })
      .call(() => {
        node.zIndex = 0;
      })
      .start();
  }

  /** Lays the thickness below all gears, where it can't cover a neighbour's tooth. */
  settle(layer: Node): void {
    this.node.zIndex = this.ctrlData.isPointer ? ABOVE_GEARS : 0;
    this.thickness.parent = layer;
    this.thickness.setPosition(this.place.x, this.place.y + THICKNESS);
  }

  private takeThickness(): void {
    this.node.addChild(this.thickness);
    this.thickness.setSiblingIndex(0);
    this.thickness.setPosition(0, THICKNESS);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.thickness.destroy();
  }
}
