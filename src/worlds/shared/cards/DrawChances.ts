/*
 * Shows one summon level at a time. start takes the player's level both as the one shown and as
 * the mark for the colour, and the two buttons step on from there through show, which redraws
 * everything from the level's row.
 */
import type { Label, Node } from '@/engine';
import { BaseUI, labelOf } from '@/framework';
import type { CardWorld } from './CardWorld';

const REACHED = 0xffffff;
const AHEAD = 0xc7c7c7;

/** The chances of a draw on each summon level. The player can look ahead. */
export abstract class DrawChances extends BaseUI {
  labLevel!: Label;
  btnSub!: Node;
  btnAdd!: Node;
  btnClose!: Node;
  /** From common to legendary, each with its label "labNum". */
  items: Node[] = [];
  levelID = 1;
  /**
   * No limit to looking ahead, only to the colour: for a player on level 3, level 4 is shown in
   * AHEAD.
   */
  levelIDMax = 1;

  protected abstract readonly world: CardWorld;

  override start(): void {
    this.levelID = this.levelIDMax = this.world.player.getCardData().getCardLevel();
    this.btnClose.on('click', this.closeUI, this);
    this.btnSub.on('click', () => this.show(this.levelID - 1), this);
    this.btnAdd.on('click', () => this.show(this.levelID + 1), this);
    this.show(this.levelID);
  }

  private show(level: number): void {
    const row = this.world.tables.getSummonLevel(level);
    this.levelID = level;
    this.labLevel.text = `LV.${level}`;
    this.labLevel.color = level > this.levelIDMax ? AHEAD : REACHED;
    const chances = [row?.common, row?.rare, row?.epic, row?.legendary];
    this.items.forEach((item, i) => {
      labelOf(item, 'labNum').text = `${chances[i] ?? 0}%`;
    });
    this.btnSub.active = level > 1;
    // A row without experience, or no row, ends the way up.
    this.btnAdd.active = !!row?.experience;
  }
}
