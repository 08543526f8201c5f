import { pic, type SpriteFrame } from '@/engine';
import { QUALITIES } from '../../interface/draw/colours';

/** Boards of the gifts by quality. */
export const giftBoards = (): SpriteFrame[] => QUALITIES.map((quality) => pic('lanegames', `gift/${quality}`));
