/*
 * Draws the board and turns touches into moves, while the rules behind this.board decide what is
 * allowed. Each frame the machine advances first and reports through the listener, then the gears
 * are drawn. A drag runs from touchStart through pickUp and touchMove to touchUp, which sells the
 * gear, gives it back or hands it to moveToNewGrid; there an offer is paid for before put drops
 * it. Whenever links between gears change, updateStrongValues renews strengths, speeds and cell
 * lights. Touches and frames have no effect until there is a grid map, so initGame comes first.
 */
import { instantiate, Node, type Prefab, Sprite, type TouchEvent, type Vec2 } from '@/engine';
import { type AudioId, AudioMgr } from '@/framework';
import { EvoluGameStage, EvoluParameter, enumVentrelGearType } from '@/player';
import { BoardPart } from './BoardPart';
import type { GearPanel } from './GearPanel';
import type { GearListener } from './rules/GearBoard';
import type { VentrelGearCtrlData } from './rules/VentrelGearCtrlData';
import { emGridDirection, type VentrelMapGrids } from './rules/VentrelMapGrids';
import { emGearState, type emGridBornState, emMoveType } from './VentrelGameStu';
import { VentrelGearCtrl } from './VentrelGearCtrl';

const HELD = 3;
/** After a gear has begun to fly nothing can be picked up for so long. */
const FLIGHT_LOCK = 0.1;
/** Opacity of the light on free cells; and there of plus and light if no gear would turn. */
const FREE = 110;
/** A gear hovers above the finger: no further than this over the first row it still belongs there. */
const OVER = 50;
const IDLE = { plus: 70, light: 40 };
const NO_ROOM = '没有可放置的位置';

const TOWARDS: Readonly<Record<emGridDirection, Vec2>> = {
  [emGridDirection.Left]: { x: -1, y: 0 },
  [emGridDirection.Down]: { x: 0, y: -1 },
  [emGridDirection.Right]: { x: 1, y: 0 },
  [emGridDirection.Up]: { x: 0, y: 1 },
};

/** The board in the battle view: cells, gears, and the finger that moves them. */
export class VentrelGrid extends BoardPart {
  /** One child for each cell, in order. */
  ndGrids!: Node;
  /** The thickness of all gears, below them. */
  ndShadows!: Node;
  ndGears!: Node;
  drageRoot!: Node;
  /** As large as the window: drags may begin in the shop. */
  ndTouch!: Node;
  prefabGear!: Prefab;
  gearShop!: GearPanel;
  /**
   * Set for FLIGHT_LOCK seconds when a flight starts; meanwhile touchStart and onBuy do nothing.
   */
  isGearMoving = false;
  /**
   * The finger being followed, or null. It stays claimed until that finger lifts or the board is
   * cleared, even if it picked up nothing, so a second finger can't interfere.
   */
  touchID: number | null = null;
  dragGrid: VentrelGearCtrl | null = null;
  private _touchGearOffsetPos: Vec2 = { x: 0, y: 0 };
  /**
   * Speed multiplier for which the labels were last worked out; update compares it to learn when
   * they are out of date.
   */
  private shownSpeed = 1;
  private shownTarget: number | null = null;
  /** Free cells on which a gear would turn. */
  private driven: readonly number[] = [];

  override onLoad(): void {
    const { world } = this.board;
    // With the default, a finger at (100, -200) holds its gear at (100, -150).
    const [x, y] = world.tables.getParam('GearTouchOffSet', [0, 50]);
    this._touchGearOffsetPos = { x, y };
    this.listenToTouches();
    this.gearShop.node.on('active', this.showCells, this);
    this.gearShop.node.on('buy', this.onBuy, this);
    const { events } = world;
    this.addEvent(events.AddGear, this.onAddGear);
    this.addEvent(events.AddVideoGear, this.onAddVideoGear);
    this.addEvent(events.UpdateStrongValue, this.updateStrongValues);
    this.addEvent(events.CheckGearFull, this.onCheckGearFull);
    this.addEvent(events.GameStateChange, this.onGameStateChange);
  }

  getGridMap(): VentrelMapGrids | null {
    return this.board.grid.gridMap;
  }

  // ---------------------------------------------------------------------------------------------- a battle

