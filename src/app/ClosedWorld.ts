import { type Answer, answerDone, services } from '@/framework';
import type { OtherWorld, WorldProgress } from './worlds';

/** Stands where a world will be. */
export class ClosedWorld implements OtherWorld {
  preloadData(answer?: Answer<void>): void {
    answerDone(answer, undefined);
  }

  enter(_onEntered: () => void, _onExit: () => void, onFail?: () => void): void {
    services.tip('这个世界还在建造中，敬请期待！');
    onFail?.();
  }

  exit(): void {}

  progress(): WorldProgress {
    return { timeLine: 1, age: '' };
  }
}
