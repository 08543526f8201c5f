/*
 * Takes over PauseDialog unchanged and needs no world profile here.
 */
import { PauseDialog } from '../../shared/battle/PauseDialog';

export class QQUIPause extends PauseDialog {}
