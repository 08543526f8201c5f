import { EvoluParameter, type SoldierLevelRow, type SoldierRow } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

// What gold buys between battles. A price of `undefined` means that there is nothing more to buy.

/** How many times as strong a new age makes a soldier at least: levels that would use that up aren't sold before it. */
const LEAP = 1.5;

/** True in the last age of a time line. */
export function isLastAge({ player }: PlayedWorld): boolean {
  const user = player.getUserData();
  const row = user.getTimeLineAgeCfg();
  return !row || user.isMaxTimeLimeAge(row.line, row.age);
}

export const canTravel = (world: PlayedWorld): boolean =>
  isLastAge(world) && world.player.getUserData().getTimeLineNum() < world.tables.getTimeLineMax();

/** Who has won the last level of a time line leaves it for nothing. */
export function isFreeTravel({ player }: PlayedWorld): boolean {
  const user = player.getUserData();
  return user.getLevelMax() > user.getLevelHighestMax();
}

/** Of the next age. */
export const agePrice = (world: PlayedWorld): number | undefined =>
  isLastAge(world) ? undefined : world.player.getUserData().getTimeLineAgeCfg()?.spend;

export interface BaseState {
  level: number;
  hp: number;
  /** What the next level adds. */
  more: number;
  price?: number;
}

export function baseState({ player, tables }: PlayedWorld): BaseState {
  const user = player.getUserData();
  const age = user.getAgeNum();
  const lastAge = user.getTimeLineMaxAgeCfg()?.age;
  const level = Math.min(user.getBaseLevel(), tables.getBaseByAgeMax(age, lastAge));
  const { hp = 0, spend } = tables.getBaseByAge(age, level, lastAge) ?? {};
  const next = tables.getBaseByAge(age, level + 1, lastAge);
  return { level, hp, more: (next?.hp ?? hp) - hp, price: spend || undefined };
}

export interface SoldierState {
  /** In service: of this age, or one of an earlier age who came along. */
  isUnlocked: boolean;
  soldier: SoldierRow;
  /** Who takes the place of a soldier of an earlier age. */
  successor?: SoldierRow;
  stage: number;
  /** Missing for a soldier whom nobody has yet. */
  attack?: Growing;
  health?: Growing;
  price?: number;
}
export interface Growing {
  value: number;
  /** What the next level adds; missing at the top. */
  more?: number;
}

export function soldierState(world: PlayedWorld, slot: number): SoldierState {
  const { player, tables } = world;
  const user = player.getUserData();
  const { isLock: isUnlocked = false, stage = 1, oldAge = 0 } = user.getRoleInfo(slot) ?? {};
  const own = tables.getSoldierCfgById(player.getRealRoleId(slot))!;
  const level = stage || 1;
  if (!isUnlocked && !oldAge) return { isUnlocked, soldier: own, stage: level, price: own.spend || 0 };

  const age = isUnlocked ? user.getAgeNum() : oldAge;
  const row = tables.getSoldierAgeLevelCfg(age, level);
  const next = tables.getSoldierAgeLevelCfg(age, level + 1);
  const growing = (column: 'ATK' | 'HP'): Growing => {
    const value = cell(row, column, slot);
    return { value, more: next ? cell(next, column, slot) - value : undefined };
  };
  const state = { stage: level, attack: growing('ATK'), health: growing('HP') };
  if (isUnlocked) {
    const successor = isLastAge(world) ? null : tables.getSoldierAgeLevelCfg(age + 1, 1);
    const isBeyond = !!successor && LEAP * cell(next, 'ATK', slot) > cell(successor, 'ATK', slot);
    const isTop = !row || row.Level >= tables.getSoldierAgeLevelMax(age) || isBeyond;
    return { ...state, isUnlocked, soldier: own, price: isTop ? undefined : cell(row, 'Price', slot) };
  }
  const soldier = tables.getSoldierCfgById(player.getRealRoleId(slot, oldAge)) ?? own;
  return { ...state, isUnlocked, soldier, successor: own, price: own.spend || 0 };
}

/** The value of a soldier slot in a row of levels. */
const cell = (row: SoldierLevelRow | null, name: 'ATK' | 'HP' | 'Price', slot: number): number =>
  (row as unknown as Record<string, number | undefined>)?.[name + slot] ?? 0;

/** A soldier that was paid for: a new one, a successor, or the next level. */
export function raiseSoldier({ player }: PlayedWorld, slot: number): void {
  const user = player.getUserData();
  const role = user.getRoleInfo(slot);
  if (!role) return;
  if (role.isLock) user.upRoleStage(slot);
  else if (role.oldAge > 0) user.evolveRoleInfo(slot);
  else user.lockRoleInfo(slot);
}

export const soldierSlots = Array.from({ length: EvoluParameter.SoldierType }, (_, i) => i + 1);
