/*
 * Runs the shared board screen on the main world's MainBoard.
 */
import { BoardScreen } from '@/gearboard';
import { MainBoard } from './MainBoard';

export class VentrelGame extends BoardScreen {
  protected readonly board = MainBoard.getInstance();
}
