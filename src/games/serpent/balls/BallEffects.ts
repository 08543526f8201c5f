/*
 * Applies what a ball does once it has reached its taker, and takes it back when its time is up.
 * `doItem` notes effects that last in `running` and passes them to the heroes or to the serpent;
 * `update` counts them down, ends them, burns the boxes and lets the fireballs fall. State is kept
 * per kind and not per ball, which is why an end needs nothing but the kind.
 */
import type { Vec2 } from '@/engine';
import type { Hero } from '../../shooter/rules/Hero';
import { ballID, ballLeaves, ballState, ballTouches } from '../../shooter/rules/heroBalls';
import { Basic } from '../../shooter/rules/rows';
import type { DragonBallRow } from '../BALL_DataMgr';
import { FIELD, TOWER } from '../rules/layout';
import type { TowerBattle } from '../rules/TowerBattle';

interface Effect {
  /**
   * Seconds still to run.
   */
  left: number;
  taker: ballState;
  row: DragonBallRow;
  /**
   * Taken from the table's column for the taker, so one kind can touch different sides depending
   * on who took it.
   */
  onHeroes: boolean;
}

interface Fireball extends Vec2 {
  hp: number;
  speed: number;
}

/**
 * Shots use `reach` both ways, 150 from the centre, while the wall is measured from the lower
 * edge, 100 below it.
 */
const FIRE = { w: 300, h: 200, reach: 150, above: 50 };
const BURN = 1;

/** Seconds that it lasts; 0 for what happens at once. */
function durationOf(row: DragonBallRow, taker: ballState): number {
  // The parameter that holds the seconds differs by kind and taker: where the first one is a
  // strength, as with the wind's speed, the second one is the time.
  const isDragon = taker === ballState.dragon;
  if (row.dragonBallID === ballID.fireBall) return isDragon ? 0 : row.playerGetPara2;
  if (row.dragonBallID === ballID.thunderBall) return isDragon ? row.dragonGetPara1 : row.playerGetPara1;
  if (row.dragonBallID === ballID.iceBall) return isDragon ? row.dragonGetPara2 : row.playerGetPara1;
  return isDragon ? row.dragonGetPara2 : row.playerGetPara2;
}

/** What balls do to the heroes and to the serpent. The first end of a kind ends all of its kind. */
export class BallEffects {
  fireballs: Fireball[] = [];
  /** Heroes can't shoot, and no team can be called. */
  isBallLock = false;
  /**
   * Holds only what lasts; `joined` replays it for a hero who comes later.
   */
  private running: Effect[] = [];
  /** Share of its hit points that each box loses every second. */
  private fireNum = 0;
  /**
   * Seconds to the next burn. It starts at 0, so the very first fire burns on its first update,
   * and it stands still while nothing burns.
   */
  private fireTime = 0;

  constructor(private readonly battle: TowerBattle) {}

  doItem(row: DragonBallRow, taker: ballState): void {
    const left = durationOf(row, taker);
    const onHeroes = (taker === ballState.dragon ? row.dragonEffect : row.playerEffect) === 'player';
    const effect = { left, taker, row, onHeroes };
    // An effect of 0 seconds is never noted, so `end` is not called for it: the serpent's
    // fireballs stay until they are shot or reach the wall.
    if (left) this.running.push(effect);
    if (onHeroes) this.onRow(effect);
    else this.onSerpent(effect);
  }

  private onRow(effect: Effect): void {
    const { battle } = this;
    const { dragonBallID, playerGetPara1 } = effect.row;
    if (dragonBallID === ballID.thunderBall && effect.taker === ballState.dragon) this.isBallLock = true;
    // Skills follow each other faster, so their banners must be shorter.
    if (dragonBallID === ballID.vagueBall) battle.shortenBanner(playerGetPara1 / 2);
    for (const hero of battle.heroes) ballTouches(hero, effect.row, effect.taker);
  }

  /** Whoever joins feels what the others feel. */
  joined(hero: Hero): void {
    for (const { onHeroes, row, taker } of this.running) if (onHeroes) ballTouches(hero, row, taker);
  }

