/*
 * Plays short battles on a TestBattle and checks how units fight, walk, take buffs and reach the
 * lane. Each test opens its own battle, puts units at chosen x positions, lets time pass with
 * `run` or `step`, then reads hit points, states and lists. Where the moment or number of events
 * matters, a method of the view is replaced by a recorder. Fields set on a unit after `put` take
 * effect at once, as Troop reads them anew in every step.
 */
import { describe, expect, test } from 'vitest';
import { EvoluParameter } from '@/player';
import { SHAPES } from '../layout';
import { TestBattle } from '../testing/TestBattle';
import { EvoluCampType, EvoluTroopBuffStateType, EvoluTroopStateType, type TroopStats } from '../types';
import { BOSS, DAILY, LEVEL } from './kinds';
import { FOLLOW_THROUGH } from './Troop';
import { climb } from './ways';

const { OurSide, Enemy } = EvoluCampType;
const { Move, AttackIng, AttackAfter, Die } = EvoluTroopStateType;
const FRAME = 1 / 60;
/**
 * Enough hit points to outlive any ordinary blow, so that damage can be read as the difference
 * from 1e6.
 */
const GIANT = { hp: 1e6 };
/**
 * An attack of 0 still swings and still reports `struck`, but takes nothing away.
 */
const IDLE = { ...GIANT, attack: 0 };

describe('a blow', () => {
  // Without a wind-up of its own a unit takes 0.35 s. Blows lie wind-up plus follow-through apart,
  // 0.62 + 0.35 = 0.97 s in the first row, because `doMove` marches in the same step in which the
  // swing ends.
  test.each([
    [0.62, 0.62],
    [1.18, 1.18],
    [undefined, 0.35],
  ])('with a wind-up of %s falls after %f s, and the next one begins when the swing has ended', (windUp, seconds) => {
    const lane = new TestBattle().open();
    const own = lane.put(OurSide, 0, { ...GIANT, windUp });
    const foe = lane.put(Enemy, 60, IDLE);
    const blows: number[] = [];
    let time = 0;
    // Blows of the foe on `own` are reported here too, so only those on the foe are noted.
    lane.view.struck = (troop) => troop === foe && blows.push(time);
    for (; time < 6; time += FRAME) lane.step(FRAME);
    expect(own.swings).toBeGreaterThan(2);
    expect(blows[0]).toBeCloseTo(seconds, 1);
    expect(blows[1] - blows[0]).toBeCloseTo(seconds + FOLLOW_THROUGH, 1);
  });

  test('falls on the next in reach when the target has died, else on the base, else on nobody', () => {
    const lane = new TestBattle().open();
    const own = lane.put(OurSide, 0, GIANT);
    const first = lane.put(Enemy, 50, IDLE);
    const second = lane.put(Enemy, 60, IDLE);
    lane.run(0.1);
    expect(own.targetTroop).toBe(first);
    // Falls within the wind-up: `own` keeps its dead target until the blow at 0.35 s, and
    // `doAttack` then asks the lane for an heir.
    first.attacked(1e6, false);
    lane.run(0.4);
    expect([second.hp, lane.enemyBase.hp]).toEqual([1e6 - 1, 100]);
    second.attacked(1e6, false);
    own.x = 205;
    lane.run(1);
    expect(lane.enemyBase.hp).toBeLessThan(100);
    const { hp } = lane.enemyBase;
    own.x = 0;
    // Begun by hand, since `march` starts no swing with nobody in reach. The blow falls into the
    // void after 0.35 s, and the follow-through lasts until 0.7 s, so at 0.4 s the state is still
    // AttackAfter.
    own.doAttackAni();
    lane.run(0.4);
    expect([own.state, lane.enemyBase.hp]).toEqual([AttackAfter, hp]);
  });

  test('falls on nobody else where the lane names no heir', () => {
    const lane = new TestBattle().open();
    // The blow at 0.35 s is lost. After the follow-through `march` picks the second foe as a new
    // target, and a fresh wind-up brings the next blow at about 1.05 s, within the 1.5 s played.
    lane.getHeir = () => null;
    lane.put(OurSide, 0, GIANT);
    const first = lane.put(Enemy, 50, IDLE);
    const second = lane.put(Enemy, 60, IDLE);
    lane.run(0.1);
    first.attacked(1e6, false);
    lane.run(0.4);
    expect(second.hp).toBe(1e6);
    lane.run(1);
    expect(second.hp).toBeLessThan(1e6);
  });

  test('may be critical, and may be dodged', () => {
    const lane = new TestBattle().open();
    const own = lane.put(OurSide, 0, { ...GIANT, critical: 1 });
    const foe = lane.put(Enemy, 60, IDLE);
    lane.run(0.5);
    expect(foe.hp).toBe(1e6 - EvoluParameter.CriticalNum);
    const nimble = lane.put(OurSide, 0, { hp: 100, dodge: 0.3 });
    for (let i = 0; i < 1000; i++) {
      nimble.hp = 100;
      nimble.attacked(1, true);
      // `critical` serves as the tally here. It starts at 1 and gains one for each dodge, about
      // 300 in 1000 tries, with a usual spread of some 15.
      own.critical += nimble.hp === 100 ? 1 : 0;
    }
    expect(own.critical).toBeGreaterThan(250);
    expect(own.critical).toBeLessThan(350);
  });

  test('kills once, and the body leaves the lane when it has lain long enough', () => {
    const lane = new TestBattle().open();
    const foe = lane.put(Enemy, 100, { hp: 5 });
    for (let i = 0; i < 3; i++) foe.attacked(30, false);
    // The first blow brings the hit points to 0 and drops the loot; the other two return early
    // because the state is Die. The kill counts only when the body goes, after 0.8 s.
    expect([foe.hp, foe.state, lane.dropped, lane.killNum]).toEqual([0, Die, [19], 0]);
    lane.run(1);
    expect([lane.enemyList.length, lane.killNum]).toEqual([0, 1]);
  });
});

