import type { Vec2 } from '@/engine';
import { Utils } from '@/framework';
import type { Area } from '../rules/area';
import { SerpentBox } from './SerpentBox';
import { HEAD, SerpentPiece, TAIL } from './SerpentPiece';

/** Between two pieces along the path. */
export const SPACING = 35;
const GROUP = 8;
/** The piece of a group that carries its box. */
const CARRIER = 4;
/** The head starts so far outside. */
const OUTSIDE = 200;
/** Pieces that must be out before anybody attacks. */
const OUT = 9;
/** The last points of the path, at which the head may reach the wall, and what counts as there. */
const LAST_POINTS = 4;
const AT_WALL = 50;
/** Seconds between two pieces of a dying group. */
const DYING = 0.05;
const JITTER = 30;

interface Rows {
  top: number;
  low: number;
}

export interface SerpentRound {
  round: number;
  dragonHp: number;
}

/** What the serpent tells its game. */
export interface SerpentHost {
  later(seconds: number, fn: () => void): void;
  /** Ten pieces are out. */
  serpentOut(): void;
  reachedWall(): void;
  boxHurt(box: SerpentBox, damage: number, at: Vec2, crit: boolean, isForced: boolean): void;
  boxGone(box: SerpentBox, isLast: boolean): void;
  pieceAdded(piece: SerpentPiece): void;
  boxAdded(box: SerpentBox): void;
  /** A piece bursts. */
  burst(piece: SerpentPiece): void;
  /** The head was torn back. */
  tornBack(): void;
}

/**
 * A head and a long body that crawl down the path. Every eight pieces carry a box with hit points; when it breaks they are
 * gone, and all that is ahead of them is torn back into their places.
 */
export class Serpent {
  readonly bodyArr: SerpentPiece[] = [];
  /** Front to rear; a box keeps its place when it is gone. */
  readonly colliderArr: SerpentBox[] = [];
  /** How near a shot must come to the carrier of a box. */
  protected readonly reach: { x: number; y: number } = { x: 150, y: 50 };
  /** Factor on all damage. */
  vagueNum = 1;
  iceState = false;
  /** It comes out piece after piece without waiting for its way: where the game was started by itself. */
  isHasty = false;
  private moveWidth = SPACING;
  private num = 0;
  private isLast = false;
  private boxTemp: SerpentBox | null = null;

  constructor(
    protected readonly host: SerpentHost,
    readonly path: Vec2[],
    /** The last one is the tail's. */
    protected readonly rounds: readonly SerpentRound[],
    public moveSpeed: number,
  ) {
    const head = new SerpentPiece(path, HEAD, 0, null);
    head.x = path[0]!.x - OUTSIDE;
    head.y = path[0]!.y;
    this.bodyArr.push(head);
  }

  get head(): SerpentPiece {
    return this.bodyArr[0]!;
  }

  /** Number of the newest group. */
  get nowIndex(): number {
    return this.boxTemp?.boxIndex ?? 0;
  }

  /** A path with as many rows, closer or wider ones: it keeps its place on it. Says where each height lies now. */
  follow(path: readonly Vec2[]): (y: number) => number {
    const [from, to] = [this.path, path].map((way) => ({ top: way[0]!.y, low: way.at(-2)!.y })) as [Rows, Rows];
    const place = (y: number) => to.top + ((y - from.top) * (to.low - to.top)) / (from.low - from.top);
    this.path.splice(0, this.path.length, ...path);
    for (const piece of this.bodyArr) piece.y = place(piece.y);
    return place;
  }

  update(dt: number): void {
    if (this.iceState) return;
    const way = this.moveSpeed * dt;
    for (const piece of this.bodyArr) if (piece.visible) piece.crawl(way);
    this.createNode(way);
    if (this.isAtWall()) this.host.reachedWall();
  }

  protected isAtWall(): boolean {
    const { head, path } = this;
    const wall = path.at(-1)!;
    const isNear = Math.abs(head.x - wall.x) <= AT_WALL && Math.abs(head.y - wall.y) <= AT_WALL;
    return head.index >= path.length - LAST_POINTS && isNear;
  }

