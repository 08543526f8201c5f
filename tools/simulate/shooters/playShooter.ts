import { engine } from '@/engine';
import type { Battle } from '@/games/shooter/rules/Battle';
import { startPlayer } from '@/player/testing/startPlayer';
import type { Choice } from './players';

export interface Order {
  /** The player's name. */
  player: string;
  choice: Choice;
  seed: number;
  /** Of the window. */
  height: number;
}

export interface Played extends Order {
  /** Null: it had no end. */
  win: boolean | null;
  seconds: number;
  /** How far it went. */
  done: string | number;
}

interface Run {
  battle: Battle & { start(): void };
  player: { play(dt: number): void };
  done(): Played['done'];
}

const FRAME = 1 / 60;
const LONGEST = 900;
let program: Promise<unknown> | undefined;

/** One run of a shooter, from its start to the end. */
export async function playShooter(order: Order, prepare: () => Run): Promise<Played> {
  program ??= startPlayer();
  await program;
  engine.seed(order.seed * 7919);
  const { battle, player, done } = prepare();
  battle.start();
  let seconds = 0;
  for (; battle.win === null && seconds < LONGEST; seconds += FRAME) {
    player.play(FRAME);
    battle.update(FRAME);
  }
  return { ...order, win: battle.win, seconds, done: done() };
}
