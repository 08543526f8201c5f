import type { Vec2 } from '@/engine';
import type { OreRow } from '../rows';
import { DigItemState, DigItemType, type Outline } from './ores';
import { outlineAt, type Place } from './places';

const { Add, Multiple, Division } = DigItemType;
/** From this id on nobody knows what is inside. */
const SECRET = 14;
const SIGNS: Partial<Record<DigItemType, string>> = { [Add]: '', [Multiple]: 'x', [Division]: '/' };
/** Tenths that a computer keeps a little too small. */
const TINY = 1e-9;

/** Something that lies in the ground. */
export class Ore implements Place {
  state = DigItemState.Static;
  readonly value: number;
  /** In the mine; of a carried one, seen from the drill. */
  x = 0;
  y = 0;
  angle = 0;
  readonly scale: number;
  private readonly corners: Vec2[] = [];

  constructor(
    readonly row: OreRow,
    /** Depth of its layer's lower edge. */
    readonly layer: number,
    private readonly outline: Outline,
    random: () => number,
  ) {
    const [low = 0, high = 0] = row.OreParametric.split(';').map(Number);
    const tenths = Math.floor(10 * (low + random() * (high - low)) + TINY);
    if (row.type === Add) this.value = Math.floor(tenths / 10);
    else this.value = (row.type === Multiple || row.type === Division ? tenths + 10 : tenths) / 10;
    this.scale = row.Scale;
  }

  /** What is written on it. */
  get label(): string {
    const { id, type } = this.row;
    const sign = SIGNS[type];
    if (id >= SECRET) return '?';
    return sign === undefined ? '' : sign + this.value;
  }

  /** In the mine; `carrier` is the drill if it carries the ore. The same array with each call. */
  outlineIn(carrier: Place | null): Outline {
    return outlineAt(this.outline, this, carrier, this.corners);
  }
}
