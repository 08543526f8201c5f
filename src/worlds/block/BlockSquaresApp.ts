/*
 * Tells the shared SideEntry what is particular to the block world; the flow itself is inherited,
 * and only values are set here.
 */
import { SideEntry } from '../shared/player/SideEntry';
import { BlockSquaresPlayerMgr } from './BlockSquaresPlayerMgr';
import { blockProfile } from './blockProfile';
import { UIBlockSquaresCF, UIBlockSquaresID } from './config/BlockSquaresConfig';

/** The way into the block world. */
export class BlockSquaresApp extends SideEntry {
  protected readonly world = blockProfile;
  /**
   * Fetched once, when the app is built, whereas blockProfile asks for the player at each use.
   */
  protected readonly player = BlockSquaresPlayerMgr.getInstance();
  protected readonly source = ['blocksquarecfg', '/BlockSquares/configs'] as const;
  protected readonly tested = 1;
  protected readonly door = {
    screens: [UIBlockSquaresCF],
    home: UIBlockSquaresID.UIHome,
    top: UIBlockSquaresID.UITop,
    arrival: ['entered', 'top bar', 'age report'],
    root: 'block_squares_global_node',
    clock: 'block_global_app',
  } as const;
}
