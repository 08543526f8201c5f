import { UIBlockDungeonsNewCtrl } from './UIBlockDungeonsNewCtrl';

/** The older dungeons tab, which no hub shows any more. */
export class UIBlockSquareDungeons extends UIBlockDungeonsNewCtrl {}
