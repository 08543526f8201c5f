import {
  type Label,
  type Node,
  type ProgressBar,
  type Skeleton,
  type Sprite,
  type SpriteFrame,
  stopTweens,
  tween,
} from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { SdkMgr } from '@/platform';
import type { CarLook } from './CarLook';
import { EnemyLook } from './EnemyLook';
import type { Menace } from './Menace';
import type { BTY_Enemy } from './rules/BTY_Enemy';
import type { RescueBattle } from './rules/RescueBattle';
import type { StreetView } from './rules/StreetView';

/** The barricade breaks below these shares of its hit points. */
const BREAKS = [0.6, 0.3];
/** Seconds in which the red edges come, and go. */
const WARN = 0.2;
/** How much larger Amy's words are while the van is near. */
const LOUD = 1.15;
/** Pixels between her words and the middle of a gate: nearer than that they are gone, and within so many they fade. */
const CLEAR = 80;
const FADE = 50;
const MOODS = { idle: 'idle', dangerous: 'attack', die: 'die' } as const;

/** Draws the gang, its van, the barricade, and Amy. */
export class StreetShow extends BaseCtrl implements StreetView {
  gang!: Node;
  /** Template of a raccoon. */
  enemy!: Node;
  vehicle!: CarLook;
  wall!: Sprite;
  /** Whole, damaged, nearly gone. */
  wallArr: SpriteFrame[] = [];
  wallHp!: ProgressBar;
  girl!: Skeleton;
  banner!: Node;
  label!: Label;
  ndWarn!: Node;
  menace!: Menace;
  /** The ground shakes. */
  onShake: () => void = () => {};
  private isStruck = false;
  private battle!: RescueBattle;
  private readonly enemies = new Map<BTY_Enemy, EnemyLook>();

  begin(battle: RescueBattle): void {
    this.battle = battle;
    battle.street = this;
    this.vehicle.initNode(battle.enemies.vehicle);
    this.menace.onAlarm = () => this.redden();
    this.sync(0);
  }

  sync(dt: number): void {
    const { isPaused, enemies, girl, gates } = this.battle;
    const isStill = isPaused || enemies.skillPause;
    for (const look of this.enemies.values()) look.sync(isStill);
    this.vehicle.sync(isStill);
    this.menace.step(enemies.vehicle, isStill ? 0 : dt);
    const mood = MOODS[girl.state];
    if (this.girl.current !== mood) this.girl.setAnimation(0, mood, mood !== 'die');
    // Gates are of glass: nobody could read one through the other.
    const gap = Math.min(...gates.map(({ y }) => Math.abs(y - this.banner.y)));
    this.banner.opacity = 255 * Math.min(1, Math.max(0, (gap - CLEAR) / FADE));
  }

  came(enemy: BTY_Enemy): void {
    const look = this.gang.addChild(this.enemy.clone()).getComponent(EnemyLook)!;
    look.initNode(enemy);
    this.enemies.set(enemy, look);
  }

  enemyHurt(enemy: BTY_Enemy): void {
    this.enemies.get(enemy)!.showHp();
    this.playHit('enemyHit');
  }

  enemyFell(enemy: BTY_Enemy): void {
    this.enemies.get(enemy)!.fall();
    this.enemies.delete(enemy);
    this.play('enemyDie');
  }

  enemyStruck(enemy: BTY_Enemy, share: number): void {
    this.enemies.get(enemy)!.strike();
    this.enemies.delete(enemy);
    this.wallHp.progress = share;
    this.wall.frame = this.wallArr[BREAKS.filter((limit) => share < limit).length] ?? null;
    this.warn();
    this.onShake();
    SdkMgr.getInstance().shark();
  }

  carHurt(): void {
    this.vehicle.showHp();
    this.playHit('carHit');
  }

  carBeaten({ isBeaten }: RescueBattle['enemies']['vehicle']): void {
    this.vehicle.lose();
    this.play(isBeaten ? 'carDie' : 'carBack');
    this.onShake();
    SdkMgr.getInstance().shark();
  }

  said(words: string | null): void {
    const { banner } = this;
    const { girl, enemies } = this.battle;
    const { isNear } = enemies.vehicle;
    const size = isNear ? LOUD : 1;
    banner.active = words !== null;
    if (words === null) return;
    if (isNear) this.play(girl.state === 'die' ? 'girlDie' : 'girlShout');
    this.label.text = this.T(words);
    stopTweens(banner);
    tween(banner)
      .set({ scale: 0.6 * size })
      .to(0.2, { scale: size }, { easing: 'backOut' })
      .start();
  }

  /** Red edges; who strikes shortly after another one isn't heard. */
  private warn(): void {
    if (this.isStruck) return;
    this.isStruck = true;
    this.scheduleOnce(() => {
      this.isStruck = false;
    }, 2 * WARN);
    this.play('enemyAttack');
    this.redden();
  }

  private redden(): void {
    const { ndWarn } = this;
    stopTweens(ndWarn);
    tween(ndWarn)
      .set({ active: true, opacity: 0 })
      .to(WARN, { opacity: 255 })
      .to(WARN, { opacity: 0 })
      .set({ active: false })
      .start();
  }

  private play(sound: string): void {
    AudioMgr.getInstance().playEffectFree(sound);
  }

  /** One cuts off the other: there are too many to hear them all. */
  private playHit(sound: string): void {
    AudioMgr.getInstance().playEffect1(sound);
  }
}
