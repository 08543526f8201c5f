import { engine } from '@/engine';
import { physics } from '@/engine/physics';
import { BaseUI } from '@/framework';

/** Just below the usual display's rate: one frame for each refresh. */
const FRAME_RATE = 59;

/** The game's screen. What happens on it is the business of the components below. */
export class RSD_UIGame extends BaseUI {
  override onLoad(): void {
    engine.frameRate = FRAME_RATE;
    physics.enabled = false;
  }
}
