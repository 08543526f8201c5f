import {
  Component,
  engine,
  fields,
  instantiate,
  Node,
  type Pen,
  type Prefab,
  type Sheet,
  Sprite,
  SpriteFrame,
} from '@/engine';

/** Codes with what stands between them and their like; a line feed and a tab are codes, too. Everything else is text. */
const PIECES =
  /\\(?<plain>[ntbdu0])|\\f(?<font>.{1,10}?)\\f|\\c(?<color>[\da-fA-F]{3}|[\da-fA-F]{6})\\c|\\i(?<picture>.{1,20}?)\\i|\\p(?<prefab>.{1,16}?)\\p|./gsu;
const BLANKS: Record<string, string> = { '\n': 'n', '\t': 't' };
/** Shares of the letters' size: how far the baseline lies over the row's lower edge, and how thick lines are. */
const BASELINE = 0.15;
const THIN = 8;

/** A page on its way, and where the next piece of text goes. */
interface Page {
  readonly node: Node;
  readonly sheet: Sheet;
  isUsed: boolean;
}

/**
 * Text that is drawn letter by letter, on pages under each other; a page is as high as the node. A backslash and a letter
 * change what follows: n new row, t tab, b bold, u underlined, d struck through, 0 as at the beginning; f…\f font, c…\c
 * colour, i…\i a picture, p…\p a prefab.
 */
export class PagedText extends Component {
  declare string: string;
  declare color: number;
  /** 0: no outline. */
  declare strokeWidth: number;
  /** Of outlines and lines. */
  declare strokeColor: number;
  declare fontName: string;
  declare fontSize: number;
  /** Between two rows. */
  declare rowDis: number;
  /** What the text may show, by name. */
  declare pictures: Readonly<Record<string, SpriteFrame>>;
  declare prefabs: Readonly<Record<string, Prefab>>;

  private page: Page | null = null;
  private cellX = 0;
  private cellY = 0;
  private rowW = 0;
  private font = '';
  private bold = false;
  private style: '' | 'u' | 'd' = '';

  override start(): void {
    this.listen('size', this.updateContent);
    this.listen('anchor', this.updateContent);
    this.updateContent();
  }

  override onDestroy(): void {
    this.node.destroyAllChildren();
  }

  changed(): void {
    if (this.node.activeInHierarchy) this.updateContent();
  }

  private get rowH(): number {
    return this.fontSize + this.rowDis;
  }

  /** Whole rows; at least one. */
  private get viewHeight(): number {
    return Math.max(1, Math.floor(this.node.height / this.rowH)) * this.rowH;
  }

  private get pen(): Pen {
    return this.page!.sheet.pen;
  }

  /** Draws everything anew. */
  updateContent(): void {
    this.node.destroyAllChildren();
    this.page = null;
    if (!this.string || !engine.host.sheet || this.node.width < 1) return;
    Object.assign(this, { cellX: 0, cellY: this.rowH, rowW: 0, font: this.fontName, bold: false, style: '' });
    this.createPage();
    let piece = '';
    const flush = (): void => {
      this.drawToPage(piece);
      piece = '';
    };
    for (const match of this.string.matchAll(PIECES)) {
      const [text] = match;
      const code = BLANKS[text] ?? match.groups!.plain;
      if (code || this.isCode(match.groups!)) {
        flush();
        if (code) this.follow(code);
        else this.apply(match.groups!);
        continue;
      }
      for (const letter of text) {
        const width = this.pen.measureText(letter).width;
        if (this.rowW + width > this.node.width && this.rowW > 0) {
          flush();
          this.addRow();
        }
        piece += letter;
        this.rowW += width;
      }
    }
    flush();
    if (this.page!.isUsed) this.pageToNode();
    else this.page!.node.destroy();
    this.page = null;
  }

  // ---------------------------------------------------------------------------------------------- codes

  /** A picture that nobody knows is text. */
  private isCode({ font, color, picture, prefab }: Record<string, string | undefined>): boolean {
    if (font || color) return true;
    return (!!picture && picture in this.pictures) || (!!prefab && prefab in this.prefabs);
  }

  private follow(code: string): void {
    if (code === 'n') this.addRow();
    else if (code === 't') this.skip();
    else {
      if (code === 'b') this.bold = true;
      else if (code === 'u' || code === 'd') this.style = code;
      else this.reset();
      this.dip();
      this.cellX = this.rowW;
    }
  }

  private reset(): void {
    this.style = '';
    this.bold = false;
    this.font = this.fontName;
    this.pen.fillStyle = css(this.color);
  }

