import { PauseDialog } from '../../shared/battle/PauseDialog';

export class UIBlockPause extends PauseDialog {}
