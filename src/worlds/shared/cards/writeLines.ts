import { type Node, RichText } from '@/engine';

/** Between two lines. */
const STEP = 50;

/** Writes rich texts below each other, the first one in the template itself. */
export function writeLines(template: Node, lines: readonly string[]): void {
  const parent = template.parent!;
  while (parent.children.length < lines.length) parent.addChild(template.clone());
  parent.children.forEach((line, i) => {
    line.active = i < lines.length;
    line.y = template.y - STEP * i;
    if (line.active) line.getComponent(RichText)!.text = lines[i];
  });
}