describe('whom a unit goes for', () => {
  test.each([
    ['a level, own', LEVEL, OurSide, false],
    ['a level, enemy', LEVEL, Enemy, false],
    ['a dungeon, own', DAILY, OurSide, true],
    ['a dungeon, enemy', DAILY, Enemy, false],
  ])('in %s: opponents at their own gate', (_, kind, camp, fights) => {
    const lane = new TestBattle().open(kind);
    // Mirrors the places, so that the attacker always stands before the opposing base.
    const side = camp === OurSide ? 1 : -1;
    const own = lane.put(camp, side * 240, GIANT);
    // `1 - camp` gives the other side only as long as the two camps are 0 and 1.
    const sheltered = lane.put(1 - camp, side * 300, IDLE);
    lane.run(1);
    expect(sheltered.hp < 1e6).toBe(fights);
    // Where the gate shelters the opponent, `exposed` drops it and the swing goes for the base
    // instead.
    expect(own.swings).toBeGreaterThan(0);
  });

  test('it waits before the enemy gate when there is nothing to go for', () => {
    const lane = new TestBattle().open(BOSS);
    // With neither opponent nor base `walk` has no goal, and the unit stops 70 before the gate.
    lane.getBase = () => null;
    const own = lane.put(OurSide, 200, GIANT);
    lane.run(20);
    expect(own.x).toBeLessThan(lane.enemyBase.gate.x);
    expect(own.isWaiting).toBe(true);
  });

  test('a walker keeps to its strip and comes to its target’s height', () => {
    const lane = new TestBattle().open();
    const own = lane.put(OurSide, -272, GIANT);
    // Replaces the random strip depth. The gate is 589 away, more than NEAR, so its low height
    // doesn't draw the unit yet; it sinks to -40 and may overshoot by a part of a step, hence -42.
    own.topY = -40;
    lane.enemyBase.gate = { x: 317, y: -800 };
    lane.run(1);
    expect(own.moveY).toBeGreaterThanOrEqual(-42);
    // Upwards is allowed, because `isOutOfStrip` stops a climb only once `moveY` is above 0.
    lane.put(Enemy, 200, IDLE).y = own.y + 30;
    const { y } = own;
    lane.run(0.3);
    expect(own.y).toBeGreaterThan(y);
  });
});

