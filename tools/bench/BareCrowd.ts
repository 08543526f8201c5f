/*
 * Builds and animates a crowd with PixiJS alone, as a yardstick for the engine's own crowd.
 * `build` has to finish first, since it initialises the renderer and turns each clip into a flat
 * table of places; after that, each `move` advances the frame counter and copies one row per part
 * into its sprite, and `draw` renders the stage. `mute` may follow at any time after `build` and
 * lasts for the life of the renderer.
 */
import { Container, Rectangle, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { type Bundle, POSE_SIZE, type SkeletonClip, type SkeletonData, SpriteFrame } from '@/engine';
import type { TextureFile } from '@/engine/render/Pictures';
import { FIGURES, SIZE } from './crowd';

/** Numbers for one part in one frame: x, y, rotation, scale x, scale y. */
const PLACE = 5;

interface Part {
  sprite: Sprite;
  places: Float32Array;
}

interface Figure {
  root: Container;
  bar: Sprite;
  parts: Part[];
  frames: number;
}

/** The same pictures as the engine's crowd, written as one would with PixiJS alone: a container for each figure. */
export class BareCrowd {
  readonly renderer = new WebGLRenderer();
  private readonly stage = new Container();
  private readonly figures: Figure[] = [];
  /**
   * Holds promises rather than textures, so a file is decoded once however many sprites are cut
   * from it.
   */
  private readonly sources = new Map<unknown, Promise<Texture>>();
  private frame = 0;

  async build(kit: Bundle, puppets: SkeletonData[]): Promise<void> {
    await this.renderer.init({ width: 180, height: 320 });
    for (let i = 0; i < FIGURES; i++) {
      const data = puppets[i % puppets.length]!;
      const clip = data.clips[i % 2 ? 'move' : 'attack']!;
      const root = this.stage.addChild(new Container());
      root.scale.set(SIZE);
      root.y = 700 + ((i * 31) % 400);
      root.addChild(await this.sprite(kit.get('effect/disc-own', SpriteFrame)!));
      const parts: Part[] = [];
      // The slot's index is taken before empty slots are skipped, because `placesOf` needs the
      // position among all slots of the pose.
      for (const [slot, { picture }] of data.slots.entries()) {
        if (picture < 0) continue;
        const sprite = root.addChild(await this.sprite(data.pictures[picture]!));
        parts.push({ sprite, places: placesOf(clip, slot, data.slots.length) });
      }
      const track = root.addChild(await this.sprite(kit.get('bar/track-11', SpriteFrame)!));
      const bar = root.addChild(await this.sprite(kit.get('bar/blue-11', SpriteFrame)!));
      track.y = bar.y = -180;
      this.figures.push({ root, bar, parts, frames: clip.frames });
    }
  }

  /**
   * The three are the disc, the track and the bar, which are not in `parts`: 10 parts make 13
   * pictures.
   */
  get sprites(): number {
    return this.figures.reduce((sum, { parts }) => sum + parts.length + 3, 0);
  }

  /** One frame of everybody's animation. */
  move(): void {
    this.frame++;
    for (let i = 0; i < this.figures.length; i++) {
      const { root, bar, parts, frames } = this.figures[i]!;
      root.x = (i * 97 + this.frame * 0.66) % 750;
      // Each bar changes once in 30 frames, and adding `i` spreads the changes over the frames. As
      // x stays below 750, the scale runs from 0.5 to just under 1.
      if ((this.frame + i) % 30 === 0) bar.scale.x = 0.5 + root.x / 1500;
      // A pose is held for two frames. With 20 poses, frame 45 gives 22, then 2 after the wrap,
      // and so the row starting at 10.
      const at = ((this.frame >> 1) % frames) * PLACE;
      for (const { sprite, places } of parts) {
        sprite.position.set(places[at]!, places[at + 1]!);
        sprite.rotation = places[at + 2]!;
        sprite.scale.set(places[at + 3]!, places[at + 4]!);
      }
    }
  }

  draw(): void {
    this.renderer.render(this.stage);
  }

  /** From now on `draw` does all that PixiJS does for a frame, but the drawing context hears nothing of it. */
  mute(): void {
    const { gl } = this.renderer;
    // Descriptors are read instead of values, because accessors such as `canvas` throw when read
    // from the prototype. Calls that ask or create keep working, as PixiJS needs their answers.
    // The empty functions go on this one context, so others still draw.
    const calls = Object.entries(Object.getOwnPropertyDescriptors(WebGL2RenderingContext.prototype));
    for (const [name, { value }] of calls) {
      const asks = /^(get|is|create|check)/.test(name);
      if (typeof value === 'function' && !asks)
        Object.defineProperty(gl, name, { value: () => {}, configurable: true });
    }
  }

  private async sprite(frame: SpriteFrame): Promise<Sprite> {
    const { x, y, w, h, scale, left, top, width, height } = frame.place!;
    const file = frame.texture as TextureFile;
    if (!this.sources.has(file))
      this.sources.set(
        file,
        file.decode().then((bitmap) => Texture.from(bitmap)),
      );
    const { source } = (await this.sources.get(file))!;
    const sprite = new Sprite(new Texture({ source, frame: new Rectangle(x, y, w, h) }));
    // The anchor is the centre of the untrimmed picture, measured within the trimmed cut. With
    // width 100, scale 1, left 10 and w 60 it is (50 - 10) / 60, about 0.67.
    sprite.anchor.set((width * scale * 0.5 - left) / w, (height * scale * 0.5 - top) / h);
    return sprite;
  }
}

function placesOf(clip: SkeletonClip, slot: number, slots: number): Float32Array {
  const places = new Float32Array(clip.frames * PLACE);
  for (let frame = 0; frame < clip.frames; frame++) {
    // Poses lie frame after frame, slot after slot: with 10 slots, slot 3 of frame 2 is pose 23.
    // The subarray runs on to the end, but only its first six numbers are taken.
    const [a, b, c, d, x, y] = clip.poses.subarray((frame * slots + slot) * POSE_SIZE) as unknown as number[];
    // PixiJS counts y downwards, so y and the angle change sign. The scales are the lengths of the
    // matrix's two columns.
    places.set([x!, -y!, -Math.atan2(b!, a!), Math.hypot(a!, b!), Math.hypot(c!, d!)], frame * PLACE);
  }
  return places;
}
