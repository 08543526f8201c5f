import { EvoluGameEffectCtrl } from '@/lane';

/** What flies and bursts over the lane of the digging game. */
export class DigEvoluGameEffectCtrl extends EvoluGameEffectCtrl {}
