/*
 * Checks the layout of drawn text through a pen that records calls instead of painting. Each
 * letter measures 25 and a row is 60 high (size 50 plus distance 10), so the first baseline lies
 * at 60 - 7.5 - 5 = 47.5. `show` builds the node, and one engine step starts the component and
 * draws.
 */
import { beforeEach, expect, test } from 'vitest';
import { engine, Node, type Pen, type Sheet, SpriteFrame } from '@/engine';
import { HeadlessHost } from '@/host/HeadlessHost';
import { PagedText } from './PagedText';

/** What was written, as "text x,y font colour". Letters are half as wide as high. */
let written: string[];
let sheets: string[];

const sheet = (width: number, height: number): Sheet => {
  sheets.push(`${width}x${height}`);
  const pen = {
    ...{ font: '', fillStyle: '', strokeStyle: '', lineWidth: 0, lineJoin: 'miter' },
    measureText: (text: string) => ({ width: text.length * 25 }),
    // A method, not an arrow function: it reads the font and colour set on the pen at that moment.
    fillText(this: Pen, text: string, x: number, y: number) {
      written.push(`${text} ${x},${y}${this.font.startsWith('bold') ? ' bold' : ''} ${this.fillStyle}`);
    },
    strokeText() {},
    beginPath() {},
    moveTo: (x: number, y: number) => written.push(`line ${x},${y}`),
    lineTo() {},
    stroke() {},
  };
  return { pen: pen as unknown as Pen, texture: {} };
};

beforeEach(() => {
  engine.reset();
  engine.start(Object.assign(new HeadlessHost({}), { sheet }));
  written = [];
  sheets = [];
});

function show(string: string, width = 100, height = 200): Node {
  const node = new Node('text');
  node.setSize(width, height);
  Object.assign(node.addComponent(PagedText), { string, pictures: { coin: picture(50, 50) } });
  engine.canvas.addChild(node);
  engine.step(1 / 60);
  return node;
}
const picture = (width: number, height: number) => Object.assign(new SpriteFrame(), { width, height });

// Four letters fill the width of 100. A height of 200 holds three whole rows, so pages are 180
// high and the second hangs at 100 - 180 = -80.
test('letters that find no room go on below, and rows without room on the next page', () => {
  const node = show('abcdefg\\nh\nij');
  expect(written).toEqual(['abcd 0,47.5 #ffffff', 'efg 0,107.5 #ffffff', 'h 0,167.5 #ffffff', 'ij 0,47.5 #ffffff']);
  expect(sheets).toEqual(['100x180', '100x180']);
  expect(node.children.map(({ name, y }) => [name, y])).toEqual([
    ['page0', 100],
    ['page1', -80],
  ]);
});

// Each page holds one row here. The tab moves from 25 to 75, and the underline, switched on at the
// end of a full row, still applies on the next page, 6 below the baseline.
test('codes change what follows, and a page break leaves that as it is', () => {
  show('a\\b\\cff0000\\cbcd\\0e\\tf\\uxy', 100, 60);
  expect(written).toEqual([
    ...['a 0,47.5 #ffffff', 'bcd 25,47.5 bold #ff0000'],
    ...['e 0,47.5 #ffffff', 'f 75,47.5 #ffffff', 'xy 0,47.5 #ffffff', 'line 0,53.5'],
  ]);
});

// Four digits make no colour and `nobody` is no known picture; all of it is drawn in one go.
test('what is no code is text', () => {
  show('\\x\\cffff\\c\\inobody\\i\\', 1000);
  expect(written).toEqual(['\\x\\cffff\\c\\inobody\\i\\ 0,47.5 #ffffff']);
});

// The 50 high picture is scaled by 60 / 50 = 1.2, so it takes 60 and `b` starts at 85.
test('pictures stand in the row, as high as it is; codes alone leave no page', () => {
  const [page] = show('a\\icoin\\ib', 200).children;
  expect(written).toEqual(['a 0,47.5 #ffffff', 'b 85,47.5 #ffffff']);
  expect(page!.children.map(({ x, y, scale }) => [x, y, scale])).toEqual([[25, -60, 1.2]]);
  expect(show('\\b\\u\\0').children).toHaveLength(0);
});
