import type { AnyClass, Component, ComponentClass } from './Component';
import { changes, Dirty } from './changes';
import { copyTree } from './copy';
import { Emitter, type Listener } from './Emitter';
import { activate, attach, deactivate, doom } from './lifecycle';
import { log } from './log';
import { DEG, type Rect, type Vec2 } from './math';
import type { TouchEvent } from './TouchEvent';

export type TouchType = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel';

const NO_CHILDREN: Node[] = [];

/**
 * A place in the tree: position, size, looks that all components share, children and components. Positions are
 * relative to the parent's anchor point, y up. World matrices are computed when somebody asks and kept until
 * something above them moves.
 */
export class Node extends Emitter {
  name: string;
  /** A listener on this node takes the touch from what lies below. */
  swallowTouches = true;
  /** Follows also a finger that came down before this node could be touched. Never for what a tap presses. */
  steers = false;
  /** What the renderer keeps for this node. */
  view: unknown = null;
  /** Colours this node's own picture only. */
  tint = 0xffffff;
  /** Set by masks: where children are seen and touched, seen from this node's rectangle. */
  clip: 'inside' | 'outside' | null = null;

  /** @internal Active, as all its ancestors up to the scene. */ live = false;
  /** @internal */ isFreed = false;
  /** @internal */ components: Component[] = [];
  /** What changed since the last drawing (`Dirty`); the renderer sets it back to 0. */
  dirty = 0;

  private up: Node | null = null;
  private kids: Node[] = NO_CHILDREN;
  private ordered: Node[] | null = null;
  private switchedOn = true;
  private destroyed = false;
  private values: Record<string, unknown> | null = null;
  private ownGroup = '';
  private deaf = false;

  private px = 0;
  private py = 0;
  private degrees = 0;
  private sx = 1;
  private sy = 1;
  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;
  private alpha = 255;
  private z = 0;

  /** World matrix: X = a·x + c·y + tx, Y = b·x + d·y + ty; valid unless `stale`. */
  private stale = true;
  private a = 1;
  private b = 0;
  private c = 0;
  private d = 1;
  private tx = 0;
  private ty = 0;

  constructor(name = 'Node') {
    super();
    this.name = name;
  }

  // ------------------------------------------------------------------------------------------ tree

  /** False from `destroy()` on. */
  get isValid(): boolean {
    return !this.destroyed && !this.isFreed;
  }

  get children(): readonly Node[] {
    return this.kids;
  }

  /** Children from back to front: by z, equal ones in child order. */
  get drawOrder(): readonly Node[] {
    if (!this.ordered) {
      const sorted = this.kids.every((child) => child.z === this.kids[0].z);
      this.ordered = sorted ? this.kids : [...this.kids].sort((one, other) => one.z - other.z);
    }
    return this.ordered;
  }

  get parent(): Node | null {
    return this.up;
  }
  set parent(parent: Node | null) {
    if (parent) parent.addChild(this);
    else this.removeFromParent();
  }

  /** Adding a child that is here already leaves its place as it is. */
  addChild<T extends Node>(child: T, zIndex?: number): T {
    if (zIndex !== undefined) child.zIndex = zIndex;
    if (child.up === this) return child;
    if (!child.isValid || child.contains(this)) {
      log.error(`'${child.path()}' can't become a child of '${this.path()}'`);
      return child;
    }
    const wasLive = child.live;
    const before = child.up;
    child.leave();
    if (this.kids === NO_CHILDREN) this.kids = [];
    this.kids.push(child);
    child.up = this;
    child.moved();
    this.reordered();
    if (wasLive && !this.live) deactivate(child);
    else if (this.live && child.switchedOn && !wasLive) activate(child);
    before?.emit('childremoved', child);
    this.emit('childadded', child);
    return child;
  }

  /** Detaches the node; nothing dies, and it can be added again. */
  removeFromParent(): void {
    const parent = this.up;
    if (!parent) return;
    this.leave();
    this.moved();
    if (this.live) deactivate(this);
    parent.emit('childremoved', this);
  }

  destroyAllChildren(): void {
    for (const child of [...this.kids]) child.destroy();
  }

  /** The node leaves the tree at once and is freed, with all that is still below it, at the end of the frame. */
  destroy(): void {
    if (this.destroyed || this.isFreed) return;
    this.destroyed = true;
    this.removeFromParent();
    if (this.live) deactivate(this);
    doom(this);
  }

  getSiblingIndex(): number {
    return this.up ? this.up.kids.indexOf(this) : 0;
  }

  /** The last place for an index that is too large; negative numbers count from the end. */
  setSiblingIndex(index: number): void {
    const siblings = this.up?.kids;
    if (!siblings) return;
    const from = siblings.indexOf(this);
    const to = Math.min(index < 0 ? Math.max(siblings.length + index, 0) : index, siblings.length - 1);
    if (from === to) return;
    siblings.splice(from, 1);
    siblings.splice(to, 0, this);
    this.up!.reordered();
  }

