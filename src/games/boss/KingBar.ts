import { engine, type Label, type Node, type Sprite, stopTweens, tween } from '@/engine';
import { BaseCtrl, hangBelowTop } from '@/framework';
import type { HUGE_EnemyCtrl } from './rules/HUGE_EnemyCtrl';
import type { Marker } from './rules/Marker';

/** Below the window's upper edge. */
const DISTANCE = 96;
/** Seconds: the white rest waits, and falls; a new life fills; he heals after the roar. */
const TIMES = { wait: 0.5, fall: 0.3, fill: 0.3, bite: 0.81, heal: 1.2 };
/** Where a heart flies to, in the window. */
const GIVEN = { x: 375, y: 800 };
const ARC = { up: 150, aside: 200, seconds: 0.8 };

/** The king's life, and what hangs on it. Two strips take turns: the one behind is the next life. */
export class KingBar extends BaseCtrl {
  hp1!: Sprite;
  hp2!: Sprite;
  /** Shows for a moment what was lost. */
  hpTemp!: Sprite;
  lifenumText!: Label;
  boxList!: Node;
  medicineList!: Node;
  /** Templates of the markers. */
  boxIcon!: Node;
  medIcon!: Node;
  /** Behind his portrait while he is angry. */
  light!: Node;
  /** Hearts on their way belong here. */
  rubbish!: Node;
  private king!: HUGE_EnemyCtrl;
  /** The strip of this life. */
  private bar!: Sprite;
  private readonly markers = new Map<Marker, Node>();

  begin(king: HUGE_EnemyCtrl): void {
    this.king = king;
    hangBelowTop(this.node, DISTANCE);
    this.bar = this.hp2;
    this.hp1.fillRange = king.lifeNum > 1 ? 1 : 0;
    this.showLife();
  }

  private get share(): number {
    return Math.min(1, Math.max(0, this.king.hp / this.king.hpMax));
  }

  private showLife(): void {
    const { king, markers } = this;
    this.lifenumText.text = `x${king.lifeNum}`;
    for (const node of markers.values()) node.destroy();
    markers.clear();
    for (const marker of king.life.markers) {
      const row = marker.box ? this.boxList : this.medicineList;
      const node = row.addChild((marker.box ? this.boxIcon : this.medIcon).clone());
      node.setPosition(row.width * (1 - marker.position / king.hpMax), 0);
      node.active = true;
      markers.set(marker, node);
    }
  }

  hurt(): void {
    const { bar } = this;
    bar.fillRange = this.share;
    // The next life fills up undisturbed.
    this.scheduleOnce(() => bar === this.bar && this.trail(bar.fillRange), TIMES.wait);
  }

  private trail(share: number): void {
    stopTweens(this.hpTemp);
    tween(this.hpTemp).to(TIMES.fall, { fillRange: share }).start();
  }

  roar(share: number): void {
    this.light.active = true;
    this.scheduleOnce(() => {
      this.hpTemp.fillRange = Math.min(1, share);
    }, TIMES.bite);
  }

  heal(): void {
    tween(this.bar).to(TIMES.heal, { fillRange: this.share }).start();
  }

  /** The strip that was behind fills up, and the empty one waits behind it. */
  nextLife(): void {
    const { bar, hpTemp, hp1, hp2, king } = this;
    const next = bar === hp1 ? hp2 : hp1;
    this.light.active = false;
    for (const strip of [bar, hpTemp, next]) stopTweens(strip);
    for (const strip of [next, hpTemp, bar]) strip.node.setSiblingIndex(0);
    bar.fillRange = king.lifeNum > 1 ? 1 : 0;
    next.fillRange = 0;
    tween(hpTemp)
      .to(TIMES.fill, { fillRange: 1 })
      .call(() => tween(next).to(TIMES.fill, { fillRange: this.share }).start())
      .start();
    this.bar = next;
    this.showLife();
  }

  die(): void {
    this.light.active = false;
    this.lifenumText.text = 'x0';
  }

  pass(marker: Marker): void {
    const node = this.markers.get(marker)!;
    this.markers.delete(marker);
    if (marker.box) node.destroy();
    else this.setMedFly(node);
  }

  /** A heart flies to the party in an arc. */
  private setMedFly(heart: Node): void {
    heart.getChildByName('triangle')!.active = false;
    heart.setParentKeepWorld(this.rubbish);
    const from = heart.position;
    const to = this.rubbish.toLocal(GIVEN);
    const over = {
      x: (from.x + to.x) / 2 + ARC.aside * (engine.random() - 0.5),
      y: (from.y + to.y) / 2 + ARC.up,
    };
    const place = (_: Node, t: number): void => {
      const along = (field: 'x' | 'y') =>
        (1 - t) ** 2 * from[field] + 2 * t * (1 - t) * over[field] + t * t * to[field];
      heart.setPosition(along('x'), along('y'));
    };
    tween(heart.getChildByName('icon')!).to(ARC.seconds, { x: 0, y: 0 }).start();
    tween(heart)
      .to(ARC.seconds, {}, { easing: 'cubicOut', onUpdate: place })
      .call(() => {
        tween(heart).to(0.3, { scale: 2.5 }, { easing: 'backOut' }).start();
        tween(heart)
          .to(0.3, { opacity: 0 })
          .call(() => heart.destroy())
          .start();
      })
      .start();
  }
}
