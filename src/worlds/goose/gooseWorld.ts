/*
 * Joins the tables and the merged events of the geese; on equal keys, EventName wins over both
 * goose enums.
 */
import { EventName, type World } from '@/player';
import { QQEvoluEventName } from './config/QQEvoluEnum';
import { emQQVentrelEvent } from './config/QQVentrelConfig';
import { QQDataMgr } from './QQDataMgr';

/** What the records of the goose world need. */
export const gooseWorld = {
  get tables(): QQDataMgr {
    return QQDataMgr.getInstance();
  },
  events: { ...QQEvoluEventName, ...emQQVentrelEvent, ...EventName },
} satisfies World;
