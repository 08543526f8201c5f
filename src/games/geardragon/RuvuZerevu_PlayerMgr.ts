import { ShooterRun } from '../shooter/ShooterRun';

/** The gear dragon's run. */
export class RuvuZerevu_PlayerMgr extends ShooterRun {}
