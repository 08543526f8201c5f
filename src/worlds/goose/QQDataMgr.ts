import { type Answer, answerDone, answerVia } from '@/framework';
import { WorldTables } from '@/player';
import { QQVentrelDataMgr } from './QQVentrelDataMgr';

/** All tables of the goose world: the main world's general ones, and over them its own. */
export class QQDataMgr extends WorldTables {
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
    this.overlay(QQVentrelDataMgr.getInstance().getData());
    this.sort();
  }
}
