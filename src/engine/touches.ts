import type { Node, TouchType } from './Node';
import { TouchEvent } from './TouchEvent';
import { Camera } from './ui/Camera';

export type TouchPhase = 'start' | 'move' | 'end' | 'cancel';

const TYPES: readonly TouchType[] = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];

interface Point {
  x: number;
  y: number;
}

/** A finger on the window. Its nodes keep it until it is lifted. */
class Touch {
  readonly event: TouchEvent;
  owners: Node[] = [];
  at: Point;
  before: Point;

  constructor(
    id: number,
    readonly from: Point,
  ) {
    this.event = new TouchEvent(id);
    this.at = from;
    this.before = from;
  }
}

/** Hands each touch to the topmost node that listens; from there it rises to the ancestors. */
class Touches {
  private queue: { phase: TouchPhase; id: number; point: Point }[] = [];
  private running = new Map<number, Touch>();

  /** Waits for the next frame; of several moves only the last one counts. */
  push(phase: TouchPhase, id: number, x: number, y: number): void {
    const point = { x, y };
    const last = this.queue.findLast((entry) => entry.id === id);
    if (phase === 'move' && last?.phase === 'move') last.point = point;
    else this.queue.push({ phase, id, point });
  }

  deliver(scene: Node): void {
    if (this.queue.length === 0) return;
    const due = this.queue;
    this.queue = [];
    for (const { phase, id, point } of due) this.handle(phase, id, point, scene);
  }

  /** Whatever a finger holds hears a cancel; from then on nobody has the finger. */
  release(): void {
    for (const { event, at } of [...this.running.values()]) this.lay(event.id, at);
  }

  /** A finger that nobody has any more is taken by what lies below it, if that steers. */
  steer(scene: Node): void {
    for (const { event, at, owners } of [...this.running.values()]) {
      // Who lets touches pass only looks on.
      if (owners.some((owner) => owner.activeInHierarchy && owner.swallowTouches)) continue;
      const found: Node[] = [];
      collect(scene, at, found);
      const taker = found.at(-1);
      if (!taker?.steers) continue;
      const touch = this.lay(event.id, at);
      touch.owners = [taker];
      this.sendAll('touchstart', touch);
    }
  }

  clear(): void {
    this.queue = [];
    this.running.clear();
  }

  private handle(phase: TouchPhase, id: number, point: Point, scene: Node): void {
    if (phase === 'start') {
      const touch = this.lay(id, point);
      collect(scene, point, touch.owners);
      this.sendAll('touchstart', touch);
      return;
    }
    const touch = this.running.get(id);
    if (!touch) return;
    touch.before = touch.at;
    touch.at = point;
    if (phase === 'move') this.sendAll('touchmove', touch);
    else this.end(touch, phase);
  }

  /** A finger as it comes down: nobody has it yet. */
  private lay(id: number, at: Point): Touch {
    const lost = this.running.get(id);
    if (lost) this.end(lost, 'cancel');
    const touch = new Touch(id, at);
    this.running.set(id, touch);
    return touch;
  }

  private end(touch: Touch, phase: 'end' | 'cancel'): void {
    this.running.delete(touch.event.id);
    for (const owner of [...touch.owners]) {
      const inside = phase === 'end' && owner.activeInHierarchy && isOver(owner, touch.at);
      send(inside ? 'touchend' : 'touchcancel', touch, owner);
    }
  }

  private sendAll(type: TouchType, touch: Touch): void {
    for (const owner of [...touch.owners]) {
      if (!touch.owners.includes(owner)) continue;
      if (owner.activeInHierarchy) send(type, touch, owner);
      else {
        touch.owners = touch.owners.filter((other) => other !== owner);
        send('touchcancel', touch, owner);
      }
      this.handOver(touch);
    }
  }

  /** A node has captured the touch: the others hear a cancel, except those that go on hearing it from the captor. */
  private handOver(touch: Touch): void {
    const { captor } = touch.event;
    if (!captor || (touch.owners.length === 1 && touch.owners[0] === captor)) return;
    const losers = touch.owners.filter((owner) => owner !== captor);
    touch.owners = [captor];
    for (const loser of losers) send('touchcancel', touch, loser, captor);
  }
}

function isOver(node: Node, point: Point): boolean {
  const origin = Camera.origin(node.group);
  return node.hits(point.x + origin.x, point.y + origin.y);
}

/** Finds who takes the touch, from the top down. Returns true when nothing below may have it. */
function collect(node: Node, point: Point, owners: Node[]): boolean {
  if (!node.clip || isOver(node, point) === (node.clip === 'inside')) {
    const children = node.drawOrder;
    for (let i = children.length - 1; i >= 0; i--) {
      if (children[i].active && collect(children[i], point, owners)) return true;
    }
  }
  if (!TYPES.some((type) => node.hasListener(type)) || !isOver(node, point)) return false;
  // An ancestor of an owner hears the touch anyway.
  if (!owners.some((owner) => node.contains(owner))) owners.push(node);
  return node.swallowTouches;
}

/** From `target` up to the root; who is above `below` is left out. */
function send(type: TouchType, touch: Touch, target: Node, below?: Node): void {
  const { event, at, before, from } = touch;
  const line: Node[] = [];
  for (let node: Node | null = target; node && !(below && node.contains(below)); node = node.parent) {
    line.push(node);
    if (node.touchesPaused) line.length = 0;
  }
  const origin = Camera.origin(target.group);
  event.x = at.x + origin.x;
  event.y = at.y + origin.y;
  event.prevX = before.x + origin.x;
  event.prevY = before.y + origin.y;
  event.startX = from.x + origin.x;
  event.startY = from.y + origin.y;
  event.target = target;
  event.stopped = false;
  for (const node of line) {
    if (event.stopped) break;
    event.currentTarget = node;
    if (node.isValid) node.emit(type, event);
  }
}

export const touches = new Touches();
