import type { Node } from '@/engine';
import { Sentinels } from '../../shared/hub/Sentinels';
import { mainProfile } from '../mainProfile';

/** Degrees a second. */
const TURN = 7;
const TEETH = 12;
/** Where the walker's feet are: on a tooth, in a gap. */
const TOOTH = 171;
const GAP = 139;
/** Half a tooth, and how long a hop from one level to the other takes, in degrees. */
const HALF = 6;
const HOP = 3.5;
const HOP_HEIGHT = 16;

/** The great stone gear in the landscape. It turns slowly, and somebody always walks on it. */
export class HomeGear extends Sentinels {
  gear!: Node;
  protected readonly world = mainProfile;
  protected override readonly clip = 'move';
  protected override readonly pace = 0.7;
  private turn = 0;

  override update(dt: number): void {
    this.turn += TURN * dt;
    this.gear.angle = this.turn;
    this.figures[0]!.node.y = this.gear.y + height(this.turn);
  }
}

/** The walker stays at the top while teeth and gaps pass below, and hops from one to the other. */
function height(turn: number): number {
  const pitch = 360 / TEETH;
  const fromTooth = Math.abs((((turn % pitch) + 1.5 * pitch) % pitch) - pitch / 2);
  const way = Math.min(Math.max((fromTooth - HALF) / HOP, 0), 1);
  return TOOTH + (GAP - TOOTH) * way * way * (3 - 2 * way) + HOP_HEIGHT * Math.sin(Math.PI * way);
}