  sortChildren(compare: (one: Node, other: Node) => number): void {
    this.kids.sort(compare);
    this.reordered();
  }

  getChildByName(name: string): Node | null {
    for (const child of this.kids) if (child.name === name) return child;
    return null;
  }

  /** Names with '/' between them; '..' is the node above. */
  getChildByPath(path: string): Node | null {
    let node: Node | null = this;
    for (const name of path.split('/')) {
      if (name) node = name === '..' ? node.parent : node.getChildByName(name);
      if (!node) return null;
    }
    return node;
  }

  /** True for the node itself and everything below it. */
  contains(node: Node): boolean {
    for (let other: Node | null = node; other; other = other.up) if (other === this) return true;
    return false;
  }

  /** For logs. */
  path(): string {
    return this.up ? `${this.up.path()}/${this.name}` : this.name;
  }

  /** A copy with all children, components and bound fields; references inside it point to the copy. */
  clone(): Node {
    return copyTree(this);
  }

  get active(): boolean {
    return this.switchedOn;
  }
  set active(value: boolean) {
    if (this.switchedOn === value) return;
    this.switchedOn = value;
    this.mark(Dirty.Order);
    if (!value) {
      if (this.live) deactivate(this);
    } else if (this.up?.live && !this.live) activate(this);
    this.emit('active', value);
  }

  get activeInHierarchy(): boolean {
    return this.live;
  }

  /** Free values. Clones start without them. */
  get data(): Record<string, unknown> {
    this.values ??= {};
    return this.values;
  }
  set data(values: Record<string, unknown>) {
    this.values = values;
  }

  // ------------------------------------------------------------------------------------------ components

  addComponent<T extends Component>(type: ComponentClass<T>): T {
    const component = this.makeComponent(type);
    attach(component);
    return component;
  }

  getComponent<T extends Component>(type: AnyClass<T>): T | null {
    for (const component of this.components) if (component instanceof type) return component;
    return null;
  }

  getComponents<T extends Component>(type: AnyClass<T>): T[] {
    return this.components.filter((component): component is T => component instanceof type);
  }

  getComponentInChildren<T extends Component>(type: AnyClass<T>): T | null {
    const own = this.getComponent(type);
    if (own) return own;
    for (const child of this.kids) {
      const found = child.getComponentInChildren(type);
      if (found) return found;
    }
    return null;
  }

  getComponentsInChildren<T extends Component>(type: AnyClass<T>, found: T[] = []): T[] {
    for (const component of this.components) if (component instanceof type) found.push(component);
    for (const child of this.kids) child.getComponentsInChildren(type, found);
    return found;
  }

  /** @internal A component whose hooks haven't run yet. */
  makeComponent<T extends Component>(type: ComponentClass<T>): T {
    const component = new type();
    (component as { node: Node }).node = this;
    this.components.push(component);
    return component;
  }

  /** @internal */
  dropComponent(component: Component): void {
    this.components = this.components.filter((other) => other !== component);
  }

  // ------------------------------------------------------------------------------------------ place and size

  get x(): number {
    return this.px;
  }
  set x(value: number) {
    if (value === this.px) return;
    this.px = value;
    this.moved();
  }

  get y(): number {
    return this.py;
  }
  set y(value: number) {
    if (value === this.py) return;
    this.py = value;
    this.moved();
  }

  get position(): Vec2 {
    return { x: this.px, y: this.py };
  }
  set position(place: Vec2) {
    this.setPosition(place.x, place.y);
  }

  setPosition(place: Vec2): void;
  setPosition(x: number, y: number): void;
  setPosition(x: number | Vec2, y = 0): void {
    const isPoint = typeof x === 'object';
    const newX = isPoint ? x.x : x;
    const newY = isPoint ? x.y : y;
    if (newX === this.px && newY === this.py) return;
    this.px = newX;
    this.py = newY;
    this.moved();
  }

  /** Degrees, counter-clockwise. */
  get angle(): number {
    return this.degrees;
  }
  set angle(value: number) {
    if (value === this.degrees) return;
    this.degrees = value;
    this.moved();
  }

  get scaleX(): number {
    return this.sx;
  }
  set scaleX(value: number) {
    this.setScale(value, this.sy);
  }

  get scaleY(): number {
    return this.sy;
  }
  set scaleY(value: number) {
    this.setScale(this.sx, value);
  }

  get scale(): number {
    return this.sx;
  }
  set scale(value: number) {
    this.setScale(value, value);
  }

