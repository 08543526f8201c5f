/*
 * Shows the state of BlockBoard as nodes and turns touches into moves on it; the rules themselves
 * stay in the board. A battle begins with initGame, which opens the board with a listener and
 * builds a view for each block, and ends with endGameView. A touch picks a block up, previews its
 * landing while it moves, and on release asks the board for a Drop that decides whether the block
 * settles, returns or merges. News from the rules comes back through the listener. Both directions
 * meet in one map from blocks to their views.
 */
import { instantiate, type Node, type Prefab, stopTweens, type TouchEvent, tween, type Vec2 } from '@/engine';
import { AudioMgr, BaseButton, BaseCtrl, CacheUtils, labelOf } from '@/framework';
import type { LaneBoard } from '@/lane';
import { SdkMgr } from '@/platform';
import { UIID } from '@/player';
import { onPrice, showPrice } from '../../shared/soldiers/priceButton';
import { blockWorld } from '../blockWorld';
import type { RougeBuffRow } from '../config/rows';
import type { BlockEvolutionGameTopInfoCtrl } from './BlockEvolutionGameTopInfoCtrl';
import { BlockSquareBlockCtrl } from './BlockSquareBlockCtrl';
import type { BlockSquareRoleCtrl } from './BlockSquareRoleCtrl';
import { boardSound, popSound } from './boardSound';
import { CellLights } from './CellLights';
import { BlockBoard, type BoardListener, type Drop, type LinkNews } from './rules/BlockBoard';
import type { BlockSquareGridBlockData } from './rules/BlockSquareGridBlockData';
import type { BlockSquareWallLine } from './rules/BlockSquareWallLine';

type Block = BlockSquareGridBlockData;

/** After a touch nothing can be taken for so long. */
const TOUCH_LOCK = 0.1;
/** Within this distance it comes from its place to the finger; less than half of it moves nothing. */
const GRIP = 28;
/**
 * FLIGHT is for a block that lands or goes home after a tiny move, RETURN for one that is turned
 * away or displaced.
 */
const [FLIGHT, RETURN] = [0.08, 0.15];
const ZOOM = 0.08;
/** Between two blocks of a chain that wakes up. */
const STEP = 0.05;
/**
 * The highest numbered note; blocks further along a chain repeat it.
 */
const NOTES = 12;
/** From a producer's middle to the feet of who leaves it. */
const FEET = -35;
const FULL = '没有空位置';

/** The board below the lane: cells, blocks, producers and shop, and the finger that moves the blocks. */
export class BlockSquareGameGridsCtrl extends BaseCtrl implements LaneBoard {
  /** Its first children are the cells, in order; its space is the board's. */
  ndGridRoot!: Node;
  /**
   * Blocks that are not unlocked yet; settle puts unlocked ones into blockRoot or a slot.
   */
  ndBags!: Node;
  blockRoot!: Node;
  /** Over everything else. */
  drageRoot!: Node;
  ndLineRoot!: Node;
  btnBuyBlock!: Node;
  /** Slots "…_1" to "…_4", each with "block". */
  ndShopList!: Node;
  /**
   * In the order of the board's producers; the news name a producer by its type, counted from 1,
   * so type 2 is at index 1.
   */
  roleCtrls: BlockSquareRoleCtrl[] = [];
  topInfo!: BlockEvolutionGameTopInfoCtrl;
  prefabBlock!: Prefab;
  /** By the number of cells on one side. */
  prefabWalls: Prefab[] = [];
  /**
   * Set from pickUp until letGo. Meanwhile nothing can be bought and the buy button stays off.
   */
  drageBlock: BlockSquareBlockCtrl | null = null;
  /**
   * True for TOUCH_LOCK seconds after a release and at the start of a battle; no touch begins and
   * nothing is bought then.
   */
  isGearMoving = false;
  /**
   * On the screen. The distance from here tells a tap from a drag and sets how firmly the block
   * follows.
   */
  touchStartPos: Vec2 = { x: 0, y: 0 };
  /**
   * The one finger that counts; others are ignored until it is lifted. It is kept even if it
   * touched no block, since its release may be a tap.
   */
  private _touchID: number | null = null;
  /**
   * Where the held block was when picked up, in the board's space.
   */
  private home: Vec2 = { x: 0, y: 0 };
  private lane: Node | null = null;
  /** Whether the dragged block is over the board; null before it is known. */
  private isOver: boolean | null = null;
  /**
   * A block that merges away or a bag that is opened leaves this map before its last animation, so
   * later news no longer reach the vanishing node.
   */
  private readonly ctrls = new Map<Block, BlockSquareBlockCtrl>();
  private lights!: CellLights;

