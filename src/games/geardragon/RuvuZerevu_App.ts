/*
 * Hands the shooter's application the gear dragon's settings, tables and run. The tables are the
 * same shared instance that the game screen gives to its battle, and the screens reach the
 * application through `instance`.
 */
import { ShooterApp, shooterSettings } from '../shooter/ShooterApp';
import { BgMusic, RuvuZerevu_AudioCF, RuvuZerevu_UICF, RuvuZerevu_UIID } from './RuvuZerevu_Configs';
import { RuvuZerevu_DataMgr } from './RuvuZerevu_DataMgr';
import { RuvuZerevu_PlayerMgr } from './RuvuZerevu_PlayerMgr';

/** The gear dragon. */
export class RuvuZerevu_App extends ShooterApp {
  protected readonly settings = shooterSettings(RuvuZerevu_UIID, RuvuZerevu_UICF, RuvuZerevu_AudioCF, BgMusic);
  protected readonly tables = RuvuZerevu_DataMgr.getInstance();
  protected readonly run = RuvuZerevu_PlayerMgr.getInstance();

  static get instance(): RuvuZerevu_App {
    return RuvuZerevu_App.getInstance();
  }
}
