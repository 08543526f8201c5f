/*
 * Plays games without a screen, step by step, and checks wood, ring, fights and gifts by their
 * numbers. startGame builds a game to a test's wishes, play and playUntil let it run, and in
 * between the tests put child, trees and swords where they need them. Some of what they set by
 * hand the game itself refreshes only once a second, so the order of setting and stepping matters.
 */
import { clearing } from '@content/games/swords/rsd_prefabs/clearing';
import { describe, expect, it } from 'vitest';
import { FixedSteps } from '../../shared/FixedSteps';
import { play, playUntil, startGame } from '../testing/startGame';
import { GameStatus } from './GameStatus';
import { drawGifts, takeGift } from './gifts';
import { STEP, type SwordsGame } from './SwordsGame';
import { CellStatus } from './Wood';

/** An area over everything: no tree, no sword. */
const FIELD = 100_000;
const bare = [
  {
    tag: 1,
    points: [
      { x: -FIELD, y: -FIELD },
      { x: FIELD, y: -FIELD },
      { x: FIELD, y: FIELD },
      { x: -FIELD, y: FIELD },
    ],
  },
];

/** A fight without a wood around it. */
function startFight(level = 1, swords = 10): SwordsGame {
  const game = startGame({ areas: bare, level });
  play(game, game.timeMax + 1.1);
  // The ring starts with one sword, which counts towards the total.
  game.ring.addWeapon(swords - 1);
  return game;
}

/** Strikes the dead down one by one, whatever the swords do. */
function killAll(game: SwordsGame): void {
  game.weaponAttackDamage = 1e9;
  for (let i = 0; i < 60 * 600 && game.dragon; i++) {
    // A unit has no box until its middle has come in from outside, so this takes the foremost that
    // can be reached.
    const unit = game.dragon.units.find((one) => game.boxOf(one));
    const box = unit && game.boxOf(unit);
    // Beside the unit, with full health before each step, so that touches of 25 can't end the
    // game.
    if (box) Object.assign(game.role, { x: box.x + 110, y: box.y, playerHP: 100 });
    // With more than ten held, a worn sword is refilled from the reserve instead of leaving the
    // ring.
    game.ring.weaponNum = Math.max(game.ring.weaponNum, 20);
    game.step();
  }
}

it('goes the same way however many pictures a second are drawn', () => {
  const states = [30, 60, 120].map((rate) => {
    const game = startGame({ seed: 3 });
    const clock = new FixedSteps(STEP);
    let steps = 0;
    for (let frame = 0; frame < rate * 70; frame++) {
      for (let due = clock.take(1 / rate); due > 0; due--) {
        // Turns follow the count of steps, not of frames, so each rate gets the same input: 7° at
        // the first step, then 91 × 7 % 360 = 277°.
        if (steps++ % 90 === 0) game.role.angle = (steps * 7) % 360;
        game.step();
      }
    }
    const { role, ring, dragon } = game;
    return { x: role.x, exp: role.exNum, level: role.level, swords: ring.weaponNum, head: dragon?.head, steps };
  });
  expect(states[0]!.steps).toBe(70 * 60);
  // Without a dragon the heads would all be undefined, and comparing them would prove nothing.
  expect(states[0]!.head).toBeDefined();
  expect(states[1]).toEqual(states[0]);
  expect(states[2]).toEqual(states[0]);
});

