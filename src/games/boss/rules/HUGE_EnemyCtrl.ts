import { engine } from '@/engine';
import type { BossBattle } from './BossBattle';
import type { Motion } from './FeastView';
import { Feast } from './HUGEGameEnumData';
import { type Life, livesOf, type Marker } from './Marker';
import { poolsOf } from './pools';

/** Seconds of idling between two blows, and the chance of the first kind. */
const COOLDOWN = 3;
const FORK = 0.7;
/** Seconds until a new life can be hurt. */
const REFILL = 0.6;
/** Seconds after the roar: he heals, and can be hurt again. */
const ROAR = { heals: 1.2, ends: 2.4 };
const HEART = 1.2;

/** King Grumm at his table. */
export class HUGE_EnemyCtrl {
  readonly lives: readonly Life[];
  /** Lives left, with this one. */
  lifeNum: number;
  hp: number;
  boss_attack = 10;
  boss_coefficient = 1.05;
  /** Bullets count. */
  canBeAttack = true;
  /** He has roared in this life, and strikes harder until it ends. */
  isCrazy = false;
  state: 'Standby' | 'isPlaying' | 'Die' = 'Standby';
  private motion: Motion = 'idle';
  private cooldownTimer = 0;
  private firstAttack = true;

  constructor(private readonly battle: BossBattle) {
    this.lives = livesOf(battle.tables.getLevelCfg());
    this.lifeNum = this.lives.length;
    this.hp = this.life.hp;
  }

  get life(): Life {
    return this.lives[this.lives.length - this.lifeNum] ?? this.lives.at(-1)!;
  }
  get hpMax(): number {
    return this.life.hp;
  }

  /** The share of all his lives that is taken. */
  get fullness(): number {
    const { lives, lifeNum, hp, hpMax } = this;
    return (lives.length - lifeNum + (lifeNum ? Math.max(0, 1 - hp / hpMax) : 0)) / lives.length;
  }

  // ------------------------------------------------------------------------------------------ what he does

  /** Blows and the roar take his whole attention. */
  update(dt: number): void {
    if (this.state === 'Die' || (this.state === 'isPlaying' && this.motion !== 'idle')) return;
    const { tables } = this.battle;
    const [trigger, heal] = tables.getPair(this.lifeNum % 2 ? Feast.BossTrigger1 : Feast.BossTrigger2);
    if (!this.isCrazy && this.hp / this.hpMax < trigger) {
      this.roar(heal);
      return;
    }
    this.cooldownTimer += dt;
    if (this.state !== 'Standby') return;
    if (this.cooldownTimer < COOLDOWN) {
      this.playAni('idle');
      return;
    }
    this.cooldownTimer = 0;
    this.playAni(this.firstAttack || engine.random() < FORK ? 'attack1' : 'attack2');
    this.firstAttack = false;
  }

  private playAni(motion: Motion): void {
    this.motion = motion;
    this.state = 'isPlaying';
    this.battle.feast.kingPlays(motion);
  }

  /** The motion is over. */
  finished(): void {
    if (this.state !== 'Die') this.state = 'Standby';
  }

  private roar(heal: number): void {
    const { life, battle } = this;
    this.isCrazy = true;
    this.canBeAttack = false;
    this.playAni('crazy');
    battle.feast.kingRoars((this.hp + life.hp * heal) / life.hp);
    this.whileAlive(ROAR.heals, () => {
      this.hp += life.hp * heal;
      battle.feast.kingHealed();
    });
    this.whileAlive(ROAR.ends, () => {
      this.canBeAttack = true;
    });
  }

  /** What he had in mind in one life is forgotten in the next. */
  private whileAlive(seconds: number, fn: () => void): void {
    const { lifeNum } = this;
    this.battle.later(seconds, () => this.lifeNum === lifeNum && this.state !== 'Die' && fn());
  }

  /** A blow of his first or second attack falls. */
  roleHurt(attack: 1 | 2): void {
    const { tables, party } = this.battle;
    const factor = tables.getParam(attack === 1 ? Feast.BossATKCoefficient1 : Feast.BossATKCoefficient2);
    const rage = this.isCrazy ? tables.getParam(Feast.BossRoarCoefficient) : 1;
    if (this.battle.win === null) party.playerHurt(this.boss_attack * this.boss_coefficient * factor * rage);
  }

  // ------------------------------------------------------------------------------------------ what is done to him

  /** Takes damage from this life, and what is too much from the next. */
  setEnemyHurt(damage: number): void {
    if (this.state === 'Die') return;
    const excess = damage - this.hp;
    this.hp = Math.max(0, -excess);
    this.battle.feast.kingHurt();
    const { life, hp } = this;
    const passed = life.markers.filter(({ isTaken, position }) => !isTaken && life.hp - hp >= position);
    for (const marker of passed.filter(({ box }) => box)) this.openBox(marker);
    for (const marker of passed.filter(({ box }) => !box)) this.drink(marker);
    if (hp === 0) this.endLife(excess);
  }

  private openBox(marker: Marker): void {
    const { battle } = this;
    const party = battle.heroes.map(({ id }) => id);
    this.take(marker);
    battle.setThreeBuffPage(poolsOf(marker.box!.pools, marker.box!.more, party));
  }

  private drink(marker: Marker): void {
    const { battle } = this;
    this.take(marker);
    battle.later(HEART, () => battle.party.playerAddHP(marker.heals * battle.party.roleHPMax));
  }

  private take(marker: Marker): void {
    marker.isTaken = true;
    this.battle.feast.markerPassed(marker);
  }

  private endLife(excess: number): void {
    const { battle } = this;
    this.lifeNum--;
    this.isCrazy = false;
    if (this.lifeNum === 0) {
      this.state = 'Die';
      battle.winGame();
      return;
    }
    this.canBeAttack = false;
    this.hp = this.hpMax;
    battle.feast.kingLives();
    this.whileAlive(REFILL, () => {
      this.canBeAttack = true;
      if (excess > 0) this.setEnemyHurt(excess);
    });
  }
}