  readonly board = BlockBoard.getInstance();

  override onLoad(): void {
    const { node, btnBuyBlock } = this;
    this.lights = new CellLights(this.ndGridRoot.children, this.ndShopList.children);
    onPrice(btnBuyBlock, this.onBuy, this);
    node.on('touchstart', this.onTouchStart, this);
    node.on('touchmove', this.onTouchMove, this);
    node.on('touchend', this.onTouchEnd, this);
    // Otherwise an interrupted touch would leave its block in the hand and _touchID taken, and no
    // new touch could begin.
    node.on('touchcancel', this.onTouchEnd, this);
    this.addEvent(blockWorld.events.UpdateGearMuscle, this.showPrices);
    this.addEvent(blockWorld.events.SelectBuff, this.onBuffs);
  }

  // ---------------------------------------------------------------------------------------------- a battle

  /** `lane`: the node in whose space soldiers are sent out. */
  initGame(lane: Node): void {
    this.lane = lane;
    this.startGameView();
  }

  startGameView(): void {
    const { board } = this;
    // Views of an earlier battle go first, so this can be called again without doubling blocks or
    // walls.
    this.clear();
    board.open(this.listener);
    for (const block of board.blockMap.values()) this.ndBags.addChild(this.add(block).node);
    for (const block of board.blockMap.values()) this.settle(this.ctrlOf(block), 0);
    for (const line of board.map.lines) this.showWall(line);
    this.roleCtrls.forEach((role, i) => {
      role.show(board.producers[i]);
    });
    this.showPrices();
    this.startFlyGear();
  }

  endClear(): void {
    this.endGameView();
  }

  endGameView(): void {
    this.clear();
    this.board.close();
  }

  private clear(): void {
    this._touchID = null;
    this.drageBlock = null;
    // The lights exist from onLoad on; clear may also run before that.
    this.lights?.clear();
    for (const { node } of this.ctrls.values()) node.destroy();
    this.ctrls.clear();
    this.ndLineRoot.destroyAllChildren();
    this.setButtonState(true);
  }

  private showWall(line: BlockSquareWallLine): void {
    const wall = this.ndLineRoot.addChild(instantiate(this.prefabWalls[line.getLineSize() - 1]));
    wall.setPosition(line.linePos);
    wall.angle = line.angle;
    // Kept on the line so that a drop stopped by this wall can make it shiver.
    line.ndDash = wall;
  }

  /** Seconds of the battle. */
  updateDeltaTime(dt: number): void {
    this.board.update(dt);
    for (const role of this.roleCtrls) role.updateDeltaTime();
  }

  // ---------------------------------------------------------------------------------------------- what the rules tell

  private readonly listener: BoardListener = {
    stocked: (block) => this.onStocked(block),
    displaced: (block) => this.settle(this.ctrlOf(block), RETURN),
    lost: (block) => this.remove(block),
    linked: (news) => this.onLinked(news),
    cycled: (_, blocks) => {
      // The held block is left out: action resets the body, which would undo the swelling that
      // lift gave it.
      for (const block of blocks) if (block !== this.board.held) this.ctrlOf(block).action();
    },
    soldier: ({ type }) => {
      const role = this.roleCtrls[type - 1];
      const data = role.producer.getSoldierData();
      this.sendEvent(blockWorld.events.SendSoldierOut, data, this.onLane(role.getBornWoldPos(), FEET));
      role.nod();
      popSound();
    },
    skill: (block) => {
      const { worldPosition } = this.ctrlOf(block).node;
      this.sendEvent(blockWorld.events.UseSkill, block.blockCfg, this.onLane(worldPosition));
    },
    buffed: (id, value) => this.sendEvent(blockWorld.events.BuffToTroop, id, value),
  };

  /**
   * From world space into that of the lane; `above` is added afterwards, in lane units. With FEET,
   * a producer at (100, 200) in the lane sends its soldier out at (100, 165). Without a lane the
   * place stays as it is.
   */
  private onLane(place: Vec2, above = 0): Vec2 {
    const { x, y } = this.lane?.toLocal(place) ?? place;
    return { x, y: y + above };
  }

