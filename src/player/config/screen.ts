import type { UICnf } from '@/framework';

/** A row of a screen table; the screen's root node has the name of its prefab. */
export const screen = (bundleName: string, prefab: string, zIndex: number, showTop = false): UICnf => ({
  prefab,
  name: prefab.slice(prefab.lastIndexOf('/') + 1),
  showTop,
  showMult: false,
  zIndex,
  bundleName,
});
