import { boxAround } from '@content/figures/bounds';
import type { BonePose, Puppet } from '@tools/build/types';

export type Motion = (t: number) => BonePose;
export interface Piece {
  art: string;
  parent?: string;
  x?: number;
  y?: number;
}

/** A puppet whose pieces are bones of their own, back to front; parents stand before their children. */
export function pieces(list: Record<string, Piece>, clips: Puppet['clips'], height = 140): Puppet {
  const names = Object.keys(list);
  return {
    pictures: Object.fromEntries(names.map((name) => [name, { svg: list[name]!.art, ...boxAround(list[name]!.art) }])),
    bones: names.map((name) => {
      const { parent = null, x = 0, y = 0 } = list[name]!;
      return { name, parent, x, y, angle: 0 };
    }),
    slots: names.map((name) => ({ name, bone: name, picture: name })),
    clips,
    height,
  };
}

export const hidden: Motion = () => ({ alpha: 0 });
