import { type Label, type Node, type Skeleton, SkeletonData, type Sprite, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { AgeRow } from '@/player';
import type { AgeView } from './AgeView';
import type { AgeWorld } from './AgeWorld';
import { soldierSlots } from './growth';

/** Of the soldiers on a card. */
const HEIGHT = 165;
const LARGEST = 0.86;
const IN_COLOUR = 0xffffff;
const SILHOUETTE = 0x1d1208;

const RISE = { from: -520, seconds: 0.55 };
const SINK = { to: { y: -150, scaleX: 0.86, scaleY: 0.86, opacity: 70 }, seconds: 0.9, stay: 0.8 };
const HOP = { height: 46, first: 0.35, between: 0.13 };

/** The four connectors: to the next age and from the previous one, each plain and lit. */
export type Links = readonly [next: boolean, previous: boolean, nextLit: boolean, previousLit: boolean];

/** An age in the list of the ages: its base, a few words about it, and its soldiers; or a locked gate. */
export class AgeCard extends BaseCtrl {
  ndLock!: Node;
  ndPass!: Node;
  view!: AgeView;
  labAge!: Label;
  labInfo!: Label;
  heroes: Skeleton[] = [];
  lines: Sprite[] = [];
  private row: AgeRow | null = null;

  show(world: AgeWorld, row: AgeRow, isReached: boolean, links: Links): void {
    const { ndPass, lines } = this;
    this.ndLock.active = !isReached;
    ndPass.active = isReached;
    stopTweens(ndPass);
    Object.assign(ndPass, { y: 0, scale: 1, opacity: 255 });
    lines.forEach((line, i) => {
      stopTweens(line);
      line.fillRange = 1;
      line.node.active = links[i]!;
    });
    for (const { node } of this.heroes) node.tint = isReached ? IN_COLOUR : SILHOUETTE;
    if (row !== this.row) this.dress(world, row);
    if (!isReached) return;
    this.view.show(row, world.art);
    this.labAge.text = this.T(row.time);
    this.labInfo.text = this.T(row.info);
  }

  /** The soldiers of the age, as they look in this time line. */
  private dress({ player, tables }: AgeWorld, row: AgeRow): void {
    this.row = row;
    const line = player.getUserData().getTimeLineNum(true);
    this.heroes.forEach((hero, i) => {
      hero.data = null;
      const art = tables.getTroopTimeResCfg(line, player.getRealRoleId(soldierSlots[i]!, row.age));
      if (!art) return;
      this.loadResFromBundle(...art.spineRes, SkeletonData, (data) => {
        if (row !== this.row) return;
        hero.data = data;
        hero.node.scale = Math.min(LARGEST, HEIGHT / data.height);
        hero.setAnimation(0, 'idle', true);
      });
    });
  }

  /** Lights the way to the next age (2) or from the previous one (3). */
  lead(link: 2 | 3, wait: number, seconds: number): void {
    const line = this.lines[link]!;
    line.node.active = true;
    line.fillRange = 0;
    tween(line).delay(wait).to(seconds, { fillRange: 1 }).start();
  }

  /** Makes room for the next age. It is back when the player looks for it. */
  sink(): void {
    const { to, seconds, stay } = SINK;
    tween(this.ndPass)
      .to(seconds, to, { easing: 'quadIn' })
      .delay(stay)
      .to(0.2, { y: 0, scaleX: 1, scaleY: 1, opacity: 255 })
      .start();
  }

  /** Comes up, and its soldiers wake. */
  rise(): void {
    const { ndPass, ndLock, heroes, row } = this;
    // The gate stays until the card covers it.
    ndLock.active = true;
    tween(ndPass)
      .set({ y: RISE.from })
      .to(RISE.seconds, { y: 0 }, { easing: 'backOut' })
      .call(() => {
        ndLock.active = false;
      })
      .start();
    heroes.forEach((hero, i) => {
      const { node } = hero;
      const { y } = node;
      node.tint = SILHOUETTE;
      const wake = (): void => {
        // Whoever looks on at once has another age on this card.
        if (row !== this.row) return;
        node.tint = IN_COLOUR;
        if (!hero.data) return;
        hero.setAnimation(0, 'attack');
        hero.addAnimation(0, 'idle', true);
      };
      tween(node)
        .delay(HOP.first + i * HOP.between)
        .call(wake)
        .to(0.15, { y: y + HOP.height }, { easing: 'quadOut' })
        .to(0.15, { y }, { easing: 'quadIn' })
        .start();
    });
  }
}
