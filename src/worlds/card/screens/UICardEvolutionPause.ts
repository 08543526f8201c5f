/*
 * Gives the shared pause dialog a card world name, without a profile.
 */
import { PauseDialog } from '../../shared/battle/PauseDialog';

export class UICardEvolutionPause extends PauseDialog {}
