import { Drill } from '@/games/dig/rules/Drill';
import { Formula } from '@/games/dig/rules/Formula';
import type { Mine } from '@/games/dig/rules/Mine';
import type { Ore } from '@/games/dig/rules/Ore';
import { DigItemType } from '@/games/dig/rules/ores';

/** Pixels between two looks along the rope. */
const PACE = 24;
/** From the rope's middle. */
const NEAR = 130;
/** In food. */
const CHEST = 14;

const NOBODY = { caught() {}, carried() {}, completeDigItem() {} };

/** What a dig along this angle touches, the nearest first. */
function touched({ ores, drill: { outline, digLength } }: Mine, angle: number): Ore[] {
  const drill = new Drill(NOBODY);
  Object.assign(drill, { angle, outline });
  const a = (angle * Math.PI) / 180;
  const near = ores.filter(({ x, y }) => Math.abs(x * Math.cos(a) + y * Math.sin(a)) < NEAR);
  const found: Ore[] = [];
  for (let length = 50; length <= digLength && found.length < near.length; length += PACE) {
    drill.length = -length;
    drill.step(0);
    for (const ore of near) if (!found.includes(ore) && drill.touches(ore)) found.push(ore);
  }
  return found;
}

/** What a player who looks hopes for. */
export function worthOfDig(mine: Mine, angle: number): number {
  const formula = new Formula();
  const haul = touched(mine, angle);
  let chests = 0;
  for (let ore = haul.shift(); ore; ore = haul.shift()) {
    const { type, color } = ore.row;
    formula.add(type, color, ore.value);
    if (type === DigItemType.Buff) chests++;
    // It takes the one that hangs below it.
    else if (type === DigItemType.Bomb) haul.shift();
  }
  return formula.totalRes + CHEST * chests;
}
