import { ShooterRun } from '../shooter/ShooterRun';

/** The boss game's run. */
export class HUGE_PlayerMgr extends ShooterRun {}