  /** The head is past its last row. */
  get isClose(): boolean {
    return this.head.index >= this.path.length - 2;
  }

  /** Boxes that are broken, and all there are. */
  get broken(): number {
    return this.colliderArr.filter(({ isDie }) => isDie).length;
  }
  get boxes(): number {
    return this.rounds.length - 1;
  }

  // ------------------------------------------------------------------------------------------ growing

  private createNode(way: number): void {
    if (this.isLast) return;
    if (!this.isHasty) {
      this.moveWidth -= way;
      if (this.moveWidth > 0) return;
      this.moveWidth += SPACING;
    }
    this.createBody();
  }

  private createBody(): void {
    if (this.num === OUT) this.host.serpentOut();
    const inGroup = this.num % GROUP;
    if (inGroup === 0) {
      if (this.boxTemp) this.boxTemp.canBeAttack = true;
      this.boxTemp = new SerpentBox(this.nowIndex + 1);
    }
    const box = this.boxTemp!;
    this.isLast = box.boxIndex >= this.rounds.length;
    const last = this.bodyArr.at(-1)!;
    const piece = new SerpentPiece(this.path, this.isLast ? TAIL : box.boxIndex % TAIL, last.index, last);
    piece.x = last.x - SPACING;
    piece.y = last.y;
    piece.box = box;
    this.bodyArr.push(piece);
    this.host.pieceAdded(piece);
    // A group that was burnt while it came out gets no more pieces that could be hit.
    box.otherNodes.push(piece);
    if (inGroup === CARRIER) {
      box.initNode(piece, this.rounds[box.boxIndex - 1]!.dragonHp);
      this.colliderArr.push(box);
      this.host.boxAdded(box);
    }
    this.num++;
  }

  // ------------------------------------------------------------------------------------------ being hit

  /** One shot hits at most one box, the foremost in reach: its number, or -1. */
  checkCollider(pos: Vec2, damage: number, crit: boolean, lastAttackID = -1, count = 1): number {
    const whole = Math.floor(damage * this.vagueNum);
    const index = this.colliderArr.findIndex(
      (box, i) => i !== lastAttackID && box.isOpen && box.isNear(pos.x, pos.y, this.reach),
    );
    if (index >= 0) this.handleDamage(this.colliderArr[index]!, whole, pos, crit, count);
    return index;
  }

  /** Every box in `area`. */
  checkSkillCollider(area: Area, damage: number): void {
    const whole = Math.floor(damage * this.vagueNum);
    for (const box of this.colliderArr) {
      if (box.isOpen && box.meets(area)) this.handleDamage(box, whole, box, false, 1, true);
    }
  }

  /** `count` hits of `damage` at once. */
  handleDamage(box: SerpentBox, damage: number, pos: Vec2, crit = false, count = 1, isSkill = false): void {
    if (box.isDie) return;
    const loss = this.lossOf(damage, crit);
    box.hp -= loss * count;
    const at = { x: pos.x, y: pos.y };
    const isDead = box.hp <= 0;
    for (let i = 0; i < (isDead ? 1 : count); i++) {
      at.x += Utils.randomRang(-JITTER, JITTER);
      at.y += Utils.randomRang(-JITTER, JITTER);
      this.host.boxHurt(box, loss, { ...at }, crit, isSkill && !isDead);
    }
    if (isDead) this.doDie(box);
  }

  /** Hit points that a hit takes. */
  protected lossOf(damage: number, _crit: boolean): number {
    return damage;
  }

  /** The rear piece goes first, and each pulls back what is ahead of it. */
  private doDie(box: SerpentBox): void {
    box.isDie = true;
    const { otherNodes } = box;
    otherNodes.forEach((piece, i) => {
      this.host.later(DYING * (GROUP + 1 - i), () => this.remove(piece));
      if (i % 2) this.host.later(DYING * i, () => this.host.burst(piece));
    });
    this.host.boxGone(box, box.boxIndex >= this.rounds.length - 1);
  }

  private remove(piece: SerpentPiece): void {
    piece.informPre();
    piece.visible = false;
    this.host.tornBack();
  }
}
