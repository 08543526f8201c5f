import type { Component } from './Component';

/** A component whose fields tell it when they change. */
export interface Watching {
  changed(): void;
}

let held = false;

/** True while the fields of a new tree are set; `changed()` comes once when all of them stand. */
export const isBinding = (): boolean => held;

/** Sets the fields of a new tree's components, given parents first. Children hear of it first, parents build on them. */
export function bindTogether(components: readonly Component[], assign: () => void): void {
  held = true;
  try {
    assign();
  } finally {
    held = false;
  }
  for (let i = components.length - 1; i >= 0; i--) (components[i] as Component & Partial<Watching>).changed?.();
}
