import type { MedicineRow } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

/** A potion as the player sees it. */
export interface PotionState {
  readonly level: number;
  /** The bonus while it works, as a fraction. */
  readonly value: number;
  readonly videos: number;
  /** Videos for the next level; none on the top level. */
  readonly needed?: number;
  /** Seconds that it still works. */
  readonly left: number;
}

export function potionState({ player, tables }: PlayedWorld, { ID, AttributeCfg }: MedicineRow): PotionState {
  const potions = player.getMedicineData();
  const { level = 1, video: videos = 0 } = potions.getMedicineData(ID) ?? {};
  const needed = tables.getMedicineLevelCfg(level)?.cons;
  return {
    level,
    value: AttributeCfg[level - 1]?.Value ?? 0,
    videos,
    needed: needed || undefined,
    left: potions.getMedicine(ID)?.time ?? 0,
  };
}

/** After a video: it works anew, and enough of them raise its level. */
export function drinkPotion({ player, tables }: PlayedWorld, id: number): void {
  const potions = player.getMedicineData();
  const videos = potions.addVideo(id, 1);
  const needed = tables.getMedicineLevelCfg(potions.getMedicineData(id)?.level ?? 1)?.cons;
  if (needed && videos >= needed) potions.addLevel(id);
}
