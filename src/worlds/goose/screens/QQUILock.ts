/*
 * A class of its own that behaves exactly like Unlocked.
 */
import { Unlocked } from '../../shared/soldiers/Unlocked';

export class QQUILock extends Unlocked {}
