/*
 * Gives the shared `Unlocked` screen a card world name, without a profile.
 */
import { Unlocked } from '../../shared/soldiers/Unlocked';

export class UICardEvolutionLock extends Unlocked {}
