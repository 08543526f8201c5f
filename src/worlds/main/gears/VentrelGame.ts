import type { Node } from '@/engine';
import { BaseUI, OVCMRandom } from '@/framework';
import type { VentrelGameTopInfoCtrl, VentrelGrid, VentrelShop } from '@/gearboard';
import { type EvoluGameStage, PlayerMgr } from '@/player';
import { MainBoard } from './MainBoard';

const FIRST_BOUGHT_GEAR = 2;
const LAST_GEAR = 16;

/** A board without a battle, to try gears on. */
export class VentrelGame extends BaseUI {
  ventrelGrid!: VentrelGrid;
  gearShop!: VentrelShop;
  topInfo!: VentrelGameTopInfoCtrl;
  btnNewGear!: Node;

  override onLoad(): void {
    const { level, world } = MainBoard.getInstance();
    const { events } = world;
    this.addEvent(events.GameStateToggle, (stage: EvoluGameStage) => this.sendEvent(events.GameStateChange, stage));
    this.addEvent(events.SellGear, (meat: number) => level.addGearMuscle(meat));
    this.btnNewGear.on('click', this.onNewGearHandler, this);
  }

  override start(): void {
    const { level, soldiers } = MainBoard.getInstance();
    level.endClear();
    level.init();
    level.loadData(PlayerMgr.getInstance().getUserData().getLevel());
    soldiers.initSoldiers();
    this.ventrelGrid.initGame();
    this.topInfo.setVisibleState(true);
    this.topInfo.init({ goldNum: 0 });
    this.gearShop.showShop(true);
  }

  onNewGearHandler(): void {
    this.sendEvent(
      MainBoard.getInstance().world.events.AddGear,
      OVCMRandom.randomInt(FIRST_BOUGHT_GEAR, LAST_GEAR + 1),
    );
  }

  override onClose(): void {
    this.ventrelGrid.endClear();
    this.topInfo.setVisibleState(false);
  }
}