describe('a shooter', () => {
  const ranged: Partial<TroopStats> = { ...GIANT, shoots: true, shape: SHAPES.ranged };

  test.each([
    ['strikes whom it touches', 30, 0],
    ['shoots at whom it reaches', 150, 1],
  ])('%s', (_, distance, shots) => {
    const lane = new TestBattle().open();
    lane.put(OurSide, 0, ranged);
    const foe = lane.put(Enemy, distance, { ...IDLE, shape: { ...SHAPES.melee, reach: 0 } });
    let count = 0;
    lane.view.shot = () => count++;
    lane.run(0.4);
    expect(count).toBe(shots);
    // Time for the shot to arrive, but too short for a second blow, which would fall at about 1.05
    // s.
    lane.run(0.25);
    expect(foe.hp).toBe(1e6 - 1);
  });

  test('hits the base from afar, and a neighbour when the target falls before the shot arrives', () => {
    const lane = new TestBattle().open();
    const own = lane.put(OurSide, 120, ranged);
    lane.run(1);
    expect(lane.enemyBase.hp).toBeLessThan(100);
    own.x = -200;
    const target = lane.put(Enemy, -60, IDLE);
    const neighbour = lane.put(Enemy, -50, IDLE);
    // 7 differs from the unit's own attack of 1, so the loss shows which shot hit.
    lane.shootBullt(own, 7, target, false);
    target.attacked(1e6, false);
    lane.run(0.3);
    expect(neighbour.hp).toBe(1e6 - 7);
  });
});

describe('buffs', () => {
  test('gifts of a battle level change those who are on the lane', () => {
    const lane = new TestBattle().open();
    const own = lane.put(OurSide, 0, { ...GIANT, attack: 10, critical: 1 });
    const foe = lane.put(Enemy, 60, IDLE);
    own.addAttackByRate(0.5);
    own.criticalDamage = 1;
    own.attackedDef = 0.25;
    own.attacked(100, false);
    lane.run(0.5);
    // 100 less a quarter is 75 felt. The attack of 10 grows by half to 15, and `criticalDamage`
    // adds 1 to the critical factor.
    expect([own.hp, 1e6 - foe.hp]).toEqual([1e6 - 75, 15 * (EvoluParameter.CriticalNum + 1)]);
    const [slow, quick] = [0.4, 0].map((slowSpeed) => Object.assign(lane.put(Enemy, 300, IDLE), { slowSpeed }));
    lane.run(0.5);
    expect((300 - slow.x) / (300 - quick.x)).toBeCloseTo(0.6, 1);
    // Taking a unit off the lane is no kill, so `killNum` stays 0.
    lane.remove(slow);
    expect([lane.enemyList, lane.killNum]).toEqual([[foe, quick], 0]);
  });

  test('rage lasts as long as its buff, and a weaker one takes nothing away; size stays for good', () => {
    const own = new TestBattle().open().put(OurSide, 0, { hp: 10, attack: 10 });
    // `addBuff` remembers the old rage before `delBuff` clears it, and keeps the larger: 0.5
    // stays, and 10 becomes 15.
    for (const rage of [0.5, 0.2]) own.addBuff(EvoluTroopBuffStateType.Sentiment, rage);
    expect([own.hp, own.getAttack()]).toEqual([10, 15]);
    own.addBuff(EvoluTroopBuffStateType.Powerful, 1);
    expect([own.hp, own.hpMax, own.getAttack()]).toEqual([20, 20, 30]);
    // Rage is a factor applied on reading and ends with its buff; Powerful has multiplied the
    // stored attack and hit points, so 20 remains.
    own.delBuff(EvoluTroopBuffStateType.Sentiment);
    expect([own.hp, own.getAttack()]).toEqual([20, 20]);
  });

  test('frozen units stand still, also while they are pushed; then the push goes on and leaves them dazed', () => {
    const lane = new TestBattle().open();
    const foe = lane.put(Enemy, 0, IDLE);
    foe.setFreeze(true);
    // `isHeld` returns for a frozen unit before it slides, so the whole push is still to come
    // after the thaw.
    foe.addBuff(EvoluTroopBuffStateType.Back, 100);
    lane.run(1);
    expect(foe.x).toBe(0);
    foe.setFreeze(false);
    // A push runs at ten times SpeedX; the extra 0.03 s covers the last frames. Then 0.2 s of daze
    // follow, so the unit stands after 0.1 s and walks again after 0.4 s.
    lane.run(100 / (10 * EvoluParameter.SpeedX) + 0.03);
    const { x } = foe;
    expect(x).toBeGreaterThan(80);
    lane.run(0.1);
    expect(foe.x).toBe(x);
    lane.run(0.3);
    expect(foe.x).toBeLessThan(x);
  });

  test('nobody is pushed out of the lane', () => {
    const lane = new TestBattle().open();
    const foe = lane.put(Enemy, 300, IDLE);
    foe.addBuff(EvoluTroopBuffStateType.Back, 100);
    lane.run(0.1);
    expect(foe.x).toBeGreaterThan(310);
    // The full push would end at 400; `slideBack` stops it at the gate.
    expect(foe.x).toBeLessThanOrEqual(lane.enemyBase.gate.x);
  });

  test('a decoy is quick and tough, stops beside the first opponent and never strikes', () => {
    const lane = new TestBattle().open();
    const plain = lane.put(OurSide, -200, GIANT);
    const decoy = lane.put(OurSide, -200, { hp: 10 });
    decoy.addBuff(EvoluTroopBuffStateType.Trick, 3);
    // The value of Trick is the factor itself, 10 * 3, whereas Powerful multiplies by 1 plus its
    // value.
    expect(decoy.hp).toBe(30);
    lane.run(1);
    expect((decoy.x + 200) / (plain.x + 200)).toBeCloseTo(1.5, 2);
    const foe = lane.put(Enemy, decoy.x + 60, { ...IDLE, shape: { ...SHAPES.melee, reach: 0 } });
    foe.setFreeze(true);
    // Keeps the plain soldier from striking, so any loss of the foe would come from the decoy.
    plain.setFreeze(true);
    lane.run(2);
    expect([decoy.isWaiting, decoy.swings, foe.hp]).toEqual([true, 0, 1e6]);
  });
});

