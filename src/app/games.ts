/*
 * Maps a numeric id to a loader that imports the game's module on demand and hands out its app
 * object. loadGame picks the loader, starts it and passes the pending promise through line.carry
 * under a label such as "game 3".
 */
import type { SubGameApp } from '@/framework';
import { line } from '@/host/Line';

/** The small games by their ids in the table; each is a chunk of its own, which comes when somebody plays it. */
const games: Record<number, () => Promise<SubGameApp>> = {
  0: async () => (await import('@/games/serpent/BALL_App')).BALL_App.instance,
  1: async () => (await import('@/games/rescue/BTY_App')).BTY_App.instance,
  2: async () => (await import('@/games/swords/RSD_App')).RSD_App.instance,
  3: async () => (await import('@/games/dice/VivaRarazevezApp')).VivaRarazevezApp.instance,
  4: async () => (await import('@/games/slot/SlotEvolutionApp')).SlotEvolutionApp.instance,
  5: async () => (await import('@/games/geardragon/RuvuZerevu_App')).RuvuZerevu_App.instance,
  6: async () => (await import('@/games/dig/DigEvolutionApp')).DigEvolutionApp.instance,
  7: async () => (await import('@/games/claw/ClawMachineApp')).ClawMachineApp.instance,
  8: async () => (await import('@/games/climb/VudUzEvolutionApp')).VudUzEvolutionApp.instance,
  9: async () => (await import('@/games/boss/HUGE_App')).HUGE_App.instance,
};

export async function loadGame(id: number): Promise<SubGameApp> {
  const load = games[id];
  // Since the function is async, an unknown id such as 10 reaches the caller as a rejected
  // promise, not as a direct throw.
  if (!load) throw new Error(`there is no small game ${id}`);
  return line.carry(load(), `game ${id}`);
}
