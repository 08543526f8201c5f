import { type Answer, answerDone, answerVia } from '@/framework';
import { WorldTables } from '@/player';

/** The tables of the goose world's gear board, which also hold most of its progress. Test groups all have the same. */
export class QQVentrelDataMgr extends WorldTables {
  loadCfg(answer?: Answer<void>): void {
    this.read(
      'QQventlrecfgs',
      answerVia(answer, (tables) => {
        this.data = tables;
        answerDone(answer, undefined);
      }),
    );
  }
}
