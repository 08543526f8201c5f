import { DESIGN_HEIGHT, DESIGN_WIDTH, type TouchPhase } from '@/engine';

/**
 * The part of the page that shows the game: as high as the page and never wider than the design's proportions; what is
 * left at the sides stays a quiet frame. Fingers and the mouse are reported in the game's units, y up.
 */
export class PageWindow {
  onTouch: (phase: TouchPhase, id: number, x: number, y: number) => void = () => {};
  onResize: () => void = () => {};
  readonly canvas: HTMLCanvasElement;
  width = DESIGN_WIDTH;
  height = DESIGN_HEIGHT;
  /** Where the last touch was, in pixels of the window. */
  readonly lastTouch = { x: 0, y: 0 };
  private readonly held = new Map<number, { x: number; y: number }>();

  constructor(readonly element: HTMLElement) {
    this.canvas = element.querySelector('canvas') ?? element.appendChild(document.createElement('canvas'));
    this.fit();
    addEventListener('resize', () => this.refit());
    addEventListener('orientationchange', () => this.refit());
    addEventListener('blur', () => this.cancelTouches());
    const { canvas } = this;
    canvas.addEventListener('pointerdown', (event) => this.begin(event));
    canvas.addEventListener('pointermove', (event) => this.move(event));
    canvas.addEventListener('pointerup', (event) => this.finish('end', event));
    canvas.addEventListener('pointercancel', (event) => this.finish('cancel', event));
    element.addEventListener('contextmenu', (event) => event.preventDefault());
  }

  /** The system has taken the fingers away, or the ground under them moves. */
  cancelTouches(): void {
    for (const [id, { x, y }] of this.held) this.onTouch('cancel', id, x, y);
    this.held.clear();
  }

  private refit(): void {
    this.cancelTouches();
    this.fit();
    this.onResize();
  }

  private fit(): void {
    const { clientWidth, clientHeight } = document.documentElement;
    const high = Math.max(1, clientHeight);
    const wide = Math.max(1, Math.min(clientWidth, Math.round((high * DESIGN_WIDTH) / DESIGN_HEIGHT)));
    this.element.style.width = `${wide}px`;
    this.element.style.height = `${high}px`;
    this.height = Math.max(DESIGN_HEIGHT, Math.round((high / wide) * DESIGN_WIDTH));
  }

  private begin(event: PointerEvent): void {
    if (event.button > 0) return;
    event.preventDefault();
    // Pointers that a play test makes up can't be captured.
    if (event.isTrusted) this.canvas.setPointerCapture(event.pointerId);
    this.report('start', event);
  }

  private move(event: PointerEvent): void {
    if (this.held.has(event.pointerId)) this.report('move', event);
  }

  private finish(phase: 'end' | 'cancel', event: PointerEvent): void {
    if (!this.held.has(event.pointerId)) return;
    this.report(phase, event);
    this.held.delete(event.pointerId);
  }

  private report(phase: TouchPhase, { pointerId, clientX, clientY }: PointerEvent): void {
    const box = this.canvas.getBoundingClientRect();
    this.lastTouch.x = clientX - box.left;
    this.lastTouch.y = clientY - box.top;
    const point = {
      x: (this.lastTouch.x / box.width) * this.width,
      y: (1 - this.lastTouch.y / box.height) * this.height,
    };
    this.held.set(pointerId, point);
    this.onTouch(phase, pointerId, point.x, point.y);
  }
}