  /** `lane`: the node in whose space soldiers are sent out. */
  initGame(lane?: Node): void {
    const { board } = this;
    const { grid } = board;
    // Cleared before opening: gears reported through the listener become nodes in these same
    // layers, and clearing later would destroy them.
    this.clearGears();
    board.open(this.listener);
    const { width, height } = grid.getGridMapSize();
    // Cell positions count from the upper left corner, so a board of 600 by 400 puts its layers at
    // (-300, 200) to be centred.
    for (const node of [this.ndGrids, this.ndShadows, this.ndGears]) node.setPosition(-width / 2, height / 2);
    this.drageRoot.worldPosition = this.ndGrids.worldPosition;
    for (const [i, cell] of this.ndGrids.children.entries()) cell.setPosition(grid.gridMap!.getPosByIndex(i));
    grid.gridMap!.ndRoot = this.ndGrids;
    if (lane) grid.initTroopRootPos(lane, this.ndGrids);
    this.updateStrongValues();
  }

  /** The rules tell what there is to see. */
  private readonly listener: GearListener = {
    added: (gear) => this.show(gear),
    pointed: (pointer, direction, struck) => this.onPointed(pointer, direction, struck),
    charged: (gear) => this.ctrlOf(gear).charge(),
    produced: (gear) => this.onProduced(gear),
  };

  endClear(): void {
    this.clearGears();
    this.board.close();
  }

  /**
   * Ends a drag in progress as well: with touchID null the later events of that finger are
   * ignored, and the gear in the hand goes with its layer.
   */
  private clearGears(): void {
    this.touchID = null;
    this.dragGrid = null;
    this.isGearMoving = false;
    this.gearShop.isMoving = false;
    this.sendEvent(this.board.world.events.ShowSellInfo, false);
    for (const layer of [this.drageRoot, this.ndGears, this.ndShadows]) layer.destroyAllChildren();
  }

  getGearNode(): Node {
    return instantiate(this.prefabGear);
  }

  /** `cell` is counted from 1. */
  addGear(id: number, cell: number, angle: number, bornState: emGridBornState): void {
    // The rules count cells from 0, so cell 1 becomes 0.
    this.board.addGear(id, cell - 1, bornState, angle);
  }

  private show(gear: VentrelGearCtrlData): void {
    const node = this.getGearNode();
    const ctrl = node.getComponent(VentrelGearCtrl)!;
    this.ndGears.addChild(node);
    node.setPosition(this.board.grid.gridMap!.getPosByIndex(gear.gridIndex));
    // Has to come before settle, which reads the data set here, both for this gear and when it
    // sorts the whole layer.
    ctrl.show(gear);
    this.settle(ctrl);
  }

  private settle(ctrl: VentrelGearCtrl): void {
    ctrl.settle(this.ndShadows);
    // Lower rows lie above: their stars reach into the row above them.
    const place = (node: Node) => node.getComponent(VentrelGearCtrl)?.ctrlData.gridIndex ?? 0;
    this.ndGears.sortChildren((one, other) => place(one) - place(other));
  }

  // ---------------------------------------------------------------------------------------------- events

  private onAddGear(id: number): void {
    if (this.board.addSomewhere(id)) this.updateStrongValues();
    else this.tip(NO_ROOM);
  }

  private onAddVideoGear(id: number, cell: number): void {
    this.board.addVideoGear(id, cell);
  }

  private onCheckGearFull(): void {
    if (this.board.world.soldierCaps) for (const ctrl of this.gears()) ctrl.checkFull();
  }

  private onGameStateChange(stage: EvoluGameStage): void {
    const { level } = this.board;
    level.stage = stage;
    // Every stage other than Start counts as a pause.
    level.setState(stage === EvoluGameStage.Start ? emGearState.Playing : emGearState.Pause);
  }

  // ---------------------------------------------------------------------------------------------- the machine

  private ctrlOf(gear: VentrelGearCtrlData): VentrelGearCtrl {
    return gear.node!.getComponent(VentrelGearCtrl)!;
  }

  private gears(): VentrelGearCtrl[] {
    // Goes by the grid, so a gear lifted from the board is still included, while offers in the
    // shop are not.
    return this.board.grid.getGears().map((gear) => this.ctrlOf(gear));
  }

  override update(dt: number): void {
    const { world, grid, level, machine } = this.board;
    if (!grid.gridMap) return;
    // Battle speed stretches time for rules and drawing alike: at addSpeed 2 a frame of 0.016 s
    // counts as 0.032 s, so the picture keeps pace with the machine.
    const time = dt * world.player.addSpeed;
    machine.update(time);
    for (const ctrl of this.gears()) ctrl.updateDeltaTime(time);
    if (this.shownSpeed !== level.getAngleSpeedMul()) this.showSpeeds();
  }

  pointerMotivation(pointerCell: number): void {
    this.board.machine.pointerMotivation(pointerCell);
  }

