import type { EvoluCampType } from '@/player';

export {
  AttributeDrugType,
  DailyDungeonsID,
  EvoluCampType,
  EvoluGameModel,
  EvoluGameStage,
  EvoluTroopBuffStateType,
  EvoluTroopStateType,
  GameSkillType,
} from '@/player';

/** One enemy of a wave on its way to the lane. */
export interface EvolutionTroopItem {
  readonly troopID: number;
  /** Counted from 1 within its wave. */
  readonly waveSoldierIndex: number;
  /** Counted from 0. */
  readonly waveID: number;
  /** Counted from 1 within the battle. */
  readonly soldierIndex: number;
}

/** The conveyor belt, in lane space. */
export interface VentrelGearTape {
  readonly left: number;
  readonly top: number;
}

/** How far a unit reaches and where it can be hit: circles around its place on the lane. */
export interface TroopShape {
  readonly reach: number;
  readonly body: number;
  /** Of the whole figure; the belt lets go of a soldier when a tenth of it hangs over. */
  readonly width: number;
}

/** What a unit is made from. Everything that makes it stronger is in these numbers already. */
export interface TroopStats {
  readonly id: number;
  /** Soldier type 1 to 3. */
  readonly kind: number;
  readonly shoots: boolean;
  readonly hp: number;
  readonly attack: number;
  readonly shape: TroopShape;
  /** Seconds from the start of an attack to its blow. */
  readonly windUp?: number;
  /** Chances, 0 to 1. */
  readonly critical?: number;
  readonly dodge?: number;
  /** An amount, or an amount and its chance. */
  readonly gold?: number | readonly [amount: number, chance: number];
  /** Points, as `gold`. */
  readonly score?: number | readonly [amount: number, chance: number];
  readonly exp?: number;
  /** Meat. */
  readonly muscle?: number;
  readonly food?: number;
  /** Clip of its blows. */
  readonly voice?: string;
}

export interface BossStats extends TroopStats {
  readonly icon: string;
  readonly prefab: string;
  /** How many a blow hits. */
  readonly hits?: number;
}

export const opposite = (camp: EvoluCampType): EvoluCampType => 1 - camp;
