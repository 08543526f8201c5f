import { EvoluParameter, EvoluTroopAttributeType, type SoldierUpgradeRow } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

/** The attributes that diamonds raise, in the order of their rows. */
export const ATTRIBUTES = [
  EvoluTroopAttributeType.HP,
  EvoluTroopAttributeType.Attack,
  EvoluTroopAttributeType.Critical,
  EvoluTroopAttributeType.Dodge,
] as const;

export interface AttributeState {
  /** None before the first purchase. */
  readonly current?: SoldierUpgradeRow;
  /** None at the top. */
  readonly next?: SoldierUpgradeRow;
  /** Levels of the present tier. */
  readonly count: number;
  /** All levels so far, as a fraction. */
  readonly value: number;
}

const { SoldierAttributeType: TIER } = EvoluParameter;
const PIPS = 10;

const sum = (rows: readonly SoldierUpgradeRow[]): number => rows.reduce((total, { addValue }) => total + addValue, 0);

/** An attribute climbs through tiers of levels; each tier has a type of its own. */
export function attributeState({ player, tables }: PlayedWorld, slot: number, attribute: number): AttributeState {
  const levels = player.getUserData().getRoleInfo(slot)?.level ?? [];
  const entry = levels.find(({ type }) => type % TIER === attribute % TIER);
  if (!entry) return { next: tables.getSoldierById(slot, attribute)[0], count: PIPS, value: 0 };
  const rows = tables.getSoldierById(slot, entry.type);
  const [beyond] = tables.getSoldierById(slot, entry.type + TIER);
  let value = sum(rows.filter(({ level }) => level <= entry.lv));
  for (let type = entry.type - TIER; type > 0; type -= TIER) value += sum(tables.getSoldierById(slot, type));
  return { current: rows[entry.lv - 1], next: rows[entry.lv] ?? beyond, count: rows.length, value };
}

/** A level that was paid for. */
export function raiseAttribute(world: PlayedWorld, slot: number, attribute: number): void {
  const { current, next } = attributeState(world, slot, attribute);
  const user = world.player.getUserData();
  if (current) user.upRoleLevel(slot, current.type, current.type !== next?.type);
  else user.upRoleLevel(slot, attribute);
}
