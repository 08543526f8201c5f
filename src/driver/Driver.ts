import { Button, Camera, engine, Label, type Node, RichText } from '@/engine';
import type { PixiRenderer } from '@/engine/render/PixiRenderer';
import { SaveQueue } from '@/framework/base/SaveQueue';
import type { BrowserHost } from '@/host/BrowserHost';

export interface NodeState {
  active: boolean;
  /** Active, not transparent, and at least partly in the window. */
  visible: boolean;
  /** Page pixels of the centre. */
  x: number;
  y: number;
  width: number;
  height: number;
  text: string;
  enabled: boolean;
}

export interface Point {
  x: number;
  y: number;
}

/** Frames that a finger stays down for a tap, and takes for a drag. */
const TAP = 2;
const DRAG = 12;
/** Not a number that a real finger has. */
const POINTER = 9001;

/**
 * What `window.game` offers to play tests. A path begins with the name of a root or a screen and goes on with names of
 * children. Fingers are real pointer events on whatever lies at that place of the page.
 */
export class Driver {
  constructor(
    private readonly host: BrowserHost,
    private readonly renderer: PixiRenderer,
    /** Ids of the open screens. */
    readonly screens: () => string[],
  ) {}

  node(path: string): NodeState | null {
    const node = find(path);
    if (!node) return null;
    const { left, top, width, height } = this.boxOf(node);
    const { clientWidth, clientHeight } = this.host.window.canvas;
    const inside = left < clientWidth && top < clientHeight && left + width > 0 && top + height > 0;
    const page = this.host.window.canvas.getBoundingClientRect();
    return {
      active: node.activeInHierarchy,
      visible: node.activeInHierarchy && inside && !isTransparent(node),
      x: page.left + left + width / 2,
      y: page.top + top + height / 2,
      width,
      height,
      text: textOf(node),
      enabled: node.getComponent(Button)?.interactable ?? true,
    };
  }

  /** Whether the node, or something on it, received the touch from beginning to end. */
  tap(path: string): Promise<boolean> {
    return this.touch(path, (place) => [place], TAP);
  }

  /** From a node to a node or a place on the page; whether the first one received the touch. */
  drag(from: string, to: string | Point): Promise<boolean> {
    const goal = typeof to === 'string' ? this.node(to) : to;
    if (!goal) return Promise.resolve(false);
    const way = (start: Point) =>
      Array.from({ length: DRAG + 1 }, (_, i) => ({
        x: start.x + ((goal.x - start.x) * i) / DRAG,
        y: start.y + ((goal.y - start.y) * i) / DRAG,
      }));
    return this.touch(from, way, 1);
  }

  /** Whole frames per picture, with the host's clock as much faster. */
  speed(frames: number): void {
    this.host.speed = this.renderer.every = Math.max(1, Math.round(frames));
  }

  seed(seed: number): void {
    engine.seed(seed);
  }

  now(): number {
    return this.host.now();
  }

  /** The player's progress: the state of every record by its key. */
  records(): Record<string, object> {
    return SaveQueue.getInstance().states();
  }

  /** Everything logged as an error since the start. */
  errors(): string[] {
    return [...engine.errors];
  }

  private async touch(path: string, way: (start: Point) => Point[], frames: number): Promise<boolean> {
    const node = find(path);
    const start = this.node(path);
    if (!node || !start?.visible) return false;
    const heard = listen(node);
    const places = way(start);
    for (const [i, place] of places.entries()) {
      point(i ? 'pointermove' : 'pointerdown', place);
      await pass(frames);
    }
    point('pointerup', places.at(-1)!);
    await pass(TAP);
    return heard();
  }

  /** Pixels from the canvas's upper left corner. */
  private boxOf(node: Node): { left: number; top: number; width: number; height: number } {
    const rect = node.worldRect();
    const eye = Camera.origin(node.group);
    const scale = this.host.window.canvas.clientWidth / engine.view.width;
    return {
      left: (rect.x - eye.x) * scale,
      top: (engine.view.height - (rect.y - eye.y) - rect.height) * scale,
      width: rect.width * scale,
      height: rect.height * scale,
    };
  }
}

function find(path: string): Node | null {
  const [name = '', ...rest] = path.split('/');
  // Screens lie a few levels deep; of two with the same name the one that is shown counts.
  let level: readonly Node[] = [engine.scene];
  let hidden: Node | null = null;
  while (level.length) {
    for (const node of level) {
      const found = node.name === name ? node.getChildByPath(rest.join('/')) : null;
      if (found?.activeInHierarchy) return found;
      hidden ??= found;
    }
    level = level.flatMap((node) => node.children);
  }
  return hidden;
}

function isTransparent(node: Node): boolean {
  for (let above: Node | null = node; above; above = above.parent) if (above.opacity === 0) return true;
  return false;
}

function textOf(node: Node): string {
  const shown = node.getComponentInChildren(Label) ?? node.getComponentInChildren(RichText);
  return shown ? shown.text.replace(/<[^>]*>/g, '') : '';
}

/** Notes whether touches reach the node, without a listener: that would change who takes them. */
function listen(node: Node): () => boolean {
  const heard = new Set<string>();
  node.emit = (type, ...args) => {
    heard.add(type);
    Object.getPrototypeOf(node).emit.call(node, type, ...args);
  };
  return () => {
    delete (node as Partial<Node>).emit;
    return heard.has('touchstart') && (heard.has('touchend') || heard.has('touchmove'));
  };
}

/** A pointer event on whatever lies there. */
export function point(type: string, { x, y }: Point): void {
  const options = { clientX: x, clientY: y, pointerId: POINTER, pointerType: 'touch', isPrimary: true };
  const event = new PointerEvent(type, { ...options, bubbles: true, cancelable: true });
  document.elementFromPoint(x, y)?.dispatchEvent(event);
}

/** Waits until the engine has played this many frames. */
async function pass(frames: number): Promise<void> {
  const goal = engine.frameCount + frames;
  while (engine.frameCount < goal) await new Promise((resolve) => requestAnimationFrame(resolve));
}