describe('in the wood', () => {
  it('a tree falls once, after its chops, and gives its wood', () => {
    const game = startGame({ level: 2 });
    play(game, 0.5);
    const tree = [...game.wood.trees][0]!;
    let [heard, felled] = [0, 0];
    game.wood.view = {
      treeStruck: (one, isHeard) => {
        if (one === tree && isHeard) heard++;
      },
      treeGone: (one, isFelled) => {
        if (one === tree && isFelled) felled++;
      },
    };
    // At 90 px the child is outside the 80 px within which trees push it away.
    game.role.x = tree.x - 90;
    game.role.y = tree.y;
    // Put in by hand, since the child looks round for trees only once a second.
    game.role.treeArr = [tree];
    playUntil(game, () => tree.hitCnt >= 2);
    expect([heard, felled]).toEqual([2, 0]);
    // Ten swords turn now, and still just one more chop and one fall may be counted, also in the
    // half second after the tree has gone.
    game.ring.addWeapon(9);
    playUntil(game, () => !game.wood.trees.has(tree));
    play(game, 0.5);
    expect([heard, felled, tree.cell.status]).toEqual([3, 1, CellStatus.Emptied]);
  });

  // 1.5 × 3 = 4.5 comes out as 5, and a 0 in the table gives ten pieces.
  it.each([
    [1, 3, 3],
    [1.5, 3, 5],
    [1, 0, 10],
  ])('wood × %d of a tree that gives %d is %d', (factor, wood, pieces) => {
    const basicParaCfg = { 12: { enumKey: 'treeExperiences', para: String(wood) } };
    const game = startGame();
    game.tables.data = { ...game.tables.data, basicParaCfg: { ...game.tables.data.basicParaCfg, ...basicParaCfg } };
    game.experienceBasic = factor;
    // High enough that no level is reached, which would set exNum back to 0.
    game.role.levelBar = 100;
    play(game, 0.5);
    const tree = [...game.wood.trees][0]!;
    tree.hitCnt = 1;
    game.role.treeArr = [tree];
    Object.assign(game.role, { x: tree.x - 90, y: tree.y });
    playUntil(game, () => !game.wood.trees.has(tree));
    play(game, 0.5);
    expect(game.role.exNum).toBe(pieces);
  });

  it('what was emptied stays so when the child comes back, unless trees grow again there', () => {
    const regrowing = [{ ...bare[0]!, tag: 2 }];
    for (const areas of [[], regrowing]) {
      const game = startGame({ areas });
      play(game, 0.5);
      const tree = [...game.wood.trees][0]!;
      game.wood.treeDown(tree);
      game.wood.updatePlayerTile({ x: 5000, y: 0 });
      play(game, 2);
      expect(game.wood.trees.has(tree)).toBe(false);
      game.wood.updatePlayerTile({ x: 0, y: 0 });
      // That makes 2 + 7.9 = 9.9 s since the felling, and 10.5 s after the next play; only then
      // may a tree stand here again, about half its size.
      play(game, 7.9);
      expect(tree.cell.tree).toBeNull();
      play(game, 0.6);
      expect(tree.cell.tree !== null).toBe(areas.length > 0);
      if (areas.length) expect(tree.cell.tree!.size).toBeCloseTo(0.5, 1);
    }
  });

  it('trees keep the child at a distance, and lost swords come along', () => {
    const game = startGame({ areas: clearing });
    game.role.angle = 20;
    let nearest = 1000;
    for (let i = 0; i < 600; i++) {
      game.step();
      for (const tree of game.wood.trees)
        nearest = Math.min(nearest, Math.hypot(tree.x - game.role.x, tree.y - game.role.y));
    }
    // Less than the 80 px that leaveTrees() aims at: it takes the trees in turn, and a push from
    // one may bring the child nearer to another.
    expect(nearest).toBeGreaterThan(60);
    const sword = [...game.wood.swords][0]!;
    const before = game.ring.weaponNum;
    // The angle set above still matters here: swords are picked up in walk(), which does nothing
    // for a child that stands.
    Object.assign(game.role, { x: sword.x, y: sword.y });
    game.step();
    expect(game.ring.weaponNum - before).toBeGreaterThanOrEqual(sword.count);
  });
});

describe('the ring', () => {
  it('shows ten swords at most, evenly', () => {
    const { ring } = startGame({ areas: bare });
    ring.addWeapon(2);
    expect([0, 1, 2].map((i) => ring.angleOf(i))).toEqual([0, 120, 240]);
    ring.addWeapon(22);
    // 1 + 2 + 22 = 25 are held, ten of them turn, 360 / 10 = 36° apart.
    expect([ring.weaponNum, ring.weaponPool.length, ring.angleOf(1)]).toEqual([25, 10, 36]);
    // This hit is its last. One of the reserve takes over the same object, so the ring keeps ten
    // and only the total drops.
    ring.wear(Object.assign(ring.weaponPool[0]!, { naiJiu: 1 }));
    expect([ring.weaponNum, ring.weaponPool.length, ring.weaponPool[0]!.naiJiu]).toEqual([24, 10, 20]);
  });

  it.each([
    [1.9, GameStatus.Collect],
    [2.1, GameStatus.Over],
  ])('who gets a sword again after %d s without one …', (seconds, status) => {
    const game = startGame({ areas: bare });
    // Losing the only sword starts 2 s of grace. The ring looks again at their end, so a sword
    // after 1.9 s comes in time and one after 2.1 s too late.
    game.ring.delWeapon(game.ring.weaponPool[0]);
    play(game, seconds);
    game.ring.addWeapon(1);
    play(game, 1);
    expect(game.gameStatus).toBe(status);
  });
});

