/*
 * Plays the gear board with random taps and drags, and checks the board's own accounts around each
 * battle. The table of actions depends on the stage: buying, placing and binning gears while the
 * shop is open, else moving gears, tapping the field or waiting. The books look at the same board
 * through the world, after a battle has opened and again after it has closed.
 */
import { EvoluGameStage, type WorldLaneCtrl } from '@/lane';
import { enumVentrelGearParameterCfg } from '@/player';
import { gooseProfile } from '@/worlds/goose/gooseProfile';
import { AT } from '@/worlds/main/testing/openBoard';
import type { GearWorld } from '../simulate/World';
import { Books } from './Books';
import { type Hands, LOW, type Play, WINDOW } from './Play';

const CELLS = 18;
/** Gears hang so far above the finger. */
const ABOVE = 50;

/**
 * Slots count from 1 to 3: a draw of 0.5 gives 1 + floor(1.5) = 2.
 */
const slot = ({ random }: Hands) => 1 + Math.floor(3 * random());
const cell = ({ random }: Hands) => AT.cell(Math.floor(CELLS * random()));

/** Somebody before the gear board and its shop. */
export const playGears: Play = (hands, { gameData, gearShop }) => {
  const { random, zeal } = hands;
  // The finger stops 50 below the target, so that the gear above it lands there: for a cell at y
  // 400 it goes to 350.
  const drag = (from: { x: number; y: number }, to: { x: number; y: number }) =>
    hands.drag(from, { x: to.x, y: to.y - ABOVE });
  // The stage is read once, when the table is built; a table from before the battle would still
  // offer the shop.
  if (gameData.gameStage === EvoluGameStage.Suspend && gearShop?.node.active)
    return [
      [10, () => random() < zeal && hands.tap(AT.price(slot(hands)))],
      [4, () => drag(AT.slot(slot(hands)), cell(hands))],
      [2, () => drag(cell(hands), cell(hands))],
      [1, () => drag(cell(hands), AT.bin)],
      [1, () => hands.tap(AT.refresh)],
      [0.5, () => hands.tap(AT.meatVideo)],
      [0.3, () => hands.tap(LOW.pause)],
      [5, () => hands.tap(AT.play)],
    ];
  return [
    [20, () => {}],
    [3, () => drag(cell(hands), cell(hands))],
    [2, () => hands.tap({ x: WINDOW.x * random(), y: 150 + (WINDOW.y - 350) * random() })],
    [0.6, () => hands.tap(LOW.pause)],
    [0.2, () => hands.tap(LOW.speedUp)],
  ];
};

/** The gear board's books: shop, meat and gears. */
export class GearBooks extends Books {
  constructor(
    ctrl: WorldLaneCtrl,
    private readonly world: GearWorld,
  ) {
    super(ctrl, world.profile);
  }

  /**
   * Compares by identity, so a copy of the goose profile would count as 2.
   */
  protected override get cuts(): number {
    return this.world.profile === gooseProfile ? 1 : 2;
  }

  override open(): void {
    super.open();
    const { gameData, gearShop } = this.ctrl;
    const { level } = this.world.board;
    this.check('the shop at the start', [gameData.gameStage, gearShop?.node.active], [EvoluGameStage.Suspend, true]);
    // A level's own `FirstMeat` goes first, even when it is 0; this default steps in when it is
    // null or missing.
    const usual = this.world.tables.getParamCfgValue(enumVentrelGearParameterCfg.DefaultMeatNum);
    this.check('meat at the start', level.getGearMuscle(), level.data?.FirstMeat ?? usual);
    this.check('the board’s level at the start', [level.getExpLevel(), level.getCurExp()], [1, 0]);
  }

  override close(prize: number): boolean {
    // The base class closes first, and its verdict is returned unchanged. By then the board must
    // hold neither gears nor meat.
    const win = super.close(prize);
    const { grid, level } = this.world.board;
    this.check('the board', [grid.getGears().length, level.getGearMuscle()], [0, 0]);
    return win;
  }
}
