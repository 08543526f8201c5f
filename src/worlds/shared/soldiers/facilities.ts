import type { BaseRow, CoinRow, DiamondRow, FoodRow, GrowthRow } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

// What gold raises where soldiers are bought in battle. A price of `undefined` means that there is nothing more to buy.

export interface FacilityState {
  readonly level: number;
  readonly value: number;
  readonly price?: number;
}

/** Each by its level in the record and its table of the age. */
const FACILITIES = {
  food: (world: PlayedWorld) => facility(world, 'Food', ({ speed }: FoodRow) => speed),
  base: (world: PlayedWorld) => facility(world, 'Base', ({ hp }: BaseRow) => hp),
  coin: (world: PlayedWorld) => facility(world, 'Coin', ({ coinAdd }: CoinRow) => coinAdd),
  diamond: (world: PlayedWorld) => facility(world, 'Diamond', ({ diamondLost }: DiamondRow) => diamondLost),
};
export type Facility = keyof typeof FACILITIES;
export const facilities = Object.keys(FACILITIES) as Facility[];

/** A level beyond the table's last one is lowered to that. */
export const facilityState = (world: PlayedWorld, what: Facility): FacilityState => FACILITIES[what](world);

function facility<R extends GrowthRow>(
  { player, tables }: PlayedWorld,
  name: 'Food' | 'Base' | 'Coin' | 'Diamond',
  amountOf: (row: R) => number,
): FacilityState {
  const user = player.getUserData();
  const age = user.getAgeNum();
  const lastAge = user.getTimeLineMaxAgeCfg()?.age;
  const most = tables[`get${name}ByAgeMax`](age, lastAge);
  if (user[`get${name}Level`]() > most) user[`set${name}Level`](most);
  const level = user[`get${name}Level`]();
  const row = tables[`get${name}ByAge`](age, level, lastAge) as unknown as R | undefined;
  return { level, value: row ? amountOf(row) : 0, price: row?.spend || undefined };
}

export function raiseFacility({ player }: PlayedWorld, what: Facility): void {
  const user = player.getUserData();
  const raise: Record<Facility, () => void> = {
    food: () => user.addFoodLevel(),
    base: () => user.addBaseLevel(),
    coin: () => user.addCoinLevel(),
    diamond: () => user.addDiamondLevel(),
  };
  raise[what]();
}

/** The price of a soldier who isn't here yet. */
export function recruitPrice({ player, tables }: PlayedWorld, slot: number): number | undefined {
  if (player.getUserData().getRoleInfo(slot)?.isLock) return undefined;
  return tables.getSoldierCfgById(player.getRealRoleId(slot))?.spend;
}
