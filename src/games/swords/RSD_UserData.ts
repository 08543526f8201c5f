/*
 * Keeps this game's level data under its own key.
 */
import { GameConfig } from '@/player';
import { LevelUserData } from '../shared/LevelUserData';

export class RSD_UserData extends LevelUserData {
  gameKey = `${GameConfig.AppCacheName}rsd_data`;
}
