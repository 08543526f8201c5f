import { engine } from '@/engine';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';

const FINGER = 9000;

/** Plays by itself. */
export class AutoAIMgr extends OVCMSingleBase {
  static get instance(): AutoAIMgr {
    return AutoAIMgr.getInstance();
  }

  /** A tap of 0.2 s at a point of the window. */
  touch(x: number, y: number): void {
    engine.touch('start', FINGER, x, y);
    engine.host.setTimeout(() => engine.touch('end', FINGER, x, y), 200);
  }
}