  private skip(): void {
    const { fontSize } = this;
    if (this.rowW + fontSize > this.node.width) this.addRow();
    this.rowW += fontSize;
    this.cellX = this.rowW;
  }

  private apply({ font, color: colour, picture, prefab }: Record<string, string | undefined>): void {
    if (font) this.font = font;
    if (colour) this.pen.fillStyle = `#${colour}`;
    this.dip();
    if (picture) this.place(pictureNode(this.pictures[picture]!));
    else if (prefab) this.place(instantiate(this.prefabs[prefab]!));
    this.cellX = this.rowW;
  }

  /** A thing stands in the row like a letter, as high as the row. */
  private place(item: Node): void {
    const { node, rowH } = this;
    const scale = Math.min(rowH / (item.height || rowH), node.width / (item.width || 1));
    const width = item.width * scale;
    if (this.rowW + width > node.width && this.rowW > 0) this.addRow();
    item.scale = scale;
    item.setPosition(this.rowW + width * item.anchorX, item.height * scale * item.anchorY - this.cellY);
    this.rowW += width;
    this.page!.node.addChild(item);
    this.page!.isUsed = true;
  }

  // ---------------------------------------------------------------------------------------------- pages

  private createPage(): void {
    const before = this.page && this.pen;
    const node = new Node(`page${this.node.children.length}`);
    const sheet = engine.host.sheet!(Math.ceil(this.node.width), this.viewHeight);
    this.page = { node, sheet, isUsed: false };
    Object.assign(sheet.pen, { lineWidth: this.strokeWidth, strokeStyle: css(this.strokeColor), lineJoin: 'round' });
    sheet.pen.fillStyle = before?.fillStyle ?? css(this.color);
    this.dip();
  }

  private dip(): void {
    this.pen.font = `${this.bold ? 'bold' : ''} ${this.fontSize}px ${this.font}`;
  }

  private drawToPage(text: string): void {
    if (!text) return;
    const { pen, cellX, fontSize, strokeWidth } = this;
    const y = this.cellY - BASELINE * fontSize - this.rowDis / 2;
    if (strokeWidth > 0) pen.strokeText(text, cellX, y);
    pen.fillText(text, cellX, y);
    this.page!.isUsed = true;
    if (this.style) this.drawLine(pen.measureText(text).width, y);
  }

  private drawLine(length: number, baseline: number): void {
    const { pen, cellX, fontSize, strokeWidth } = this;
    const thick = Math.max(Math.floor(fontSize / THIN), strokeWidth);
    const y = this.style === 'u' ? baseline + thick : baseline - fontSize / 2 + thick;
    pen.lineWidth = thick;
    pen.beginPath();
    pen.moveTo(cellX, y);
    pen.lineTo(cellX + length, y);
    pen.stroke();
    pen.lineWidth = strokeWidth;
  }

  private addRow(): void {
    this.cellX = this.rowW = 0;
    this.cellY += this.rowH;
    if (this.cellY <= this.viewHeight) return;
    this.pageToNode();
    this.createPage();
    this.cellY = this.rowH;
  }

  /** The page takes its place under those before it. */
  private pageToNode(): void {
    const { node, viewHeight } = this;
    const { node: page, sheet } = this.page!;
    const width = Math.ceil(node.width);
    page.setAnchor(0, 1);
    const top = node.height * (1 - node.anchorY);
    page.setPosition(-node.width * node.anchorX, top - viewHeight * node.children.length);
    Object.assign(page.addComponent(Sprite), { frame: frameOf(sheet, width, viewHeight), sizeMode: 'raw' });
    node.addChild(page);
  }
}

fields(PagedText, {
  string: '',
  color: 0xffffff,
  strokeWidth: 0,
  strokeColor: 0,
  fontName: 'Simhei',
  fontSize: 50,
  rowDis: 10,
  pictures: {},
  prefabs: {},
});

const css = (value: number): string => `#${value.toString(16).padStart(6, '0')}`;

function frameOf({ texture }: Sheet, width: number, height: number): SpriteFrame {
  const place = { texture: 0, x: 0, y: 0, w: width, h: height, scale: 1, width, height, left: 0, top: 0 };
  return Object.assign(new SpriteFrame(), { width, height, texture, place });
}

function pictureNode(frame: SpriteFrame): Node {
  const node = new Node('image');
  node.setAnchor(0, 0);
  Object.assign(node.addComponent(Sprite), { frame, sizeMode: 'raw' });
  return node;
}
