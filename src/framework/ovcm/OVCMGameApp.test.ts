import { expect, it } from 'vitest';
import { engine } from '@/engine';
import { HeadlessHost } from '@/host/HeadlessHost';
import { BaseData } from '../base/BaseData';
import { OVCMGameApp } from './OVCMGameApp';
import { resetInstances } from './OVCMSingleBase';

class Score extends BaseData<{ best: number }> {
  gameKey = 'score';
  createData(): { best: number } {
    return { best: 0 };
  }
  keep(): void {
    this.data.best++;
    this.saveData();
  }
}

it('has a last change written before the page may be gone, one handler for each name', () => {
  const storage = new Map<string, string>();
  engine.reset();
  resetInstances();
  engine.start(new HeadlessHost({ storage }));
  const score = new Score();
  score.getData();
  const app = OVCMGameApp.inst;
  for (let i = 0; i < 2; i++) app.addGameHideEvent('battle', score.keep, score);
  engine.emit('hide');
  expect(JSON.parse(storage.get('score')!).best).toBe(1);
  app.removeGameHideEvent('battle');
  engine.emit('hide');
  expect(JSON.parse(storage.get('score')!).best).toBe(1);
});
