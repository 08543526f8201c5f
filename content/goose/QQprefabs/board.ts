import { type BoardClasses, MAIN_BOARD } from '@content/main/prefabs/parts/gearBoard';
import { prefabRef } from '@/engine';
import { GooseBoard } from '@/worlds/goose/gears/GooseBoard';

/** The geese's gear board, for the factories of its parts. */
export const GOOSE_BOARD: BoardClasses = {
  ...MAIN_BOARD,
  Board: GooseBoard,
  gear: () => prefabRef('QQventrelprefabs', 'gears/gear'),
  tickets: false,
};
