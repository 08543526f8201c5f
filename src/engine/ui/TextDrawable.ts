import { Drawable } from './Drawable';
import type { TextBlock, TextRun } from './text/TextLayout';

/** Text that stands in its node's rectangle. The runs are computed when the renderer asks for them. */
export abstract class TextDrawable extends Drawable {
  declare align: 'left' | 'center' | 'right';
  private runs: TextRun[] | null = null;
  /** Size and anchor of the node for which the runs hold. */
  private place = [0, 0, 0, 0];

  /** What to draw, in the node's space. */
  layoutRuns(): readonly TextRun[] {
    const { width, height, anchorX, anchorY } = this.node;
    const [w, h, ax, ay] = this.place;
    if (this.runs && w === width && h === height && ax === anchorX && ay === anchorY) return this.runs;
    this.place = [width, height, anchorX, anchorY];
    const block = this.layout();
    const left = -anchorX * width;
    const top = this.top(block.height);
    for (const run of block.runs) {
      run.x += left;
      run.y += top;
    }
    this.runs = block.runs;
    return this.runs;
  }

  override changed(): void {
    this.runs = null;
    this.fit();
    super.changed();
  }

  /** Runs relative to the upper left corner, aligned in the node's width. */
  protected abstract layout(): TextBlock;
  /** Gives the node the text's size, where it follows the text. */
  protected abstract fit(): void;
  /** Upper edge of a text of this height. */
  protected abstract top(height: number): number;
}
