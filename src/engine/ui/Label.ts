import { EPSILON } from '../values';
import { fields } from './fields';
import { TextDrawable } from './TextDrawable';
import { layoutText, type TextBlock, type TextStyle } from './text/TextLayout';
import { TextMetrics } from './text/TextMetrics';

const SMALL = 30;

/** Text in one style. */
export class Label extends TextDrawable {
  static override readonly props: readonly string[] = ['fitHeight'];
  declare text: string;
  declare size: number;
  declare color: number;
  /** Colour of the outline. */
  declare outline: number | null;
  /** On every side of the letters; 0 takes an eighth of the size. */
  declare outlineWidth: number;
  /** A hard shadow in the outline's colour, a little lower. */
  declare shadow: boolean;
  declare valign: 'top' | 'center' | 'bottom';
  /**
   * `none`: the node takes the text's size. `shrink`: smaller letters, never more lines. `wrap`: as many lines as needed;
   * a node without a height of its own grows with them. `clamp`: as many lines as fit, then an ellipsis.
   */
  declare overflow: 'none' | 'shrink' | 'wrap' | 'clamp';
  /** 0 takes 1.2 times the size. */
  declare lineHeight: number;
  declare letterSpacing: number;
  /** Drawn from a picture font: for numbers that change all the time. */
  declare digits: boolean;
  declare grey: boolean;
  /** The size that the text gave its node. */
  private fitWidth = 0;
  private fitHeight = 0;
  /** The node's size before it followed the text. */
  private given: { width: number; height: number } | null = null;

  override onLoad(): void {
    this.listen('size', this.refit);
  }

  /** Another width may need another number of lines. */
  private refit(): void {
    if (this.overflow === 'wrap' && this.node.width !== this.fitWidth) this.changed();
  }

  protected override fit(): void {
    const { node, overflow, given } = this;
    if (overflow === 'none') {
      this.given ??= { width: node.width, height: node.height };
      const { width, height } = this.measure();
      this.setFit(width, height);
      return;
    }
    if (given) {
      if (node.width === this.fitWidth && node.height === this.fitHeight) node.setSize(given.width, given.height);
      this.given = null;
      this.fitHeight = 0;
    }
    if (overflow === 'wrap' && node.height === this.fitHeight) this.setFit(node.width, this.layout().height);
  }

  private setFit(width: number, height: number): void {
    this.fitWidth = width;
    this.fitHeight = height;
    this.node.setSize(width, height);
  }

  protected override layout(): TextBlock {
    const { node, overflow } = this;
    const wraps = overflow === 'wrap' || overflow === 'clamp';
    const ratio = overflow === 'shrink' ? this.shrinkRatio() : 1;
    return layoutText([{ text: this.text, style: this.style(this.size * ratio) }], {
      maxWidth: wraps ? node.width : 0,
      room: node.width,
      maxHeight: overflow === 'clamp' ? node.height : 0,
      lineHeight: this.lineHeight * ratio,
      align: this.align,
    });
  }

  protected override top(height: number): number {
    const { height: room, anchorY } = this.node;
    const free = room - height;
    return room * (1 - anchorY) - (this.valign === 'top' ? 0 : this.valign === 'center' ? free / 2 : free);
  }

  private shrinkRatio(): number {
    const { width: roomX, height: roomY } = this.node;
    const { width, height } = this.measure();
    // What lies between two lines isn't needed around a single one.
    const letters = height - (this.lineHeight || this.size * 1.2) + this.size;
    const ratio = Math.min(1, roomX && width ? roomX / width : 1, roomY ? roomY / letters : 1);
    // In whole units: numbers that grow would else have their digits drawn in a new size each time.
    return ratio < 1 ? Math.max(1, Math.floor(this.size * ratio + EPSILON)) / this.size : 1;
  }

  private measure(): { width: number; height: number } {
    const { letterSpacing } = this.style(this.size);
    const lines = this.text.split('\n');
    const width = Math.max(...lines.map((line) => TextMetrics.width(line.trimEnd(), this.size, letterSpacing)));
    return { width, height: lines.length * (this.lineHeight || this.size * 1.2) };
  }

  private style(size: number): TextStyle {
    const { outline, grey } = this;
    return {
      size,
      color: grey ? greyOf(this.color) : this.color,
      bold: false,
      outline: outline !== null && grey ? greyOf(outline) : outline,
      outlineWidth: outline === null ? 0 : this.outlineWidth || Math.max(1.5, size / 8),
      // Outlined small letters would run into each other.
      letterSpacing: this.letterSpacing + (outline !== null && size < SMALL ? 0.7 : 0),
    };
  }
}

fields(Label, {
  overflow: 'none',
  text: '',
  size: 28,
  color: 0xffffff,
  outline: null,
  outlineWidth: 0,
  shadow: false,
  align: 'center',
  valign: 'center',
  lineHeight: 0,
  letterSpacing: 0,
  digits: false,
  grey: false,
});

function greyOf(color: number): number {
  const light = Math.round(0.3 * (color >> 16) + 0.59 * ((color >> 8) & 255) + 0.11 * (color & 255));
  return light * 0x010101;
}
