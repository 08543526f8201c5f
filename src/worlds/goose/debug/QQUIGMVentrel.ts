/*
 * Edits gifts on the goose player's user data, fetched at creation.
 */
import { GiftEditor } from '../../shared/debug/GiftEditor';
import { QQPlayerMgr } from '../QQPlayerMgr';

export class QQUIGMVentrel extends GiftEditor {
  protected readonly user = QQPlayerMgr.getInstance().getUserData();
}
