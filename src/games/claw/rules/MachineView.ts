import type { Prize } from './Cabinet';
import type { HandStatus } from './Claw';

/** What the cabinet tells whoever shows it. */
export interface MachineView {
  prizeAdded(prize: Prize): void;
  prizeRemoved(prize: Prize): void;
  /** It fell into the bucket. */
  prizeDelivered(prize: Prize): void;
  /** It fell out of the hooks on its way there. */
  prizeSlipped(prize: Prize): void;
  /** The claw begins something new. */
  clawBegins(status: HandStatus): void;
  clawRested(): void;
  /** The cabinet got a kick. */
  pileShaken(): void;
}
