import {
  Buffer,
  BufferUsage,
  Geometry,
  getBatchSamplersUniformGroup,
  Shader,
  State,
  type TextureSource,
  UniformGroup,
  type WebGLRenderer,
} from 'pixi.js';
import { batchProgram, CLIPS, GREY, TEXTURES } from './batchProgram';

/** a, b, c, d, x, y: X = a·x + c·y + x, Y = b·x + d·y + y. */
export type Matrix = Float64Array;

/** A picture in the drawing memory. */
export class Page {
  /** The draw call that reads it now, and as which of its pictures. */
  call = -1;
  slot = 0;
  constructor(readonly source: TextureSource) {}
}

/** One draw call: a run of quads that use the same few pictures and clip rectangles. */
class Call {
  start = 0;
  end = 0;
  readonly pages: Page[] = [];
  clips = 0;
  readonly rects = new Float32Array(CLIPS * 4);
}

/** A rectangle of the window outside which nothing is seen. */
export class Clip {
  /** The draw call that knows it now, and as which of its rectangles. */
  call = -1;
  slot = 0;
  constructor(
    readonly left: number,
    readonly bottom: number,
    readonly right: number,
    readonly top: number,
  ) {}
}

/** x, y, u, v, colour, picture and clip rectangle. */
const VERTEX = 6;
const QUAD = VERTEX * 4;
const START = 2048;
const FAR = 1e9;

/**
 * Collects everything that is drawn in one frame as quads in one buffer. Clip rectangles travel with the vertices, so
 * neither a mask nor a text nor a mesh ends a draw call; only the ninth picture does.
 */
export class Batch {
  quads = 0;
  /** What follows is drawn without colours. */
  grey = false;
  private floats = new Float32Array(START * QUAD);
  private words = new Uint32Array(this.floats.buffer);
  private capacity = START;
  private readonly calls: Call[] = [];
  private callCount = 0;
  private call!: Call;
  /** Never repeats, so that a page knows whether its slot is still valid. */
  private callId = 0;
  private clip: Clip | null = null;
  private clipSlot = 0;

  private readonly vertices = new Buffer({ data: this.floats, usage: BufferUsage.VERTEX | BufferUsage.COPY_DST });
  private readonly indices = new Buffer({ data: indicesFor(START), usage: BufferUsage.INDEX | BufferUsage.COPY_DST });
  private readonly geometry = new Geometry({
    attributes: {
      aPosition: { buffer: this.vertices, format: 'float32x2', stride: VERTEX * 4, offset: 0 },
      aUV: { buffer: this.vertices, format: 'float32x2', stride: VERTEX * 4, offset: 8 },
      aColor: { buffer: this.vertices, format: 'unorm8x4', stride: VERTEX * 4, offset: 16 },
      aPick: { buffer: this.vertices, format: 'uint16x2', stride: VERTEX * 4, offset: 20 },
    },
    indexBuffer: this.indices,
  });
  private readonly uniforms = new UniformGroup({
    uView: { value: new Float32Array(4), type: 'vec4<f32>' },
    uClips: { value: new Float32Array(CLIPS * 4), type: 'vec4<f32>', size: CLIPS },
  });
  private readonly shader = new Shader({
    glProgram: batchProgram(),
    resources: { uniforms: this.uniforms, samplers: getBatchSamplersUniformGroup(TEXTURES) },
  });
  private readonly state = State.for2d();

  /** Compiling takes a while on weak phones: it is over before anybody waits for the first picture. */
  compile(renderer: WebGLRenderer): void {
    renderer.shader.bind(this.shader, true);
  }

  begin(): void {
    this.quads = 0;
    this.callCount = 0;
    this.clip = null;
    this.clipSlot = 0;
    this.nextCall();
  }

  /** What follows is seen inside this rectangle only. */
  setClip(clip: Clip | null): void {
    if (clip === this.clip) return;
    this.clip = clip;
    this.clipSlot = clip ? this.slotOf(clip) : 0;
  }

  /** The rectangle x0, y0, x1, y1 under `m` shows the part u0, v0, u1, v1 of a page; `color` is premultiplied ABGR. */
  quad(
    m: Matrix,
    page: Page,
    x0: number,
    y0: number,
    x1: number,
    y1: number,
    u0: number,
    v0: number,
    u1: number,
    v1: number,
    color: number,
  ): void {
    let i = this.room(page);
    const { floats, words } = this;
    const pick = (this.clipSlot << 16) | page.slot | (this.grey ? GREY : 0);
    const a = m[0]!;
    const b = m[1]!;
    const c = m[2]!;
    const d = m[3]!;
    const tx = m[4]!;
    const ty = m[5]!;
    floats[i++] = a * x0 + c * y0 + tx;
    floats[i++] = b * x0 + d * y0 + ty;
    floats[i++] = u0;
    floats[i++] = v0;
    words[i++] = color;
    words[i++] = pick;
    floats[i++] = a * x1 + c * y0 + tx;
    floats[i++] = b * x1 + d * y0 + ty;
    floats[i++] = u1;
    floats[i++] = v0;
    words[i++] = color;
    words[i++] = pick;
    floats[i++] = a * x1 + c * y1 + tx;
    floats[i++] = b * x1 + d * y1 + ty;
    floats[i++] = u1;
    floats[i++] = v1;
    words[i++] = color;
    words[i++] = pick;
    floats[i++] = a * x0 + c * y1 + tx;
    floats[i++] = b * x0 + d * y1 + ty;
    floats[i++] = u0;
    floats[i++] = v1;
    words[i++] = color;
    words[i++] = pick;
  }

