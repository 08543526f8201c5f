/*
 * Connects the engine's tree with a WebGL 2 canvas. A frame has two halves: fill updates the
 * display list and lets its painters write quads into the batch, present lets Pixi render a stage
 * whose one child draws that batch. The painters share a studio with the pictures, the texts and
 * the scale in pixels per unit. When the scale, the fonts or the drawing context change, the list
 * is refreshed.
 */
import { Container, RenderContainer, WebGLRenderer } from 'pixi.js';
import { engine } from '../Engine';
import type { Renderer } from '../Host';
import { log } from '../log';
import { Batch } from './Batch';
import { DisplayList } from './DisplayList';
import type { Studio } from './Painter';
import { Pictures, type TextureFile } from './Pictures';
import { painterFor } from './painters';
import { TextPictures } from './TextPictures';

const SHARPEST = 2;

/** Draws the engine's tree on a canvas. */
export class PixiRenderer implements Renderer {
  /** Only each such frame is drawn: for play tests that hurry. */
  every = 1;
  private frames = 0;
  private readonly batch = new Batch();
  private readonly stage = new Container();
  private readonly studio: Studio;
  private readonly list: DisplayList;
  private width = 1;
  private height = 1;

  /**
   * Pixi has to finish its init before the constructor may compile the batch with it, so this is
   * the only way to get an instance.
   */
  static async create(canvas: HTMLCanvasElement): Promise<PixiRenderer> {
    const pixi = new WebGLRenderer();
    await pixi.init({
      canvas,
      background: 0x2a1a10,
      antialias: false,
      gcActive: false,
      clearBeforeRender: true,
      skipExtensionImports: true,
    });
    if (pixi.context.webGLVersion < 2) throw new Error('this browser has no WebGL 2');
    return new PixiRenderer(pixi, canvas);
  }

  private constructor(
    private readonly pixi: WebGLRenderer,
    private readonly canvas: HTMLCanvasElement,
  ) {
    this.studio = { pictures: new Pictures(pixi), texts: new TextPictures(pixi), scale: 1 };
    this.list = new DisplayList(engine.scene, (part) => painterFor(part, this.studio));
    this.batch.compile(pixi);
    // Width and height are read anew at each drawing, so resize has nothing to change here.
    this.stage.addChild(new RenderContainer(() => this.batch.draw(pixi, this.width, this.height)));
    canvas.addEventListener('webglcontextlost', () => log.warn('the drawing context was lost'));
    canvas.addEventListener('webglcontextrestored', () => this.recover());
  }

  /** Brings a texture to the drawing memory before it is needed. */
  prepare(file: TextureFile): Promise<void> {
    return this.studio.pictures.prepare(file);
  }

  get isWhole(): boolean {
    return this.studio.pictures.isWhole;
  }

  /** Components that are drawn. */
  get drawn(): number {
    return this.list.length;
  }

  get drawCalls(): number {
    return this.batch.drawCalls;
  }

  draw(): void {
    // With every at 3, frames 3, 6 and 9 are drawn; with 1 the remainder is 0 each time and none
    // is left out.
    if (++this.frames % this.every) return;
    this.fill();
    this.present();
  }

  /** Everything but the drawing itself: `present` shows it. */
  fill(): void {
    this.list.update();
    // Has to come before the painting: it turns the count of pictures missing in the last painting
    // into isWhole and starts a new count, and its frame number marks what is drawn now.
    this.studio.pictures.nextFrame();
    if (this.pixi.context.isLost) return;
    this.batch.begin();
    this.list.paint(this.batch);
  }

  present(): void {
    if (!this.pixi.context.isLost) this.pixi.render(this.stage);
  }

  /** In units; how many pixels that makes depends on the canvas's size on the page. */
  resize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    // On a screen of ratio 3 the canvas gets only 2 pixels per CSS pixel: 800 CSS pixels make
    // 1600, and with a width of 400 units the scale is 4.
    const ratio = Math.min(devicePixelRatio || 1, SHARPEST);
    const pixels = Math.max(1, Math.round(this.canvas.clientWidth * ratio));
    this.pixi.resize(pixels, Math.max(1, Math.round(this.canvas.clientHeight * ratio)));
    // Texts are drawn for one scale, so they are renewed only when it changes. Height has no part
    // in it.
    if (this.studio.scale === pixels / width) return;
    this.studio.scale = pixels / width;
    this.list.refresh();
  }

  /** CSS names of the fonts for all texts, best first. */
  useFonts(families: string[]): void {
    // The quotes keep names with spaces in one piece. This string is part of each text's key, so
    // pictures in the old fonts are not found again.
    this.studio.texts.families = [...families.map((family) => `"${family}"`), 'sans-serif'].join(', ');
    this.list.refresh();
  }

  destroy(): void {
    this.batch.destroy();
    this.pixi.destroy();
  }

  private recover(): void {
    // Both stores let go of their pages first, so that after the refresh nothing is taken from a
    // page that is gone.
    this.studio.pictures.forget();
    this.studio.texts.forget();
    this.list.refresh();
    log.info('the drawing context is back');
  }
}
