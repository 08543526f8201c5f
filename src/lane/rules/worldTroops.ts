/*
 * Works out the numbers a unit fights with from table rows, in one function each for own soldiers,
 * enemies and bosses, which answer null when the id has no row. Own soldiers and enemies take
 * figure, attack type and wind-up from `common`. Bonuses then strengthen the former, and the
 * hardness of the wave the latter.
 */
import { EvoluTroopAttributeType as Attribute, EvoluParameter } from '@/player';
import type { LaneWorld } from '../LaneWorld';
import { fighterOf, SHAPES } from '../layout';
import { AttributeDrugType, type BossStats, type EvolutionTroopItem, type TroopStats } from '../types';

const SHOOTER = 2;
/** Seconds from the start of an attack to its blow, by soldier id. */
export const WIND_UPS = [
  0.62, 0.62, 0.72, 0.69, 0.95, 0.45, 0.55, 0.27, 0.45, 0.45, 0.38, 1.18, 0.48, 0.35, 0.48, 0.42, 0.52, 1.08,
];

/** The player's soldier with all that makes it stronger: its level, cards, potions and upgrades. */
export function ownStats(world: LaneWorld, id: number, buff: (type: AttributeDrugType) => number): TroopStats | null {
  const { tables, player, soldiers } = world;
  const row = tables.getSoldierCfgById(id);
  if (!row) return null;
  const kind = (row.SoldType || 1) as 1 | 2 | 3;
  const level = soldiers.getSoldierData(kind)?.soldierLevelCfg;
  const upgrades = upgradesOf(world, id);
  // An empty or zero level cell falls back to the soldier's own row, and `hpAdd` counts on top of
  // either.
  const hp = (level?.[`HP${kind}`] || row.hp) + (row.hpAdd || 0);
  const attack = level?.[`ATK${kind}`] || row.atk;
  // Bonuses are summed before they multiply: 0.1, 0.2 and 0.3 give 1.6 times the hp, not 1.1 × 1.2
  // × 1.3.
  return {
    ...common(world, id, kind),
    hp: hp * (1 + player.getAddHp() + buff(AttributeDrugType.buffType02) + upgrades[Attribute.HP]),
    attack: attack * (1 + player.getAddAttack() + buff(AttributeDrugType.buffType01) + upgrades[Attribute.Attack]),
    critical: buff(AttributeDrugType.buffType05) + upgrades[Attribute.Critical],
    dodge: upgrades[Attribute.Dodge],
    food: row.needFood,
  };
}

export function enemyStats(world: LaneWorld, id: number, item: EvolutionTroopItem | null): TroopStats | null {
  const row = world.tables.getEnemySoldierCfgById(id);
  if (!row) return null;
  // Hardness raises hp and attack but not the rewards. Without an item the unit counts as one of
  // wave 0.
  const hard = world.level.getHard(item?.waveID ?? 0);
  const { gold, exp, muscle, point: score } = row;
  const stats = common(world, id, row.SoldType || 1);
  return { ...stats, hp: row.hp * hard, attack: row.atk * hard, gold, exp, muscle, score };
}

export function bossStats({ tables, player }: LaneWorld, id: number): BossStats | null {
  const row = tables.getBossCfgById(id);
  if (!row) return null;
  const { atk: attack, icon, prefab } = row;
  const debug = player.getGMData?.().getBossInfo(id);
  const { hp, attNum: hits } = debug ?? { hp: row.hp, attNum: undefined };
  return { id, kind: 0, shoots: false, hp, attack, hits, icon, prefab, shape: SHAPES.boss };
}

/** What soldiers and enemies of an id have in common: their figure and the way it fights. */
function common(world: LaneWorld, id: number, kind: number) {
  const soldier = world.tables.getSoldierCfgById(id);
  // An answer of false from the world stands too; only without an answer does the soldier row
  // decide, even for enemies.
  const shoots = world.shoots?.(id) ?? soldier?.ATKType === SHOOTER;
  return {
    id,
    kind,
    shoots,
    shape: SHAPES[fighterOf(kind, shoots)],
    windUp: world.windUps[id - 1],
    voice: soldier?.void1,
  };
}

/** Earlier tiers of an attribute count in full, the present one up to its level. */
function upgradesOf({ tables, player }: LaneWorld, id: number): Record<Attribute, number> {
  const sums = { [Attribute.Attack]: 0, [Attribute.HP]: 0, [Attribute.Critical]: 0, [Attribute.Dodge]: 0 };
  for (const { type, lv } of player.getUserData().getRoleInfo(id)?.level ?? []) {
    let tier = type;
    // If the step were 4, type 6 would visit tiers 6 and 2: rows of 6 up to `lv`, all rows of 2.
    for (; tier > 0; tier -= EvoluParameter.SoldierAttributeType) {
      for (const row of tables.getSoldierById(id, tier)) {
        if (tier !== type || row.level <= lv) sums[attributeOf(type)] += row.addValue || 0;
      }
    }
  }
  return sums;
}

/**
 * Types count from 1, so the shift keeps the last attribute from becoming 0: with a step of 4,
 * type 8 gives 4.
 */
const attributeOf = (type: number): Attribute => ((type - 1) % EvoluParameter.SoldierAttributeType) + 1;
