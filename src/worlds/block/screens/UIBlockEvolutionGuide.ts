import { UIVentrelGuide, VentrelGuideStu } from '@/gearboard';

export class BlockEvolutionGuideStu extends VentrelGuideStu {}

export class UIBlockEvolutionGuide extends UIVentrelGuide {}
