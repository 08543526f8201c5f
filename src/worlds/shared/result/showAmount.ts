import { Label, type Node } from '@/engine';

/** Shows how much of something there is; none at all hides it. */
export function showAmount(item: Node, amount: number): void {
  item.active = amount > 0;
  item.getChildByName('labNum')!.getComponent(Label)!.text = `x${amount}`;
}
