import { DESIGN_HEIGHT, DESIGN_WIDTH, engine, type Vec2 } from '@/engine';
import { OVCMSingleBase } from './OVCMSingleBase';

/** Sizes of the window in units, of the design, and of the device's screen in pixels. */
export class OVCMViewAdapt extends OVCMSingleBase {
  static get inst(): OVCMViewAdapt {
    return OVCMViewAdapt.getInstance();
  }

  get vw(): number {
    return engine.view.width;
  }

  get vh(): number {
    return engine.view.height;
  }

  get dw(): number {
    return DESIGN_WIDTH;
  }

  get dh(): number {
    return DESIGN_HEIGHT;
  }

  get sw(): number {
    return (globalThis.innerWidth ?? this.vw) * this.ratio;
  }

  /** How much taller than the design the window is. */
  get factorScale(): number {
    return this.vh / this.dh;
  }

  /** From the device's pixels to those of the page. */
  dwToScreenPos({ x, y }: Vec2): Vec2 {
    return { x: x / this.ratio, y: y / this.ratio };
  }

  screenTodwPos({ x, y }: Vec2): Vec2 {
    return { x: x * this.ratio, y: y * this.ratio };
  }

  private get ratio(): number {
    return globalThis.devicePixelRatio || 1;
  }
}
