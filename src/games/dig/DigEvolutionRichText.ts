import { PagedText } from '@/framework';

/** Long texts of the digging game. */
export class DigEvolutionRichText extends PagedText {}
