/*
 * Default world of the records: the shared table manager, fetched anew on each access, and several
 * event name lists merged into one.
 */
import { EventName } from './config/Config';
import { EvoluEventName } from './config/EvoluEnum';
import { emVentrelEvent } from './config/VentrelConfig';
import { DataMgr } from './tables/DataMgr';
import type { World } from './World';

export const mainWorld = {
  get tables(): DataMgr {
    return DataMgr.getInstance();
  },
  events: { ...EvoluEventName, ...emVentrelEvent, ...EventName },
} satisfies World;
