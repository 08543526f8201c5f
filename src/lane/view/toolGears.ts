/*
 * Turns one gear row into one effect, chosen by its ID; an ID that no branch knows does nothing.
 */
import type { Vec2 } from '@/engine';
import type { GearRow } from '@/player';
import type { WorldBattle } from '../rules/WorldBattle';
import { GameSkillType } from '../types';

const GOLD_GEAR = 9;
const MEAT_GEAR = 10;
const SPEED_GEAR = 11;
const GOLD = 250;
const GROWTH = 1.2;

const SKILLS: Readonly<Record<number, GameSkillType>> = {
  12: GameSkillType.Freeze,
  13: GameSkillType.ImpactWave,
  14: GameSkillType.Sentiment,
  15: GameSkillType.Star,
  16: GameSkillType.Back,
};

/** A full tool gear fires its effect. */
export function useGear(battle: WorldBattle, level: number, gear: GearRow, at: Vec2): void {
  const { ID, EffectValue = 0, Duration = 0 } = gear;
  // The amount grows by a fifth per level above the first and is rounded down: an EffectValue of
  // 0.5 at level 2 gives 250 * 0.5 * 1.2 = 150.
  if (ID === GOLD_GEAR) battle.dropGold(at, Math.floor(GOLD * EffectValue * GROWTH ** (level - 1)), 1);
  else if (ID === MEAT_GEAR) battle.view.meat(at, EffectValue);
  else if (ID === SPEED_GEAR) battle.world.level.setAngleSpeedMul(Duration, EffectValue);
  else if (SKILLS[ID] !== undefined) battle.useSkill(SKILLS[ID], EffectValue);
}