describe('a fight', () => {
  it('costs a quarter of the health for each touch, once a second', () => {
    const game = startFight(1, 1);
    // The swords must not kill the unit that the child stays in.
    game.weaponAttackDamage = 0;
    play(game, 12);
    const unit = game.dragon!.units[1]!;
    const stay = (seconds: number): void => {
      for (let i = 0; i < seconds * 60; i++) {
        const { x, y } = game.boxOf(unit)!;
        Object.assign(game.role, { x, y });
        game.step();
      }
    };
    // It takes up to 1 s until the unit is noticed and 0.2 s until its touch is felt. Then 1 s
    // passes without hurt, so 2.1 s bring two touches.
    stay(1.2);
    expect(game.role.playerHP).toBe(75);
    stay(0.9);
    expect(game.role.playerHP).toBe(50);
    stay(3);
    expect([game.role.playerHP, game.gameStatus, game.ring.weaponNum]).toEqual([0, GameStatus.Over, 0]);
  });

  it('leads to the next evening, and the fifth to the end', () => {
    const game = startFight(4);
    const treasures: string[] = [];
    const endings: boolean[] = [];
    game.view = {
      setBuffWindow: (treasure) => {
        treasures.push(treasure);
        // The window closes itself after 0.7 s of game time, as if a gift had been taken.
        game.later(0.7, () => {
          game.chooseBuff = false;
        });
      },
      over: (isWon) => void endings.push(isWon),
    };
    killAll(game);
    expect(treasures).toHaveLength(10);
    play(game, 0.2);
    expect([game.gameLevel, game.gameStatus, game.isFight]).toEqual([5, GameStatus.Collect, false]);
    play(game, 32);
    expect(game.dragon?.units).toHaveLength(100);
    killAll(game);
    play(game, 1);
    // The game is won by now, and a loss after that must not report a second ending.
    game.LoseTheGame();
    expect([game.gameStatus, endings]).toEqual([GameStatus.Over, [true]]);
  });

  it('gives time to choose the gift out of its last pillow, before the next evening', () => {
    const game = startFight();
    Object.assign(game.dragon!.units.at(-1)!, { treasure: '1' });
    game.view.setBuffWindow = () => {
      // Only a gift from the last unit keeps the choice open; earlier ones let the fight run on.
      game.chooseBuff = game.dragon!.units.length === 0;
    };
    killAll(game);
    play(game, 5);
    game.chooseBuff = false;
    play(game, 0.2);
    // Still the full 30 s: the 5 s of choosing took nothing off the next evening.
    expect([game.gameStatus, game.timeFloor]).toEqual([GameStatus.Collect, 30]);
  });

  it('stands still for child and dragon while a gift is chosen, and nobody is hurt', () => {
    const game = startFight();
    play(game, 12);
    game.role.angle = 90;
    game.chooseBuff = true;
    const unit = game.dragon!.units[0]!;
    // The child stands right on the unit, and the list is filled by hand because scan() empties it
    // while a gift is chosen.
    Object.assign(game.role, { dragonHPArr: [unit], ...game.boxOf(unit) });
    const { x } = game.role;
    const before = [game.dragon!.head.x, unit.hp, game.role.playerHP];
    play(game, 3);
    expect([game.dragon!.head.x, unit.hp, game.role.playerHP]).toEqual(before);
    expect(game.role.x).toBe(x);
  });
});

describe('gifts', () => {
  const game = startGame();
  const { tables } = game;
  // The same number for each draw, so gifts differ by rule and not by chance.
  const draw = (treasure: string, seed = 0.5) => drawGifts(treasure, game, () => seed);

  it('of one pool differ, as long as it has others', () => {
    expect(new Set(draw('1,1,1', 0.99).map(({ icon }) => icon)).size).toBe(3);
    expect(draw('4,4,4')).toHaveLength(3);
    // A pool with a single gift repeats it, whereas 77 below yields nothing and leaves two.
    expect(draw('10001,10001,10001').map(({ id }) => id)).toEqual([10001, 10001, 10001]);
    expect(draw('77,1,1')).toHaveLength(2);
  });

  it('give back strength only to whom some is missing', () => {
    const isOffered = () => draw('3', 0.99).some(({ id }) => id === 10901);
    const before = isOffered();
    game.role.playerHP = 75;
    expect([before, isOffered()]).toEqual([false, true]);
    // These tests share one game, so its health goes back to full.
    game.role.playerHP = 100;
  });

  it.each<[number, (game: SwordsGame) => number, number]>([
    [10001, (game) => game.weaponAttackDamage, 13],
    [10101, (game) => game.waeponRotateSpeed, 0.9],
    [10201, (game) => game.ring.weaponNum, 11],
    [10301, (game) => game.ring.weaponPool[0]!.naiJiu, 24],
    [10401, (game) => game.ring.reach, 1.2 * 145.2],
    [10501, (game) => game.weaponBaoji, 0.15],
    [10601, (game) => game.weaponBaoshang, 2.5],
    [10701, (game) => game.experienceBasic, 1.25],
    [10801, (game) => game.speedBasic, 1.1],
    [10901, (game) => game.role.playerHP, 100],
    [11001, (game) => game.ring.weaponNum, 6],
    [12001, (game) => game.weaponAttackDamage, 15],
  ])('%d does what it says', (id, read, value) => {
    const game = startGame({ areas: bare });
    // Three swords are held now, so 11 after gift 10201 means eight more; health of 75 lets 10901
    // show its effect.
    game.ring.addWeapon(2);
    game.role.playerHP = 75;
    takeGift(game, tables.getBuffByBuffID(id)!);
    expect(read(game)).toBeCloseTo(value);
  });
});
