/*
 * Joins the serpent tower's screens, sounds, tables and run into one shooter app. Tables and run
 * are shared instances, so the game screen's battles read the same tables.
 */
import { ShooterApp, shooterSettings } from '../shooter/ShooterApp';
import { BALL_AudioCF, BALL_UICF, BALL_UIID, BgMusic } from './BALL_Configs';
import { BALL_DataMgr } from './BALL_DataMgr';
import { BALL_PlayerMgr } from './BALL_PlayerMgr';

/** The serpent tower. */
export class BALL_App extends ShooterApp {
  protected readonly settings = shooterSettings(BALL_UIID, BALL_UICF, BALL_AudioCF, BgMusic);
  protected readonly tables = BALL_DataMgr.getInstance();
  protected readonly run = BALL_PlayerMgr.getInstance();

  static get instance(): BALL_App {
    return BALL_App.getInstance();
  }
}
