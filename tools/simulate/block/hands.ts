import { engine } from '@/engine';
import type { BlockSquareGameDatas } from '@/worlds/block/battle/BlockSquareGameDatas';
import { BlockBoard } from '@/worlds/block/board/rules/BlockBoard';
import type { RougeBuffRow } from '@/worlds/block/config/rows';
import type { Style } from '../styles';
import { act, type Block, changes, type Move, merges, openTypes, places, Sketch } from './Sketch';

/** Somebody who plays on the board. */
export interface Hand {
  /** Seconds between two things done with a finger, and to choose a buff. */
  readonly act: number;
  readonly pick: number;
  /** Buys, places, merges or moves; false when there is nothing to do. */
  play(): boolean;
  /** Chooses among what the points pay for. */
  choose(offer: readonly RougeBuffRow[], battle: BlockSquareGameDatas): RougeBuffRow | undefined;
}

const board = () => BlockBoard.getInstance();
const inShop = (): Block | undefined => board().slots.find((block) => block !== null) ?? undefined;
const any = <T>(list: readonly T[]): T | undefined => list[Math.floor(engine.random() * list.length)];

/** The move after which `value` is highest. */
function best(moves: readonly Move[], value: (sketch: Sketch) => number): [Move | undefined, number] {
  const sketch = new Sketch();
  let [chosen, most]: [Move | undefined, number] = [undefined, Number.NEGATIVE_INFINITY];
  for (const move of moves) {
    const now = sketch.after(move, () => value(sketch));
    if (now > most) [chosen, most] = [move, now];
  }
  return [chosen, most];
}

function done(move: Move | undefined): boolean {
  if (move) act(move);
  return !!move;
}

/** Buys when the price turns white, puts blocks where the light is golden if he looks, else anywhere on the left. */
const careless: Hand = {
  act: 3,
  pick: 5,
  play() {
    const block = inShop();
    if (!block) return moveSleeper() || board().buy();
    const twin = engine.random() < 0.3 ? any(merges(block)) : undefined;
    const free = places(block);
    const golden = free.filter(({ cells }) => board().wouldLink(block, cells));
    const left = free.filter(({ cells }) => cells.every((cell) => cell % 6 < 3));
    const there = (engine.random() < 0.6 && any(golden)) || any(left) || any(free);
    return done(twin ?? there);
  },
  choose: any,
};

function moveSleeper(): boolean {
  const asleep = [...board().blockMap.values()].find((block) => block.isUnlocked && !block.isLinked);
  if (!asleep || engine.random() < 0.5) return false;
  return done(any(places(asleep).filter(({ cells }) => board().wouldLink(asleep, cells))));
}

/** Puts every block where it wakes up, merges now and then, takes the buff with the finest frame. */
const average: Hand = {
  act: 1.8,
  pick: 4,
  play() {
    const block = inShop();
    if (block) {
      const twin = engine.random() < 0.35 ? any(merges(block)) : undefined;
      return done(twin ?? best(places(block), (sketch) => sketch.linkedCount + engine.random() / 2)[0]);
    }
    if (board().buy()) return true;
    if (engine.random() < 0.5) return false;
    const some = Array.from({ length: 12 }, () => any(changes(true))).filter((move) => move !== undefined);
    const [move, now] = best(some, (sketch) => sketch.output());
    return now > new Sketch().output() * 1.05 && done(move);
  },
  choose: (offer) => [...offer].sort((a, b) => b.quality - a.quality || b.Price - a.Price)[0],
};

/** What a good hand always does, or never. */
export interface Habit {
  merges?: boolean;
  /** One chain through several producers, so that a block works in each of their cycles. */
  joins?: boolean;
  /** Blocks for this producer only. */
  feeds?: number;
  likes?: readonly number[];
}

/** Weighs every move by what the board sends; opens bags that are in the way. */
export const good = ({ merges: mayMerge = true, joins = true, feeds, likes }: Habit = {}): Hand => {
  const value = (sketch: Sketch): number => {
    if (feeds) return sketch.extras(Math.min(feeds, Math.max(...openTypes())));
    const chains = openTypes().map((type) => [...sketch.linked(type)]);
    const all = chains.flat();
    // A chain that nears the next producer counts a little.
    if (joins)
      return sketch.output() + 0.01 * all.flatMap(({ cells }) => cells.filter((cell) => cell % 6 === 0)).length;
    return sketch.output() - 99 * (all.length - new Set(all).size);
  };
  return {
    act: 1.1,
    pick: 3,
    play() {
      const block = inShop();
      if (block) {
        const moves = [...places(block), ...(mayMerge ? merges(block) : [])];
        if (done(best(moves, value)[0])) return true;
      }
      const [move, now] = best(changes(mayMerge), value);
      if (now > value(new Sketch()) * 1.02 + 0.005 && done(move)) return true;
      const bag = [...board().blockMap.values()].find(({ bagCfg }) => bagCfg);
      const free = 36 - [...board().blockMap.values()].reduce((sum, { grids }) => sum + grids.length, 0);
      return (!!bag && free < 4 && board().openBag(bag)) || (!board().isShopFull && board().buy());
    },
    choose(offer, battle) {
      const worth = (buff: RougeBuffRow): number => (likes ? liking(buff, likes) : use(buff, battle));
      return [...offer].sort((a, b) => worth(b) - worth(a))[0];
    },
  };
};

const liking = ({ ID, quality }: RougeBuffRow, likes: readonly number[]) => (likes.includes(ID) ? 10 : 0) + quality;

/** What a buff is good for now. */
function use({ ID, Value, BuffType }: RougeBuffRow, battle: BlockSquareGameDatas): number {
  const own = battle.ourSideList.length;
  const blocks = board().blockMap.size;
  const later = battle.troopList.length / 8;
  const { hp, hpMax } = battle.ourSideBase;
  const uses: Record<number, number> = {
    3: 8 * blocks * later,
    5: Value * 0.8 * later,
    7: 100 * Value * later * (1 + blocks / 8),
    9: 22 * later,
    10: own * Value * 0.8,
    12: battle.enemyList.length * Value * 0.6,
    13: own * Value * 0.9,
    14: own * Value * 0.1,
    16: Value * 0.8 * later,
    17: (1 - hp / hpMax) * 40,
    18: own * Value * 0.9,
    19: own * Value * 0.8,
  };
  return uses[ID] ?? (BuffType === 2 ? 14 * later : 1);
}

export const HANDS: Record<Style['name'], Hand> = { careless, average, good: good() };
