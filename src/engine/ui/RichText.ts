import { assets, SpriteFrame } from '../assets';
import { fields } from './fields';
import { TextDrawable } from './TextDrawable';
import { parseRichText, type RichSpan } from './text/richText';
import { layoutText, type TextBlock, type TextSpan } from './text/TextLayout';

/**
 * Text with `<b> <color=#…>…</c> <outline color=#… width=…> <img src='bundle:path'/> <br/>`. The node takes the text's
 * height, and `maxWidth` or the text's width.
 */
export class RichText extends TextDrawable {
  declare text: string;
  declare size: number;
  declare color: number;
  /** 0: lines end only where the text says so. */
  declare maxWidth: number;
  /** 0 takes 1.2 times the size. */
  declare lineHeight: number;
  private readonly frames = new Map<string, SpriteFrame | null>();

  protected override fit(): void {
    const { width, height } = this.layout();
    this.node.setSize(this.maxWidth || width, height);
  }

  protected override layout(): TextBlock {
    return layoutText(
      parseRichText(this.text).map((span) => this.styled(span)),
      {
        maxWidth: this.maxWidth,
        lineHeight: this.lineHeight,
        align: this.align,
      },
    );
  }

  protected override top(): number {
    return this.node.height * (1 - this.node.anchorY);
  }

  private styled(span: RichSpan): TextSpan {
    const { size } = this;
    const outline = span.outline ?? null;
    const style = {
      size,
      color: span.color ?? this.color,
      bold: span.bold,
      outline,
      outlineWidth: span.outlineWidth ?? 0,
      letterSpacing: 0,
    };
    if (span.image === undefined) return { text: span.text, style };
    const frame = this.frame(span.image);
    const width = frame ? (size * frame.width) / frame.height : size;
    return { text: '', style, picture: { frame, width, height: size } };
  }

  /** The picture of that name; until it is loaded a square keeps its place. */
  private frame(source: string): SpriteFrame | null {
    const known = this.frames.get(source);
    if (known !== undefined) return known;
    this.frames.set(source, null);
    const [bundleName = '', path = ''] = source.split(':');
    assets.loadBundle(bundleName, (error, bundle) => {
      if (error || !bundle) return;
      bundle.load(path, SpriteFrame, (failure, frame) => {
        if (failure || !frame || !this.isValid) return;
        this.frames.set(source, frame);
        this.changed();
      });
    });
    return null;
  }
}

fields(RichText, { text: '', size: 28, color: 0xffffff, maxWidth: 0, lineHeight: 0, align: 'left' });
