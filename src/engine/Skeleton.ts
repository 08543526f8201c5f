import { assets } from './assets';
import { POSE_SIZE, type SkeletonClip, type SkeletonData, type SpriteFrame } from './assetTypes';
import { log } from './log';
import { PlayHead } from './PlayHead';
import { Drawable } from './ui/Drawable';

interface Queued {
  readonly clip: SkeletonClip;
  readonly loop: boolean;
  delay: number;
  /** What it waited for has ended; only the delay is left. */
  due: boolean;
}

/** Seconds in which a puppet goes over from where it is into its next animation; without it every change is a jerk. */
const GOING_OVER = 0.08;

/** Which samples of a clip surround a moment, and how far it lies between them. */
const moment = { from: 0, to: 0, part: 0 };

function locate(clip: SkeletonClip, time: number): typeof moment {
  const last = clip.frames - 1;
  const frame = clip.duration > 0 ? Math.min((time / clip.duration) * last, last) : 0;
  moment.from = Math.floor(frame);
  moment.to = Math.min(moment.from + 1, last);
  moment.part = frame - moment.from;
  return moment;
}

/**
 * A cut-out puppet in one node. This part keeps the clock: it plays, calls and completes, with or without a picture.
 * Where the puppet's parts stand is worked out when the renderer asks.
 */
export class Skeleton extends Drawable {
  static override readonly props = ['data', 'skin', 'timeScale', 'paused', 'autoplay'];

  /** 0 stands still, below 0 runs backwards, silently. */
  timeScale = 1;
  paused = false;
  /** An animation that is looped from the first showing on. */
  autoplay = '';

  private source: SkeletonData | null = null;
  private look = '';
  /** The skin that is seen: the last one whose pictures are there. */
  private worn = '';
  /** Pictures that slots got from elsewhere. */
  private given: Map<number, SpriteFrame> | null = null;
  private queue: Queued[] = [];
  private completed: ((animation: string) => void) | null = null;
  private happened: ((event: string, animation: string) => void) | null = null;
  /** The pose in which the animation before this one was left, and for how long the puppet still comes from there. */
  private before = new Float32Array();
  private coming = 0;
  /** Whether anyone can have seen the present pose. */
  private isSeen = false;

  private readonly head = new PlayHead<SkeletonClip>(
    (event, clip) => this.happened?.(event.name, clip.name),
    (clip) => this.end(clip),
  );

  override onLoad(): void {
    if (this.autoplay && !this.head.clip) this.setAnimation(0, this.autoplay, true);
  }

  override update(dt: number): void {
    this.isSeen = true;
    if (this.paused || this.timeScale === 0) return;
    const step = dt * this.timeScale;
    this.coming -= Math.abs(step);
    const waiting = this.queue[0];
    if (waiting?.due) {
      waiting.delay -= step;
      if (waiting.delay <= 0) this.playNext();
    }
    let left = step;
    // What follows an animation within a frame gets the rest of that frame; a few in a row are enough.
    for (let i = 0; i < 4 && left !== 0 && !this.paused; i++) left = this.head.advance(left);
  }

  /**
   * A puppet that leaves the tree in the middle of an animation that isn't looped forgets it, so that its completion
   * doesn't reach whoever takes the node from a pool.
   */
  override onDisable(): void {
    this.isSeen = false;
    if (!this.head.loop && !this.head.over && this.isDetached) this.clearTracks();
  }

  get data(): SkeletonData | null {
    return this.source;
  }
  set data(data: SkeletonData | null) {
    if (data === this.source) return;
    this.source = data;
    this.given = null;
    this.clearTracks();
    this.dress();
  }

  /** '' shows the pictures that the slots have by themselves. */
  get skin(): string {
    return this.look;
  }
  set skin(name: string) {
    if (name === this.look) return;
    this.look = name;
    this.dress();
  }

  /** The name of the animation that plays or has come to its end; '' if there is none. */
  get current(): string {
    return this.head.clip?.name ?? '';
  }

  /** Seconds, at a time scale of 1; 0 if there is no such animation. */
  duration(name: string): number {
    return this.source?.clips[name]?.duration ?? 0;
  }

  /** Starts from the beginning, also if the same animation plays. False, and nothing changes, if there is none. */
  setAnimation(track: number, name: string, loop = false): boolean {
    const clip = this.find(track, name);
    if (!clip) return false;
    this.queue.length = 0;
    this.play(clip, loop);
    return true;
  }

