import { type Answer, answerDone, answerFail, type WorldApp } from '@/framework';

export enum WorldId {
  main = 1,
  block,
  card,
  goose,
}

export interface WorldProgress {
  timeLine: number;
  /** Chinese name of the age. */
  age: string;
}

/** A world besides the main one. */
export interface OtherWorld extends WorldApp {
  /** How far its player has come. */
  progress(): WorldProgress;
}

export type OtherWorldId = Exclude<WorldId, WorldId.main>;

/** Each world is a chunk of its own, which comes when somebody goes there. */
export const worlds: Record<OtherWorldId, () => Promise<OtherWorld>> = {
  [WorldId.block]: async () => (await import('@/worlds/block/BlockSquaresApp')).BlockSquaresApp.getInstance(),
  [WorldId.card]: async () => (await import('@/worlds/card/CardEvolutionApp')).CardEvolutionApp.getInstance(),
  [WorldId.goose]: async () => (await import('@/worlds/goose/QQWorldApp')).QQWorldApp.getInstance(),
};

const loaded = new WeakMap<() => Promise<OtherWorld>, OtherWorld>();

export function loadWorld(id: OtherWorldId, answer: Answer<OtherWorld>): void {
  const load = worlds[id];
  const known = loaded.get(load);
  if (known) {
    answerDone(answer, known);
    return;
  }
  load().then(
    (world) => {
      loaded.set(load, world);
      answerDone(answer, world);
    },
    (error) => answerFail(answer, String(error)),
  );
}

/** The world's beginning, as long as its player isn't loaded. */
export const worldProgress = (id: OtherWorldId): WorldProgress =>
  loaded.get(worlds[id])?.progress() ?? { timeLine: 1, age: '' };
