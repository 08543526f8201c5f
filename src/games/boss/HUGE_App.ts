/*
 * Plugs the boss game into the shared shooter app by supplying its settings, tables and run; the
 * last two are shared single instances, so their state isn't owned by this object.
 */
import { ShooterApp, shooterSettings } from '../shooter/ShooterApp';
import { HUGE_DataMgr } from './HUGE_DataMgr';
import { HUGE_PlayerMgr } from './HUGE_PlayerMgr';
import { HUGE_AudioCF, HUGE_UICF, HUGE_UIID, HUGEConfig } from './huge_configs';

/** Dinner with King Grumm. */
export class HUGE_App extends ShooterApp {
  protected readonly settings = shooterSettings(HUGE_UIID, HUGE_UICF, HUGE_AudioCF, HUGEConfig.BgMusic);
  protected readonly tables = HUGE_DataMgr.getInstance();
  protected readonly run = HUGE_PlayerMgr.getInstance();

  static get instance(): HUGE_App {
    return HUGE_App.getInstance();
  }
}
