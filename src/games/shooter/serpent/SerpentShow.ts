import { Label, type Node, type Skeleton, Sprite, type SpriteFrame, tween } from '@/engine';
import { AudioMgr, BaseCtrl, Utils } from '@/framework';
import { SdkMgr } from '@/platform';
import type { Reached } from '../../shared/ReachedBar';
import { CROWD } from '../sounds';
import { DamageNumbers } from '../view/DamageNumbers';
import { OneShots } from '../view/OneShots';
import type { Serpent } from './Serpent';
import type { SerpentBox } from './SerpentBox';
import { type SerpentPiece, TAIL } from './SerpentPiece';
import type { SerpentView } from './SerpentView';

const WARN = { blink: 0.3, seconds: 2 };
const BLUSH = 0xff7a6b;
/** Seconds for which a hit group blushes. */
const BLUSHES = 0.5;
/** Each hit pushes its group up, and its box swells: that is seen from the wall. */
const KICK = { seconds: 0.14, height: 9, swell: 0.28 };
/** Seconds after which a new box is seen. */
const UNSEEN = 0.1;
/** The tail hangs on its front end. */
const TAIL_ANCHOR = 0.3;
/** Pieces heave one after the other, eight to a wave, so that a group that is gone leaves no seam. */
const HEAVE = { height: 3, swell: 0.04, pieces: 8, seconds: 0.9 };

interface ShownBox {
  readonly node: Node;
  readonly label: Label;
  /** Seconds that are left of it. */
  blush: number;
  /** From 1 to 0 after a hit. */
  kick: number;
}

interface Shown {
  readonly piece: SerpentPiece;
  readonly node: Node;
  readonly sprite: Node;
  readonly wave: number;
}

/** Draws the serpent: pieces from the front to the rear one under the other, boxes on them, the head before all. */
export class SerpentShow extends BaseCtrl implements SerpentView {
  head!: Skeleton;
  playerParent!: Node;
  /** Template of a piece; its looks, the tail's last. */
  player!: Node;
  sp: SpriteFrame[] = [];
  hpParent!: Node;
  boxNode!: Node;
  boxSpArr: SpriteFrame[] = [];
  destroyLayer!: Node;
  destroyNode!: Skeleton;
  bloodLayer!: Node;
  blood!: Node;
  ndWarn!: Node;
  /** Which picture a group's box has. */
  boxLook: (round: number) => number = () => 0;
  /** A piece has burst: the ground shakes. */
  onBurst: () => void = () => {};
  private serpent!: Serpent;
  private bursts!: OneShots;
  private numbers!: DamageNumbers;
  private readonly pieces: Shown[] = [];
  private readonly boxes = new Map<SerpentBox, ShownBox>();
  private time = 0;

  begin(serpent: Serpent): void {
    this.serpent = serpent;
    this.bursts = new OneShots(this.destroyNode, this.destroyLayer);
    this.numbers = new DamageNumbers(this.blood, this.bloodLayer);
    this.head.onComplete((animation) => animation === 'die' && this.head.setAnimation(0, 'idle', true));
    this.sync(0);
  }

  /** `dt`: seconds in which it crawled. */
  sync(dt: number): void {
    this.time += dt;
    this.numbers.nextFrame();
    const { head } = this.serpent;
    this.head.node.setPosition(head.x, head.y);
    this.head.node.scaleX = head.facing;
    const turn = (this.time / HEAVE.seconds) * 2 * Math.PI;
    for (const { piece, node, sprite, wave } of this.pieces) {
      if (!piece.visible) {
        if (node.active) node.active = false;
        continue;
      }
      node.setPosition(piece.x, piece.y);
      if (piece.look === TAIL) node.scaleX = piece.facing;
      else {
        const heave = Math.sin(turn - wave);
        const kick = this.boxes.get(piece.box!)?.kick ?? 0;
        sprite.y = HEAVE.height * heave + KICK.height * kick;
        sprite.scaleY = 1 + HEAVE.swell * heave;
      }
    }
    if (dt && this.serpent.isClose && !this.ndWarn.active) this.playWarn();
    for (const [box, shown] of this.boxes) {
      const { node, kick } = shown;
      node.setPosition(box.x, box.y + KICK.height * kick);
      node.scale = 1 + KICK.swell * kick;
      shown.kick = Math.max(0, kick - dt / KICK.seconds);
      if (shown.blush <= 0) continue;
      shown.blush -= dt;
      if (shown.blush <= 0) this.paint(box, 0xffffff);
    }
  }

  /** How much of it is gone. */
  reached(): Reached {
    const { broken, boxes } = this.serpent;
    return { words: Utils.StringFormat(this.T('箱子 {0}/{1}'), broken, boxes), share: broken / boxes };
  }

  pieceAdded(piece: SerpentPiece): void {
    const node = this.playerParent.addChild(this.player.clone());
    const sprite = node.children[0]!;
    // The last ones lie lowest.
    node.setSiblingIndex(0);
    node.active = true;
    sprite.getComponent(Sprite)!.frame = this.sp[piece.look] ?? null;
    if (piece.look === TAIL) sprite.anchorX = TAIL_ANCHOR;
    this.pieces.push({ piece, node, sprite, wave: (this.pieces.length / HEAVE.pieces) * 2 * Math.PI });
  }

  boxAdded(box: SerpentBox): void {
    const node = this.hpParent.addChild(this.boxNode.clone());
    const label = node.getComponentInChildren(Label)!;
    this.scheduleOnce(() => {
      if (node.isValid) node.active = true;
    }, UNSEEN);
    node.getChildByName('boxSp')!.getComponent(Sprite)!.frame = this.boxSpArr[this.boxLook(box.boxIndex)] ?? null;
    label.text = String(box.hp);
    this.boxes.set(box, { node, label, blush: 0, kick: 0 });
  }

  boxHurt(box: SerpentBox, damage: number, x: number, y: number, crit: boolean, isForced: boolean): void {
    this.numbers.show(damage, x, y, crit, isForced);
    if (box.hp <= 0) return;
    const shown = this.boxes.get(box)!;
    shown.label.text = String(box.hp);
    if (shown.blush <= 0) this.paint(box, BLUSH);
    shown.blush = BLUSHES;
    shown.kick = 1;
    AudioMgr.getInstance().playEffectFree('dragonHit', 1, CROWD);
  }

  boxGone(box: SerpentBox): void {
    this.boxes.get(box)!.node.destroy();
    this.boxes.delete(box);
    this.paint(box, 0xffffff);
    AudioMgr.getInstance().playEffectFree('burn');
    SdkMgr.getInstance().shark();
  }

  burst({ x, y }: SerpentPiece): void {
    this.bursts.play(x, y);
    this.onBurst();
  }

  tornBack(): void {
    if (this.head.current !== 'die') this.head.setAnimation(0, 'die');
  }

  /** The window's edges blink red. */
  private playWarn(): void {
    const blink = tween<Node>().to(WARN.blink, { opacity: 255 }).to(WARN.blink, { opacity: 0 });
    tween(this.ndWarn)
      .set({ active: true, opacity: 0 })
      .repeat(Math.ceil(WARN.seconds / WARN.blink / 2), blink)
      .set({ active: false })
      .start();
  }

  private paint(box: SerpentBox, tint: number): void {
    for (const { piece, sprite } of this.pieces) if (piece.box === box) sprite.tint = tint;
  }
}
