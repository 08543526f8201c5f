import type { Vec2 } from '@/engine';
import type { HomeRow } from '@/player';
import type { EvoluGameStage, EvoluTroopBuffStateType, GameSkillType } from '../types';
import type { Bullet } from './Bullet';
import type { LaneBattle } from './LaneBattle';
import type { SideBase } from './SideBase';
import type { Troop } from './Troop';

/** What gold flies from: a tool or a beaten enemy, or the left or right corner of a base. */
export type GoldKind = 1 | 2 | 3;

/**
 * What a battle tells whoever shows it, and what it leaves to them. This one shows nothing and answers at once, so that a
 * battle can be played without a picture.
 */
export class LaneView {
  constructor(protected readonly battle: () => LaneBattle) {}

  stageChanged(_stage: EvoluGameStage): void {}
  /** The number of beaten enemies changed. */
  killed(): void {}

  /** Many come at once, and nobody after them. */
  lastWave(): void {}
  entered(_troop: Troop): void {}
  /** Dropped from the belt to the lane. */
  landed(_troop: Troop): void {}
  blow(_troop: Troop): void {}
  struck(_troop: Troop, _damage: number, _crit: boolean): void {}
  dodged(_troop: Troop): void {}
  died(_troop: Troop): void {}
  left(_troop: Troop): void {}
  buffed(_troop: Troop, _type: EvoluTroopBuffStateType, _on: boolean): void {}
  shot(_bullet: Bullet): void {}
  shotGone(_bullet: Bullet): void {}

  baseChanged(_base: SideBase): void {}
  baseStruck(_base: SideBase, _damage: number, _crit: boolean): void {}
  baseHealed(_base: SideBase): void {}
  /** The base is rebuilt in another age; its hit points follow. */
  aged(_base: SideBase, _age: HomeRow): void {}
  /** `done` comes when the building lies in ruins. */
  collapse(_base: SideBase, done: () => void): void {
    done();
  }

  /** Coins fly to the counter, which takes them in when they arrive. */
  gold(_from: Vec2, amount: number, _kind: GoldKind): void {
    this.battle().landGold(amount);
  }
  /** Meat, diamonds and points count already. */
  meat(_from: Vec2, _amount: number): void {}
  diamond(_from: Vec2, _amount: number): void {}
  score(_from: Vec2, _amount: number): void {}
  /** An effect at a place, after some seconds. */
  skill(_type: GameSkillType, _at: Vec2, _delay = 0): void {}
  chargeSpent(_type: GameSkillType): void {}

  /** There is more food, or a video for it can be watched again. */
  foodChanged(): void {}
  /** The board has reached a new level. */
  levelUp(): void {}
  /** `answer` comes once, with true when the player revived the base. */
  offerRevive(answer: (revived: boolean) => void): void {
    answer(false);
  }
  /** Engine time; `fn` is dropped when another battle has begun. */
  afterwards(_seconds: number, fn: () => void): void {
    fn();
  }
  /** The battle is decided. */
  finished(_win: boolean): void {}
}
