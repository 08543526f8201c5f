import { type Node, RichText } from '@/engine';

/** Between two lines. */
export const STEP = 50;

/** Writes rich texts below each other, around the middle of the template's parent. */
export function writeLines(template: Node, lines: readonly string[]): void {
  const parent = template.parent!;
  while (parent.children.length < lines.length) parent.addChild(template.clone());
  parent.children.forEach((line, i) => {
    line.active = i < lines.length;
    line.y = STEP * ((lines.length - 1) / 2 - i);
    if (line.active) line.getComponent(RichText)!.text = lines[i];
  });
}