  private onPointed(
    pointer: VentrelGearCtrlData,
    direction: emGridDirection | null,
    struck: VentrelGearCtrlData | null,
  ): void {
    const ctrl = this.ctrlOf(pointer);
    if (struck && direction !== null) {
      this.play(this.board.world.sounds.crash);
      ctrl.knock(TOWARDS[direction]);
    }
    // Sent whether or not a gear was struck, so direction can be null here.
    this.sendEvent(this.board.world.events.PointerRotationFinished, ctrl, direction);
  }

  private onProduced(gear: VentrelGearCtrlData): void {
    const { grid, world } = this.board;
    const ctrl = this.ctrlOf(gear);
    const place = grid.getTroopPos(gear.gridIndex);
    ctrl.produce();
    // Tools act through their configuration, soldiers through the data their badge has looked up;
    // both start from the gear's cell.
    if (gear.gearType === enumVentrelGearType.Tool) this.sendEvent(world.events.UseSkill, gear.cfg, place);
    else this.sendEvent(world.events.SendSoldierOut, ctrl.roleCtrl?.soldierData, place);
  }

  /** Links have changed: who strengthens whom, how much comes out, and where another gear would turn. */
  updateStrongValues(): void {
    // Recalculated first, because the views below read their values from the rules.
    this.board.updateStrongValues();
    for (const ctrl of this.gears()) ctrl.showStrength();
    this.showSpeeds();
    this.showCells();
  }

  private showSpeeds(): void {
    const { level, machine } = this.board;
    this.shownSpeed = level.getAngleSpeedMul();
    for (const ctrl of this.gears()) ctrl.updateRoleSpeed(machine.outputsPerMinute(ctrl.ctrlData));
  }

  // ---------------------------------------------------------------------------------------------- touches

  private listenToTouches(): void {
    const { ndTouch } = this;
    const follow = (handler: (touch: TouchEvent) => void) => (touch: TouchEvent) => {
      // Events of other fingers are dropped here; touchstart needs no such filter, as onTouchStart
      // claims the finger itself.
      if (touch.id === this.touchID) handler.call(this, touch);
    };
    ndTouch.on('touchstart', this.onTouchStart, this);
    ndTouch.on('touchmove', follow(this.touchMove), this);
    ndTouch.on('touchend', follow(this.touchUp), this);
    // A cancelled touch ends like a lifted finger; otherwise the gear would hang in the hand and
    // the claimed id would block new touches.
    ndTouch.on('touchcancel', follow(this.touchUp), this);
  }

  private onTouchStart(touch: TouchEvent): void {
    if (this.touchID !== null) return;
    this.touchID = touch.id;
    this.touchStart(touch);
  }

  touchStart(touch: TouchEvent, isGuide = false): void {
    const { grid, world } = this.board;
    if (this.isGearMoving || this.dragGrid || !grid.gridMap) return;
    // During a lesson only touches passed on with isGuide may pick something up.
    if (this.gearShop.isTeaching && !isGuide) return;
    const gear = grid.getGear(grid.gridMap.getIndexByPos(this.ndGrids.toLocal(touch)));
    if (gear) {
      if (!gear.isCanMove()) {
        this.ctrlOf(gear).refuse();
        return;
      }
      this.pickUp(this.ctrlOf(gear), touch);
      this.sendEvent(world.events.ShowSellInfo, true, gear.cfg);
      return;
    }
    // Offers count only where no gear of the board lies under the finger, and only while the shop
    // is shown.
    const offer = this.gearShop.node.active ? this.gearShop.checkDrageInShopGear(touch) : null;
    const ctrl = offer?.gear.getComponent(VentrelGearCtrl);
    if (!offer || !ctrl) return;
    this.gearShop.isMoving = true;
    // Marks the gear as an unpaid offer: a value above 0 keeps touchUp from selling it, sends it
    // through buyGear and tells giveBack which slot it came from.
    ctrl.ctrlData.shopItemId = offer.id;
    this.pickUp(ctrl, touch);
  }

  private pickUp(ctrl: VentrelGearCtrl, touch: TouchEvent): void {
    ctrl.node.setParentKeepWorld(this.drageRoot);
    ctrl.node.zIndex = HELD;
    ctrl.lift();
    AudioMgr.getInstance().playAudioButtonClicked();
    this.dragGrid = ctrl;
    // Does nothing unless dragGrid is set by now. It brings the gear to the finger at once and
    // finds the target cell before showCells lights the board.
    this.touchMove(touch);
    this.showCells();
  }

