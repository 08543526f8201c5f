import type { LaunchOptions, MiniGameHost, ShowOptions } from './MiniGameHost';

const SCENE = 'sidebar';

/** The host's side bar, from which the game can be started. */
export class SideBar {
  constructor(
    private readonly host: () => MiniGameHost,
    /** What the host calls a start from there. */
    private readonly scenes: readonly string[],
  ) {}

  check(cb: (can: boolean) => void): void {
    const host = this.host();
    const success = ({ isExist }: { isExist?: boolean }): void => cb(!!isExist);
    if (host.checkScene) host.checkScene({ scene: SCENE, success, fail: () => cb(false) });
    else cb(false);
  }

  open(cb: (opened: boolean) => void = () => {}): void {
    const host = this.host();
    if (host.navigateToScene) host.navigateToScene({ scene: SCENE, success: () => cb(true), fail: () => cb(false) });
    else cb(false);
  }

  /** `shown` tells how the game came to the front the last time. */
  hasLedHere(shown?: unknown): boolean {
    const { scene }: LaunchOptions = this.host().getLaunchOptionsSync?.() ?? {};
    const { launch_from, location } = (shown ?? {}) as ShowOptions;
    return this.scenes.includes(String(scene)) || (launch_from === 'homepage' && location === 'sidebar_card');
  }
}
