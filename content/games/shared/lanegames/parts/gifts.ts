import { QUALITIES } from '@content/interface/draw/colours';
import { pic, type SpriteFrame } from '@/engine';

/** Boards of the gifts by quality. */
export const giftBoards = (): SpriteFrame[] => QUALITIES.map((quality) => pic('lanegames', `gift/${quality}`));
