import { engine } from '@/engine';
import { LANE } from '@/lane';
import type { CardEvolutionGameDatas } from '@/worlds/card/battle/CardEvolutionGameDatas';

/** What somebody sees who is about to buy. */
export interface Shelf {
  battle: CardEvolutionGameDatas;
  /** How many kinds of soldiers are for sale. */
  open: number;
  canBuy(kind: number): boolean;
}

/** The kind to buy next, once there is food for it. */
export type Buyer = (shelf: Shelf) => number;

const KINDS = [1, 2, 3];

const living = ({ enemyList }: CardEvolutionGameDatas, kind: number) =>
  enemyList.filter((troop) => !troop.isDie() && troop.cfg.kind === kind).length;
const isPressed = ({ enemyList }: CardEvolutionGameDatas) =>
  enemyList.some((foe) => !foe.isDie() && foe.x < -LANE.gateX / 2);
const dearest = ({ canBuy }: Shelf) => [3, 2, 1].find(canBuy) ?? 1;

/** Presses what is lit, whatever it is. */
export const careless = (): Buyer => (shelf) => {
  const lit = KINDS.filter(shelf.canBuy);
  return lit[Math.floor(engine.random() * lit.length)] ?? 1;
};

/** Buys the kinds in turn; when the enemy stands at the gate, whatever is lit. */
export const average = (): Buyer => {
  const inTurn = always(1, 2, 3);
  return (shelf) => (isPressed(shelf.battle) ? dearest(shelf) : inTurn(shelf));
};

/** Answers what comes: shooters behind fighters, and a wall of heavy ones when a crowd or their like is on its way. */
export const good = (): Buyer => {
  let bought = 0;
  return (shelf) => {
    const { battle, open, canBuy } = shelf;
    const needsWall = living(battle, 2) < 3 && (living(battle, 1) > 6 || living(battle, 3) > 0);
    const turn = open > 2 && needsWall ? [3, 2, 2] : [1, 2];
    const kind = Math.min(open, turn[bought % turn.length]!);
    if (isPressed(battle) && !canBuy(kind)) return dearest(shelf);
    if (canBuy(kind)) bought++;
    return kind;
  };
};

/** The same kinds in a fixed turn: what shouldn't be best everywhere. */
export const always = (...turn: number[]): Buyer => {
  let bought = 0;
  return ({ open, canBuy }) => {
    const sold = turn.filter((kind) => kind <= open);
    const kind = sold[bought % sold.length] ?? 1;
    if (canBuy(kind)) bought++;
    return kind;
  };
};
