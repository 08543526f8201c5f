import type { Vec2 } from '@/engine';
import { Gear, type GearRow } from '@/player';
import { GameSkillType } from '../types';
import type { WorldBattle } from './WorldBattle';

/** A gear, or whatever else a board has as a tool. */
export type ToolRow = Pick<GearRow, 'ID' | 'EffectValue' | 'Duration'>;
/** What a tool of the board does on the lane. `at`: lane place of the tool. */
export type Tool = (battle: WorldBattle, tool: ToolRow, at: Vec2) => void;

const GOLD = 250;
const GROWTH = 1.2;

const gold: Tool = (battle, { EffectValue = 0 }, at) => {
  const level = battle.world.player.getUserData().getLevel();
  battle.dropGold(at, Math.floor(GOLD * EffectValue * GROWTH ** (level - 1)), 1);
};
const meat: Tool = (battle, { EffectValue = 0 }, at) => battle.dropMeat(at, EffectValue);
const speed: Tool = ({ world }, { Duration = 0, EffectValue = 0 }) =>
  world.level.setAngleSpeedMul?.(Duration, EffectValue);
const skill =
  (type: GameSkillType): Tool =>
  (battle, { EffectValue }) =>
    battle.useSkill(type, EffectValue);

export const tool = { gold, meat, speed, skill };

/** The tool gears. */
export const GEAR_TOOLS: Readonly<Record<number, Tool>> = {
  [Gear.Gold]: gold,
  [Gear.Meat]: meat,
  [Gear.Speed]: speed,
  [Gear.Freeze]: skill(GameSkillType.Freeze),
  [Gear.Shock]: skill(GameSkillType.ImpactWave),
  [Gear.Rage]: skill(GameSkillType.Sentiment),
  [Gear.Meteor]: skill(GameSkillType.Star),
  [Gear.Push]: skill(GameSkillType.Back),
};
