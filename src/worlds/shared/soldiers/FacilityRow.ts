import { engine, type Label, type Node, stopTweens, tween } from '@/engine';
import { AudioMgr, BaseCtrl, Utils } from '@/framework';
import { AudioId, EvoluParameter, TextConfig } from '@/player';
import { type AgeWorld, pay } from './AgeWorld';
import { type Facility, facilityState, raiseFacility } from './facilities';
import { showPrice } from './priceButton';

const WORDS: Record<Facility, [level: string, value: string]> = {
  food: [TextConfig.Rold01, TextConfig.Rold02],
  base: [TextConfig.Rold03, TextConfig.Rold04],
  coin: [TextConfig.Rold05, TextConfig.Rold06],
  diamond: [TextConfig.Rold07, TextConfig.Rold08],
};
/** Seconds between two steps while a finger stays on the button. */
const AGAIN = 0.1;
/** A finger stays so long at most when it only taps. */
const TAP = 0.35;

/** Something that gold raises step by step, as long as the button is held. */
export class FacilityRow extends BaseCtrl {
  labName!: Label;
  labInfo!: Label;
  btnUp!: Node;
  /** On the button. */
  labPrice!: Label;
  /** Swells with each step. */
  sign!: Node;
  fulltag!: Node;
  what: Facility = 'food';
  private world!: AgeWorld;
  private heldSince = 0;

  use(world: AgeWorld): void {
    this.world = world;
    this.btnUp.on('touchstart', this.hold, this);
    for (const end of ['touchend', 'touchcancel'] as const) this.btnUp.on(end, this.letGo, this);
  }

  show(): void {
    const { world, what, btnUp } = this;
    const { level, value, price } = facilityState(world, what);
    const [name, info] = WORDS[what];
    this.labName.text = Utils.StringFormat(this.T(name), level);
    this.labInfo.text = Utils.StringFormat(this.T(info), Utils.numberFomat(value));
    btnUp.active = price !== undefined;
    this.fulltag.active = price === undefined;
    if (price === undefined) this.letGo();
    else showPrice(btnUp, this.labPrice, price, world.player.getUserData().getGoldNum());
  }

  private hold(): void {
    this.letGo();
    this.heldSince = engine.time;
    this.schedule(this.again, AGAIN);
    this.step();
  }

  private letGo(): void {
    this.unschedule(this.again);
  }

  /** Another finger has chosen another tab. */
  override onDisable(): void {
    this.letGo();
  }

  /** A tap that has spent the gold is over in a moment. Whoever holds on wants more. */
  private readonly again = (): void => {
    const { price = 0 } = facilityState(this.world, this.what);
    const isPayable = price <= this.world.player.getUserData().getGoldNum();
    if (isPayable || engine.time - this.heldSince > TAP) this.step();
  };

  private step(): void {
    const { world, what, sign } = this;
    const { price } = facilityState(world, what);
    if (price === undefined || !pay(world, price)) {
      this.letGo();
      return;
    }
    raiseFacility(world, what);
    this.show();
    world.onStepPaid?.();
    world.onFacilityRaised?.(what);
    AudioMgr.getInstance().playEffectFree(AudioId.leveup, EvoluParameter.EffectVolume);
    stopTweens(sign);
    tween(sign).set({ scale: 1 }).to(0.05, { scale: 1.12 }).to(0.05, { scale: 1 }).start();
  }
}
