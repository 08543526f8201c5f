import { engine } from '@/engine';
import { EvoTaskType, PlayerMgr } from '@/player';
import { mainAges } from '@/worlds/main/soldiers/mainAges';
import {
  agePrice,
  baseState,
  canTravel,
  isFreeTravel,
  raiseSoldier,
  soldierSlots,
  soldierState,
} from '@/worlds/shared/soldiers/growth';
import type { Style } from './styles';

/** Something that the soldier tab sells. */
interface Ware {
  readonly kind: 'soldier' | 'level' | 'base';
  readonly price: number;
  buy(): void;
}

const user = () => PlayerMgr.getInstance().getUserData();

function wares(): Ware[] {
  const all: Ware[] = [];
  for (const slot of soldierSlots) {
    const { price, isUnlocked } = soldierState(mainAges, slot);
    if (price !== undefined)
      all.push({ kind: isUnlocked ? 'level' : 'soldier', price, buy: () => raiseSoldier(mainAges, slot) });
  }
  const { price } = baseState(mainAges);
  if (price !== undefined) all.push({ kind: 'base', price, buy: () => user().addBaseLevel() });
  return all;
}

export interface Purchases {
  soldiers: number;
  levels: number;
  ages: number;
}

/** What a player does with the gold between two battles. `losses`: defeats in a row, after which saving is less dear. */
export function spend(style: Style, losses: number): Purchases {
  const done: Purchases = { soldiers: 0, levels: 0, ages: 0 };
  for (;;) {
    const next = agePrice(mainAges);
    if (next !== undefined && next <= user().getGoldNum()) {
      user().subGoldNum(next);
      user().upAge();
      PlayerMgr.getInstance().addTask(EvoTaskType.Task07);
      done.ages++;
      continue;
    }
    const most = next === undefined ? Number.POSITIVE_INFINITY : next * style.thrift * (1 + losses);
    const payable = wares().filter(
      ({ kind, price }) =>
        price <= user().getGoldNum() && (kind === 'soldier' || price <= (kind === 'base' ? most / 2 : most)),
    );
    if (!payable.length || done.soldiers + done.levels >= style.taps) return done;
    const ware = style.thrift < 1 ? cheapest(payable) : payable[Math.floor(engine.random() * payable.length)]!;
    user().subGoldNum(ware.price);
    ware.buy();
    if (ware.kind === 'soldier') done.soldiers++;
    else done.levels++;
  }
}

const cheapest = (list: readonly Ware[]): Ware => list.reduce((best, ware) => (ware.price < best.price ? ware : best));

/** On into the next time line, when all of this one is won. */
export function travel(): boolean {
  if (!canTravel(mainAges) || !isFreeTravel(mainAges)) return false;
  user().upTimeLine();
  return true;
}
