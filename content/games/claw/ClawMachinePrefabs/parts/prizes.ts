import { type Item, type NodeDesc, type NodeProps, node, part, pic, Sprite } from '@/engine';

export const clawPicture = (path: string, props: NodeProps = {}, ...items: Item[]): NodeDesc =>
  node(path.slice(path.lastIndexOf('/') + 1), props, part(Sprite, { frame: pic('ClawMachineImgs', path) }), ...items);

export const toyPicture = (age: number, kind: number): NodeDesc => clawPicture(`toy/${3 * (age - 1) + kind}`);
