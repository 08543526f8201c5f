/*
 * Takes over Toast unchanged, under a class of its own.
 */
import { Toast } from '../../shared/screens/Toast';

export class QQUITips extends Toast {}
