import { Drawable } from './Drawable';
import { fields } from './fields';

/** Shows its node's children only within the node's rectangle, and lets them be touched only there; `inverted`: everywhere else. */
export class Mask extends Drawable {
  declare type: 'rect';
  declare inverted: boolean;

  override onEnable(): void {
    this.changed();
  }

  override onDisable(): void {
    this.changed();
  }

  override changed(): void {
    this.node.clip = !this.enabledInHierarchy ? null : this.inverted ? 'outside' : 'inside';
    super.changed();
  }
}

fields(Mask, { type: 'rect', inverted: false });
