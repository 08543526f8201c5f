import { engine } from '@/engine';
import type { FighterRow } from '../RuvuZerevu_DataMgr';
import type { DragonBattle } from './DragonBattle';

const SPEED = { calm: 80, keen: 160 };
/** He looks for a box from this far below the head on, so often. */
const BELOW_HEAD = 50;
const PROBE = 0.1;
/** Seconds from one blow to the next, and from the start of a swing to its blow. */
const SWING = 0.7;
const WINDUP = 0.35;
/** Where his blow lands, seen from him. */
const ARM = { x: 20, y: 10 };
/** Who has found nothing on his way is gone. */
const FAR = 2000;

/** A soldier of the gear dragon: he runs up to the serpent, strikes a few blows, and is spent. */
export class ball_role {
  role_status: 'walking' | 'attacking' | 'gone' = 'walking';
  /** Blows dealt. */
  attackTime = 0;
  /** Seconds of morale left: he runs and strikes twice as hard. */
  shiqi = 0;
  private disappearTop = FAR;
  private attackCheckTimer = 0;
  private swing = 0;

  constructor(
    private readonly battle: DragonBattle,
    readonly row: FighterRow,
    readonly role_damage: number,
    public x: number,
    public y: number,
  ) {}

  get attackTimeMax(): number {
    return this.row.hp;
  }

  update(dt: number): void {
    this.shiqi = Math.max(0, this.shiqi - dt);
    if (this.role_status === 'walking') this.walk(dt);
    else this.fight(dt);
  }

  private walk(dt: number): void {
    const { serpent } = this.battle;
    const way = (this.shiqi > 0 ? SPEED.keen : SPEED.calm) * dt;
    this.y += way;
    this.disappearTop -= way;
    if (this.disappearTop <= 0) {
      this.role_status = 'gone';
      return;
    }
    if (this.y < serpent.head.y - BELOW_HEAD) return;
    this.attackCheckTimer += dt;
    if (this.attackCheckTimer < PROBE) return;
    this.attackCheckTimer = 0;
    if (!serpent.boxNear(this)) return;
    this.role_status = 'attacking';
    this.battle.view.stopped(this);
  }

  private fight(dt: number): void {
    const isDue = this.swing < SWING - WINDUP;
    this.swing += dt;
    if (isDue && this.swing >= SWING - WINDUP) this.battle.view.swings(this);
    if (this.swing < SWING) return;
    this.swing -= SWING;
    this.strike();
    if (this.attackTime === this.attackTimeMax) this.role_status = 'gone';
  }

  private strike(): void {
    const { bonus, serpent, view } = this.battle;
    const kind = this.row.SoldType;
    const of = (values: readonly number[]) => [values[kind]!, values[0]!] as const;
    const [power, all] = of(bonus.soliderPower);
    const [luck, more] = of(bonus.soliderBaoji);
    const damage = Math.floor(this.role_damage * power * all) * (this.shiqi > 0 ? 2 : 1);
    this.attackTime++;
    serpent.checkCollider({ x: this.x + ARM.x, y: this.y + ARM.y }, damage, engine.random() < luck + more);
    view.struck(this);
  }
}
