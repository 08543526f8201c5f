import { type Answer, answerDone, answerVia } from '@/framework';
import type { Tables } from './Tables';
import { WorldTables } from './WorldTables';

/** The general tables, and over them those of a world's gear board. */
export abstract class LayeredTables extends WorldTables {
  protected abstract readonly gears: { getData(): Partial<Tables> };

  /** To be called when the gear board's tables are in. */
  preload(answer?: Answer<void>): void {
    this.read(
      'configs',
      answerVia(answer, (tables) => {
        this.data = tables;
        this.orderCfgs();
        answerDone(answer, undefined);
      }),
    );
  }

  orderCfgs(): void {
    this.overlay(this.gears.getData());
    this.sort();
  }
}