  /**
   * A block without a view gets one here, still without a parent; settle can deal with that.
   */
  private ctrlOf(block: Block): BlockSquareBlockCtrl {
    return this.ctrls.get(block) ?? this.add(block);
  }

  private add(block: Block): BlockSquareBlockCtrl {
    const ctrl = instantiate(this.prefabBlock).getComponent(BlockSquareBlockCtrl)!;
    this.ctrls.set(block, ctrl);
    ctrl.show(block);
    return ctrl;
  }

  private remove(block: Block): void {
    this.ctrls.get(block)?.node.destroy();
    this.ctrls.delete(block);
  }

  /** A new block jumps from the buy button into its slot. */
  private onStocked(block: Block): void {
    const ctrl = this.add(block);
    // Parent first, then the world position: the jump to (0, 0) is measured in the slot.
    // scaleToShop has to come before the tween, because it stops all tweens of the node.
    this.slotOf(block).addChild(ctrl.node);
    ctrl.node.worldPosition = this.btnBuyBlock.worldPosition;
    ctrl.scaleToShop();
    tween(ctrl.node)
      .to(0.16, { x: 0, y: 0 }, { easing: 'quadOut' })
      .call(() => ctrl.pop())
      .start();
  }

  private onLinked({ chain, awake, asleep, joined }: LinkNews): void {
    awake.forEach((block, i) => {
      // The pitch follows the place in the whole chain, not among those that wake: the fifth block
      // plays note5, the twentieth note12.
      const note = Math.min(NOTES, chain.indexOf(block) + 1);
      this.ctrlOf(block).wake(STEP * i, () => boardSound(`note${note}`));
    });
    for (const block of asleep) this.ctrlOf(block).resetStateSkin();
    if (asleep.length && !awake.length) boardSound('asleep');
    if (awake.length) this.scheduleOnce(this.shake, STEP * awake.length);
    if (!joined.length) return;
    // When the last one has had its turn. With three waking at 0, 0.05 and 0.1 s, the producers
    // hop at 0.15 s and the light starts back from the chain's end.
    const arrival = STEP * awake.length;
    for (const { type } of joined) this.roleCtrls[type - 1].hop(arrival);
    chain.toReversed().forEach((block, i) => {
      this.ctrlOf(block).flash(arrival + 0.02 * i);
    });
    this.scheduleOnce(this.playChord, arrival);
  }

  private readonly playChord = (): void => boardSound('chord');

  private readonly shake = (): void => {
    if (CacheUtils.canPlayShock()) SdkMgr.getInstance().shark();
  };

  // ---------------------------------------------------------------------------------------------- the shop

  private onBuy(): void {
    const { board } = this;
    if (this.isGearMoving || this.drageBlock) return;
    // Asked before the price, so a full shop gives its tip even when meat is short too.
    if (board.isShopFull) this.openUI(UIID.UITips, FULL);
    else if (board.buy()) this.showPrices();
    else this.refusePrice();
  }

  /** There isn't enough meat. */
  private refusePrice(): void {
    boardSound('dull');
    this.topInfo.nodMeat();
  }

  private showPrices(): void {
    const { board, btnBuyBlock } = this;
    showPrice(btnBuyBlock, labelOf(btnBuyBlock, 'layout/text'), board.buyPrice, board.meat);
    // Has to come last: meat can change during a drag, and the button must stay off whatever
    // showPrice made of it.
    if (this.drageBlock) btnBuyBlock.getComponent(BaseButton)!.interactable = false;
    for (const ctrl of this.ctrls.values()) ctrl.updateBuyPrice();
  }

  private onBuffs(buffs: readonly RougeBuffRow[]): void {
    // The board first, since showNumber reads the bonus from it.
    this.board.addBuffs(buffs);
    for (const ctrl of this.ctrls.values()) ctrl.showNumber();
  }

  /** While a block is in the hand nothing is bought. */
  private setButtonState(isOn: boolean): void {
    // Drops a refresh still waiting from the last release. Switching on is left to showPrices,
    // which takes the price into account.
    this.unschedule(this.showPrices);
    if (isOn) this.scheduleOnce(this.showPrices, TOUCH_LOCK);
    else this.btnBuyBlock.getComponent(BaseButton)!.interactable = false;
  }

  /** Counted from 1; 0 beside all of them. */
  private slotAt({ x, y }: Vec2): number {
    return this.ndShopList.children.findIndex((slot) => slot.hits(x, y)) + 1;
  }

