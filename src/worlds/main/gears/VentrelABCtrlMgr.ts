/*
 * Gives the main world a test-group class without changes of its own.
 */
import { TestGroups } from '../../shared/player/TestGroups';

export class VentrelABCtrlMgr extends TestGroups {}
