/*
 * Gives both guide classes of the gear board card world names, otherwise unchanged.
 */
import { UIVentrelGuide, VentrelGuideStu } from '@/gearboard';

export class CardEvolutionGuideStu extends VentrelGuideStu {}

export class UICardEvolutionGuide extends UIVentrelGuide {}
