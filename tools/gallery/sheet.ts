import { Label, Mask, Node, ScrollView } from '@/engine';

export interface Cell {
  name: string;
  width: number;
  height: number;
  /** The thing in the cell's middle. */
  make(): Node;
}

const WINDOW = { width: 750, height: 1334 };
const MARGIN = 8;
const CAPTION = 28;

/** Many things side by side with their names, scrolled by finger and wheel. */
export function sheet(cells: Cell[]): Node {
  const content = new Node('content');
  content.setAnchor(0.5, 1);
  content.setPosition(0, WINDOW.height / 2);
  let [x, y, high] = [0, MARGIN, 0];
  for (const { name, width, height, make } of cells) {
    if (x + width > WINDOW.width) {
      y += high;
      [x, high] = [0, 0];
    }
    const cell = content.addChild(new Node(name));
    cell.setPosition(x + width / 2 - WINDOW.width / 2, -y - height / 2);
    const frame = cell.addChild(new Node('frame'));
    frame.setSize(width - MARGIN, height - CAPTION - MARGIN);
    frame.setPosition(0, CAPTION / 2);
    frame.addComponent(Mask);
    frame.addChild(make());
    cell.addChild(caption(name, width - MARGIN, (CAPTION - height) / 2));
    x += width;
    high = Math.max(high, height);
  }
  content.setSize(WINDOW.width, Math.max(WINDOW.height, y + high + MARGIN));

  const view = new Node('sheet');
  view.setSize(WINDOW.width, WINDOW.height);
  view.addComponent(Mask);
  view.addChild(content);
  const scroll = view.addComponent(ScrollView);
  scroll.content = content;
  scroll.horizontal = false;
  scroll.vertical = true;
  addEventListener('wheel', ({ deltaY }) => {
    const offset = Math.min(scroll.maxOffset.y, Math.max(0, scroll.offset.y + deltaY));
    scroll.scrollToOffset({ x: 0, y: offset });
  });
  return view;
}

/** A cell for what cannot be shown. */
export const broken = (name: string, error: unknown): Cell => ({
  name,
  width: 375,
  height: 140,
  make: () => caption(error instanceof Error ? error.message : String(error), 350, 0, 22),
});

export function caption(text: string, width: number, y: number, size = 16): Node {
  const node = new Node('caption');
  node.setPosition(0, y);
  node.setSize(width, size * 1.2);
  const label = node.addComponent(Label);
  Object.assign(label, { text, size, color: 0x3a2618, overflow: 'shrink' });
  return node;
}
