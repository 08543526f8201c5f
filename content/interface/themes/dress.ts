import { AssetRef, type NodeDesc, pic } from '@/engine';
import { dressedPath, type Theme } from './Theme';

/** The same prefab in another world's materials. */
export function dress({ bundle, pictures, air }: Theme, desc: NodeDesc): NodeDesc {
  const change = (value: unknown): unknown => {
    if (value instanceof AssetRef) {
      const isSky = air !== undefined && value.bundle === 'load' && value.path === 'sky';
      const isDressed =
        value.kind === 'frames' && (isSky || (value.bundle === 'interface' && pictures.has(value.path)));
      return isDressed ? pic(bundle, dressedPath(value.path)) : value;
    }
    if (Array.isArray(value)) return value.map(change);
    const isRecord = typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
    if (!isRecord) return value;
    return Object.fromEntries(Object.entries(value as object).map(([name, entry]) => [name, change(entry)]));
  };
  const walk = (node: NodeDesc): NodeDesc => ({
    ...node,
    parts: node.parts.map((part) => ({
      ...part,
      fields: part.fields.map(([name, value]) => [name, change(value)] as const),
    })),
    children: node.children.map(walk),
  });
  return walk(desc);
}
