import type { UICnfTable } from '@/framework';
import { screen } from '@/player';

/** Screens of a small game by their names: the game, and `above` it the result and the pause. */
export const gameScreens = (bundle: string, prefix: string, zIndex: number, above = zIndex + 1): UICnfTable =>
  Object.fromEntries(
    Object.entries({ UIGame: zIndex, UIResult: above, UISetting: above }).map(([name, layer]) => {
      const id = `${prefix}_${name}`;
      return [id, screen(bundle, `ui/${id}`, layer, true)];
    }),
  );
