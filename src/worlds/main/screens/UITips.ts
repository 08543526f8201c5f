/*
 * Takes all its behaviour from the shared Toast.
 */
import { Toast } from '../../shared/screens/Toast';

export class UITips extends Toast {}
