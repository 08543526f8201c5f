import type { Clip } from '@tools/build/types';
import type { ClipAsset } from './assetTypes';
import { Component } from './Component';
import { type EasingName, easing } from './easing';
import { log } from './log';
import type { Node } from './Node';
import { PlayHead } from './PlayHead';

type Keys = Clip['tracks'][string][string];

interface Track {
  readonly node: Node;
  readonly field: string;
  readonly keys: Keys;
}

/**
 * Plays keyframes on its node and what is below. Raises `'finished'(name)` on its node at the end of a clip that isn't
 * looped; events of a clip call the method of their name on the node's components.
 */
export class ClipPlayer extends Component {
  static override readonly props = ['clips', 'speed', 'autoplay'];

  clips: ClipAsset[] = [];
  speed = 1;
  /** The first clip plays from the first showing on. */
  autoplay = false;

  private paused = false;
  private playing: ClipAsset | null = null;
  private tracks: Track[] = [];
  private readonly head = new PlayHead<Clip>(
    (event) => this.call(event),
    () => this.finish(),
  );

  override onLoad(): void {
    if (this.autoplay && !this.playing) this.play();
  }

  override update(dt: number): void {
    if (this.paused || !this.playing) return;
    this.head.advance(dt * this.speed);
    this.show();
  }

  /** The name of the clip that plays; '' if none does. */
  get current(): string {
    return this.playing?.name ?? '';
  }

  /** From the beginning; without a name the first clip. */
  play(name?: string): boolean {
    const asset = name === undefined ? this.clips[0] : this.clips.find((other) => other.name === name);
    if (!asset) {
      log.warn(`'${this.node.path()}' has no clip '${name}'`);
      return false;
    }
    const { clip } = asset;
    this.playing = asset;
    this.paused = false;
    this.tracks = Object.entries(clip.tracks).flatMap(([path, fields]) => {
      const node = this.node.getChildByPath(path);
      if (!node) log.warn(`clip '${asset.name}' moves '${path}', which '${this.node.path()}' doesn't have`);
      return node ? Object.entries(fields).map(([field, keys]) => ({ node, field, keys })) : [];
    });
    this.head.start(clip, clip.loop ?? false);
    this.show();
    return true;
  }

  /** Leaves everything where it is. */
  stop(): void {
    this.playing = null;
    this.head.start(null, false);
  }

  pause(): void {
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
  }

  private show(): void {
    const { time } = this.head;
    for (const { node, field, keys } of this.tracks) {
      const target = node as unknown as Record<string, number | boolean>;
      const value = valueAt(keys, time);
      target[field] = typeof target[field] === 'boolean' ? value > 0 : value;
    }
  }

  private finish(): void {
    if (!this.head.over) return;
    const name = this.current;
    this.show();
    this.playing = null;
    this.node.emit('finished', name);
  }

  private call({ name, args = [] }: NonNullable<Clip['events']>[number]): void {
    for (const component of [...this.node.components]) {
      const method = (component as unknown as Record<string, unknown>)[name];
      if (typeof method === 'function') method.apply(component, args);
    }
  }
}

/** A key's easing leads from it to the next one. */
function valueAt(keys: Keys, time: number): number {
  const next = keys.findIndex(([at]) => at > time);
  if (next === 0) return keys[0][1];
  const [start, from, curve] = keys.at(next < 0 ? -1 : next - 1)!;
  if (next < 0) return from;
  const [end, to] = keys[next];
  return from + (to - from) * easing((curve ?? 'linear') as EasingName)((time - start) / (end - start));
}
