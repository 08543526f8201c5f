import type { Node } from '@/engine';
import { BoardPart } from './BoardPart';
import { emGearState } from './VentrelGameStu';

/** The conveyor belt: its marks run to the left as fast as the soldiers on it. */
export class VentrelTapeCtrl extends BoardPart {
  /** Marks at equal distances. */
  ndMarks!: Node;
  gap = 46;
  private speed = 0;
  private passed = 0;

  override onLoad(): void {
    this.speed = this.board.world.tables.getParam('LeftSpeed1', 200);
  }

  override update(dt: number): void {
    const { level, world } = this.board;
    if (level.getState() !== emGearState.Playing) return;
    this.passed = (this.passed + this.speed * dt * world.player.addSpeed) % this.gap;
    this.ndMarks.x = -this.passed;
  }
}
