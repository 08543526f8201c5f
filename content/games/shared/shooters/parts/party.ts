import { type NodeDesc, node, part } from '@/engine';
import { PartyRow } from '@/games/shooter/view/PartyRow';
import { HERO_NAMES } from '../names';

/** For the picture of a result: `hero` draws each one there is, and those who were there show. */
export const party = (
  { x = 0, y, ...row }: { x?: number; y: number; step: number; hop?: number },
  hero: (name: string) => NodeDesc,
): NodeDesc => node('party', { x, y }, part(PartyRow, row), Object.values(HERO_NAMES).map(hero));
