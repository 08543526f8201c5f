/*
 * Gives the block world its own class of test groups, with the shared behaviour unchanged.
 */
import { TestGroups } from '../shared/player/TestGroups';

export class BlockSquareABCtrlMgr extends TestGroups {}