describe('the way from the board', () => {
  test.each([
    ['rides the belt and lands before its own gate', 100, 45],
    ['left of the belt falls straight down', -265, 52],
  ])('a soldier %s', (_, x, fromGate) => {
    const lane = new TestBattle().open();
    const troop = lane.addTroop(19, OurSide, { x, y: 148 })!;
    // On its way a soldier is in `transmitList` only; `land` moves it over.
    expect([lane.transmitList, lane.ourSideList]).toEqual([[troop], []]);
    let lowest = 0;
    for (let i = 0; i < 600 && troop.isRiding; i++) {
      lane.step(FRAME);
      // Heights count only to the right of -170, where the soldier must not sink below the belt's
      // top.
      if (troop.x > -170) lowest = Math.min(lowest, troop.y);
    }
    expect(lowest).toBeGreaterThanOrEqual(lane.tape.top);
    expect(lane.ourSideList).toEqual([troop]);
    // A precision of -1 allows a difference of 5.
    expect(troop.x - lane.ourSideBase.gate.x).toBeCloseTo(fromGate, -1);
    expect(troop.y).toBeLessThan(-430);
    expect(troop.y).toBeGreaterThan(-480);
    expect(troop.state).toBe(Move);
  });
});

test('a soldier may also climb to its gate, from below the lane', () => {
  const lane = new TestBattle().open();
  // Has to be set before `addTroop`, which starts the soldier on its way.
  lane.way = climb;
  const troop = lane.addTroop(19, OurSide, { x: -240, y: -700 })!;
  lane.run(0.3);
  expect([troop.x, troop.y]).toEqual([expect.closeTo(-300, -1), -735]);
  lane.run(2);
  expect([troop.isRiding, lane.ourSideList]).toEqual([false, [troop]]);
});

describe('a boss', () => {
  test.each([
    ['the first three of five soldiers, not the base', 5, 3, 100],
    ['two soldiers and the base', 2, 2, 95],
  ])('hits %s', (_, soldiers, hits, baseHp) => {
    const lane = new TestBattle().open(BOSS);
    const boss = lane.addBoss(1)!;
    boss.attMaxNum = 3;
    boss.x = -190;
    const own = Array.from({ length: soldiers }, (_, i) => lane.put(OurSide, -260 + 5 * i, IDLE));
    // Called directly, so the blow falls without wind-up or walking. With three hits to give, two
    // soldiers leave one for the base, which loses 5.
    boss.doAttack();
    expect(own.map(({ hp }) => hp < 1e6)).toEqual(own.map((_, i) => i < hits));
    expect(lane.ourSideBase.hp).toBe(baseHp);
  });

  test('walks slowly, and breaks off a blow that nobody waits for', () => {
    const lane = new TestBattle().open(BOSS);
    const boss = lane.addBoss(1)!;
    const { x } = boss;
    lane.run(1);
    expect(x - boss.x).toBeCloseTo(0.3 * EvoluParameter.SpeedX, 0);
    lane.getBase = () => null;
    boss.doAttackAni();
    lane.run(0.1);
    // A plain unit would carry such a swing through to its end, as the one sent into the void
    // above does.
    expect(boss.state).not.toBe(AttackIng);
  });
});
