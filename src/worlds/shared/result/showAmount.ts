import type { Node } from '@/engine';
import { labelOf } from '@/framework';

/** Shows how much of something there is; none at all hides it. */
export function showAmount(item: Node, amount: number): void {
  item.active = amount > 0;
  labelOf(item, 'labNum').text = `x${amount}`;
}
