import { tween } from '@/engine';
import { BaseCtrl } from '@/framework';

/** Seconds of half a hop, between two, and from one hero to the next. */
const HOP = { half: 0.18, rest: 0.5, next: 0.13 };

/** The heroes who were there, side by side. Its children are all heroes there are, by the names of their figures. */
export class PartyRow extends BaseCtrl {
  /** Between two. */
  step = 100;
  /** How high they jump for joy. */
  hop = 0;

  show(party: readonly string[]): void {
    for (const hero of this.node.children) {
      const place = party.indexOf(hero.name);
      hero.active = place >= 0;
      hero.x = this.step * (place - (party.length - 1) / 2);
      if (!hero.active || !this.hop) continue;
      const hop = tween(hero)
        .by(HOP.half, { y: this.hop }, { easing: 'quadOut' })
        .by(HOP.half, { y: -this.hop }, { easing: 'quadIn' })
        .delay(HOP.rest);
      tween(hero)
        .delay(HOP.next * place)
        .repeatForever(hop)
        .start();
    }
  }
}
