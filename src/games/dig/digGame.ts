/*
 * Gathers tables, progress, events, windows, pictures and gifts into the one profile that the
 * digging game's panels share, and lists the gifts that change the digging itself.
 */
import { diceGifts, type Gifts } from '../lanegame/gifts';
import type { LaneGameProfile } from '../lanegame/LaneGameProfile';
import { emDigBundles, emDigEvolutionEvent, emDigEvolutionUIID } from './DigEvolutionConfig';
import { DigEvolutionDataMgr } from './DigEvolutionDataMgr';
import { DigEvolutionLevelDataMgr } from './DigEvolutionLevelDataMgr';

const { soldiers, army, few, behind, bosses, more, times, home, guest, homeLuck } = diceGifts;

/** What gifts do for the mole. */
export const MINE_GIFTS = {
  /** The haul is worth more. */
  factor: [10501, 10502, 10503, 10504],
  digs: 18001,
  reach: [14001, 14002],
  /** The whole rope, for one dig. */
  wholeRope: 16001,
} as const;

/**
 * Only these of the dice game's gifts apply here; those for the mine stay apart in `MINE_GIFTS`.
 */
const gifts: Gifts = { soldiers, army, few, behind, bosses, more, times, home, guest, homeLuck };

/** The digging game. */
export const digGame = {
  // Getters ask for the managers at use, so importing the profile alone does not create them.
  get tables() {
    return DigEvolutionDataMgr.getInstance();
  },
  get progress() {
    return DigEvolutionLevelDataMgr.getInstance();
  },
  events: emDigEvolutionEvent,
  screens: emDigEvolutionUIID,
  pictures: emDigBundles.imgs,
  gifts,
} satisfies LaneGameProfile;
