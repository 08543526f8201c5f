import { Label, type Node } from '@/engine';

/** The label that a prefab has at this path. */
export const labelOf = (node: Node, path: string): Label => node.getChildByPath(path)!.getComponent(Label)!;
