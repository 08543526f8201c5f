import type { Node } from '@/engine';
import type { BaseUI } from '@/framework';
import { wave } from './fade';
import type { HubDoors } from './HubDoors';
import type { HubTabs } from './HubTabs';
import { HubTab } from './HubWorld';

/** Seconds between two waves of what calls first. */
const WAVE = 4;

/**
 * What calls the player. A red dot stands where something waits for a tap: something free, or something that he can pay.
 * What he hasn't seen yet also waves, one thing at a time, and these go first:
 * 1. what was there before he came, and will be less worth tomorrow: the presents of the day, in the order of their doors;
 * 2. the task that he has finished;
 * 3. the tabs: the day's free dungeons, then what diamonds and gold can buy.
 */
export class HubCalls {
  constructor(
    private readonly home: BaseUI & { readonly ndTask: Node | null },
    private readonly tabs: HubTabs,
    private readonly doors: HubDoors,
    /** The player is at home, and nobody leads him. */
    private readonly isIdle: () => boolean,
  ) {}

  /** In the next frame: who sends the news is often not ready himself. */
  update(): void {
    this.home.scheduleOnce(this.light);
  }

  /** At the start and after each battle: the first wave comes a while later. */
  begin(): void {
    this.home.schedule(this.wave, WAVE);
  }

  /** What a battle has earned is in the purse then: whatever it buys goes first, above all after a defeat. */
  showWares(seconds: number): void {
    this.home.scheduleOnce(this.waveWares, seconds);
  }

  private readonly light = (): void => {
    this.tabs.light();
    this.doors.update();
    this.doors.light();
  };

  private readonly wave = (): void => {
    const { ndTask } = this.home;
    const task = ndTask?.active && ndTask.getChildByName('red')?.active ? [ndTask] : [];
    const [first] = [...this.doors.calling, ...task, ...this.tabs.calling];
    if (first && this.isIdle()) wave(first);
  };

  private readonly waveWares = (): void => {
    const soldiers = this.tabs.node(HubTab.Soldiers);
    if (this.isIdle() && this.tabs.calling.includes(soldiers)) wave(soldiers);
  };
}
