import type { Node, Skeleton, Vec2 } from '@/engine';
import { tween } from '@/engine';
import { AudioMgr, BaseUI } from '@/framework';
import { AudioId, EvoluParameter } from '@/player';

const ARRIVAL = 'appear';

/** The way into another time line. What it leads to happens once, in the light that hides everything. */
export class TimeTravel extends BaseUI {
  spAni!: Skeleton;
  /** Where it begins, in the world. */
  wpos: Vec2 = { x: 0, y: 0 };
  private call: (() => void) | null = null;

  override init(wpos: Vec2, call: () => void): void {
    super.init();
    this.wpos = wpos;
    this.call = call;
  }

  override start(): void {
    const { spAni } = this;
    const { node } = spAni;
    const { y } = (node.parent as Node).toLocal(this.wpos);
    tween(node).set({ x: 0, y }).to(0.5, { y: 0 }, { easing: 'quartOut' }).start();
    AudioMgr.getInstance().playEffectFree(AudioId.chuanyue, EvoluParameter.EffectVolume);
    spAni.onEvent((event) => event === ARRIVAL && this.arrive());
    const end = (): void => {
      this.arrive();
      this.closeUI();
    };
    spAni.onComplete(end);
    if (!spAni.setAnimation(0, 'animation')) end();
  }

  private arrive(): void {
    const { call } = this;
    this.call = null;
    call?.();
  }
}
