import { instantiate, Label, type Node, tween, type Vec2 } from '@/engine';
import { EvoluGameEffectCtrl } from '@/lane';

/** What flies and bursts over the lane of the block world. */
export class BlockSquareGameEffectCtrl extends EvoluGameEffectCtrl {
  /** An amount of food rises from a place on the screen. */
  aniFood(worldPos: Vec2, amount: number): void {
    const food = this.node.addChild(this.ndFoodAni.clone());
    const label = food.getComponentInChildren(Label);
    if (label) label.text = String(amount);
    food.worldPosition = worldPos;
    food.active = true;
    tween(food)
      .set({ scale: 0, opacity: 255 })
      .to(0.2, { scale: 1 })
      .delay(0.5)
      .by(0.5, { y: 50, opacity: -255 })
      .call(() => food.destroy())
      .start();
  }

  /** `place` puts it where it belongs. */
  showFreezeEffect(name: string, place: (effect: Node) => void): void {
    this.withPrefab(name, (prefab) => {
      const effect = instantiate(prefab);
      effect.active = true;
      place(effect);
    });
  }
}
