import { type Node, Sprite, type SpriteFrame, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import { STEP } from './BondBadges';
import type { DragonBattle } from './rules/DragonBattle';

const MISSING = { tint: 0x8d7b6e, opacity: 190 };
const POP = 1.5;

/** Where the next badge will stand: three faces, and those are lit whose gears are on the board. */
export class BondFaces extends BaseCtrl {
  /** One child for each kind of soldier. */
  row!: Node;
  /** Three for each age. */
  faces: SpriteFrame[] = [];
  private shown = '';

  sync({ bonds }: DragonBattle): void {
    const { next } = bonds;
    this.row.active = next !== undefined;
    this.row.x = STEP * bonds.activeJiBanList.length;
    const lit = next ? `${next.age}${[...next.kinds].sort()}` : '';
    if (lit === this.shown) return;
    this.shown = lit;
    if (next) this.light(next.age, next.kinds);
  }

  private light(age: number, kinds: ReadonlySet<number>): void {
    this.row.children.forEach((face, i) => {
      const isHere = kinds.has(i + 1);
      face.getComponent(Sprite)!.frame = this.faces[3 * (age - 1) + i] ?? null;
      face.tint = isHere ? 0xffffff : MISSING.tint;
      face.opacity = isHere ? 255 : MISSING.opacity;
      if (isHere) tween(face).set({ scale: POP }).to(0.35, { scale: 1 }, { easing: 'backOut' }).start();
    });
  }
}
