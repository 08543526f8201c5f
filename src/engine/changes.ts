import type { Node } from './Node';

/** What the renderer has to prepare anew. Places and colours aren't here: it reads them with every picture. */
export const Dirty = {
  Opacity: 1,
  /** Nodes were added, removed, reordered or switched on or off, or belong to another camera. */
  Order: 2,
  /** Size, anchor, or what a drawing component shows. */
  Content: 4,
  /** The node is freed; its display object can go. */
  Freed: 8,
} as const;

/** Nodes that changed since the last drawing, each once. Nothing is noted while nobody draws. */
export const changes = { on: false, list: [] as Node[] };