  touchMove(touch: TouchEvent, _isGuide = false): void {
    const { x, y } = this._touchGearOffsetPos;
    const finger = this.drageRoot.toLocal(touch);
    if (!this.dragGrid) return;
    this.dragGrid.node.setPosition(finger.x + x, finger.y + y);
    this.showTarget();
  }

  /** The cell under the gear in the hand shines brightest. */
  private showTarget(): void {
    const target = this.cellOf(this.dragGrid!);
    if (target === this.shownTarget) return;
    this.shownTarget = target;
    this.ndGrids.children.forEach((node, cell) => {
      node.getChildByName('light')!.opacity = this.lightOn(cell);
    });
  }

  private lightOn(cell: number): number {
    if (cell === this.shownTarget) return 255;
    return this.driven.includes(cell) ? FREE : IDLE.light;
  }

  /** The cell under a gear's middle, -1 beside the board. */
  private cellOf(ctrl: VentrelGearCtrl): number {
    return this.cellAt(ctrl.node.worldPosition);
  }

  private cellAt(place: Vec2): number {
    const { x, y } = this.ndGrids.toLocal(place);
    // Less than OVER above the board, the point is pulled down into the first row: y = 30 becomes
    // -1, while -80 stays as it is and 50 or more is passed on unchanged. Without a map the answer
    // is -1.
    return this.board.grid.gridMap?.getIndexByPos({ x, y: y < OVER ? Math.min(y, -1) : y }) ?? -1;
  }

  /** `required`: the only free cell that takes the gear, -1 for any. A newcomer looks at his finger, not at the gear over it. */
  touchUp(touch: TouchEvent | null, isGuide = false, required = -1): void {
    const { grid, world } = this.board;
    const ctrl = this.dragGrid;
    this.touchID = null;
    if (!ctrl || !grid.gridMap) return;
    // Emptied before the outcome is settled, so that showCells at the end finds an empty hand and
    // takes back lights and invitations.
    this.dragGrid = null;
    const data = ctrl.ctrlData;
    const place = ctrl.node.worldPosition;
    ctrl.letGo();
    // In a lesson the finger alone can decide: if it is in the required cell, that cell counts
    // although the gear hovers over another. With a null touch only the gear's own position is
    // left.
    const cell = touch && required >= 0 && this.cellAt(touch) === required ? required : this.cellOf(ctrl);
    const move = grid.getMoveType(data, cell, required, world.player.isInGuideGameShop());
    // Gear and finger are apart by the touch offset, so either of them over the bin is enough.
    const isOnBin = [place, touch].some((point) => point && this.gearShop.isInDustbin(point));
    // Only a gear already owned and held beside the board can be sold, and only while the shop is
    // shown.
    const isSale = data.shopItemId === 0 && cell < 0 && this.gearShop.node.active && isOnBin;
    if (isSale) this.sell(ctrl);
    else if (move === emMoveType.BackToOrigin) {
      // Shows what the obstacle is: a gear that can't be moved shakes while the one from the hand
      // returns.
      const inTheWay = grid.getGear(cell);
      if (inTheWay && !inTheWay.isCanMove()) this.ctrlOf(inTheWay).refuse();
      this.giveBack(ctrl);
    } else this.moveToNewGrid(ctrl, cell, isGuide);
    this.gearShop.isMoving = false;
    this.sendEvent(world.events.ShowSellInfo, false);
    this.showCells();
  }

  private play(sound: AudioId): void {
    AudioMgr.getInstance().playEffectFree(sound, EvoluParameter.EffectVolume);
  }

  private sell(ctrl: VentrelGearCtrl): void {
    const { world } = this.board;
    this.play(world.sounds.sell);
    const meat = this.board.sell(ctrl.ctrlData);
    ctrl.node.destroy();
    this.sendEvent(world.events.SellGear, meat);
    this.updateStrongValues();
  }

  private giveBack(ctrl: VentrelGearCtrl): void {
    const { shopItemId, gridIndex } = ctrl.ctrlData;
    // An offer loses its mark only after moveToGearItem has used it. A gear of the board glides
    // back to the cell in gridIndex, which lifting it left unchanged.
    if (shopItemId > 0) {
      this.startFlyGear();
      this.gearShop.moveToGearItem(ctrl.node, shopItemId);
      ctrl.ctrlData.shopItemId = 0;
    } else this.fly(ctrl, gridIndex, emMoveType.BackToOrigin);
  }

  /** An offer is paid for first. */
  moveToNewGrid(ctrl: VentrelGearCtrl, cell: number, isGuide = false): void {
    if (ctrl.ctrlData.shopItemId === 0) this.put(ctrl, cell, isGuide);
    else
      this.gearShop.buyGear(ctrl, (isBought) => {
        // The answer may come after the board was cleared, when the gear no longer exists.
        if (!ctrl.isValid) return;
        if (isBought) this.put(ctrl, cell, isGuide);
        else this.giveBack(ctrl);
      });
  }

