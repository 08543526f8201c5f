/*
 * Takes all its behaviour from the shared PauseDialog.
 */
import { PauseDialog } from '../../shared/battle/PauseDialog';

export class UIPause extends PauseDialog {}
