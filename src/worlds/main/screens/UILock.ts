/*
 * Takes all its behaviour from the shared Unlocked screen.
 */
import { Unlocked } from '../../shared/soldiers/Unlocked';

export class UILock extends Unlocked {}
