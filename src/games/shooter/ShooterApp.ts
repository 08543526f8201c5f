import { type Answer, answerDone, answerVia } from '@/framework';
import { SubGame } from '../shared/SubGame';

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