  /** Plays after the present animation, or after its present round if it is looped; `delay` seconds later. */
  addAnimation(track: number, name: string, loop = false, delay = 0): boolean {
    const clip = this.find(track, name);
    if (!clip) return false;
    this.queue.push({ clip, loop, delay, due: this.head.over });
    if (!this.head.clip) this.playNext();
    return true;
  }

  /** Plays only this part of the present animation, from its beginning, until another one starts; seconds. */
  setRange(from: number, to: number): void {
    this.head.limit(from, to);
  }

  /** Shows a picture of any bundle in a slot, whatever the animation wants there; with null the puppet's own again. */
  setPicture(slot: string, frame: SpriteFrame | null): void {
    const index = this.slotOf(slot);
    if (index < 0) return;
    this.given ??= new Map();
    if (frame) this.given.set(index, frame);
    else this.given.delete(index);
    this.changed();
  }

  clearTracks(): void {
    this.queue.length = 0;
    this.isSeen = false;
    this.head.start(null, false);
  }

  /** Called once per play, and at the end of every round of a looped animation. */
  onComplete(fn: ((animation: string) => void) | null): void {
    this.completed = fn;
  }

  onEvent(fn: ((event: string, animation: string) => void) | null): void {
    this.happened = fn;
  }

  /** For the renderer: for each slot a, b, c, d, x, y and alpha, in the node's space. */
  pose(out: Float32Array): void {
    const clip = this.shownClip;
    if (!clip) return;
    const size = (this.source?.slots.length ?? 0) * POSE_SIZE;
    const { poses } = clip;
    const { from, to, part } = locate(clip, this.head.time);
    const [start, end] = [from * size, to * size];
    for (let i = 0; i < size; i++) out[i] = poses[start + i] + (poses[end + i] - poses[start + i]) * part;
    if (this.coming <= 0) return;
    const share = this.coming / GOING_OVER;
    for (let i = 0; i < size; i++) out[i] += (this.before[i] - out[i]) * share;
  }

  /** For the renderer: what a slot shows now. */
  picture(slot: number): SpriteFrame | null {
    const { source, head } = this;
    if (!source) return null;
    const given = this.given?.get(slot);
    if (given) return given;
    let shown = source.skins[this.worn]?.[slot] ?? source.slots[slot].picture;
    for (const swap of head.clip?.swaps ?? []) if (swap.slot === slot && swap.t <= head.time) shown = swap.picture;
    return source.pictures[shown] ?? null;
  }

  private slotOf(name: string): number {
    return this.source?.slots.findIndex((slot) => slot.name === name) ?? -1;
  }

  private dress(): void {
    const { source, look } = this;
    const wear = (): void => {
      if (!this.isValid || this.source !== source || this.look !== look) return;
      this.worn = look;
      this.changed();
    };
    const fail = (error: unknown): void => {
      log.warn(`'${this.node.path()}' can't wear '${look}':`, error);
      assets.whenBack(() => this.isValid && this.dress());
    };
    const loading = source?.fetchSkin(look);
    if (loading) loading.then(wear, fail);
    else wear();
  }

  private get isDetached(): boolean {
    let top = this.node;
    while (top.parent) top = top.parent;
    return !top.activeInHierarchy;
  }

  /** Without an animation the puppet stands as its first one begins. */
  private get shownClip(): SkeletonClip | null {
    return this.head.clip ?? Object.values(this.source?.clips ?? {})[0] ?? null;
  }

  private find(track: number, name: string): SkeletonClip | null {
    const clip = track === 0 ? this.source?.clips[name] : undefined;
    if (!clip) log.warn(`'${this.node.path()}' has no animation '${name}' on track ${track}`);
    return clip ?? null;
  }

  private play(clip: SkeletonClip, loop: boolean): void {
    if (this.isSeen) {
      const left = new Float32Array(this.source!.slots.length * POSE_SIZE);
      this.pose(left);
      this.before = left;
      this.coming = GOING_OVER;
    } else this.coming = 0;
    this.head.start(clip, loop);
  }

  private end(clip: SkeletonClip): void {
    const waiting = this.queue[0];
    this.completed?.(clip.name);
    if (!waiting || waiting !== this.queue[0]) return;
    if (waiting.delay <= 0) this.playNext();
    else waiting.due = true;
  }

  private playNext(): void {
    const next = this.queue.shift()!;
    this.play(next.clip, next.loop);
  }
}
