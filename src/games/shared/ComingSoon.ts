import { type SubGameApp, services } from '@/framework';

/** Answers for a small game that isn't built yet. */
export class ComingSoon implements SubGameApp {
  enter_App(_onEntered: () => void, _onExit: (code: number) => void, _standAlone = false, onFail?: () => void): void {
    services.tip('敬请期待');
    onFail?.();
  }

  exit_App(): void {}
}
