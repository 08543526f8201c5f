import { LayeredTables } from '@/player';
import { QQVentrelDataMgr } from './QQVentrelDataMgr';

/** All tables of the goose world: the main world's general ones, and over them its own. */
export class QQDataMgr extends LayeredTables {
  protected get gears(): QQVentrelDataMgr {
    return QQVentrelDataMgr.getInstance();
  }
}
