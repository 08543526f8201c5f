/*
 * Gives the shared dungeon code the main world's player, tables, events, screens and entry video.
 */
import { DataMgr, EvoluBundelName, EvoluEventName, PlayerMgr, TrackId, UIID } from '@/player';
import type { DungeonWorld } from '../../shared/dungeons/DungeonWorld';

export const mainDungeons: DungeonWorld = {
  // Looked up at each read, so no instance is kept here.
  get player() {
    return PlayerMgr.getInstance();
  },
  get tables() {
    return DataMgr.getInstance();
  },
  events: EvoluEventName,
  screens: { daily: UIID.UIDungeonSel, boss: UIID.UIDungeonBossSel },
  bosses: EvoluBundelName.EvoluTroopBoss,
  entryVideo: [TrackId.copy_increase, TrackId.copy_increase_X],
};