  private slotOf({ shopFromId }: Block): Node {
    return this.ndShopList.children[shopFromId - 1].getChildByName('block')!;
  }

  // ---------------------------------------------------------------------------------------------- touches

  private onTouchStart(touch: TouchEvent): void {
    if (this.isGearMoving || this._touchID !== null) return;
    this._touchID = touch.id;
    this.touchStartPos = { x: touch.x, y: touch.y };
    const block = this.blockAt(touch);
    if (block?.isUnlocked) this.pickUp(this.ctrlOf(block));
  }

  private blockAt(place: Vec2): Block | null {
    const { map, slots } = this.board;
    const cell = map.getGridMap().getIndexByPos(this.ndGridRoot.toLocal(place));
    // Slots count only beside the grid. Beside both, slotAt gives 0, index -1 finds nothing and
    // the result is null.
    return cell >= 0 ? map.getBlock(cell) : (slots[this.slotAt(place) - 1] ?? null);
  }

  private pickUp(ctrl: BlockSquareBlockCtrl): void {
    const { board } = this;
    // A block still flying to its place would pull against the finger.
    stopTweens(ctrl.node);
    // The board's space, over everything else.
    this.drageRoot.worldPosition = this.ndGridRoot.worldPosition;
    ctrl.node.setParentKeepWorld(this.drageRoot);
    // Read after the change of parent: drageRoot now shares the grid's origin, so this and later
    // positions can go to the board unconverted.
    this.home = ctrl.node.position;
    this.drageBlock = ctrl;
    board.held = ctrl.data;
    ctrl.lift();
    this.setButtonState(false);
    AudioMgr.getInstance().playAudioButtonClicked();
    for (const [block, other] of this.ctrls) if (board.isTwin(block, ctrl.data)) other.invite();
  }

  private distance({ x, y }: Vec2): number {
    return Math.hypot(x - this.touchStartPos.x, y - this.touchStartPos.y);
  }

  private onTouchMove(touch: TouchEvent): void {
    const { drageBlock: ctrl, home, board } = this;
    if (touch.id !== this._touchID || !ctrl) return;
    const finger = this.drageRoot.toLocal(touch);
    // Grows from 0 to 1 over GRIP units. A finger that starts on the block's middle and moves 14
    // has a grip of 0.5, so the block moves 7; from 28 on its middle is at the finger.
    const grip = Math.min(1, this.distance(touch) / GRIP);
    const place = { x: home.x + (finger.x - home.x) * grip, y: home.y + (finger.y - home.y) * grip };
    ctrl.node.setPosition(place);
    this.zoom(ctrl, place);
    const drop = board.plan(ctrl.data, place, this.slotAt(touch));
    this.lights.show(drop, drop.to === 'board' && board.wouldLink(ctrl.data, drop.cells));
  }

  /** Full size over the board, that of the shop elsewhere. */
  private zoom(ctrl: BlockSquareBlockCtrl, { x, y }: Vec2): void {
    const { mapWidth, mapHeight } = this.board.map.getGridMap();
    const isOver = x >= 0 && x <= mapWidth && y <= 0 && y >= -mapHeight;
    // Only crossing the edge starts a tween; otherwise each move would restart it. The null after
    // a release makes the first move set the size.
    if (isOver === this.isOver) return;
    this.isOver = isOver;
    if (isOver) ctrl.scaleToNormal(ZOOM);
    else ctrl.scaleToShop(ZOOM);
  }

  private onTouchEnd(touch: TouchEvent): void {
    // Done for any finger; if another one still holds a block, showPrices keeps the button off.
    this.setButtonState(true);
    if (touch.id !== this._touchID) return;
    this._touchID = null;
    this.startFlyGear();
    const { drageBlock: ctrl } = this;
    if (ctrl) this.letGo(ctrl, touch);
    else if (this.distance(touch) < this.board.map.getGridMap().gridWidth / 2) this.onTap(touch);
  }

