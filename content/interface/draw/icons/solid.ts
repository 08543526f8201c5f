import { polygon, type ShapeLook, shape } from '../svg';

/** The shape recipe with the icons' ink line. */
export const solid = (d: string, colour: string, look: ShapeLook = {}) => shape(d, colour, { ink: 7, ...look });

/** The small gear that coins, settings and badges share. */
export const cog = (root: number, tip: number, teeth: number, turn = 0) =>
  polygon(
    Array.from({ length: teeth }, (_, i) => {
      const corner = (part: number, r: number) => {
        const a = ((turn + ((i + part) * 360) / teeth) * Math.PI) / 180;
        return [r * Math.cos(a), r * Math.sin(a)] as const;
      };
      return [corner(-0.29, root), corner(-0.2, tip), corner(0.2, tip), corner(0.29, root)];
    }).flat(),
    3.5,
  );
