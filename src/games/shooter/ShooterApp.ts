import { type Answer, type AudioCnfTable, answerDone, answerVia, type UICnfTable, type UIID } from '@/framework';
import { SubGame, type SubGameSettings } from '../shared/SubGame';

type Ids = Readonly<Record<'UIGame' | 'UIResult' | 'UISetting', UIID>>;

/** `channel`: of its music. */
export const shooterSettings = (
  ids: Ids,
  screens: UICnfTable,
  sounds: AudioCnfTable,
  channel: string,
): SubGameSettings => ({
  screens,
  first: ids.UIGame,
  others: [ids.UIResult, ids.UISetting],
  sounds,
  music: { id: 'bgm', channel },
});

/** The entry object of a shooter: its tables and its record come before the first visit, each visit is a new run. */
export abstract class ShooterApp extends SubGame {
  protected abstract readonly tables: { load(answer: Answer<void>): void };
  protected abstract readonly run: { preload(done: () => void): void; reset(): void };

  protected override load(answer: Answer<void>): void {
    this.tables.load(answerVia(answer, () => this.run.preload(() => answerDone(answer, undefined))));
  }

  protected override onEnter(): void {
    this.run.reset();
  }
}
