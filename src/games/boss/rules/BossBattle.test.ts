/*
 * Plays the battle without a picture, in steps of a sixtieth of a second and on the game's own
 * tables, to check lives, ends, heals, cards and chests. Each test gets a new battle with a Table
 * on it, which notes the pools of an offer before Mime handles it. Hero 1 is added by hand, since
 * start() is not called. The lists of pages and ends are shared by the tests and emptied before
 * each one.
 */
import king from '@content/games/boss/huge_ani30k/clips/king';
import tables from '@content/games/boss/huge_configs/tables/GameJsonCfg';
import clips from '@content/games/boss/huge_prefabs/clips/king';
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { startPlayer } from '@/player/testing/startPlayer';
import { categoryOf } from '../../shared/categoryOf';
import { HUGE_DataMgr } from '../HUGE_DataMgr';
import { BossBattle } from './BossBattle';
import { give } from './gifts';
import { HUGE_FlyBoxCtrl } from './HUGE_FlyBoxCtrl';
import { Mime, MOTIONS } from './Mime';
import { drawCards, poolsOf } from './pools';

const DT = 1 / 60;
let battle: BossBattle;
const pages: (readonly number[])[] = [];
const ends: boolean[] = [];
/**
 * Stops as soon as the steps add up to the time, so run(DT) is exactly one step and other times
 * may end slightly late.
 */
const run = (seconds: number): void => {
  for (let time = 0; time < seconds; time += DT) battle.update(DT);
};

class Table extends Mime {
  override cards(pools: readonly number[]): void {
    pages.push(pools);
    super.cards(pools);
  }
}

beforeAll(async () => {
  await startPlayer();
  HUGE_DataMgr.getInstance().data = tables.GameJsonCfg;
});

beforeEach(() => {
  pages.length = ends.length = 0;
  battle = new BossBattle(HUGE_DataMgr.getInstance());
  battle.onEnd = (win) => void ends.push(win);
  new Table(battle);
  battle.addHero(1);
});

it('whoever keeps the time of the motions says what the clips say', () => {
  // The idle clip lies with the prefabs, the other motions in the bundle of the king's clips.
  // Whoever changes a clip's length or the time of a blow has to change MOTIONS too, or this test
  // fails.
  const all = { ...king, idle: clips.idle30 };
  for (const [name, { seconds, blows }] of Object.entries(MOTIONS)) {
    const { duration, events = [] } = all[name as keyof typeof all];
    expect([name, duration]).toEqual([name, seconds]);
    expect(events.filter(({ name: call }) => call.startsWith('playAttack')).map(({ t }) => t)).toEqual(blows);
  }
});

it('what is too much for one life is taken from the next, and opens its chests', () => {
  const [first, second] = battle.king.lives;
  const chests = first!.markers.filter(({ box }) => box).length;
  // 100 more than the first life holds. The next life is there at once and still full, with
  // lifeNum at 3 and one of four lives eaten, so fullness is 1/4. The 100 left over are taken from
  // it within the next 0.7 seconds.
  battle.checkSkillCollider(first!.hp + 100);
  expect([battle.king.lifeNum, battle.king.hp, pages.length]).toEqual([3, second!.hp, chests]);
  expect(battle.king.fullness).toBe(1 / 4);
  run(0.7);
  expect(battle.king.hp).toBe(second!.hp - 100);
});

it('he roars once in a life, heals, and forgets it with that life', () => {
  const { king } = battle;
  // With 60% gone, 40% is left, and the roar gives back 12%, so he stands at about 52% of his life
  // after 1.3 seconds.
  const half = Math.ceil(0.6 * king.hpMax);
  battle.checkSkillCollider(half);
  run(DT);
  expect([king.isCrazy, king.canBeAttack]).toEqual([true, false]);
  run(1.3);
  expect(king.hp).toBeCloseTo(king.hpMax - half + 0.12 * king.hpMax);
  // Takes exactly what is left, so nothing is carried over. The next life must then keep its
  // points for 1.5 seconds: no rest of the old heal may reach it.
  king.setEnemyHurt(king.hp);
  const { hp } = king;
  run(1.5);
  expect([king.isCrazy, king.canBeAttack, king.hp]).toEqual([false, true, hp]);
});

it('whichever end comes first counts, and the dead king takes nothing more', () => {
  for (let life = 0; life < 4; life++) {
    battle.checkSkillCollider(battle.king.hp);
    // Gives the next life time to take over before the next blow.
    run(1);
  }
  // Both sides now get more than they could bear, but the win came first and must be the only end
  // that is told.
  battle.checkSkillCollider(1e6);
  battle.party.playerHurt(1e6);
  run(10);
  expect(ends).toEqual([true]);
});

it('he strikes again and again until nobody is left', () => {
  // Nobody shoots, so the king can't be beaten meanwhile and the party's fall is the only end
  // possible.
  battle.canAttack = false;
  const falls: number[] = [];
  const { feast } = battle;
  feast.partyHurt = () => void falls.push(battle.party.roleHP);
  run(240);
  expect(ends).toEqual([false]);
  expect(falls.length).toBeGreaterThan(5);
});

