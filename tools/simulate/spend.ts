import { engine } from '@/engine';
import { EvoTaskType } from '@/player';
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
import type { World } from './World';

/** Something that the soldier tab sells. */
interface Ware {
  readonly price: number;
  /** Beside the price, how dear it seems to somebody who saves for the next age. */
  readonly weight: number;
  buy(): void;
}

export interface Purchases {
  taps: number;
  ages: number;
  /** How many times as strong as before the soldier is who gained least. */
  leap: number;
}

/** Nobody saves on a new soldier. */
const NEW_SOLDIER = 0;
const LEVEL = 1;
/** The base wins no battle. */
const BASE = 2;

/** Beside a new age that costs twice as much nobody buys a level. */
const TOO_DEAR = 0.5;

function* wares({ profile, player }: World): Generator<Ware> {
  for (const slot of soldierSlots) {
    const { price, isUnlocked } = soldierState(profile, slot);
    const weight = isUnlocked ? LEVEL : NEW_SOLDIER;
    if (price !== undefined) yield { price, weight, buy: () => raiseSoldier(profile, slot) };
  }
  const { price } = baseState(profile);
  if (price !== undefined) yield { price, weight: BASE, buy: () => player.getUserData().addBaseLevel() };
}

/**
 * What a player does with the gold between two battles. The screen of a defeat says that stronger soldiers help: the more
 * of them in a row, the more is bought and the less saved.
 */
export function spend(world: World, style: Style, losses: number): Purchases {
  const { profile, player } = world;
  const user = player.getUserData();
  const before = army(world);
  const done = { taps: 0, ages: 0 };
  while (done.taps < style.taps + losses) {
    const next = agePrice(profile);
    const gold = user.getGoldNum();
    if (next !== undefined && next <= gold) {
      user.subGoldNum(next);
      user.upAge();
      player.addTask?.(EvoTaskType.Task07);
      done.ages++;
      continue;
    }
    const most = (next ?? Number.POSITIVE_INFINITY) * Math.min(style.thrift * (1 + losses), TOO_DEAR);
    const payable = [...wares(world)].filter(({ price, weight }) => price <= gold && price * weight <= most);
    if (!payable.length) break;
    // Nobody leaves a gift.
    const isThrifty = style.weighs || style.merges || payable.some(({ price }) => price === 0);
    const { price, buy } = isThrifty ? cheapest(payable) : any(payable);
    user.subGoldNum(price);
    buy();
    done.taps++;
  }
  const growth = army(world).map((strength, slot) => strength / before[slot]!);
  return { ...done, leap: Math.min(...growth.filter(Number.isFinite)) };
}

/** How strong a soldier of each slot is; 0 where nobody serves. */
const army = ({ profile }: World): number[] =>
  soldierSlots.map((slot) => {
    const { attack, health } = soldierState(profile, slot);
    return Math.sqrt((attack?.value ?? 0) * (health?.value ?? 0));
  });

const cheapest = (list: readonly Ware[]): Ware => list.reduce((best, ware) => (ware.price < best.price ? ware : best));
const any = (list: readonly Ware[]): Ware => list[Math.floor(engine.random() * list.length)]!;

/** On into the next time line, when all of this one is won. */
export function travel({ profile, player }: World): boolean {
  if (!canTravel(profile) || !isFreeTravel(profile)) return false;
  player.getUserData().upTimeLine();
  return true;
}
