/*
 * Takes over TouchLayer unchanged, under a class of its own.
 */
import { TouchLayer } from '../../shared/screens/TouchLayer';

export class QQUITouch extends TouchLayer {}