it('caps hold, and a heal stops at the maximum', () => {
  const { party } = battle;
  party.addSubDamage(0.5);
  party.playerHurt(99);
  // A cut of 0.5 would cost only about half of 99. Losing 59 fits a cap of 0.4, as 99 * 0.6 is
  // 59.4, rounded down.
  expect(party.roleHP).toBe(party.roleHPMax - 59);
  party.playerAddHP(500);
  expect(party.roleHP).toBe(party.roleHPMax);
  party.addMissDamage(0.3);
  party.addDrinkBlood(0.2);
  party.addDrinkBlood(0.2);
  // 0.3 is held at 0.25, and twice 0.2 at 0.3.
  expect([party.missDamage, party.drinkBlood]).toEqual([0.25, 0.3]);
});

it('a heal that lasts comes in ten parts, and waits in a pause', () => {
  const { party } = battle;
  party.roleHP = 100;
  battle.canAttack = false;
  party.keepAddHP(0.5);
  battle.setPaused(true);
  run(3);
  expect(party.roleHP).toBe(100);
  battle.isPaused = false;
  // Only the party is stepped, so that no blow of the king gets into the sum. Half the maximum in
  // ten parts is a twentieth each, and each part is rounded down before it is added.
  for (let time = 0; time < 20; time += DT) party.step(DT);
  expect(party.roleHP).toBe(100 + 10 * Math.floor(party.roleHPMax / 20));
});

it('three different cards, the new hero where his pool stands', () => {
  // Draws are random, hence thirty of them. Pool 3 is asked for twice and must still give two
  // different cards.
  for (let i = 0; i < 30; i++) {
    const cards = drawCards(battle, [3, 29, 3]);
    expect(new Set(cards.map(({ row }) => row.id)).size).toBe(3);
    // 14601 is the card of a new hero. Hero 1 already sits at the table and can't be its newcomer.
    expect([cards[1]!.row.id, cards[1]!.newcomer === 1]).toEqual([14601, false]);
  }
  expect(drawCards(battle, [])).toHaveLength(3);
  expect(poolsOf('1,29,3', {}, [1, 4])).toEqual([1, 29, 3]);
});

it('bigger sips are offered to a party that drinks', () => {
  // Looks at the first card of 99 draws. One draw would prove little, since a category that is
  // allowed may still not come up.
  const isOffered = () =>
    Array.from({ length: 99 }, () => drawCards(battle, [4])[0]!.row).some((row) => categoryOf(row) === 45);
  const before = isOffered();
  battle.party.addDrinkBlood(0.1);
  expect([before, isOffered()]).toEqual([false, true]);
});

it('whoever looks out of a chest is on its card, unless he has joined meanwhile', () => {
  const invited = (guest: number) => drawCards(battle, [3, 29, 3], guest)[1]!.newcomer;
  expect([4, 6, 7, 8, 11].map(invited)).toEqual([4, 6, 7, 8, 11]);
  battle.addHero(7);
  // Guest 7 is taken by now, so the card has to turn to one of the others.
  expect([4, 6, 8, 11]).toContain(invited(7));
});

it('two chests in the air never bring the same hero', () => {
  const { FlyBoxCfg } = tables.GameJsonCfg;
  const row = FlyBoxCfg.find(({ FlyBox }) => FlyBox.includes('29'))!;
  for (let i = 0; i < 60; i++) {
    // The chest already in the air has to be in the battle's list before the next one is built,
    // because the new one picks its guest in its constructor.
    battle.boxes = [new HUGE_FlyBoxCtrl(battle, row)];
    expect(new HUGE_FlyBoxCtrl(battle, row).guest).not.toBe(battle.boxes[0]!.guest);
  }
});

// The cards build on each other. Hero 4 joins and the party's maximum is 420; then one card makes
// only his attack 1.5 times as strong, one gives only hero 1 a second bullet, and one speeds up
// both. The card for an absent hero changes nothing, and the last one raises 420 by half to 630.
it('each card does what its number says', () => {
  const row = (id: number, buffParametric: number) => ({ id, buffParametric, buffQuality: 1, buffCopy1: '' });
  const { party } = battle;
  const [cog] = battle.heroes;
  give(battle, { row: row(14601, 0), newcomer: 4 });
  const [, ace] = battle.heroes;
  expect([ace!.id, party.roleHPMax]).toEqual([4, 420]);
  const before = [cog!.attackPower, ace!.attackPower];
  give(battle, { row: row(13501, 0.5) });
  expect([cog!.attackPower, ace!.attackPower]).toEqual([before[0], before[1]! * 1.5]);
  give(battle, { row: row(12801, 1) });
  expect([cog!.bulletCount, ace!.bulletCount]).toEqual([2, 1]);
  give(battle, { row: row(14101, 0.5) });
  expect(battle.heroes.map(({ attackSpeedMultiplier }) => attackSpeedMultiplier)).toEqual([1.5, 1.5]);
  // Nobody named Rex is here.
  give(battle, { row: row(10801, 99) });
  give(battle, { row: row(10001, 0.5) });
  expect(party.roleHPMax).toBe(630);
});

it('a shot opens a chest with wings, and is spent on it', () => {
  battle.canAttack = true;
  battle.heroes[0]!.attackPower = 1000;
  run(8.1);
  const [box] = battle.boxes;
  // Counted only now, because hits on the king may have opened chests before.
  const opened = pages.length;
  for (let i = 0; i < 600 && !box!.isGone; i++) {
    // heroMove takes a distance, not a place: the gap between chest and muzzle brings the muzzle
    // under the chest, unless the window's edge stops it. 600 steps are ten seconds.
    battle.heroMove(box!.x - battle.muzzle(battle.heroes[0]!).x);
    run(DT);
  }
  expect(pages.length).toBeGreaterThan(opened);
});
