import { BaseCtrl } from '@/framework';
import type { GearBoard } from './rules/GearBoard';

/** Prefabs name the class of their world's board. */
export interface BoardClass {
  getInstance(): GearBoard;
}

/** Base of the board's components. */
export class BoardPart extends BaseCtrl {
  Board!: BoardClass;

  protected get board(): GearBoard {
    return this.Board.getInstance();
  }

  protected tip(text: string): void {
    this.openUI(this.board.world.screens.tips, text);
  }
}
