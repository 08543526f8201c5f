import type { Area } from '../../shooter/rules/area';
import type { HitRoll, Shot } from '../../shooter/rules/Shot';
import { BTY_Enemy } from './BTY_Enemy';
import { BTY_EnemyVehicle } from './BTY_EnemyVehicle';
import { Street } from './BTYGameEnumData';
import { STREET } from './layout';
import type { RescueBattle } from './RescueBattle';

const FIRST_ID = 99999;

/** Three lanes of raccoons and the van: sends them, moves them, and knows what a shot meets. */
export class BTY_enemyCtrl {
  readonly vehicle: BTY_EnemyVehicle;
  /** In each lane the first is the foremost: all walk equally fast. */
  readonly lanes: BTY_Enemy[][] = STREET.lanes.map(() => []);
  /** Somebody's skill holds them. */
  skillPause = false;
  private nowLevel = 1;
  /** Pixels until the next wave. */
  private createDistance = 0;
  private monsterID = FIRST_ID;

  constructor(private readonly battle: RescueBattle) {
    this.vehicle = new BTY_EnemyVehicle(battle, this.monsterID--);
  }

  update(dt: number): void {
    // Whoever has left is no longer the foremost, even while the others are held.
    for (const lane of this.lanes) while (lane[0]?.isGone) lane.shift();
    if (this.skillPause) return;
    if (this.createDistance <= 0) this.createEnemy();
    const way = this.battle.tables.getParam(Street.enemyMove) * dt;
    this.createDistance -= way;
    for (const lane of this.lanes) for (const enemy of lane) enemy.onUpdate(way);
    this.vehicle.onUpdate(dt);
  }

  /** After the last wave of the table it comes again and again. */
  private createEnemy(): void {
    const { tables, street } = this.battle;
    const row = tables.getLevelCfgByID(this.nowLevel) ?? tables.getLevelCfg().at(-1);
    if (!row) return;
    this.createDistance = row.roundDistance;
    this.nowLevel++;
    [row.position1, row.position2, row.position3].forEach((text, lane) => {
      if (!text) return;
      const enemy = new BTY_Enemy(this.battle, text, row.round, this.monsterID--, lane);
      this.lanes[lane]!.push(enemy);
      street.came(enemy);
    });
  }

  /** The lane that is nearest to x; of two the left one. */
  getEnemyList(x: number): readonly BTY_Enemy[] {
    const away = STREET.lanes.map((lane) => Math.abs(lane - x));
    return this.lanes[away.indexOf(Math.min(...away))]!;
  }

  /** How far down whoever is foremost above x has come; null if nobody is there. */
  getEnemyPosY(x: number): number | null {
    if (x >= STREET.road.from) return this.vehicle.y;
    return this.getEnemyList(x)[0]?.y ?? null;
  }

  /** The lowest of all. */
  getAllFirstY(): number {
    return Math.min(this.vehicle.y, ...this.lanes.flatMap(([first]) => first?.y ?? []));
  }

  /** The number of what this shot meets, or -1. */
  checkCollider(shot: Shot, roll: HitRoll): number {
    const targets = shot.x >= STREET.road.from ? [this.vehicle] : this.getEnemyList(shot.x);
    return targets.find((target) => target.checkCollider(shot, roll))?.monsterID ?? -1;
  }

  checkSkillCollider(area: Area, damage: number): void {
    for (const enemy of this.lanes.flat()) enemy.checkSkillCollider(area, damage);
    this.vehicle.checkSkillCollider(area, damage);
  }
}
