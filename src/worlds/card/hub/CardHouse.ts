import type { Node } from '@/engine';
import { Sentinels } from '../../shared/hub/Sentinels';
import { cardProfile } from '../cardProfile';

const SWAY = { degrees: 1, seconds: 3.4 };

/** The house of cards between the bases. It never falls, whoever stands on it. */
export class CardHouse extends Sentinels {
  /** Turns around its foot. */
  tower!: Node;
  protected readonly world = cardProfile;
  private time = 0;

  override update(dt: number): void {
    this.time += dt;
    this.tower.angle = SWAY.degrees * Math.sin((this.time / SWAY.seconds) * 2 * Math.PI);
  }
}