  private onSerpent({ row, taker }: Effect): void {
    const { serpent } = this.battle;
    const { dragonBallID: id, dragonGetPara1, dragonGetPara2 } = row;
    if (id === ballID.iceBall) serpent.iceState = true;
    // Sets the speed instead of multiplying it, so a second wind ball doesn't add to the first.
    if (id === ballID.windBall) serpent.moveSpeed = dragonGetPara1;
    if (id === ballID.vagueBall) serpent.vagueNum = dragonGetPara1;
    if (id !== ballID.fireBall) return;
    if (taker === ballState.dragon) this.createFire(dragonGetPara1, dragonGetPara2);
    else this.fireNum = row.playerGetPara1;
  }

  /**
   * Puts back both sides, heroes and serpent, because the kind alone doesn't tell whom it touched.
   */
  private end(id: ballID): void {
    const { battle } = this;
    const { serpent, heroes } = battle;
    if (id === ballID.iceBall) serpent.iceState = false;
    if (id === ballID.fireBall) this.fireNum = 0;
    if (id === ballID.thunderBall) this.isBallLock = false;
    // Read from the table again, since the speed before the wind was not kept.
    if (id === ballID.windBall) serpent.moveSpeed = battle.tables.getParam(Basic.moveSpeed);
    if (id === ballID.vagueBall) {
      serpent.vagueNum = 1;
      battle.shortenBanner();
    }
    for (const hero of heroes) ballLeaves(hero, id);
  }

  update(dt: number): void {
    for (const effect of this.running) effect.left -= dt;
    // Ends come before the burn below, so a fire whose time is up doesn't burn once more. At
    // exactly 0 an effect still runs until the next update.
    const over = this.running.filter(({ left }) => left < 0);
    this.running = this.running.filter(({ left }) => left >= 0);
    for (const { row } of over) this.end(row.dragonBallID);
    this.burn(dt);
    // Ice that holds the serpent holds its fireballs in the air too.
    if (!this.battle.serpent.iceState) this.fall(dt);
  }

  private burn(dt: number): void {
    const { serpent } = this.battle;
    if (!this.fireNum) return;
    this.fireTime -= dt;
    if (this.fireTime >= 0) return;
    this.fireTime = BURN;
    // Takes a share of what is left, rounded up: at a share of 0.1 and a `vagueNum` of 1, a box of
    // 1000 loses 100, then 90.
    for (const box of serpent.colliderArr)
      serpent.handleDamage(box, Math.ceil(box.hp * this.fireNum * serpent.vagueNum), box);
  }

  // ------------------------------------------------------------------------------------------ fireballs

  /** Three of them, above the field; `share` of the hit points of the newest box. */
  private createFire(share: number, speed: number): void {
    const { serpent, tables } = this.battle;
    // `nowIndex` picks the round whose box gives the hit points; without such a round they are 0.
    const hp = Math.floor(share * (tables.getLevelCfgByID(serpent.nowIndex)?.dragonHp ?? 0));
    const y = (FIELD.height + FIRE.h) / 2 + FIRE.above;
    const x = FIRE.w - 100;
    const places = [
      { x: -x, y: y + FIRE.h },
      { x: 0, y },
      { x, y: y + FIRE.h - 100 },
    ];
    // Replaces fireballs that are still falling, so there are never more than three.
    this.fireballs = places.map((place) => ({ ...place, hp, speed }));
  }

  private fall(dt: number): void {
    for (const fire of this.fireballs) fire.y -= fire.speed * dt;
    // One fireball is enough to lose; at a wall of -400 its centre has then passed -300.
    if (this.fireballs.some(({ y }) => y - FIRE.h / 2 < TOWER.wall)) this.battle.finish(false);
  }

  /** A shot meets at most one fireball. */
  checkCollider({ x, y }: Vec2, damage: number): boolean {
    // Where two overlap, the first in the list, from left to right, takes the whole damage.
    const hit = this.fireballs.find((fire) => Math.max(Math.abs(x - fire.x), Math.abs(y - fire.y)) <= FIRE.reach);
    if (hit) hit.hp -= damage;
    this.fireballs = this.fireballs.filter(({ hp }) => hp > 0);
    return hit !== undefined;
  }
}
