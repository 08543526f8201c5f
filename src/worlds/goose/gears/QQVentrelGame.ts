/*
 * Shows the goose world's single board on the shared screen.
 */
import { BoardScreen } from '@/gearboard';
import { GooseBoard } from './GooseBoard';

export class QQVentrelGame extends BoardScreen {
  protected readonly board = GooseBoard.getInstance();
}