  /** Triangles of a mesh: positions under `m`, texture coordinates, one colour for all or one for each vertex. */
  triangles(
    m: Matrix,
    page: Page,
    positions: ArrayLike<number>,
    uvs: ArrayLike<number>,
    indices: ArrayLike<number>,
    color: number,
    colors?: ArrayLike<number>,
  ): void {
    for (let t = 0; t + 2 < indices.length; t += 3) {
      let i = this.room(page);
      const pick = (this.clipSlot << 16) | page.slot | (this.grey ? GREY : 0);
      // A triangle is a quad whose last two corners coincide.
      for (let corner = 0; corner < 4; corner++) {
        const index = indices[t + Math.min(corner, 2)]!;
        const x = positions[index * 2]!;
        const y = positions[index * 2 + 1]!;
        this.floats[i++] = m[0]! * x + m[2]! * y + m[4]!;
        this.floats[i++] = m[1]! * x + m[3]! * y + m[5]!;
        this.floats[i++] = uvs[index * 2]!;
        this.floats[i++] = uvs[index * 2 + 1]!;
        this.words[i++] = colors ? colors[index]! : color;
        this.words[i++] = pick;
      }
    }
  }

  /** Draws what was collected; the view maps world units to the screen. */
  draw(renderer: WebGLRenderer, width: number, height: number): void {
    this.call.end = this.quads;
    if (!this.quads) return;
    if (this.vertices.data !== this.floats) {
      this.vertices.data = this.floats;
      this.indices.data = indicesFor(this.capacity);
    }
    this.vertices.update(this.quads * QUAD * 4);
    const { uView, uClips } = this.uniforms.uniforms;
    uView.set([2 / width, 2 / height, -1, -1]);
    for (let i = 0; i < this.callCount; i++) {
      const call = this.calls[i]!;
      if (call.end === call.start) continue;
      uClips.set(call.rects.subarray(0, call.clips * 4));
      this.uniforms.update();
      for (let slot = 0; slot < call.pages.length; slot++) renderer.texture.bind(call.pages[slot]!.source, slot);
      renderer.encoder.draw({
        geometry: this.geometry,
        shader: this.shader,
        state: this.state,
        topology: 'triangle-list',
        size: (call.end - call.start) * 6,
        start: call.start * 6,
      });
    }
  }

  /** Draw calls of the last frame. */
  get drawCalls(): number {
    return this.callCount;
  }

  destroy(): void {
    this.geometry.destroy(true);
    this.shader.destroy();
  }

  /** Makes room for one quad that reads this page and returns where it goes. */
  private room(page: Page): number {
    if (page.call !== this.callId) this.usePage(page);
    if (this.quads === this.capacity) this.grow();
    return this.quads++ * QUAD;
  }

  private usePage(page: Page): void {
    if (this.call.pages.length === TEXTURES) this.nextCall();
    page.call = this.callId;
    page.slot = this.call.pages.push(page) - 1;
  }

  private slotOf(clip: Clip): number {
    if (clip.call === this.callId) return clip.slot;
    if (this.call.clips === CLIPS) {
      this.nextCall();
      return this.clipSlot;
    }
    clip.call = this.callId;
    clip.slot = this.call.clips++;
    this.call.rects.set([clip.left, clip.bottom, clip.right, clip.top], clip.slot * 4);
    return clip.slot;
  }

  private nextCall(): void {
    if (this.callCount) this.call.end = this.quads;
    this.call = this.calls[this.callCount] ??= new Call();
    this.callCount++;
    this.callId++;
    this.call.start = this.quads;
    this.call.pages.length = 0;
    this.call.clips = 1;
    this.call.rects.set([-FAR, -FAR, FAR, FAR]);
    if (this.clip) this.clipSlot = this.slotOf(this.clip);
  }

  private grow(): void {
    this.capacity *= 2;
    const old = this.floats;
    this.floats = new Float32Array(this.capacity * QUAD);
    this.words = new Uint32Array(this.floats.buffer);
    this.floats.set(old);
  }
}

function indicesFor(quads: number): Uint32Array {
  const indices = new Uint32Array(quads * 6);
  for (let i = 0, v = 0; i < indices.length; v += 4) {
    indices[i++] = v;
    indices[i++] = v + 1;
    indices[i++] = v + 2;
    indices[i++] = v;
    indices[i++] = v + 2;
    indices[i++] = v + 3;
  }
  return indices;
}
