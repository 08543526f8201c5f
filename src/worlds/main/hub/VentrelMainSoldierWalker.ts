/*
 * Adds nothing to the shared Stroller but a class that getComponent can find.
 */
import { Stroller } from '../../shared/hub/Stroller';

export class VentrelMainSoldierWalker extends Stroller {}
