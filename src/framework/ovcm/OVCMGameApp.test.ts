/*
 * Drives the application singleton through engine events on a headless host. The first test
 * follows a hide event from a named handler through a record to the host's storage; the second
 * sends show, key and motion events and collects what the handlers hear. Both reset the engine and
 * the instances first, because the singleton subscribes to the engine in its constructor.
 */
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
  // Added twice under one name: if both were kept, best would be 2 after the first hide.
  for (let i = 0; i < 2; i++) app.addGameHideEvent('battle', score.keep, score);
  engine.emit('hide');
  expect(JSON.parse(storage.get('score')!).best).toBe(1);
  // The name alone is enough to remove it, so best stays 1 on the second hide.
  app.removeGameHideEvent('battle', null, null);
  engine.emit('hide');
  expect(JSON.parse(storage.get('score')!).best).toBe(1);
});

it('passes on what the engine tells, and lets no handler stop the others', () => {
  engine.reset();
  resetInstances();
  engine.log.level = 'off';
  engine.start(new HeadlessHost());
  const app = OVCMGameApp.inst;
  const heard: unknown[] = [];
  const hear = (value?: unknown): void => void heard.push(value);
  // Registered before the other one, so hearing 'back' proves that the emission goes on after a
  // throw.
  app.addGameShowEvent('broken', () => {
    throw new Error('broken');
  });
  app.addGameShowEvent('back', () => hear('back'));
  app.setKeyBoardCall(hear, null);
  app.setAccelerationCall(({ x }) => hear(x));
  engine.emit('show');
  engine.emit('keydown', 'KeyA');
  engine.emit('keyup', 'KeyA');
  engine.emit('devicemotion', { acceleration: { x: 3, y: 0, z: 0 } });
  expect(heard).toEqual(['back', 'KeyA', 3]);
});
