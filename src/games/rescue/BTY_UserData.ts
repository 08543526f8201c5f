/*
 * Keys this game's level data by the app's cache name.
 */
import { GameConfig } from '@/player';
import { LevelUserData } from '../shared/LevelUserData';

export class BTY_UserData extends LevelUserData {
  gameKey = `${GameConfig.AppCacheName}bty_udata`;
}
