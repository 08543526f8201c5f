/*
 * Sets up a gear board with its shop and top bar, and answers events that a battle would otherwise
 * deal with. `onLoad` connects the events and the button; `start` resets the level, loads its data
 * and then starts the grid, the bar and the shop.
 */
import type { Node } from '@/engine';
import { BaseUI, OVCMRandom } from '@/framework';
import type { EvoluGameStage } from '@/player';
import type { GearBoard } from './rules/GearBoard';
import type { VentrelGameTopInfoCtrl } from './VentrelGameTopInfoCtrl';
import type { VentrelGrid } from './VentrelGrid';
import type { VentrelShop } from './VentrelShop';

const FIRST_BOUGHT_GEAR = 2;
const LAST_GEAR = 16;

/** A board without a battle, to try gears on. */
export abstract class BoardScreen extends BaseUI {
  ventrelGrid!: VentrelGrid;
  gearShop!: VentrelShop;
  topInfo!: VentrelGameTopInfoCtrl;
  btnNewGear!: Node;

  protected abstract readonly board: GearBoard;

  override onLoad(): void {
    const { level, world } = this.board;
    const { events } = world;
    // No battle has a say here, so the requested stage is announced at once.
    this.addEvent(events.GameStateToggle, (stage: EvoluGameStage) => this.sendEvent(events.GameStateChange, stage));
    this.addEvent(events.SellGear, (meat: number) => level.addGearMuscle(meat));
    this.btnNewGear.on('click', this.onNewGearHandler, this);
  }

  override start(): void {
    const { level, soldiers, world } = this.board;
    // The level is cleared and loaded before the parts below, which work on the same board.
    level.endClear();
    level.init();
    level.loadData(world.player.getUserData().getLevelMax());
    soldiers.initSoldiers();
    this.ventrelGrid.initGame();
    this.topInfo.setVisibleState(true);
    // There is no battle to earn gold in, so the bar gets a fixed 0.
    this.topInfo.init({ goldNum: 0 });
    this.gearShop.showShop(true);
  }

  onNewGearHandler(): void {
    this.sendEvent(this.board.world.events.AddGear, OVCMRandom.randomInt(FIRST_BOUGHT_GEAR, LAST_GEAR + 1));
  }

  override onClose(): void {
    // Undoes what `start` set up on the grid and hides the bar again.
    this.ventrelGrid.endClear();
    this.topInfo.setVisibleState(false);
  }
}
