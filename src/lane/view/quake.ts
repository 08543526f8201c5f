import { stopTweens, tween } from '@/engine';
import { UIMgr } from '@/framework';

/** Shakes the whole picture; `force` is the first way up, in pixels. */
export function quake(force = 10): void {
  const camera = UIMgr.getInstance().getUIRoot()?.getChildByName('Main Camera');
  if (!camera) return;
  stopTweens(camera);
  tween(camera)
    .set({ y: 0 })
    .to(0.05, { y: force })
    .to(0.1, { y: -force })
    .to(0.07, { y: force / 3 })
    .to(0.05, { y: 0 })
    .start();
}
