import type { Battle } from './Battle';

/** What the player has to choose while his battle stands still: one thing after the other, and then it goes on. */
export class Choices {
  private readonly waiting: (() => void)[] = [];
  private isOpen = false;

  constructor(private readonly battle: Battle) {}

  /** `open` shows the choice; whoever has made it calls `made`. */
  offer(open: () => void): void {
    this.waiting.push(open);
    if (!this.isOpen) this.made();
  }

  readonly made = (): void => {
    const open = this.battle.win === null ? this.waiting.shift() : undefined;
    this.isOpen = open !== undefined;
    this.battle.setPaused(this.isOpen, 'choice');
    open?.();
  };
}
