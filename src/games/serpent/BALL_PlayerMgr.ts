import { ShooterRun } from '../shooter/ShooterRun';

/** The serpent tower's run. */
export class BALL_PlayerMgr extends ShooterRun {}
