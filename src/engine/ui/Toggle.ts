import { Component } from '../Component';
import type { Node } from '../Node';
import type { TouchEvent } from '../TouchEvent';
import { Button } from './Button';
import { fields } from './fields';

/** A switch. Raises `'toggle'(toggle)` on its node whenever `isChecked` changes, by a tap or by code. */
export class Toggle extends Button {
  declare isChecked: boolean;
  /** Shown while the toggle is checked. */
  declare checkMark: Node | null;
  private announced = false;

  override changed(): void {
    super.changed();
    const { isChecked, checkMark } = this;
    if (checkMark) checkMark.active = isChecked;
    if (isChecked === this.announced) return;
    this.announced = isChecked;
    if (isChecked) this.group?.uncheckOthers(this);
    this.node.emit('toggle', this);
  }

  protected override onTouchEnded(event: TouchEvent): void {
    if (this.interactable && this.enabledInHierarchy) {
      const group = this.group;
      if (!this.isChecked || !group || group.allowOff) this.isChecked = !this.isChecked;
    }
    super.onTouchEnded(event);
  }

  private get group(): ToggleGroup | null {
    return this.node.parent?.getComponent(ToggleGroup) ?? null;
  }
}

fields(Toggle, { isChecked: false, checkMark: null });

/** On the parent of toggles: checking one unchecks the others. */
export class ToggleGroup extends Component {
  static override readonly props = ['allowOff'];
  /** A tap on the checked toggle switches it off. */
  allowOff = false;

  get toggles(): Toggle[] {
    return this.node.children.flatMap((child) => child.getComponent(Toggle) ?? []);
  }

  uncheckOthers(checked: Toggle): void {
    for (const toggle of this.toggles) if (toggle !== checked) toggle.isChecked = false;
  }
}
