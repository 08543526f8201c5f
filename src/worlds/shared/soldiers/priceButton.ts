import { Button, type Component, engine, type Label, type Node } from '@/engine';
import { LanguageMgr, Utils } from '@/framework';
import { BtnInfo } from '@/player';

const FREE = '免费';
/** Seconds after a purchase in which a price that has become too high says nothing: the player still taps away. */
const SILENCE = 0.6;

/** Of a price, by whether the player has as much. */
export const priceColour = (isPayable: boolean): number => (isPayable ? 0xffffff : 0xf85454);

/** Puts a price on a button. True if the gold is enough. */
export function showPrice(button: Node, label: Label, price: number, gold: number): boolean {
  const isPayable = gold >= price;
  button.data[BtnInfo.Info1] = price;
  label.text = price ? Utils.numberFomat(price) : LanguageMgr.getInstance().T(FREE);
  label.color = priceColour(isPayable);
  button.getComponent(Button)!.interactable = isPayable;
  return isPayable;
}

/** Calls `tap` with the price that is shown, also when it is too high. */
export function onPrice(button: Node, tap: (price: number) => void, target: Component): void {
  let wasTooHigh = false;
  let lastClick = Number.NEGATIVE_INFINITY;
  const call = (): void => tap.call(target, Number(button.data[BtnInfo.Info1]) || 0);
  const isTooHigh = (): boolean => !button.getComponent(Button)!.interactable;
  // The purchase itself can make the next price too high before the touch has ended.
  button.on(
    'touchstart',
    () => {
      wasTooHigh = isTooHigh() && engine.time - lastClick > SILENCE;
    },
    target,
  );
  button.on('touchend', () => wasTooHigh && isTooHigh() && call(), target);
  button.on(
    'click',
    () => {
      lastClick = engine.time;
      call();
    },
    target,
  );
}
