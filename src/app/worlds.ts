import { type Answer, answerDone, answerFail, LogMgr, OVCMSingleBase, type WorldApp } from '@/framework';
import { line } from '@/host/Line';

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

/** Those whose code is here. */
class LoadedWorlds extends OVCMSingleBase {
  readonly byId = new Map<OtherWorldId, OtherWorld>();
}

export function loadWorld(id: OtherWorldId, answer: Answer<OtherWorld>): void {
  const { byId } = LoadedWorlds.getInstance();
  const known = byId.get(id);
  if (known) {
    answerDone(answer, known);
    return;
  }
  line.carry(worlds[id](), WorldId[id]).then(
    (world) => {
      byId.set(id, world);
      answerDone(answer, world);
    },
    (error) => {
      LogMgr.getInstance().error(`world ${WorldId[id]}:`, error);
      answerFail(answer, String(error));
    },
  );
}

/** The world's beginning, as long as its player isn't loaded. */
export const worldProgress = (id: OtherWorldId): WorldProgress =>
  LoadedWorlds.getInstance().byId.get(id)?.progress() ?? { timeLine: 1, age: '' };
