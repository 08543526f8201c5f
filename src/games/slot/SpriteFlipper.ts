/*
 * Draws a picture on a grid of points that can be tilted in depth. `points` holds the flat grid
 * for the node's present size and anchor, and `turn` writes its tilted form into `vertices`. A new
 * size, anchor or grid rebuilds the points; a new angle, axis or ratio only turns those that are
 * there.
 */
import { MeshSprite, type SpriteFrame } from '@/engine';
import { eyeDistance, gridIndices, gridPoints, gridUvs, RotationAxis, turn } from './flip';

export { RotationAxis } from './flip';

/**
 * What sets the node's size: nothing here, the trimmed part of the picture, or the whole frame.
 */
export enum SizeMode {
  CUSTOM = 0,
  TRIMMED = 1,
  RAW = 2,
}

/** A picture that turns in depth about an axis through its anchor. */
export class SpriteFlipper extends MeshSprite {
  static override readonly props = ['rotationAxis', 'grid', 'angle', 'obDisRatio', 'sizeMode', 'spriteFrame'];

  obDis = 0;
  private _angle = 0;
  private _ratio = 0.5;
  private _axis = RotationAxis.Y;
  private _grid = { x: 3, y: 3 };
  private _sizeMode = SizeMode.TRIMMED;
  private points: Float32Array = new Float32Array();
  /**
   * True while this class itself resizes the node, so that `onSizeChanged` can tell its own change
   * from a foreign one.
   */
  private isFitting = false;

  override onLoad(): void {
    this.updateSizeMode();
    this.createBuffer();
    // Called once by hand, because `createBuffer` doesn't work out the eye distance.
    this.onAnchorChanged();
    this.node.on('anchor', this.onAnchorChanged, this);
    this.node.on('size', this.onSizeChanged, this);
  }

  get spriteFrame(): SpriteFrame | null {
    return this.frame;
  }
  set spriteFrame(frame: SpriteFrame | null) {
    this.frame = frame;
    this.updateSizeMode();
  }

  get sizeMode(): SizeMode {
    return this._sizeMode;
  }
  set sizeMode(mode: SizeMode) {
    this._sizeMode = mode;
    this.updateSizeMode();
  }

  get rotationAxis(): RotationAxis {
    return this._axis;
  }
  set rotationAxis(axis: RotationAxis) {
    this._axis = axis;
    this.updateXY();
  }

  /** Cells across and up. */
  get grid(): { x: number; y: number } {
    return this._grid;
  }
  set grid({ x, y }: { x: number; y: number }) {
    // Whole numbers from 1 up: 2.7 becomes 2 and 0 becomes 1.
    this._grid = { x: Math.max(Math.trunc(x), 1), y: Math.max(Math.trunc(y), 1) };
    this.createBuffer();
  }

  /** Degrees. */
  get angle(): number {
    return this._angle;
  }
  set angle(angle: number) {
    if (angle === this._angle) return;
    this._angle = angle;
    this.updateXY();
  }

  /** 0: no perspective, 1: the strongest. */
  get obDisRatio(): number {
    return this._ratio;
  }
  set obDisRatio(ratio: number) {
    if (ratio === this._ratio) return;
    this._ratio = ratio;
    this.updateObDis();
    this.updateXY();
  }

  private createBuffer(): void {
    const { x, y } = this._grid;
    // Two numbers for each corner point: 3 by 3 cells have 16 points and need 32.
    this.vertices = new Float32Array(2 * (x + 1) * (y + 1));
    this.uvs = gridUvs(x, y);
    this.indices = gridIndices(x, y);
    this.updatePoints();
  }

  private updatePoints(): void {
    this.points = gridPoints(this.node, this._grid.x, this._grid.y);
    this.updateXY();
  }

  private updateObDis(): void {
    this.obDis = eyeDistance(this.node, this._axis, this._ratio);
  }

  private updateXY(): void {
    // There are no points before `onLoad`; setters called earlier just store their values.
    if (!this.points.length) return;
    turn(this.points, this._angle, this._axis, this.obDis, this.vertices as Float32Array);
    this.changed();
  }

  private onAnchorChanged(): void {
    this.updateObDis();
    this.updatePoints();
  }

  private updateSizeMode(): void {
    const { frame, _sizeMode: mode } = this;
    if (!frame || mode === SizeMode.CUSTOM) return;
    const { place } = frame;
    this.isFitting = true;
    // A place 100 wide with a scale of 0.5 gives a node 200 wide.
    if (mode === SizeMode.TRIMMED && place) this.node.setSize(place.w / place.scale, place.h / place.scale);
    else this.node.setSize(frame.width, frame.height);
    this.isFitting = false;
  }

  /** Whoever gives the node another size wants it to stay. */
  private onSizeChanged(): void {
    // From then on new pictures leave the size alone, until `sizeMode` is set again.
    if (!this.isFitting) this._sizeMode = SizeMode.CUSTOM;
    this.updatePoints();
  }
}