  setScale(x: number, y = x): void {
    if (x === this.sx && y === this.sy) return;
    this.sx = x;
    this.sy = y;
    this.moved();
  }

  get width(): number {
    return this.w;
  }
  set width(value: number) {
    this.setSize(value, this.h);
  }

  get height(): number {
    return this.h;
  }
  set height(value: number) {
    this.setSize(this.w, value);
  }

  setSize(width: number, height: number): void {
    if (width === this.w && height === this.h) return;
    this.w = width;
    this.h = height;
    this.mark(Dirty.Content);
    this.emit('size');
  }

  get anchorX(): number {
    return this.ax;
  }
  set anchorX(value: number) {
    this.setAnchor(value, this.ay);
  }

  get anchorY(): number {
    return this.ay;
  }
  set anchorY(value: number) {
    this.setAnchor(this.ax, value);
  }

  setAnchor(x: number, y = x): void {
    if (x === this.ax && y === this.ay) return;
    this.ax = x;
    this.ay = y;
    this.mark(Dirty.Content);
    this.emit('anchor');
  }

  // ------------------------------------------------------------------------------------------ looks

  /** 0 to 255; children fade with their parent. */
  get opacity(): number {
    return this.alpha;
  }
  set opacity(value: number) {
    const clamped = Math.min(Math.max(value, 0), 255) || 0;
    if (clamped === this.alpha) return;
    this.alpha = clamped;
    this.mark(Dirty.Opacity);
  }

  /** Draw order among siblings; the child list keeps its own order. */
  get zIndex(): number {
    return this.z;
  }
  set zIndex(value: number) {
    if (value === this.z) return;
    this.z = value;
    this.up?.reordered();
  }

  /** The camera group; a node without one of its own belongs to its parent's. */
  get group(): string {
    for (let node: Node | null = this; node; node = node.up) if (node.ownGroup) return node.ownGroup;
    return 'default';
  }
  set group(name: string) {
    if (name === this.ownGroup) return;
    this.ownGroup = name;
    this.mark(Dirty.Order);
  }

  /** Notes a change (`Dirty`) for the renderer; drawing components use it for their content. */
  mark(bits: number): void {
    if (!changes.on) return;
    if (this.dirty === 0) changes.list.push(this);
    this.dirty |= bits;
  }

  // ------------------------------------------------------------------------------------------ world

  get worldX(): number {
    if (this.stale) this.computeWorld();
    return this.tx;
  }

  get worldY(): number {
    if (this.stale) this.computeWorld();
    return this.ty;
  }

  get worldPosition(): Vec2 {
    if (this.stale) this.computeWorld();
    return { x: this.tx, y: this.ty };
  }
  set worldPosition(place: Vec2) {
    this.setPosition(this.up ? this.up.toLocal(place) : place);
  }

  /** The larger of the two scales in the world, always positive. */
  get worldScale(): number {
    if (this.stale) this.computeWorld();
    return Math.sqrt(Math.max(this.a * this.a + this.b * this.b, this.c * this.c + this.d * this.d));
  }

  toWorld(point: Vec2, out: Vec2 = { x: 0, y: 0 }): Vec2 {
    if (this.stale) this.computeWorld();
    const { x, y } = point;
    out.x = this.a * x + this.c * y + this.tx;
    out.y = this.b * x + this.d * y + this.ty;
    return out;
  }

  /** A node that is scaled to nothing maps everything to its origin. */
  toLocal(point: Vec2, out: Vec2 = { x: 0, y: 0 }): Vec2 {
    if (this.stale) this.computeWorld();
    const x = point.x - this.tx;
    const y = point.y - this.ty;
    const det = this.a * this.d - this.b * this.c;
    out.x = det === 0 ? 0 : (this.d * x - this.c * y) / det;
    out.y = det === 0 ? 0 : (this.a * y - this.b * x) / det;
    return out;
  }

  /** The rectangle, parallel to the axes, that holds the node's own size. */
  worldRect(): Rect {
    if (this.stale) this.computeWorld();
    const left = -this.ax * this.w;
    const bottom = -this.ay * this.h;
    const x = this.a * left + this.c * bottom + this.tx;
    const y = this.b * left + this.d * bottom + this.ty;
    const ux = this.a * this.w;
    const uy = this.b * this.w;
    const vx = this.c * this.h;
    const vy = this.d * this.h;
    return {
      x: x + Math.min(ux, 0) + Math.min(vx, 0),
      y: y + Math.min(uy, 0) + Math.min(vy, 0),
      width: Math.abs(ux) + Math.abs(vx),
      height: Math.abs(uy) + Math.abs(vy),
    };
  }

