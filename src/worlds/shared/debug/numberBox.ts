import type { EditBox } from '@/engine';

/** A number of at least `least`: what is less while somebody types is taken as that when he has finished. */
export function numberBox(box: EditBox, value: number, least: number, take: (value: number) => void): void {
  const { node } = box;
  const read = (): number => Number(box.text);
  box.text = String(value);
  for (const event of ['text-changed', 'editing-return', 'editing-ended']) node.off(event);
  node.on('text-changed', () => read() > least && take(read()));
  const finish = (): void => {
    if (read() > least) return;
    box.text = String(least);
    take(least);
  };
  for (const event of ['editing-return', 'editing-ended']) node.on(event, finish);
}
