import { type Node, Sprite, type SpriteFrame } from '@/engine';
import { BaseCtrl } from '@/framework';

/** A face that looks where the hammer is. */
export class VudUzHead extends BaseCtrl {
  hopNode!: Node;
  headSp: Sprite | null = null;
  /** Counter-clockwise from the right. */
  headSp1: SpriteFrame | null = null;
  headSp2: SpriteFrame | null = null;
  headSp3: SpriteFrame | null = null;
  headSp4: SpriteFrame | null = null;
  headSp5: SpriteFrame | null = null;
  headSp6: SpriteFrame | null = null;
  headSp7: SpriteFrame | null = null;
  headSp8: SpriteFrame | null = null;
  /** A face for a moment that matters more. */
  mood: SpriteFrame | null = null;

  override lateUpdate(): void {
    this.headSp ??= this.getComponent(Sprite);
    const frame = this.mood ?? this[`headSp${sectorOf(this.hopNode.angle)}`];
    if (frame && this.headSp) this.headSp.frame = frame;
  }
}

type Sector = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;

/** The four main directions are wider than those between them. */
export function sectorOf(angle: number): Sector {
  const turn = Math.abs(angle);
  const isUp = angle > 0;
  if (turn < 30) return 1;
  if (turn > 150) return 5;
  if (turn > 60 && turn < 120) return isUp ? 3 : 7;
  if (turn <= 60) return isUp ? 2 : 8;
  return isUp ? 4 : 6;
}
