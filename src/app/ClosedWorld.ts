import { services, type WorldApp } from '@/framework';

/** Stands where a world will be. */
export class ClosedWorld implements WorldApp {
  preloadData(done?: () => void): void {
    done?.();
  }

  enter(_onEntered: () => void, _onExit: () => void, onFail?: () => void): void {
    services.tip('这个世界还在建造中，敬请期待！');
    onFail?.();
  }

  exit(): void {}
}
