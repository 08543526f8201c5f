import type { Node, Vec2 } from '@/engine';
import type { VentrelGearCtrl } from './VentrelGearCtrl';

/** What the board's hands need of the panel that offers gears. */
export interface GearPanel {
  readonly node: Node;
  /** An offer is in the player's hand. */
  isMoving: boolean;
  /** Only the finger that a tutorial leads may take something. */
  readonly isTeaching: boolean;
  /** The offer under the finger that can be taken. */
  checkDrageInShopGear(touch: Vec2): { gear: Node; id: number } | null;
  getGearFromItem(slot: number): Node | null;
  /** The gear glides back into its slot. */
  moveToGearItem(gear: Node, slot: number): void;
  /** Charges the gear that was taken out of its slot. */
  buyGear(gear: VentrelGearCtrl, callback: (isBought: boolean) => void): void;
  isInDustbin(place: Vec2): boolean;
}
