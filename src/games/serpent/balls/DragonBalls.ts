import { engine, type Vec2 } from '@/engine';
import { Basic } from '../../shooter/rules/rows';
import type { DragonBallRow, DragonBallShowRow } from '../BALL_DataMgr';
import type { TowerBattle } from '../rules/TowerBattle';
import { Ball } from './Ball';
import { BallEffects } from './BallEffects';

/** A ball that is taken puts the next one off. */
const REST = 6;
const QUARTERS = 4;

/** Places for balls along the path, five to a row, and the place of each of the path's own points. */
export function createPlaces(path: readonly Vec2[]): { places: Vec2[]; pathIndex: number[] } {
  const places: Vec2[] = [];
  const pathIndex: number[] = [];
  const step = (path[1]!.x - path[0]!.x) / QUARTERS;
  let i = 0;
  while (i < path.length - 1) {
    const { x, y } = path[i]!;
    pathIndex[i++] = places.length;
    places.push({ x, y });
    if (path[i]!.y !== y) continue;
    for (let n = 1; n <= QUARTERS; n++) places.push({ x: x - Math.sign(x) * step * n, y });
    pathIndex[i++] = places.length - 1;
  }
  pathIndex[i] = places.length;
  places.push(path.at(-1)!);
  return { places, pathIndex };
}

/**
 * Lays balls on the serpent's way, one after the other. No round of the game asks for them, so nobody calls `update`, and
 * they have no looks.
 */
export class DragonBalls {
  readonly effects: BallEffects;
  readonly ball: Ball;
  private nowTime = 0;
  private readonly due: DragonBallShowRow[];
  /** Each kind comes once before one comes again. */
  private ballLottery: DragonBallRow[] = [];
  private readonly way: ReturnType<typeof createPlaces>;

  constructor(private readonly battle: TowerBattle) {
    const { serpent, tables } = battle;
    this.effects = new BallEffects(battle);
    this.way = createPlaces(serpent.path);
    this.due = [...tables.getDragonBallShowCfg()];
    this.ball = new Ball(
      serpent.head,
      tables.getParam(Basic.ballFlySpeed),
      () => this.reduceTime(REST),
      (row, taker) => this.effects.doItem(row, taker),
    );
  }

  /** What would come too soon comes later. */
  private reduceTime(seconds: number): void {
    if (this.due[0] && this.nowTime + seconds > this.due[0].showTime) this.nowTime -= seconds;
  }

  update(dt: number): void {
    if (this.due[0]) {
      this.nowTime += dt;
      if (this.nowTime >= this.due[0].showTime) this.createBall(this.due.shift()!);
    }
    this.effects.update(dt);
    this.ball.update(dt);
  }

  /** On the inner places of a row, or at the path's end. */
  private createBall({ distance, dragonBallHp }: DragonBallShowRow): void {
    const { places, pathIndex } = this.way;
    const last = places.length - 1;
    let place = (pathIndex[this.battle.serpent.head.index] ?? last) + distance;
    while (place < last && pathIndex.includes(place)) place++;
    this.ball.initParam(dragonBallHp, this.draw(), places[Math.min(place, last)]!);
  }

  private draw(): DragonBallRow {
    if (!this.ballLottery.length) this.ballLottery = [...this.battle.tables.getDragonBallCfg()];
    return this.ballLottery.splice(Math.floor(engine.random() * this.ballLottery.length), 1)[0]!;
  }
}
