/*
 * Takes all its behaviour from the shared TouchLayer.
 */
import { TouchLayer } from '../../shared/screens/TouchLayer';

export class UITouch extends TouchLayer {}
