import { type Node, Sprite, type TouchEvent, tween } from '@/engine';
import { AudioMgr, OVCMAnimation, UIMgr } from '@/framework';
import type { GuideRow } from '@/player';
import { emMoveType } from '../VentrelGameStu';
import { VentrelGearCtrl } from '../VentrelGearCtrl';
import type { VentrelGrid } from '../VentrelGrid';
import type { VentrelShop } from '../VentrelShop';
import { GuideGearBase } from './GuideGearBase';
import { emVentrelGuideType, VentrelGuideStu } from './VentrelGuideStu';

const DIMMED = 125;

/** The first battle's lessons: buy gears, place them, go on, merge two. */
export class GuideGearGameGrid extends GuideGearBase {
  ventrelGrid!: VentrelGrid;
  gearShop!: VentrelShop;
  /** Forgets the running drag step. */
  private dropStep: (() => void) | null = null;

  override onLoad(): void {
    this.addEvent(this.board.world.events.Guide_Shop, this.onGuideShop);
  }

  onGuideShop(): void {
    this.dropStep?.();
    const { player, tables } = this.board.world;
    const step = player.getGearGuideData().getGameShopGuideID();
    const row = tables.getGuideCfg(step);
    if (!row) this.endLesson();
    else if (row.ShopGears) {
      const [first = 0, second = 0, third = 0] = row.ShopGears;
      this.guideMoveGear(step, row, second > 0 ? 2 : first > 0 ? 1 : third > 0 ? 3 : 2);
    } else this.guideClickShop(step, row);
  }

  /** Drag an offer to a cell. */
  guideMoveGear(id: number, row: GuideRow, slot: number): void {
    const { gearShop, ventrelGrid } = this;
    const { grid, world } = this.board;
    const gear = gearShop.getGearFromItem(slot);
    const cell = gear && this.targetCell(gear, (row.Pos ?? 0) - 1);
    if (!gear || cell === null || cell === undefined) {
      this.endLesson();
      return;
    }
    this.affordOffer(slot);
    this.sendEvent(world.events.ShowPause, false);
    const step = new VentrelGuideStu().pointAt(gear, row.Mask === 1);
    step.clickType = emVentrelGuideType.Guide_Move;
    step.showHand = row.ReplaceFinger === 1;
    const { measure } = step;
    // The gear itself may be in the player's hand, or on its way back.
    const home = gear.parent!;
    step.measure = () => {
      measure();
      step.moveStartPos = home.worldPosition;
      step.moveEndPos = grid.gridMap!.getGridWorldPos(cell);
    };
    step.measure();
    // Another finger may lie on the glass, or come and go.
    const mayLead = ({ id }: TouchEvent) => !ventrelGrid.dragGrid || ventrelGrid.touchID === id;
    // Only the gear that the hand shows can be taken: the next step needs the others.
    step.touchStartCall = (touch) => {
      // The price reaches into the offer that can be dragged.
      if (!mayLead(touch) || gearShop.isOnPrice(slot, touch)) return;
      if (gearShop.checkDrageInShopGear(touch)?.gear !== gear) return;
      ventrelGrid.touchID = touch.id;
      ventrelGrid.touchStart(touch, true);
    };
    step.touchMoveCall = (touch) => mayLead(touch) && ventrelGrid.touchMove(touch, true);
    step.touchCancelCall = (touch) => mayLead(touch) && ventrelGrid.touchUp(touch, true, cell);
    step.touchEndCall = (touch) => {
      if (!mayLead(touch)) return;
      // A tap on the price is as good: the gear finds its way alone.
      if (!ventrelGrid.dragGrid && gearShop.isOnPrice(slot, touch)) {
        ventrelGrid.touchStart({ ...touch, ...gear.worldPosition } as TouchEvent, true);
        const held = ventrelGrid.dragGrid as VentrelGearCtrl | null;
        if (held) held.node.worldPosition = step.moveEndPos;
      }
      ventrelGrid.touchUp(touch, true, cell);
    };
    gearShop.btnPlay.opacity = DIMMED;
    const marker = this.mark(cell);
    const onPlaced = (): void => {
      this.afterStep(() => this.goOn());
      this.dropStep?.();
      UIMgr.getInstance().closeById(world.screens.guide);
    };
    ventrelGrid.node.on('Touch_Guide_End', onPlaced, this);
    this.dropStep = () => {
      this.dropStep = null;
      ventrelGrid.node.off('Touch_Guide_End', onPlaced, this);
      marker.destroy();
    };
    this.openStep(id, step, { fail: () => this.endLesson() });
  }

  /** The cell of the lesson, or another one where something stands in the way; null if nothing is free. */
  private targetCell(gear: Node, cell: number): number | null {
    const { grid } = this.board;
    const { ctrlData } = gear.getComponent(VentrelGearCtrl)!;
    const data = grid.gridMap?.getGridDataByIndex(cell);
    const fits = data && (!data.gear || grid.getMoveType(ctrlData, cell) === emMoveType.Merge);
    return fits ? cell : (grid.findBestGrid() ?? null);
  }

  /** No lesson fails for want of meat. */
  private affordOffer(slot: number): void {
    const { level } = this.board;
    const missing = (this.gearShop.showList[slot - 1]?.price ?? 0) - level.getGearMuscle();
    if (missing > 0) level.addGearMuscle(missing);
  }

  /** A sign on the cell where the gear belongs. */
  private mark(cell: number): Node {
    const { grid, world } = this.board;
    const marker = this.ventrelGrid.addMarker(grid.gridMap!.getPosByIndex(cell));
    this.loadSpriteFrame(world.bundles.pictures, 'gears/cl_xs', (frame) => {
      if (marker.isValid) marker.getComponent(Sprite)!.frame = frame;
    });
    marker.scale = 0.75;
    tween(marker).to(0.2, { scale: 0.85 }).to(0.2, { scale: 0.75 }).repeatForever().start();
    return marker;
  }

  private goOn(): void {
    if (this.board.world.player.getGearGuideData().getGameShopGuideID() > 0) this.onGuideShop();
    else this.endLesson();
  }

  /** The shop is the player's. */
  private endLesson(): void {
    this.dropStep?.();
    const { gearShop } = this;
    gearShop.showGuideInfo(false);
    gearShop.btnPlay.opacity = 255;
    this.sendEvent(this.board.world.events.ShowPause, true);
    gearShop.randomGears();
    gearShop.refreshPayMuscle();
  }

  /** Let the battle go on. */
  guideClickShop(id: number, row: GuideRow): void {
    const { gearShop } = this;
    const { btnPlay } = gearShop;
    this.sendEvent(this.board.world.events.ShowPause, false);
    btnPlay.opacity = 255;
    const step = new VentrelGuideStu().pointAt(btnPlay, row.Mask === 1);
    step.clickCall = () => {
      AudioMgr.getInstance().playAudioButtonClicked();
      OVCMAnimation.inst.touchEffect(btnPlay);
      gearShop.onPlay();
    };
    this.openStep(id, step, { fail: () => this.endLesson() });
  }
}