  private put(ctrl: VentrelGearCtrl, cell: number, isGuide: boolean): void {
    // The rules decide anew from the board as it is now, and this answer, not the move found in
    // touchUp, governs the flight.
    const move = this.board.drop(ctrl.ctrlData, cell);
    // While a video played the cell may have been taken; the gear waits in its slot, paid for.
    if (move === emMoveType.BackToOrigin) {
      this.giveBack(ctrl);
      return;
    }
    this.fly(ctrl, cell, move);
    this.updateStrongValues();
    // A lesson hears of success only; a gear that was refused or not paid for sends nothing.
    if (isGuide) this.node.emit('Touch_Guide_End');
  }

  /** An offer's price was tapped: it goes where it is of most use. */
  private onBuy(slot: number): void {
    const ctrl = this.gearShop.getGearFromItem(slot)?.getComponent(VentrelGearCtrl);
    const { grid } = this.board;
    if (!ctrl || this.dragGrid || this.isGearMoving) return;
    // A partner to merge with is sought only if no free cell is found. The result is compared with
    // undefined because 0 is the first cell.
    const cell = grid.findBestGrid(ctrl.ctrlData) ?? grid.findPartner(ctrl.ctrlData);
    if (cell === undefined) {
      this.tip(NO_ROOM);
      return;
    }
    // Set only once a cell is known, so an offer without room stays unmarked. Slots have to count
    // from 1, since 0 means owned.
    ctrl.ctrlData.shopItemId = slot;
    this.moveToNewGrid(ctrl, cell);
  }

  private fly(ctrl: VentrelGearCtrl, cell: number, move: emMoveType): void {
    // The gear keeps its place on the screen, so its flight starts where it was let go.
    ctrl.node.setParentKeepWorld(this.ndGears);
    this.startFlyGear();
    // The callback runs after a move or a return only; in a merge the node is destroyed on arrival
    // and settle is never called.
    ctrl.moveToTargetGrid(cell, move, () => this.settle(ctrl));
    const { merge, place } = this.board.world.sounds;
    this.play(move === emMoveType.Merge ? merge : place);
  }

  startFlyGear(): void {
    this.isGearMoving = true;
    // A return glides for 0.22 s but the lock lasts 0.1 s, so a gear can be caught in flight; lift
    // then stops its tween, and settle waits for the next landing.
    this.scheduleOnce(this.endFlight, FLIGHT_LOCK);
  }

  private endFlight(): void {
    this.isGearMoving = false;
  }

  /** A sign on the board, below the gears. */
  addMarker(place: Vec2): Node {
    const marker = new Node('marker');
    marker.addComponent(Sprite);
    // Markers share the layer of the thicknesses, so clearGears removes them too and a new battle
    // needs new ones.
    this.ndShadows.addChild(marker);
    marker.setPosition(place);
    return marker;
  }

  // ---------------------------------------------------------------------------------------------- where a gear fits

  /**
   * Free cells show a plus while there is something to buy, a bright one where a gear would turn, and light up for a gear
   * in the hand; equal gears invite it.
   */
  showCells(): void {
    const { grid, world } = this.board;
    const held = this.dragGrid?.ctrlData;
    const isLesson = world.player.isInGuideGameShop();
    // Found before the loop, which reads it for the plus and, through lightOn, for the light.
    this.driven = grid.findDrivenGrids(held?.gridIndex);
    this.ndGrids.children.forEach((node, cell) => {
      const gear = grid.getGear(cell);
      // An empty hand counts as BackToOrigin, which below turns off each light and removes the
      // outlines.
      const move = held ? grid.getMoveType(held, cell, -1, isLesson) : emMoveType.BackToOrigin;
      const plus = node.getChildByName('plus')!;
      plus.active = !gear && this.gearShop.node.active;
      plus.opacity = this.driven.includes(cell) ? 255 : IDLE.plus;
      // A lesson marks its own cell.
      const light = node.getChildByName('light')!;
      light.active = move === emMoveType.MoveToNewPos && !this.gearShop.isTeaching;
      light.opacity = this.lightOn(cell);
      // For the grid a lifted gear still stands in its old cell; skipping it keeps the outline
      // that lift gave it.
      if (!gear || gear === held) return;
      if (move === emMoveType.Merge) this.ctrlOf(gear).showMerge();
      else this.ctrlOf(gear).hideStroke();
    });
  }
}
