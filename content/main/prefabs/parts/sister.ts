import type { ComponentClass, NodeDesc, PrefabDesc } from '@/engine';
import { BaseUI } from '@/framework';

/** A screen's prefab for the same screen of another world: its own class on the root, and everything else as it is. */
export function sister({ root }: PrefabDesc, name: string, screen: ComponentClass<BaseUI>): NodeDesc {
  const parts = root.parts.map((part) => (part.type.prototype instanceof BaseUI ? { ...part, type: screen } : part));
  return { ...root, name, parts };
}
