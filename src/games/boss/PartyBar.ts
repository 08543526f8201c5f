import { type ClipPlayer, type Label, type Node, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { HUGE_HeroCtrl } from './rules/HUGE_HeroCtrl';

const FULL = 600;
/** From this share down it is red, and the window's edges with it. */
const LOW = 0.25;
const COLOURS = { low: 0xff0000, well: 0x38ff38, white: 0xffffff };
/** The number is written large and shown small, so that it stays sharp when it jumps. */
const NUMBER = { rest: 0.1, jump: 0.15 };

/** The hit points that the party shares. */
export class PartyBar extends BaseCtrl {
  /** Its width shows how much is left; its first child has the colour. */
  roleHPBar!: Node;
  now!: Label;
  max!: Label;
  bloodMaxUp!: ClipPlayer;
  warn!: Node;
  private party!: HUGE_HeroCtrl;

  begin(party: HUGE_HeroCtrl): void {
    this.party = party;
    this.roleHPBar.width = FULL;
    this.showMax();
    this.now.text = String(party.roleHP);
  }

  private showMax(): void {
    this.max.text = `/ ${this.party.roleHPMax}`;
  }

  hurt(): void {
    const { node } = this.now;
    this.show();
    stopTweens(node);
    tween(node)
      .to(0.2, { scale: NUMBER.jump, tint: COLOURS.low })
      .to(0.2, { scale: NUMBER.rest, tint: COLOURS.white })
      .start();
  }

  grow(): void {
    this.showMax();
    this.bloodMaxUp.play();
    this.show();
  }

  show(): void {
    const { roleHPBar, party, warn } = this;
    const share = party.roleHP / party.roleHPMax;
    const fill = roleHPBar.children[0]!;
    const isLow = share <= LOW;
    this.now.text = String(party.roleHP);
    stopTweens(roleHPBar);
    stopTweens(fill);
    tween(roleHPBar)
      .to(0.5, { width: FULL * share })
      .start();
    tween(fill)
      .to(0.3, { tint: isLow ? COLOURS.low : COLOURS.well })
      .start();
    warn.active = isLow;
  }
}