  /** The world matrix as `a b c d tx ty`: X = a·x + c·y + tx, Y = b·x + d·y + ty. */
  worldMatrix(out: number[] | Float64Array = new Float64Array(6)): typeof out {
    if (this.stale) this.computeWorld();
    out[0] = this.a;
    out[1] = this.b;
    out[2] = this.c;
    out[3] = this.d;
    out[4] = this.tx;
    out[5] = this.ty;
    return out;
  }

  /** True if the world point lies in the node's rectangle, turned and scaled as it is. */
  hits(x: number, y: number): boolean {
    if (this.stale) this.computeWorld();
    const det = this.a * this.d - this.b * this.c;
    if (det === 0) return false;
    const dx = x - this.tx;
    const dy = y - this.ty;
    const right = (this.d * dx - this.c * dy) / det + this.ax * this.w;
    const up = (this.a * dy - this.b * dx) / det + this.ay * this.h;
    return right >= 0 && right <= this.w && up >= 0 && up <= this.h;
  }

  /** Moves the node under another parent without a jump on the screen. */
  setParentKeepWorld(parent: Node): void {
    const [fromA, fromB, fromC, fromD, x, y] = this.worldMatrix();
    const [a, b, c, d] = parent.worldMatrix();
    const det = a * d - b * c;
    const place = parent.toLocal({ x, y });
    this.parent = parent;
    this.setPosition(place);
    if (det === 0) return;
    // The first column of the place in the new parent, and whether it is mirrored there.
    const right = (d * fromA - c * fromB) / det;
    const rise = (a * fromB - b * fromA) / det;
    const mirror = (fromA * fromD - fromB * fromC) / det;
    const sign = mirror < 0 ? Math.sign(right) || 1 : Math.sign(this.sx) || 1;
    const scaleX = sign * Math.hypot(right, rise);
    if (scaleX === 0) return;
    this.angle = Math.atan2(sign * rise, sign * right) / DEG;
    this.setScale(scaleX, mirror / scaleX);
  }

  private computeWorld(): void {
    const { up, sx, sy } = this;
    let a = sx;
    let b = 0;
    let c = 0;
    let d = sy;
    if (this.degrees !== 0) {
      const cos = Math.cos(this.degrees * DEG);
      const sin = Math.sin(this.degrees * DEG);
      a = cos * sx;
      b = sin * sx;
      c = -sin * sy;
      d = cos * sy;
    }
    if (up) {
      if (up.stale) up.computeWorld();
      this.a = up.a * a + up.c * b;
      this.b = up.b * a + up.d * b;
      this.c = up.a * c + up.c * d;
      this.d = up.b * c + up.d * d;
      this.tx = up.a * this.px + up.c * this.py + up.tx;
      this.ty = up.b * this.px + up.d * this.py + up.ty;
    } else {
      this.a = a;
      this.b = b;
      this.c = c;
      this.d = d;
      this.tx = this.px;
      this.ty = this.py;
    }
    this.stale = false;
  }

  /** A stale node has stale descendants only, so the walk ends early. */
  private moved(): void {
    if (this.stale) return;
    this.stale = true;
    for (const child of this.kids) child.moved();
  }

  private reordered(): void {
    this.ordered = null;
    this.mark(Dirty.Order);
  }

  private leave(): void {
    const parent = this.up;
    if (!parent) return;
    parent.kids.splice(parent.kids.indexOf(this), 1);
    this.up = null;
    parent.reordered();
  }

  // ------------------------------------------------------------------------------------------ touches

  override on(type: TouchType, fn: (event: TouchEvent) => void, target?: object): void;
  override on(type: string, fn: Listener, target?: object): void;
  override on(type: string, fn: Listener, target?: object): void {
    super.on(type, fn, target);
  }

  /** Neither the node nor anything below it hears touches until `resumeTouches`. */
  pauseTouches(): void {
    this.deaf = true;
  }

  resumeTouches(): void {
    this.deaf = false;
  }

  get touchesPaused(): boolean {
    return this.deaf;
  }

  /** @internal A new node with the same values of its own, but without parent, children and components. */
  twin(): Node {
    const twin = new Node(this.name);
    twin.px = this.px;
    twin.py = this.py;
    twin.degrees = this.degrees;
    twin.sx = this.sx;
    twin.sy = this.sy;
    twin.w = this.w;
    twin.h = this.h;
    twin.ax = this.ax;
    twin.ay = this.ay;
    twin.alpha = this.alpha;
    twin.tint = this.tint;
    twin.z = this.z;
    twin.ownGroup = this.ownGroup;
    twin.switchedOn = this.switchedOn;
    twin.swallowTouches = this.swallowTouches;
    twin.steers = this.steers;
    return twin;
  }

  /** @internal The node is being freed. */
  release(): void {
    this.isFreed = true;
    this.live = false;
    this.leave();
    this.kids = NO_CHILDREN;
    this.components = [];
    this.clearListeners();
  }
}
