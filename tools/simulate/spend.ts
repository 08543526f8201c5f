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
  readonly price: number;
  /** Beside the price, how dear it seems to somebody who saves for the next age. */
  readonly weight: number;
  buy(): void;
}

/** Nobody saves on a new soldier. */
const NEW_SOLDIER = 0;
const LEVEL = 1;
/** The base wins no battle. */
const BASE = 2;

const user = () => PlayerMgr.getInstance().getUserData();

function* wares(): Generator<Ware> {
  for (const slot of soldierSlots) {
    const { price, isUnlocked } = soldierState(mainAges, slot);
    const weight = isUnlocked ? LEVEL : NEW_SOLDIER;
    if (price !== undefined) yield { price, weight, buy: () => raiseSoldier(mainAges, slot) };
  }
  const { price } = baseState(mainAges);
  if (price !== undefined) yield { price, weight: BASE, buy: () => user().addBaseLevel() };
}

/** What a player does with the gold between two battles. The more defeats in a row, the less is saved for an age. */
export function spend(style: Style, losses: number): { taps: number; ages: number } {
  const done = { taps: 0, ages: 0 };
  while (done.taps < style.taps) {
    const next = agePrice(mainAges);
    const gold = user().getGoldNum();
    if (next !== undefined && next <= gold) {
      user().subGoldNum(next);
      user().upAge();
      PlayerMgr.getInstance().addTask(EvoTaskType.Task07);
      done.ages++;
      continue;
    }
    const most = (next ?? Number.POSITIVE_INFINITY) * style.thrift * (1 + losses);
    const payable = [...wares()].filter(({ price, weight }) => price <= gold && price * weight <= most);
    if (!payable.length) break;
    const { price, buy } = style.weighs || style.merges ? cheapest(payable) : any(payable);
    user().subGoldNum(price);
    buy();
    done.taps++;
  }
  return done;
}

const cheapest = (list: readonly Ware[]): Ware => list.reduce((best, ware) => (ware.price < best.price ? ware : best));
const any = (list: readonly Ware[]): Ware => list[Math.floor(engine.random() * list.length)]!;

/** On into the next time line, when all of this one is won. */
export function travel(): boolean {
  if (!canTravel(mainAges) || !isFreeTravel(mainAges)) return false;
  user().upTimeLine();
  return true;
}