  private letGo(ctrl: BlockSquareBlockCtrl, touch: TouchEvent): void {
    const { board } = this;
    this.drageBlock = null;
    this.isOver = null;
    this.lights.clear();
    // Before the drop, because a merge changes the twin's ID and isTwin might then miss blocks
    // that are still rocking.
    for (const [block, other] of this.ctrls) if (board.isTwin(block, ctrl.data)) other.resetStateSkin();
    ctrl.letGo();
    if (this.distance(touch) < GRIP / 2) {
      // The board is not asked for a drop here, so the hand is emptied directly.
      board.held = null;
      this.settle(ctrl, FLIGHT);
    } else this.land(ctrl, board.drop(ctrl.data, ctrl.node.position, this.slotAt(touch)));
  }

  private land(ctrl: BlockSquareBlockCtrl, drop: Drop): void {
    if (drop.to === 'twin') {
      this.merge(ctrl, drop.twin);
      return;
    }
    // Nobody sleeps in the shop.
    if (drop.to === 'slot') ctrl.resetStateSkin();
    this.settle(ctrl, drop.to === 'back' ? RETURN : FLIGHT);
    if (drop.to !== 'back') {
      AudioMgr.getInstance().playAudioButtonClicked();
      return;
    }
    boardSound('dull');
    if (drop.wall?.ndDash) shiver(drop.wall.ndDash);
  }

  /** Flies into its twin. */
  private merge(ctrl: BlockSquareBlockCtrl, twin: Block): void {
    const { node } = ctrl;
    const larger = this.ctrlOf(twin);
    this.ctrls.delete(ctrl.data);
    stopTweens(node);
    tween(larger.body).to(FLIGHT, { scale: 0.8 }).start();
    // The end of the merge hangs on the flying node's own tween. A cycle that ends meanwhile may
    // reset the larger block's body, but cannot stop this.
    tween(node)
      .to(FLIGHT, this.drageRoot.toLocal(larger.node.worldPosition))
      .call(() => {
        node.destroy();
        larger.mergeUpgrade(this.board.map.getGridArrCenterPoint(twin.grids));
        // The shop's scale belongs to the kind of block, which has just changed.
        if (twin.shopFromId > 0) larger.scaleToShop(ZOOM);
        boardSound(`merge${twin.blockCfg.ID}`);
        this.shake();
      })
      .start();
  }

  /** Where it belongs: on its cells or into its slot. */
  private settle(ctrl: BlockSquareBlockCtrl, seconds: number): void {
    const { data, node } = ctrl;
    const isInShop = data.shopFromId > 0;
    const layer = isInShop ? this.slotOf(data) : data.isUnlocked ? this.blockRoot : this.ndBags;
    const { x, y } = this.board.map.getGridArrCenterPoint(data.grids);
    const scale = isInShop ? data.blockCfg.shopScale : 1;
    ctrl.fitNumber(scale);
    // Keeping the world position lets the flight start where the block is seen.
    if (node.parent) node.setParentKeepWorld(layer);
    else layer.addChild(node);
    // Zooming tweens the same node's scale and would fight with the flight.
    stopTweens(node);
    if (seconds > 0) tween(node).to(seconds, { x, y, scale }, { easing: 'quadOut' }).start();
    else Object.assign(node, { x, y, scale });
  }

  /** A bag is paid for with a tap. */
  private onTap(touch: TouchEvent): void {
    const bag = this.blockAt(touch);
    if (!bag?.bagCfg) return;
    // Fetched before the bag is opened, as its view is still needed for the farewell.
    const ctrl = this.ctrlOf(bag);
    if (!this.board.openBag(bag)) {
      ctrl.refuse();
      this.refusePrice();
      return;
    }
    this.ctrls.delete(bag);
    boardSound('merge2');
    tween(ctrl.node)
      .to(0.08, { scale: 1.15 }, { easing: 'quadOut' })
      .to(0.14, { scale: 0.2, opacity: 0 }, { easing: 'quadIn' })
      .call(() => ctrl.node.destroy())
      .start();
  }

  startFlyGear(): void {
    this.isGearMoving = true;
    this.scheduleOnce(this.endFlight, TOUCH_LOCK);
  }

  private readonly endFlight = (): void => {
    this.isGearMoving = false;
  };
}

/** It was in the way. */
function shiver(wall: Node): void {
  // Swings around the wall's own angle, since walls are turned by their line: one at 90 goes to
  // 94, 86, 92 and back to 90.
  const { angle } = wall;
  stopTweens(wall);
  tween(wall)
    .to(0.04, { angle: angle + 4 })
    .to(0.04, { angle: angle - 4 })
    .to(0.04, { angle: angle + 2 })
    .to(0.04, { angle })
    .start();
}
