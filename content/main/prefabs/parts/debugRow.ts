import { editBox, row, text } from '@content/interface/kit';
import { type Item, type NodeDesc, node, part, Sprite } from '@/engine';

/** A field with its name, for the testers' panels. */
export const numberField = (name: string, key: string, x: number, w = 150): NodeDesc[] => [
  text({ name: `${name}Name`, key, size: 20, style: 'soft', x, y: 44, w }),
  editBox({ name, x, y: -6, w, h: 58, size: 25, inputMode: 'numeric', maxLength: 9 }),
];

/** Somebody with two numbers. */
export const unitRow = (name: string, first: string, second: string, ...items: Item[]): NodeDesc =>
  row(
    { name, w: 600, h: 136 },
    text({ name: 'labTit', size: 25, style: 'ink', x: -236, y: 46, w: 120 }),
    node('sprIcon', { w: 84, h: 84, x: -236, y: -14 }, part(Sprite, { sizeMode: 'custom' })),
    numberField('EditBoxTime', first, -90),
    numberField('EditBoxNum', second, 80),
    items,
  );
