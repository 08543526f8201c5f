import { GameConfig } from '@/player';
import { LevelUserData } from '../shared/LevelUserData';
import { SubGamePlayerMgr } from '../shared/SubGamePlayerMgr';

/** The record of the tower shooters: all of them read and write one entry, and none has raised its level yet. */
export class ShooterRecord extends LevelUserData {
  gameKey = `${GameConfig.AppCacheName}gad_udata`;
}

export abstract class ShooterRun extends SubGamePlayerMgr {
  protected createUserData(): LevelUserData {
    return new ShooterRecord();
  }
}
