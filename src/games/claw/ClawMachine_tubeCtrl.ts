import { Skeleton } from '@/engine';
import { BaseCtrl } from '@/framework';
import { SdkMgr } from '@/platform';
import { clawSound } from './clawSound';
import type { Prize } from './rules/Cabinet';

/** The blue bucket. What falls in here comes out of our gate. */
export class ClawMachine_tubeCtrl extends BaseCtrl {
  onBeginContact({ kind }: Prize): void {
    if (kind === 'stone') {
      clawSound('thud');
      return;
    }
    this.getComponent(Skeleton)!.setAnimation(0, 'emission');
    clawSound(kind === 'box' ? 'surprise' : 'pop');
    SdkMgr.getInstance().shark();
  }
}
