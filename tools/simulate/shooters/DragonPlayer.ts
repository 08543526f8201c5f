/*
 * Plays a gear battle in place of a person. It registers itself as the battle's view, so `shop`
 * and `cards` arrive as calls, and each answers with a pick and then `done`. Between them `play`
 * drives the gear board and tries bonds. `pick` follows the player's way of choosing, with a worth
 * that depends on what is offered.
 */
import { engine } from '@/engine';
import type { CardRow } from '@/games/geardragon/RuvuZerevu_DataMgr';
import type { DragonBattle } from '@/games/geardragon/rules/DragonBattle';
import { DragonView } from '@/games/geardragon/rules/DragonView';
import type { VentrelGearCtrlData } from '@/gearboard';
import type { Choice } from './players';

/** Chooses gears and cards, puts the gears where they are of most use, and calls bonds now and then. */
export class DragonPlayer extends DragonView {
  /** Bonds that he has called. */
  called = 0;
  /**
   * Seconds until bonds are tried again.
   */
  private rest = 0;

  constructor(
    private readonly battle: DragonBattle,
    private readonly choice: Choice,
    /** He knows what a bond is for. */
    private readonly calls: boolean,
  ) {
    super();
    battle.view = this;
  }

  play(dt: number): void {
    // The board stands still while the battle is paused, but the wait for bonds runs on.
    if (!this.battle.isPaused) this.battle.board.machine.update(dt);
    this.rest -= dt;
    if (!this.calls || this.rest > 0) return;
    // Starts the wait anew even if no bond could be called.
    this.rest = 5;
    for (const age of this.battle.bonds.activeJiBanList) if (this.battle.bonds.setSkill(age)) this.called++;
  }

  private pick<T>(list: readonly T[], worth: (item: T) => number): T {
    if (this.choice === 'any') return list[Math.floor(engine.random() * list.length)]!;
    // A sorted copy, best first, so 'worst' takes the last. The list must not be empty.
    const sorted = list.toSorted((a, b) => worth(b) - worth(a));
    return (this.choice === 'best' ? sorted[0] : sorted.at(-1))!;
  }

  private worth(gear: VentrelGearCtrlData): number {
    const { tables, board } = this.battle;
    const age = board.ageOf(gear);
    const soldier = tables.getAtkCfgByIdAndAge(age, gear.cfg.ID - 5);
    const strengths = board.grid.getGears().filter(({ isStrength }) => isStrength).length;
    // Strength gears are wanted until three are on the board; after that they are worth 0, less
    // than the 30 of a gear without a soldier. With a markup of 1.2 one counts 84, against 120 for
    // a soldier with 5 attack and 20 health.
    if (gear.isStrength) return strengths < 3 ? 70 * tables.getAgeCfgById(this.battle.ages.level)!.AttributeMarkup : 0;
    return soldier ? soldier.atk * soldier.hp * tables.getAgeCfgById(age)!.AttributeMarkup : 30;
  }

  override shop(types: readonly number[], done: () => void): void {
    const { board } = this.battle;
    const gear = this.pick(
      types.map((type) => board.createGear(type)),
      (one) => this.worth(one),
    );
    // Looks for a place of its own first, then for a gear to join. With neither, the gear isn't
    // put down.
    const cell = board.grid.findBestGrid(gear) ?? board.grid.findPartner(gear);
    if (cell !== undefined) {
      gear.shopItemId = 1;
      board.drop(gear, cell);
    }
    // Called in both cases, so the shop is answered even when nothing was placed.
    done();
  }

  override cards(cards: readonly CardRow[], done: () => void): void {
    // Ids below 11600 count double: 0.3 there beats 0.5 above.
    this.battle.take(this.pick(cards, ({ id, buffParametric }) => buffParametric * (id < 11600 ? 2 : 1)));
    done();
  }
}
