/*
 * Plays a battle with unit numbers given by the test, and records deaths and results in lists
 * instead of paying out or showing them. `open` sets up bases and stage, `put` adds units, and
 * `run` moves time on in steps of a sixtieth of a second.
 */
import { seededRandom } from '@/engine';
import { SHAPES } from '../layout';
import { type BattleKind, LEVEL } from '../rules/kinds';
import { LaneBattle } from '../rules/LaneBattle';
import { type BossStats, type EvoluCampType, EvoluGameStage, type TroopStats } from '../types';

/** A battle without tables: what a unit is like is written down where it is needed. */
export class TestBattle extends LaneBattle {
  next: Partial<TroopStats> = {};
  waves = 0;
  readonly dropped: number[] = [];
  readonly decided: boolean[] = [];

  constructor() {
    super();
    // A fixed seed makes chances fall the same way in each run.
    this.random = seededRandom(7);
    this.view.finished = (win) => this.decided.push(win);
  }

  open(kind: BattleKind = LEVEL): this {
    this.begin(kind);
    this.ourSideBase.setHp(100);
    this.enemyBase.setHp(100);
    this.gameStage = EvoluGameStage.Start;
    return this;
  }

  run(seconds: number): void {
    // Rounded to whole steps: 0.5 seconds are 30, and less than half a step is none.
    for (let i = 0; i < Math.round(seconds * 60); i++) this.step(1 / 60);
  }

  protected troopStats(id: number): TroopStats {
    return { id, kind: 1, shoots: false, hp: 10, attack: 1, shape: SHAPES.melee, ...this.next };
  }

  protected bossStats(id: number): BossStats {
    const stats = this.troopStats(id);
    // `next` is spread again because the boss defaults would otherwise cover what the test asked
    // for.
    return { ...stats, hp: 1000, attack: 5, shape: SHAPES.boss, icon: '', prefab: '', ...this.next };
  }

  protected beginWave(): number {
    return this.waves++;
  }

  protected override dieTroopDrop({ cfg }: { cfg: TroopStats }): void {
    this.dropped.push(cfg.id);
  }

  /** A unit at a place on the lane. */
  put(camp: EvoluCampType, x: number, stats: Partial<TroopStats> = {}, id = 19) {
    this.next = stats;
    const troop = this.addTroop(id, camp)!;
    // Emptied at once, so that units added later without `put` get the defaults.
    this.next = {};
    troop.x = x;
    troop.y = -470;
    return troop;
  }
}
