/*
 * Plugs the rescue's screens, sounds, tables and player data into the shared shooter app, and
 * gives out the app's one instance under its own type.
 */
import { ShooterApp, shooterSettings } from '../shooter/ShooterApp';
import { BTY_AudioCF, BTY_UICF, BTY_UIID, BTYConfig } from './BTY_Configs';
import { BTY_DataMgr } from './BTY_DataMgr';
import { BTY_PlayerMgr } from './BTY_PlayerMgr';

/** The rescue of Amy and her cake. */
export class BTY_App extends ShooterApp {
  protected readonly settings = shooterSettings(BTY_UIID, BTY_UICF, BTY_AudioCF, BTYConfig.BgMusic);
  protected readonly tables = BTY_DataMgr.getInstance();
  protected readonly run = BTY_PlayerMgr.getInstance();

  static get instance(): BTY_App {
    return BTY_App.getInstance();
  }
}
