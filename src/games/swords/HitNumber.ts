import { Component, type Node, Sprite, type SpriteFrame, tween } from '@/engine';

/** Where it begins, how far it rises, and from digit to digit. */
const FROM = 50;
const RISE = 100;
const SECONDS = 0.5;
const PITCH = { usual: 30, crit: 35, icon: 55 };

/** The damage of one hit. */
export class HitNumber extends Component {
  numSprites: SpriteFrame[] = [];
  baojiSprites: SpriteFrame[] = [];
  /** A digit, to be copied. */
  num!: Node;
  icon!: Node;

  show(damage: number, isCrit: boolean): void {
    const { node, num, icon } = this;
    const digits = String(Math.floor(damage));
    const pitch = isCrit ? PITCH.crit : PITCH.usual;
    const left = (-(digits.length - 1) / 2) * pitch;
    for (let i = 0; i < digits.length; i++) {
      const digit = i ? node.addChild(num.clone()) : num;
      digit.getComponent(Sprite)!.frame = (isCrit ? this.baojiSprites : this.numSprites)[Number(digits[i])]!;
      digit.x = left + i * pitch;
      digit.active = true;
    }
    icon.active = isCrit;
    icon.x = left - PITCH.icon;
    node.x += FROM;
    tween(node)
      .parallel(
        tween().by(SECONDS, { x: -FROM, y: RISE }),
        // Read first, gone later.
        tween().to(SECONDS, { opacity: 0 }, { easing: 'cubicIn' }),
      )
      .call(() => node.destroy())
      .start();
  }
}
