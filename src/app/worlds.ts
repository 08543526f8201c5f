import { type Answer, answerDone, answerFail, type WorldApp } from '@/framework';
import { ClosedWorld } from './ClosedWorld';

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
export interface World {
  app: WorldApp;
  /** How far its player has come. */
  progress(): WorldProgress;
}

const BEGINNING: WorldProgress = { timeLine: 1, age: '' };
const closed: World = { app: new ClosedWorld(), progress: () => BEGINNING };

/** Each world is a chunk of its own, which comes when somebody goes there. */
const chunks: Partial<Record<WorldId, () => Promise<World>>> = {};

const loaded = new Map<WorldId, World>();

export function loadWorld(id: WorldId, answer: Answer<World>): void {
  const known = loaded.get(id) ?? (chunks[id] ? null : closed);
  if (known) {
    answerDone(answer, known);
    return;
  }
  chunks[id]!().then(
    (world) => {
      loaded.set(id, world);
      answerDone(answer, world);
    },
    (error) => answerFail(answer, String(error)),
  );
}

/** The world's beginning, as long as its player isn't loaded. */
export const worldProgress = (id: WorldId): WorldProgress => loaded.get(id)?.progress() ?? BEGINNING;
