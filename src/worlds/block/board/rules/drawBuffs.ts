import { OVCMArray, Utils } from '@/framework';
import type { RougeBuffRow } from '../../config/rows';

const OFFERS = 3;

/** Three rows by their weights; what was taken often enough in this battle comes only when nothing else is left. */
export function drawBuffs(table: readonly RougeBuffRow[], taken: ReadonlyMap<number, number>): RougeBuffRow[] {
  const candidates = table.map((row) => ({ row, weight: row.Weight }));
  const offer: RougeBuffRow[] = [];
  for (let i = 0; i < OFFERS; i++) {
    const drawn = Utils.weight_rand(candidates);
    candidates.splice(candidates.indexOf(drawn), 1);
    const { ID, SC } = drawn.row;
    if ((taken.get(ID) ?? 0) < SC) offer.push(drawn.row);
  }
  const rest = [...table];
  while (offer.length < OFFERS) offer.push(OVCMArray.shuffle(rest)[offer.length]);
  return offer;
}
