import { EvoluGameEffectCtrl } from '@/lane';

/** What flies and bursts over the slot machine's lane. */
export class SlotEvoluGameEffectCtrl extends EvoluGameEffectCtrl {}
